export * from './level-up.ts';
export * from './welcome.ts';
