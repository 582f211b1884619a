/** Nilo in his crib, pose by pose. */
export * from './crying.ts';
export * from './laughing.ts';
export * from './milk.ts';
export * from './resting.ts';
export * from './toy.ts';
