export * from './captions.ts';
export * from './toys.ts';
