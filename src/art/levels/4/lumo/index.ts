export * from './ball.ts';
export * from './carried.ts';
export * from './clapping.ts';
export * from './lamps.ts';
export * from './never-asked.ts';
export { LM_Normalbagcopy3 } from './waiting.ts';
export * from './with-granny.ts';
