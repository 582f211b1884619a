/**
 * Her eyes. `Blmoeye` and its glances are both eyes in one; the others are single eyes, one clip for
 * each side. All blink on the same frames.
 */
import {
  by,
  centred,
  type Look,
  off,
  outline,
  picture,
  rig,
  scene,
  start,
  still,
} from '../../../library/notation.ts';

// ---- The pieces ----

const white = picture('_5233').scale(0.265);
const whiteLeft = picture('_5233').scale(0.233, 0.26).mirrored();
const ball = picture('_87956png').scale(0.309);
const ballLeft = picture('_87956png').scale(0.272, 0.303).mirrored();
const lash = picture('_6898png').scale(0.233);
const lashLeft = picture('_6898png').scale(0.205, 0.228).mirrored();
const line = picture('_6333png').scale(0.145).turn(2.2);
const lineLeft = picture('_6333png').scale(0.124, 0.136).turn(-6.7).mirrored();

const pieces = (...looks: Look[]) => rig({ looks }).pose(1, {});

export const Symbol18xcvcxv = pieces(
  white.at(-27.4, -14.4),
  ball.at(-25.9, -10.9),
  lash.at(-27.7, -27.5),
);
export const Symbol14vnhjh = pieces(ballLeft.at(20, -10.2), lashLeft.at(21.6, -26.5));
export const Symbol15cbbfyh = pieces(whiteLeft.at(21.3, -13.7), Symbol14vnhjh);
export const Symbol24xcvcxv = pieces(Symbol18xcvcxv.at(34.9, 0), Symbol15cbbfyh.at(-38.6, -0.1));
export const Symbol19dgd = pieces(white.at(-26.7, -14.4), ball.at(-25.2, -10.9));
export const Symbol12dggd = pieces(whiteLeft.at(19.1, -13.7), ballLeft.at(17.8, -10.2));
export const Symbol26dfdgr = pieces(ball.at(10.2, -15.2), ballLeft.at(-17.4, -14.6));
export const Symbol20vbg = pieces(line.at(15.6, -3.2), lineLeft.at(-19.9, -5.2));
export const Symbol21xxv = pieces(
  line.at(16.4, 13),
  lineLeft.at(-19.1, 11),
  picture('_8888png').at(-12.2, -26).scale(0.463),
  picture('_8888png').at(2.1, -25.3).scale(0.407, 0.454).mirrored(),
);
export const Symbol22xfxfg = pieces(
  white.at(7.2, -16.1),
  whiteLeft.at(-17.6, -15.5),
  line.at(15, 18.1),
  lineLeft.at(-20.5, 16.1),
  picture('_9999png').at(5.1, -17.5).scale(0.392),
  picture('_9999png').at(-15.7, -16.8).scale(0.345, 0.384).mirrored(),
);
export const Symbol9xcvxcv = still(picture('_5484png').at(-16.7, -15.3).scale(0.28));
export const sobingdrop = still(picture('_23').at(-16.3, -10.4).scale(0.186));

const oval = (x: number, y: number, width: number, height: number) => {
  const [rx, ry] = [width / 2, height / 2];
  return `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${width} 0a${rx} ${ry} 0 1 0 ${-width} 0z`;
};

// ---- Both eyes at once ----

const brow = picture('_7075png');

type Place = readonly [x: number, y: number];
const calmBrows = [
  brow.at(-51.8, -29.7).scale(0.23, 0.237).skew(-4.9, -5.9),
  brow.at(50.2, -34.7).scale(0.267, 0.254).skew(4.9, -178),
] as const;
const worriedBrows = [
  brow.at(-49, -14).scale(0.23, -0.237).turn(-13),
  brow.at(49, -16).scale(0.267, 0.254).turn(-167),
] as const;

const bothEyes = (left: Place, right: Place, brows: readonly [Look, Look] = calmBrows) =>
  rig(
    {
      eyes: [Symbol24xcvcxv.at(2.8, 7), off],
      openings: outline(oval(30.9, 13.8, 32.8, 34) + oval(-32.6, 14, 28.9, 33.3)),
      pupils: [
        Symbol9xcvxcv.at(...left)
          .scale(0.91, 0.93)
          .pivot(-0.2, 0.2),
        Symbol9xcvxcv.at(...right),
      ],
      lids: Symbol20vbg.at(2.5, 30),
      brows,
    },
    { masks: { openings: ['pupils'] } },
  ).steps(40, {
    4: {
      eyes: [Symbol12dggd.at(-33.6, 6.9), Symbol19dgd.at(37, 7)],
      lids: Symbol21xxv.at(1.7, 13.8),
      brows: by(0, 0.8),
    },
    7: {
      eyes: [Symbol26dfdgr.at(1.6, 11.3), off],
      lids: Symbol22xfxfg.at(3.1, 8.7),
      brows: by(0, 3.6),
    },
    10: start,
  });

