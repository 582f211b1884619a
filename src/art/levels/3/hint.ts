/** The bubble in which Lumo wishes for something in the play room, and all that she wishes for. */

import { ask, type Look, middled, scene } from '../../../library/notation.ts';
import { sister } from '../../characters/lumo/rig.ts';
import { popIn, shows, wishSheet } from '../../hints/bubble.ts';
import { inHerHands, withArmsUp } from '../../hints/handing.ts';
import { ballcopy2 } from './ball-flights.ts';
import { pipe1, pipe2, toyxxc } from './gym.ts';
import { appeartoy } from './gym-pieces.ts';

/**
 * Builds what the wish bubble can show, one state per wish. Looks that serve several wishes are
 * made once up here and shared: six states show the big ball, five the raised arms, two the gift.
 * The poses then pick a wish by its state name, and the finished sheet is exported wrapped in
 * popIn.
 */
const ball = shows(ballcopy2.scale(1.2));
const handed = (thing: Look<string>) => shows(inHerHands(sister, thing));
const gift = handed(middled('_269', 0.24));
const liftMe = shows(withArmsUp(sister));

/**
 * Y grows downward, so the toys sit 94 above the arches. At the scale of 0.76 and moved down by 47
 * in h_toyclick, they end about 24 above the origin.
 */
const toysOnArches = scene({
  wide: pipe1.held(0),
  near: pipe2.held(0),
  toys: toyxxc.held(0).at(0, -94),
});

/**
 * Poses call these names as strings, as in hint.asks('h_toy'), so a renamed key must be renamed
 * there too.
 */
export const Mc_hintbubblestep3 = wishSheet.states({
  // Nobody asks for these four.
  h_dress: {},
  h_nappy: shows(middled('cvsdgr', 0.51)),
  h_painting: shows(middled('Zc6y6', 0.36)),
  h_basketball: ball,

  h_ball: handed(ballcopy2.scale(0.56)),
  h_wball: ball,
  h_lumopaint: liftMe,
  h_lumobasketball: liftMe,
  h_lumo2: liftMe,
  h_ball1: ball,
  // How the next throw will end. The bubble is hidden meanwhile.
  h_right: {},
  h_wrong1: {},
  h_wrong2: {},
  h_pickball: ball,
  h_gift: gift,
  h_gift1: gift,
  h_sit: liftMe,
  h_bed: shows(middled('_270', 0.38)),
  h_spillow: shows(middled('zxsr', 0.44)),
  h_pillow: shows(middled('fbdgthst', 0.49)),
  h_pipe: shows(middled('vsgr', 0.37)),
  h_toy: shows(appeartoy.scale(1.1).at(0, 5)),
  h_toyclick: shows(toysOnArches.scale(0.76).at(0, 47)),
  h_nilo: shows(middled('cgxht', 0.2).at(-2, -1)),
  h_candy: handed(middled('sfvgsrg', 0.33).turn(24).at(29, -22)),
  h_cribtoy: shows(middled('_294', 0.56).at(0, -2)),
});

export const hintbubblelmostep3 = popIn(Mc_hintbubblestep3, 10, ask('actHint_step3'), [35, 0.6]);
