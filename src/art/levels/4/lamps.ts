/** The two lamps on the shelf. One that is switched on shines until Lumo has seen enough of it. */

import {
  alpha,
  hitBox,
  inLevel,
  type Look,
  loop,
  off,
  outline,
  picture,
  repeat,
  rig,
  scene,
  stop,
} from '../../../library/notation.ts';
import { step4 } from '../../../library/stages.ts';
import { oval } from '../../widgets/paths.ts';

/** Rings of thin paper and a crown of rays, as a child draws something that shines. */
const halo = (heart: string) =>
  scene({
    rings: [
      outline(oval(74), '#ffe680').alpha(0.3),
      outline(oval(58), '#ffe680').alpha(0.5),
      outline(oval(43), heart).alpha(0.9),
    ],
    rays: Array.from({ length: 12 }, (_, ray) =>
      outline(ray % 2 ? 'M0-52V-64' : 'M0-52V-78', { stroke: { paint: '#ffc93c', width: 5 } }).turn(
        30 * ray + 15,
      ),
    ),
  });

const lampOf = (lamp: Look, beam: Look, glow: Look) =>
  rig(
    { beam, halo: glow, lamp, pad: hitBox(-35, -46, 70, 92) },
    { joints: { light: ['beam', 'halo'], all: ['light', 'lamp', 'pad'] } },
  );
const switchedOn = { beam: alpha(1), halo: alpha(1) };

export const Moonlamp = lampOf(
  picture('_373').at(-33.9, -43.9).scale(0.482),
  picture('_374').at(-449.3, -22.3).scale(0.801),
  halo('#fffdf0').at(-4, -3),
)
  .steps(7, { 0: { light: off }, 3: switchedOn, 6: { all: off } })
  .labelled({ lighton: 3, blank: 6 })
  .does({
    0: stop,
    5: inLevel(4, repeat(11, 3), stop, loop('ClapSound', 'clapSND'), step4.lumo2.to('clapping')),
  });

export const Cloudlamp = lampOf(
  picture('_375').at(-35, -46.6).scale(0.529),
  picture('_376').at(-429.9, -22.7).scale(0.685),
  halo('#ffd84d').at(0, -16),
)
  .steps(8, { 0: { light: off }, 4: switchedOn })
  .labelled({ lighton: 4 })
  .does({
    0: stop,
    7: inLevel(4, repeat(11, 4), stop, loop('LaughSound', 'laughSND'), step4.lumo2.to('laugh')),
  });
