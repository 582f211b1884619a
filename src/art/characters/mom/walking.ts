/** Mom comes and goes. A foot stays where she has put it until she lifts it again. */
import { at, hush, inLevel, type Look, off, rig, stop } from '../../../library/notation.ts';
import { step5 } from '../../../library/stages.ts';
import { Mom_normalcopy2 } from './holding-nilo.ts';
import { legOfMom } from './parts.ts';
import { handsFolded, mother, parts } from './rig.ts';

/** Where the soles of `momleggcopy` stand in her figure, and how far above them her legs swing. */
const [soles, floor, legLength] = [{ left: -0.9, right: 25.1 }, 244.8, 140];

/** She walks to the right, `way` far in so many `ticks` and steps, and arrives at 0,0 with her feet together. */
function walk(upper: Look<string>, way: number, steps: number, ticks: number, frames: number) {
  // The last step only draws the other foot up, while she slows down.
  const stride = way / (steps - 0.5);
  const bodyAt = (step: number) =>
    -stride * (step < steps - 1 ? steps - 0.5 - step : (steps - step) ** 2 / 2);
  const footfall = (step: number) => Math.min(0, stride * (step - steps + 1));

  const keys = Array.from({ length: ticks + 1 }, (_, frame) => {
    const gone = (steps * frame) / ticks;
    const step = Math.min(steps - 1, Math.floor(gone));
    const swing = gone - step;
    const [x, lift] = [bodyAt(gone), Math.sin(Math.PI * swing)];
    const vigour = Math.min(1, steps - gone);
    const leg = (side: keyof typeof soles, isLifted: boolean) => {
      const [from, to] = [footfall(step - 1), footfall(step + 1)];
      const foot = isLifted
        ? from + ((to - from) * (1 - Math.cos(Math.PI * swing))) / 2
        : footfall(step);
      const lean = (Math.atan2(x - foot, legLength) * 180) / Math.PI;
      const turnsOut = side === 'left' && steps - gone < 0.5;
      // In her stride, both feet keep to one line.
      const beside = soles[side] + (12 - soles[side]) * 0.6 * vigour;
      return at(foot + beside, floor - (isLifted ? 9 * lift : 0)).skew(lean, turnsOut ? 180 : 0);
    };
    const leftIsLifted = (steps - step) % 2 === 1;
    return {
      shadow: at(x, 243),
      leftLeg: leg('left', leftIsLifted),
      rightLeg: leg('right', !leftIsLifted),
      upper: at(x + 12, 100 + 5 * (1 - lift) * vigour).turn(
        vigour * (1 + 1.2 * Math.sin(Math.PI * gone)),
      ),
    };
  });
  const walker = { shadow: parts.shadow, leftLeg: legOfMom, rightLeg: legOfMom };
  return rig({ ...walker, upper: upper.pivot(12, 100) }).steps(frames, { ...keys });
}

/** She comes with Nilo from beyond the edge of the stage. Her sway ends as her speech begins. */
const coming = walk(Mom_normalcopy2.inStep(20), 438, 5, 32, 34);
export const momincopy3 = rig({ mom: coming.inStep(0).at(-8.7, -70.4) })
  .pose(34, {})
  .does({
    9: hush('appearSND'),
    33: [
      stop,
      inLevel(5, step5.granny1.to('lookmom'), step5.lumo1.to('look granny'), step5.mom.to('nice')),
    ],
  });

const emptyHanded = mother.pose(1, { 0: { ...handsFolded, legs: off, shadow: off } });

/** She leaves. Nothing in the story asks for it. */
export const momincopy2 = rig({
  mom: walk(emptyHanded, 219, 3, 9, 10).inStep(0).at(-199.9, -70.4).mirrored(),
}).steps(11, { 10: { mom: off } });
