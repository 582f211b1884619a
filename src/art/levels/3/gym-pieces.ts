/** The pieces of the baby gym, as they come out of the gift and lie on the floor. */
import {
  alpha,
  hitBox,
  holderRests,
  type Look,
  off,
  picture,
  rig,
  scene,
  still,
  stop,
  whole,
} from '../../../library/notation.ts';

// ---- How they look ----

/** The mat. */
export const aglkjdsg = still(picture('_320').at(-119, -62));
/** The turtle. */
export const Mc_Apper = still(picture('_314').at(-29.1, -35).scale(0.543));
/** A small pillow; and the same once more, as its fade ends. */
export const appearspillow = still(picture('_312').pivot(106, 65).scale(0.25));
export const Tween7 = still(picture('_271').pivot(100, 59).scale(0.265));
/** Both arches. */
export const alphapipe = still(
  picture('_313').at(-87.6, 33.1).scale(0.563, 0.58).skew(-176.6, 0.9),
);

/** The star and the moon. They hang from their origin. */
export const toy = still(picture('_315').pivot(40, 0).scale(0.64));
export const toy2 = still(picture('_316').pivot(28.5, 0).scale(0.74));
/** Both, side by side. */
export const appeartoy = scene({
  moon: toy2.at(15, -36).scale(0.85).turn(-12),
  star: toy.at(-14, -36).scale(0.85).turn(14),
});

// ---- How they come ----

/** It fades in, and gives way to the piece itself. */
const fadeIn = (look: Look, frames = 10, last = look) =>
  rig({ look: look.alpha(0) })
    .pose(frames, { [frames - 1]: { look: last.and(alpha(1)) } })
    .does({ [frames - 1]: [stop, holderRests] });

export const appeargtym = fadeIn(aglkjdsg);
export const appeartutlepillow = fadeIn(Mc_Apper);
export const pipeappaear = fadeIn(alphapipe, 11);
export const toyappear = fadeIn(appeartoy);
export const appearspillowcopy2 = fadeIn(appearspillow, 10, Tween7);
export const appearspillowcopy3 = appearspillowcopy2;
export const appearspillowcopy4 = appearspillowcopy2;
export const appearspillowcopy5 = appearspillowcopy2;

// ---- The pieces: there on frame 0, fading in on frame 2 ----

const piece = (look: Look, coming: Look, around: Look = off) =>
  rig({ look, coming, around }).states({
    0: { coming: off },
    blank: [],
    2: ['coming'],
  });

export const pilo = piece(aglkjdsg.at(-1.4, 0), appeargtym.at(-1.4, 0));
export const bpilocopy = piece(Mc_Apper, appeartutlepillow);
export const pipe1copy = piece(
  alphapipe.at(-1.4, 1.1),
  pipeappaear.at(-1.4, 1.1),
  hitBox(-89, -40, 180, 76),
);
/** The pad reaches up to where the hand points. */
export const toyxxccopy = piece(
  appeartoy.at(0.3, 23.7),
  toyappear.at(0.3, 23.7),
  hitBox(-46, -14, 92, 72),
).does({ 0: whole });

export const spilo1 = rig({
  shine: picture('Untitled6').pivot(29.5, 29.5).scale(1.3, 0.95),
  look: appearspillow,
  coming: appearspillowcopy3,
}).states({ 0: ['look'], blank: [], 2: ['coming'], glow: ['shine', 'look'] });
export const spilo1copy = spilo1;
export const spilo1copy2 = spilo1;
export const spilo1copy3 = spilo1;
