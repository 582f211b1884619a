import type { Sharp } from 'sharp';
import type { Picture, Side } from '../kit/picture.ts';

/** Whether the drawing has missed its picture, or is cut off where it does not say so. */
export async function faultsOf(image: Sharp, { id, cutOff }: Picture): Promise<string[]> {
  const { data, info } = await image
    .ensureAlpha()
    .extractChannel('alpha')
    .raw()
    .toBuffer({ resolveWithObject: true });
  const { width, height } = info;
  const isInk = (x: number, y: number) => data[y * width + x] > 40;
  const across = [...Array(width).keys()];
  const down = [...Array(height).keys()];
  const touched: Record<Side, boolean> = {
    top: across.some((x) => isInk(x, 0)),
    right: down.some((y) => isInk(width - 1, y)),
    bottom: across.some((x) => isInk(x, height - 1)),
    left: down.some((y) => isInk(0, y)),
  };
  const sides = (Object.keys(touched) as Side[]).filter((side) => touched[side]);
  const unsaid = sides.filter((side) => !cutOff.includes(side));
  if (data.every((opacity) => opacity < 10)) return [`${id} is empty`];
  return sides.length < 4 && unsaid.length > 0 ? [`${id} is cut off: ${unsaid.join(', ')}`] : [];
}
