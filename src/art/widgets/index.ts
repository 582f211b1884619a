export * from './buttons.ts';
export * from './hands.ts';
export * from './hit-boxes.ts';
export * from './link-buttons.ts';
export * from './shadows.ts';
