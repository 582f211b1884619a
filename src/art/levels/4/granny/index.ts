export * from './carried.ts';
export * from './glad.ts';
export * from './wallpaper.ts';
