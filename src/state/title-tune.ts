/** The tune of the title screen: the page starts it, and later the game whenever it comes back there. */
import { playSound } from '../platform/sounds.ts';
import { state } from './index.ts';

export function playTitleTune() {
  state.welcomeMSC = playSound('WelcomeSound', true);
  state.welcomeMSC.volume = 0.2;
}
