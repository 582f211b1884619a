/** Sounds that the game loads but never plays. Most are another sound under a second name. */
import { sighs } from './family/lumo.ts';
import { Recording, voice } from './kit/recording.ts';
import { sampleRate } from './kit/signal.ts';

export { BallHit as BallSound, BallHit as HitSound } from './effects/balls.ts';
export {
  ClickSound as MouseOverButton,
  ClickSound as SelectionSound,
  ClickSound as SwichonSound,
  ClickSound as SwitchBtnSound,
  RightDrop as DropSound,
  RightSelection as LevelUpSound,
  RightSelection as magic_chime_02,
  WrongSelection as LoseSound,
} from './effects/buttons.ts';
export { openDoor as DoorClose } from './effects/house.ts';
export { SwishSound as BallThrow } from './effects/paper.ts';
export { HToy as ToySound, RubbertoySound as RattleSound } from './effects/toys.ts';
export { sobbingSound as CrySound, TalkSound as LumoTalk } from './family/lumo.ts';
export { NiloLaugh as NiloHappy } from './family/nilo.ts';
export { MomWow as MomSound, YeahSound as LumoHappy, YukSound1 as YukSound } from './script.ts';

export const LumoLongBreath = voice(sighs);
/** A second of silence. */
export const MassageSound = new Recording(() => new Float32Array(sampleRate), false);
