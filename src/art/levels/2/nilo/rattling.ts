/** Nilo shakes his rattle. It is no part of him, so arm and rattle (see ../toys.ts) keep the same beat. */
import { facing } from './acting.ts';
import { gigglingEyes, lookingEyes, nilo_eyedowncopy2 } from './eyes.ts';
import { arm, arms, legs, sittingBrother } from './rig.ts';

/** Six passes of the rattle. He has it in his hand `from` one frame `until` another. */
export const shaking = { frames: 115, from: 6, until: 106 } as const;

/**
 * A key at both ends of every swing, for a film that begins on the rattle's frame `since`. His arm is
 * `raised` by so many degrees, or lowered.
 */
export function onEachSwing<Key>(key: (raised: number, frame: number) => Key, since = 0) {
  const keys: Record<number, Key> = {};
  for (let frame = shaking.from, raised = -11; frame <= shaking.until; frame += 5) {
    if (frame > since) keys[frame - since] = key(raised, frame);
    raised = -raised;
  }
  return keys;
}

/** He looks that way, and now and then laughs until his eyes shut. */
function rattlingAt(eyes: typeof nilo_eyedowncopy2, x: number, y: number, since: number) {
  const swung = (raised: number, frame: number) => ({
    eyes: frame % 50 > 30 ? gigglingEyes : eyes.held(0),
    ...facing(x, y - raised / 30, -3 * Math.cos((frame * Math.PI) / 20) - 3),
    ...arm('right', 76 + raised, 88 + raised),
    ...arm('left', 68 + raised, 134 - raised),
    ...legs(0.3 + raised / 24, 0.3 - raised / 24),
  });
  return sittingBrother.pose(shaking.frames - since, {
    0: { ...swung(0, since), mouth: 'laughing' },
    ...onEachSwing(swung, since),
    [shaking.frames - since - 1]: { ...arms(52, 100), ...legs(0) },
  });
}

export const rattling = rattlingAt(nilo_eyedowncopy2, 0.4, 0.3, 0);
/** Lumo may come in meanwhile: she sets out after two passes, and walks for 14 frames. */
export const rattlingAtLumo = rattlingAt(lookingEyes(-1, -0.8), -0.6, -0.6, 2 * 19 + 14);
