export * from './asking.ts';
export * from './captions.ts';
export * from './eyes.ts';
export * from './parts.ts';
export * from './standing.ts';
export * from './talking.ts';
export * from './walking.ts';
