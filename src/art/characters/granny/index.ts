export { hintbubblelmostep3grannyhint, Mc_hintbubblegrannyhint } from './asking.ts';
export * from './captions.ts';
export * from './eyes.ts';
export * from './parts.ts';
export * from './standing.ts';
export * from './talking.ts';