export const Blmoeye = bothEyes([-32.8, 16.5], [30.8, 16]);
/** Up, past her finger. */
export const Blmoeyethink = bothEyes([-25.4, 8.6], [41, 8.1]);
/** Down at Nilo in his crib, on the left. */
export const Blmoeyedown = bothEyes([-38.3, 21.5], [24.3, 21]);
/** The same, when he cries. */
export const worriedAboutNilo = bothEyes([-38.3, 21.5], [24.3, 21], worriedBrows);
/** Also at him, wide awake: something has startled her. */
export const Blmoeyetensse = bothEyes([-36.3, 20.8], [27.3, 20.3]);

/** The cheeks push the lids up. */
const pushedUp = picture('_9999png').and(centred(0.392).said);
const shutWithLaughter = scene({
  lids: [
    pushedUp.at(-33.3, 15).scale(0.345, -0.384).turn(-4),
    pushedUp.at(31.7, 15).scale(0.392, -0.392).turn(4),
  ],
  brows: calmBrows,
});

/** She laughs until her eyes shut, and looks at Nilo again as she catches her breath. */
export const merryEyes = rig({ eyes: Blmoeyedown.held(0) }).steps(50, {
  5: { eyes: Blmoeyedown.held(4) },
  7: { eyes: shutWithLaughter },
  37: { eyes: Blmoeyedown.held(4) },
  39: start,
});

// ---- Single eyes, one clip for each side ----

/** Her near eye. The far one is the same, turned over and narrower. */
const eye = {
  eye: Symbol18xcvcxv,
  opening: outline(oval(-6.8, 6.8, 32.8, 34)),
  pupil: Symbol9xcvxcv.at(-6.9, 9),
  line: line.at(-19.6, 19.8),
  lid: off,
  tear: off,
  brow: brow.at(12.5, -41.7).scale(0.267, 0.254).skew(4.9, -178),
};
const worried = { ...eye, brow: brow.at(11.2, -26.4).scale(0.267, 0.254).skew(-171.1, -167.7) };
const sobbing = { ...worried, tear: sobingdrop.at(-6.8, 26.6).scale(1.3) };

const halfShut = still(picture('_66').at(-49.6, -19.2).scale(0.44));
const shut = pieces(
  picture('_68').at(-31.4, -15.2).scale(0.189),
  picture('_69').at(-29.5, -6.1).scale(0.341),
);

/** `looks` says where the pupil is, by frame. */
const single = (parts: typeof eye, frames: number, looks: Record<number, Look> = {}) => {
  const glances = Object.entries(looks).map(([frame, pupil]) => [frame, { pupil }]);
  return rig(parts, { masks: { opening: ['pupil'] } }).steps(frames, {
    4: { eye: Symbol19dgd.at(-0.7, 0), lid: halfShut, brow: by(0, 0.8) },
    7: { eye: off, lid: shut, brow: by(0, 3.6) },
    10: start,
    ...Object.fromEntries(glances),
  });
};

const near = (one: Look) =>
  rig({ eye: one.at(0.3, -0.8).scale(0.959, 0.985).turn(1.9).mirrored() });
const far = (one: Look) => rig({ eye: one.at(-1.3, -2.8).scale(0.966, 1.023).skew(9.6, -174.1) });

/** One look at the player, one back to what she waits for. The far eye goes less far to the left. */
const nearGlances = {
  16: by(-2.5, 0),
  19: by(-5, 0),
  29: by(-2.5, 0),
  32: by(0, 0),
  42: by(2, 0),
  46: by(4, 0),
  57: by(2, 0),
  60: by(0, 0),
};
const farGlances = {
  16: by(0, -1),
  19: by(3, -1.5),
  29: by(0.5, -1),
  32: by(-1.5, 0),
  42: by(-3.5, 0),
  46: by(-5, 0),
  57: by(-2.5, 0),
  60: by(0, 0),
};

export const Eyebkink001 = far(single(eye, 40).inStep(0)).pose(40, {});
export const Eyeblink002 = near(single(eye, 40).inStep(0)).pose(40, {});
export const Eyebkinkwatch = far(single(eye, 75, farGlances).inStep(0)).pose(75, {});
export const Eyeblinkwacth1 = near(single(eye, 75, nearGlances).inStep(0)).pose(75, {});
export const Eyebkinkwatchtense = far(single(worried, 75, farGlances).inStep(0)).pose(75, {});
export const Eyeblinkwacthtense1 = near(single(worried, 75, nearGlances).inStep(0)).pose(75, {});
export const Eyebkinksobbing = far(single(sobbing, 40).inStep(0)).pose(40, {});
export const Eyeblinksobbing1 = near(single(sobbing, 40).inStep(0)).pose(40, {});

/** Two single eyes where `Blmoeye` stands. */
const pairOf = (left: Look, right: Look) =>
  pieces(
    left.at(-37, 9.9).scale(0.907, 0.967).skew(-9.1, -6.2),
    right.at(38, 7.9).scale(1.043, 1.017).turn(1.9).mirrored(),
  );
export const calmEyes = pairOf(Eyebkink001, Eyeblink002);
export const watchingEyes = pairOf(Eyebkinkwatch, Eyeblinkwacth1);
export const tenseEyes = pairOf(Eyebkinkwatchtense, Eyeblinkwacthtense1);
export const sobbingEyes = pairOf(Eyebkinksobbing, Eyeblinksobbing1);
