export * from './glad.ts';
export * from './making-the-crib.ts';
export * from './never-asked.ts';
export * from './talking.ts';
export * from './waiting.ts';
