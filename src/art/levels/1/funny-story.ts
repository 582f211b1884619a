/** What makes Lumo laugh at her book: three friends, and an apple on each head. */
import { type PictureName, picture, scene } from '../../../library/notation.ts';
import { hintshapecopy } from '../../hints/bubble.ts';

const white = picture('_2222png').scale(0.2).pivot(59, 59);
const pupil = picture('_20').scale(0.17).pivot(52, 52);
export const monkeyeyes = scene({
  whites: [white.at(-14, 4), white.at(14, 4)],
  pupils: [pupil.at(-14, 4), pupil.at(14, 4)],
});
const head = (name: PictureName, x: number, y: number, size: number) =>
  picture(name).at(x, y).scale(size);

/** Her thought bubble, where it stands beside her. */
export const funnyStory = scene({
  bubble: hintshapecopy.at(215.6, -203.6).scale(1.231).mirrored().pivot(-1.7, -0.3),
  bear: head('_43', 229.6, -285.9, 0.278),
  bearEyes: monkeyeyes.at(251.5, -253).scale(0.568).turn(-9.7).pivot(1.6, -0.9),
  hedgehog: head('_45', 190.9, -263.9, 0.196),
  hedgehogEyes: monkeyeyes.at(207, -240.9).scale(0.46).pivot(1.8, -2.3),
  hare: head('_44', 119.2, -284.7, 0.249),
  hareEyes: monkeyeyes.at(172, -253).scale(0.568).turn(7.2).pivot(-1.5, -1.5),
});
