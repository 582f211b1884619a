/**
 * Symbols of one picture that nothing places by name: whatever shows these pictures places them itself.
 * They are here so that the library knows every name.
 */
import { at, centred, type Look, type PictureName, picture, still } from '../library/notation.ts';

const placed = (x: number, y: number, width = 1, height = width) => at(x, y).scale(width, height);

/** A picture hangs by its middle, at half its size, unless its row says otherwise. */
const table: Readonly<Record<string, readonly [PictureName, Look?]>> = {
  _12589: ['xcsdfr', placed(-18.6, -23.4, 0.158)],
  babycrib_01barcopy3: ['_382'],
  babycrib_03a: ['_122', placed(-0.1, -1.7, 0.47, 0.493)],
  babycrib_03acopy3: ['Bitmap34'],
  babycrib_03acopy4: ['Bitmap34'],
  babycrib_04acopy4: ['Bitmap31_1'],
  babycrib_05acopy3: ['_377'],
  babycrib_05acopy4: ['_377'],
  Babyhand01copy: ['_12'],
  babyhand02copy: ['_12', placed(15.4, -23.3, 0.294, 0.281).skew(3.6, -174.5)],
  bbaaasasscopy2: ['_324'],
  bedddcopy3: ['_380'],
  chair1: ['_147', placed(-88.6, -127.6, 0.721)],
  eyedropshspe01: ['_23', placed(-16.3, -10.4, 0.186)],
  hairshape01: ['_4'],
  hangingtoy_01a: ['_133'],
  hangingtoy_01b: ['_142'],
  hangingtoy_01c: ['_141'],
  hangingtoy_01d: ['_138'],
  hangingtoy_01e: ['_144'],
  hangingtoy_01f: ['_135'],
  hangingtoy_01g: ['_139'],
  hangingtoy_01h: ['_139'],
  hangingtoy_01i: ['_135'],
  hangingtoy_2: ['_140'],
  hangingtoy_3: ['_134'],
  hangingtoy_4: ['_136'],
  hangingtoy_5: ['_143'],
  hangingtoy_n: ['_132'],
  hangingtoy_ro: ['_145'],
  LMhand1copy: ['_326', placed(-17, -11, 0.436, 0.323)],
  LMhand1copy3: ['_2', placed(13.2, -26.9, 0.335).skew(-15.5, 164.5)],
  Mc_Baloon11: ['_19', placed(-113.6, -68.3, 1.345, 1.406).skew(-11.1, -5.3)],
  starrrrr: ['_151', placed(-64.5, -105.4, 0.581)],
  Symbol7: ['Bitmap51', placed(-105.1, -15.2)],
  Symbol77: ['_137'],
  Symbolsfhhh37: ['_131', placed(-225.5, -78.8, 0.865)],
};

export const spares = Object.fromEntries(
  Object.entries(table).map(([name, [id, place = centred(0.5)]]) => [
    name,
    still(picture(id).and(place)),
  ]),
);
