export * from './carried.ts';
export * from './effects.ts';
export * from './eyes.ts';
export * from './parts.ts';
export * from './reactions.ts';
export * from './talking.ts';
export * from './waiting.ts';
