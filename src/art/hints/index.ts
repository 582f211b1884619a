export * from './bubble.ts';
export * from './captions.ts';
