/** What Nilo gets to wear, as it lies on the table and in the cupboard. */

import { hitBox, type Look, off, picture, rig, still } from '../../../library/notation.ts';
import { padded, prop } from '../props.ts';

/** There are gaps in a pair, and a cap is small: all round them can be pressed too. */
const withRoom = (look: Look, width: number, height: number) =>
  padded(look, hitBox(-width / 2, -height / 2, width, height));

export const socks1 = withRoom(picture('_226').at(-38.8, -23.5).scale(0.318), 84, 62);
export const mittons1 = withRoom(picture('_225').at(-28.4, -18.8).scale(0.261), 62, 56);
export const nilocap = withRoom(picture('_248').at(-15.7, -12.6).scale(0.164), 44, 44);
/** The same two pairs, as a bubble shows them. */
export const socks1copyzcdff = prop(picture('xsfsr').at(-31, -23.7).scale(0.343));
export const mittons1copyxcfg = prop(picture('cdf4r').at(-29.5, -19).scale(0.343));

/** His fresh suit, on its hanger. */
export const nilodersss = prop(picture('_247').at(-23.6, -30.7).scale(0.304));

/** The swaddling cloth. */
export const wrapingclose = still(picture('_246').at(-78.3, -163.4).scale(1.654, 1.878));
export const wrapingclothcopy = prop(wrapingclose);

const dotted = picture('cxcvxfz').at(-74.5, -26).scale(0.282, 0.26);
const striped = picture('cvxvdf').at(-77.3, -26).scale(0.287, 0.258);
const flowered = picture('fertrt').at(-72.8, -26.2).scale(0.336, 0.325);

/** Three fresh nappies to choose from. */
export const diaper1 = rig({ nappy: dotted }).states({
  n1: {},
  n2: { nappy: striped },
  n3: { nappy: flowered },
  blank: { nappy: off },
});
export const diaper2 = prop(striped);
export const diaper3 = prop(flowered);

/** The used one. */
export const nilo_sit_jenss02copy = still(picture('_239').at(-51.8, -25.7).scale(0.482));

/** Folded clothes in three colours, and the pile of them in the cupboard. */
export const folddress = still(picture('_249').at(-46.5, -29.3).scale(0.5));
export const folddresscopy = still(picture('_250').at(-46.5, -29.3).scale(0.5));
export const xcbcxbxczbx = still(picture('_251').at(-46.5, -29.3).scale(0.5));

const dyed = folddress.with({ colour: { hue: -115 } });
export const pile = [xcbcxbxczbx, folddress, dyed, xcbcxbxczbx, folddress, folddresscopy].map(
  (clothes, index) =>
    clothes
      .at(600.6, 213.7 - 2 * index)
      .scale(0.351, 0.218)
      .skew(3.7, 3.3),
);
