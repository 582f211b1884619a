/** All words in which symbols and their stories are written, from one place. */
export * from './clips.ts';
export * from './looks.ts';
export { images, middled, outline, type PictureName, picture } from './pictures.ts';
export * from './words.ts';
