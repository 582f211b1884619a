/** What Nilo's new crib is made of, and where each piece lies in it. */
import {
  type Look,
  outline,
  picture,
  rig,
  scene,
  still,
  whole,
} from '../../../library/notation.ts';
import { prop } from '../props.ts';
import { animalsofttoy, ballShadow, sball } from './toys.ts';

/** Something that is laid into the crib. */
const piece = (look: Look<string>) => prop(look).does({ 0: whole });

// ---- Wood ----

/** One end of the crib, a rail, a slat, a board, and a bar under the mattress. */
export const babycrib_01barcopy2 = still(picture('_382'));
export const babycrib_05acopy2 = still(picture('_377').scale(0.836, 0.841));
export const babycrib_03acopy2 = still(picture('Bitmap34').scale(0.5));
export const babycrib_04acopy2 = still(picture('Bitmap31_1').scale(0.5));
export const babycrib_04acopy3 = still(outline('M0 0h457.1v16.7h-457.1z', '#c27f45'));

/** Eight slats under a rail, over a board. */
export const babycrib_02copy2 = scene({
  board: babycrib_04acopy2.at(0, 83.2),
  slats: [33.3, 82.2, 136.2, 190.3].flatMap((x) => [
    babycrib_03acopy2.at(x, 17.4),
    babycrib_03acopy2.at(455.4 - x, 17.4).mirrored(),
  ]),
  rail: babycrib_05acopy2,
});
/** The same, further away. */
export const babycrib_01acopy2 = still(babycrib_02copy2.at(2.6, 0.3).scale(0.69, 0.71));

export const sheet_01acopy2 = still(picture('_381').scale(0.835));

/** From the far one to the near one. */
const bars = [-62.7, -48.1, -34.4, -14.2, 4.8, 22.9, 42.7].map((y) =>
  babycrib_04acopy3
    .at(1.5, y)
    .scale(0.9 + y * 0.00245, 0.808)
    .pivot(228.7, 8.4),
);

// ---- Bedding and toys ----

export const bumpersnewcopy6 = piece(picture('Bitmap9'));
export const bumpersnewcopy5 = still(picture('Bitmap10')).does({ 0: whole });
/** Those that Lumo lays in: at the back, at the left, at the right. */
export const bumpersnewcopy7 = piece(picture('Bitmap9copy'));
export const bumpersnewcopy8 = piece(picture('Bitmap9copy2'));
export const bumpersnewcopy9 = piece(picture('Bitmap9copy3'));

export const bedddcopy2 = still(picture('_380').at(-94.7, -28.5).scale(0.3946, 0.3925));
export const pillowhicopy2 = piece(picture('_379').at(-46.8, -45.4).scale(0.478));
export const animalsofttoycopy2 = animalsofttoy;
export const footballcopy5 = rig({ shadow: ballShadow, ball: sball })
  .states({ 0: {}, blank: [], 2: {} })
  .does({ 0: whole });

// ---- Their places, from bottom to top ----

export const bareBack = {
  ends: [
    babycrib_01barcopy2.at(226.9, 129.6).scale(1.056, 0.89).pivot(64, 310.6),
    babycrib_01barcopy2.at(-220.6, 138.3).scale(1.056, 0.89).skew(1, 180).pivot(57.3, 319.1),
  ],
  backRail: babycrib_01acopy2.at(1.7, -101.9).scale(1.056).pivot(159.5, 36.3),
  bars,
  sheet: sheet_01acopy2.at(-233.6, -78.3).scale(1.056, 0.846).pivot(0, 0.1),
};

const bumper = bumpersnewcopy6.pivot(165, 34.8);
export const bedding = {
  backBumper: bumper.at(2.5, -94.2).scale(1.077, 0.956),
  rightBumper: bumper.at(204, -28.1).scale(0.435, 1.071).skew(0, 62.7),
  leftBumper: bumper.at(-201.7, -38.1).scale(0.408, 1.017).skew(-2.8, 121.2),
  pad: bedddcopy2.at(1.3, -1).scale(2.487, 2.473).skew(4, 0).pivot(0.1, 0.1),
  ball: footballcopy5.at(-140.6, -92.6).scale(0.549),
  pillow: pillowhicopy2.at(64, -62).scale(1.9),
  /** Beside the pillow, where his head does not hide it. */
  toy: animalsofttoycopy2.at(172, -40).scale(0.96).skew(4, -176),
};

/** His head lies in the middle of the pillow, below the back rail. */
export const onPillow = <L extends string, C>(nilo: Look<L, C>) =>
  nilo.at(4, -46).scale(1.26).turn(-20);

/** This side is let down, so that one sees who lies behind it. */
export const front = {
  frontBumper: bumpersnewcopy5.at(1, 62).scale(1.465, 1.2).pivot(164.8, 34.8),
  frontBar: babycrib_04acopy2.at(1.3, 98).scale(1.056).pivot(228.9, 8),
  frontRail: babycrib_02copy2.at(1.7, 48).scale(1.062, 0.92).pivot(229.2, 50.3),
};
