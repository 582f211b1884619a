/** Lumo in the play room, all four figures of her, and her ball. */
export * from './ball.ts';
export * from './ball-flights.ts';
export * from './lumo/index.ts';
export * from './lumo-aside.ts';
export * from './lumo-sitting.ts';
export * from './lumo-standing.ts';
