import { rig } from '../../../library/notation.ts';
import { drag_hit } from '../../widgets/index.ts';
import { hands, head, trunk } from './rig.ts';

/** Lumo while she is carried to another place. */
export const LM_PP = rig({ ...trunk, ...head, ...hands, hitlumo: drag_hit }).states({ 0: {} });
