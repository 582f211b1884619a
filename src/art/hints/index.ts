export * from './arrow.ts';
export * from './bubble.ts';
export * from './captions.ts';
