export * from './captions.ts';
export * from './eyes.ts';
export * from './holding-nilo.ts';
export * from './never-asked.ts';
export * from './parts.ts';
export * from './standing.ts';
export * from './states.ts';
export * from './walking.ts';
