/** What happens at the border of an image: drawings are cut off, shadows run out. */
import type { Side } from '../kit/picture.ts';

/** An image as its pixels: red, green, blue and opacity. */
export interface Pixels {
  readonly data: Uint8Array;
  readonly width: number;
  readonly height: number;
}

const opacityAt = ({ data, width }: Pixels, x: number, y: number) => data[4 * (y * width + x) + 3];

/** The most opaque that a shadow is. */
const darkestShadow = 80;

/** On which sides more than a shadow reaches the border. */
export function touchedSides(pixels: Pixels): Side[] {
  const { width, height } = pixels;
  const isInk = (x: number, y: number) => opacityAt(pixels, x, y) > darkestShadow / 2;
  const across = [...Array(width).keys()];
  const down = [...Array(height).keys()];
  const touched: Record<Side, boolean> = {
    top: across.some((x) => isInk(x, 0)),
    right: down.some((y) => isInk(width - 1, y)),
    bottom: across.some((x) => isInk(x, height - 1)),
    left: down.some((y) => isInk(0, y)),
  };
  return (Object.keys(touched) as Side[]).filter((side) => touched[side]);
}

/** Lets shadows run out before they reach the border, within `reach` pixels, so that none ends in a line. */
export function runOutShadows(pixels: Pixels, reach: number) {
  const { data, width, height } = pixels;
  const touched = touchedSides(pixels);
  const [top, right, bottom, left] = (['top', 'right', 'bottom', 'left'] as const).map((side) =>
    touched.includes(side) ? reach : 0,
  );
  for (let y = 0; y < height; y++) {
    const fromEnds = Math.min(y + top, height - 1 - y + bottom);
    for (let x = 0; x < width; x++) {
      const distance = Math.min(fromEnds, x + left, width - 1 - x + right);
      const opacity = opacityAt(pixels, x, y);
      if (distance >= reach || opacity > 2 * darkestShadow) continue;
      const solid = Math.max(0, opacity / darkestShadow - 1);
      data[4 * (y * width + x) + 3] *=
        solid + (1 - solid) * Math.sin((Math.PI / 2) * (distance / reach));
    }
  }
}
