export * from './back-with-milk.ts';
export * from './story.ts';
export * from './waiting.ts';
