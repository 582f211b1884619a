export * from './gym.ts';
export * from './gym-pieces.ts';
export * from './nilo.ts';
export * from './pram.ts';
export * from './props.ts';
export * from './hint.ts';
export * from './scene.ts';
export * from './lumo.ts';
