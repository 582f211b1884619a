import { placed, symmetric } from '#kit';

const outline = symmetric('^0,-25 8,-37 22,-43 37,-38 46,-24 44,-6 32,14 16,32 ^0,46');

/** A heart with its middle at x, y, and nearly as high as it is wide. */
export const heart = (x: number, y: number, width: number) =>
  placed(outline, { x, y, size: width / 92 });
