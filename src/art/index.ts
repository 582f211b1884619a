/** Every symbol of the game, by its own name. */
export * from './cards/index.ts';
export * from './characters/granny/index.ts';
export * from './characters/lumo/index.ts';
export * from './characters/lumo-aside/index.ts';
export * from './characters/mom/index.ts';
export * from './characters/nilo/index.ts';
export * from './hints/index.ts';
export * from './levels/1/index.ts';
export * from './levels/2/index.ts';
export * from './levels/3/index.ts';
export * from './levels/4/index.ts';
export * from './levels/5/index.ts';
export * from './screens/index.ts';
export * from './widgets/index.ts';
