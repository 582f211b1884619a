/** Every symbol of the game, by its own name. */
export * from './characters/lumo/index.ts';
export * from './levels/1/smelling.ts';
