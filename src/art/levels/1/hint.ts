/** The bubble in which Lumo wishes for something, and all that she wishes for in this level. */
import {
  alpha,
  ask,
  at,
  off,
  outline,
  picture,
  rig,
  scene,
  still,
  stop,
  untouchable,
} from '../../../library/notation.ts';
import { ease } from '../../../platform/tweens.ts';
import { blanket, cribBed, cribFront, cribHead, Wrappingcloth } from './crib.ts';
import { Switch } from './devices.ts';
import { crib_02step4, nilo } from './nilo-in-crib.ts';
import { book } from './props.ts';

export const hintshapecopy = still(picture('_420').at(93.8, -79.4).scale(0.818).mirrored());

/** Lumo, to be pressed; to be carried to the crib; to be carried to her chair. */
const sister = picture('xsr').at(432, -201).scale(0.27);
const byTheCrib = scene({
  sister: picture('xsr').at(418, -203).scale(0.232),
  crib: scene({
    cribHead,
    cribBed,
    nilo: nilo.and(crib_02step4.held('normal').said),
    blanket: blanket.and(Wrappingcloth.held(1).said),
    cribFront,
  })
    .at(360, -223)
    .scale(0.195)
    .with({}),
});
const onHerChair = picture('Sasde').at(427, -203).scale(0.262);

/** The light switch as it is on the wall, and the light. */
const scallops = Array.from({ length: 12 }, (_, index) => {
  const angle = ((index + 1) * Math.PI) / 6;
  return `A8 8 0 0 1 ${28 * Math.cos(angle)} ${28 * Math.sin(angle)}`;
});
const lightSwitch = scene({
  plate: outline(`M28 0${scallops.join('')}Z`, '#f3b23e'),
  middle: outline('M-11-22h22q4 0 4 4v36q0 4-4 4h-22q-4 0-4-4v-36q0-4 4-4z', '#fffaf0'),
  key: Switch.held(0).scale(2.1),
});
const light = picture('xcsdfr').at(439, -195).scale(0.2);

export const Mc_hintbubblelmo1 = rig(
  {
    bubble: hintshapecopy.at(457.2, -151.2).scale(0.729).mirrored().pivot(-0.4, 0.4),
    inside: outline('M-54 0C-54-24-34-37 0-37S55-24 55 0 34 36 0 36-54 24-54 0Z').at(464, -167),
    wish: off,
  },
  { masks: { inside: ['wish'] } },
).states({
  h_book: { wish: book.held(0).at(462, -167).scale(0.9) },
  h_book1: {},
  h_toy: { wish: picture('cvsgrgt').at(424, -187).scale(0.19) },
  h_nilo: { wish: byTheCrib },
  h_lumo: {},
  h_lumo1: { wish: onHerChair },
  h_book2: { wish: sister },
  h_book3: {},
  h_lumo3: {},
  h_crib: { wish: byTheCrib },
  h_lumo4: { wish: onHerChair },
  h_lumo5: { wish: sister },
  h_nilo1: { wish: byTheCrib },
  h_nilo2: { wish: picture('xcsdfse').at(309.6, -259.2).scale(0.346) },
  h_pant: { wish: picture('nhju').at(406, -211).scale(0.26) },
  h_switch: { wish: lightSwitch.at(464, -167) },
  h_switchon: { wish: light },
  h_sketchpen: { wish: picture('_33').at(420, -181).scale(0.35) },
  blank: { bubble: off },
});

export const hintbubblelmo1 = rig({ hint: Mc_hintbubblelmo1.pivot(460.3, -163.9).alpha(0) })
  .pose(10, {
    0: { hint: at(-62.9, 66.7).scale(0.217).ease(ease.backOut) },
    5: { hint: alpha(1) },
    9: { hint: at(3.1, 16.8).scale(1.2) },
  })
  .labelled({ end: 9 })
  .does({ 0: [stop, untouchable], 9: [stop, ask('actHint_step1')] });
