/** What Lumo wishes for, as her bubble shows it to someone who cannot read. */
import { outline, picture, scene } from '../../../library/notation.ts';
import { BOOKPAGE } from './book.ts';
import { blanket, cribBed, cribFront, cribHead, Wrappingcloth } from './crib.ts';
import { Switch } from './devices.ts';
import { LM_wyck } from './lumo-at-table/smelling.ts';
import { crib_02step4, nilo } from './nilo-in-crib.ts';
import { book } from './props.ts';

export const closedBook = book.held(0).at(462, -167).scale(0.9);
export const pen = picture('_33').at(420, -181).scale(0.35);
export const toy = picture('cvsgrgt').at(424, -187).scale(0.19);

/** To read on. */
export const herBook = scene({
  sister: picture('xsr').at(434, -203).scale(0.25),
  book: BOOKPAGE.held(32).at(463, -143).scale(0.31),
});

/** To smell no more. */
export const noSmell = scene({
  sister: LM_wyck.held(14).at(453, -158).scale(0.265).with({}),
  smell: [-177, -163, -149].map((y) => picture('Bitmap51').at(484, y).scale(0.17, 0.4)),
});

/** To be with Nilo. */
export const herBrother = scene({
  sister: picture('xsr').at(418, -203).scale(0.232),
  crib: scene({
    back: scene({ cribHead, cribBed }).with({}),
    nilo: nilo.and(crib_02step4.held('normal').said),
    blanket: blanket.and(Wrappingcloth.held(1).said),
    front: cribFront.with({}),
  })
    .at(360, -223)
    .scale(0.195),
});

export const herChair = picture('Sasde').at(427, -203).scale(0.262);

/** As it is on the wall. */
const scallops = Array.from({ length: 12 }, (_, index) => {
  const angle = ((index + 1) * Math.PI) / 6;
  return `A8 8 0 0 1 ${28 * Math.cos(angle)} ${28 * Math.sin(angle)}`;
});
const onTheWall = scene({
  plate: outline(`M28 0${scallops.join('')}Z`, '#f3b23e'),
  middle: outline('M-11-22h22q4 0 4 4v36q0 4-4 4h-22q-4 0-4-4v-36q0-4 4-4z', '#fffaf0'),
  key: Switch.held(0).scale(2.1),
});
export const lightSwitch = onTheWall.at(464, -167);
export const light = scene({
  bulb: picture('xcsdfr').at(411, -198).scale(0.21),
  switch: onTheWall.at(488, -165).scale(0.8),
});

/** To see what is under his blanket, and to have it changed. */
export const niloInBed = picture('xcsdfse').at(309.6, -259.2).scale(0.346);
export const freshNappy = picture('nhju').at(406, -211).scale(0.26);
