/** Lumo laughs until she has to hold her belly. */
import { start, turn } from '../../../../library/notation.ts';
import { bothHands, handsAre, tall } from '../../../characters/lumo/acting.ts';
import { laughingEyes } from '../../../characters/lumo/eyes.ts';
import { sister } from '../../../characters/lumo/rig.ts';

/** Up with her head back, and down again. */
export const ha = (tilt: number) => ({ ...tall(2.5), head: turn(tilt).by(tilt / 3, -2) });
export const ho = (tilt: number) => ({ ...tall(-2), head: turn(tilt).by(tilt / 3, 4) });
const belly = bothHands(34, 98, -70);

/** It is over, or begins again, on the frame `end`. */
export const laughingHard = (end: number) =>
  sister.pose(end + 1, {
    0: { eyes: laughingEyes, mouth: 'laughing' },
    4: ha(5),
    7: { ...ho(3), ...belly, ...handsAre('spread') },
    10: ha(6),
    14: ho(0),
    18: ha(-5),
    22: ho(-7),
    26: ha(-4),
    30: ho(1),
    ...(end > 45 && { [end - 14]: ha(4) }),
    [end - 9]: { ...ho(3), ...belly },
    [end - 5]: { ...ha(1), ...handsAre('open') },
    [end]: start,
  });
