export * from './captions.ts';
export * from './phone-call.ts';
export * from './toys.ts';
