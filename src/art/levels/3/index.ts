export * from './gym.ts';
export * from './gym-pieces.ts';
export * from './nilo.ts';
export * from './pram.ts';
export * from './props.ts';
