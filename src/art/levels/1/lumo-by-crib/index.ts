/** Lumo by the crib, pose by pose. */
export {
  Babystndstp5chuttki,
  Babystndstp5clapL,
  Babystndstp5laughL,
  Babystndstp5normalL,
  Babystndstp5sobL,
  Babystndstp5tenseL,
  Babystndstp5watchL,
} from '../../../characters/lumo-aside/index.ts';
export * from './comforting.ts';
export * from './singing.ts';
export * from './surprises.ts';
export * from './talking.ts';
export * from './waiting.ts';
