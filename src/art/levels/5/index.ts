export * from './captions.ts';
export * from './mom-on-the-phone.ts';
export * from './phone-call.ts';
export * from './toys.ts';
