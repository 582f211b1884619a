/**
 * What the whole page remembers, under the names that the game uses everywhere: one record that the
 * shell, the controller and the stories of the pictures read and write. It stands on the lowest
 * shelf, `platform`, because all of them need it and imports go one way only.
 *
 * In the browser's console, and for a phone wrapper or a test, it is `window.state`.
 */

import type { Sound } from './sounds.ts';

const musicHandles = [
  'ingame1MSC',
  'ingame2MSC',
  'ingame3MSC',
  'ingame4MSC',
  'ingame5MSC',
  'winMSC',
  'loseMSC',
  'welcomeMSC',
] as const;

const voiceHandles = [
  'watchSND',
  'crySND',
  'clapSND',
  'laughSND',
  'sobbingSND',
  'tenseSND',
  'whatHappendSND',
  'nilocrySND',
  'niloSob',
  'twinkleSND',
  'niloLaughSND',
  'highlightSND',
  'smellSND',
  'thnxSND',
  'superbSND',
  'niloDrinkSND',
  'lotionSND',
  'rubbertoySND',
  'pigFlySND',
  'ringSND',
  'sleepSND',
  'talkSND',
  'readySND',
  'yesSND',
  'jumpSND',
  'hurraySND',
  'cribToySND',
  'htoySND',
  'noSND',
  'startLampSND',
  'gLaughSND',
  'appearSND',
] as const;

/** The names under which started sounds are kept, so that they can be stopped. */
export type SoundHandleName = (typeof musicHandles)[number] | (typeof voiceHandles)[number];

type Timer = ReturnType<typeof setInterval> | 0;

export interface ShellState {
  /** The player's sound switch. */
  isSound: boolean;
  /** The game waits behind "Tap anywhere to start". */
  Paused: boolean;
  /** The app is in the foreground. */
  active: boolean;
  /** Everything is loaded and the stage stands. */
  gameStarted: boolean;
  /** An advertisement is on the screen. */
  isAdPlaying: boolean;
  isMobile: boolean;
  detectDevice: 'windows' | 'Android' | 'IOS';
  /** 1 while the device is held upright and the game is covered and silent. */
  lockGame: 1 | null;
  gameMode: 'portrait' | 'landscape' | null;
  fullScreenMode: boolean;

  /** The page runs as an instant game inside a social platform. */
  isInstantGames: boolean;
  /** The page runs inside the phone app: the link buttons are hidden. */
  isAPK: boolean;
  showLink: boolean;
  fb_Link: boolean;
  youtube_Link: boolean;
  lmglogo_Link: boolean;
  circlelogo_Link: boolean;
  /** Other pictures for the first two link buttons; empty for their own. */
  btn1Img: string;
  btn2Img: string;

  /** The advertising plug-in is up. */
  isSDK: boolean;
  /** The plug-in has not yet given the answer that starts the loading. */
  isFirstTime: boolean;
  canIniterstitialLoad: boolean;
  canRewardLoad: boolean;
  /** The running retry timers, 0 when there is none. */
  interstitialTimer: Timer;
  rewardTimer: Timer;
}

export type State = ShellState & Record<SoundHandleName, Sound | null>;

const silent = Object.fromEntries(
  [...musicHandles, ...voiceHandles].map((name) => [name, null]),
) as Record<SoundHandleName, null>;

/** The record as it is when the page opens. */
export function freshState(): State {
  return {
    ...silent,

    isSound: true,
    Paused: false,
    active: true,
    gameStarted: false,
    isAdPlaying: false,
    isMobile: false,
    detectDevice: 'windows',
    lockGame: null,
    gameMode: null,
    fullScreenMode: false,

    isInstantGames: false,
    isAPK: true,
    showLink: true,
    fb_Link: true,
    youtube_Link: true,
    lmglogo_Link: true,
    circlelogo_Link: true,
    btn1Img: '',
    btn2Img: '',

    isSDK: false,
    isFirstTime: true,
    canIniterstitialLoad: false,
    canRewardLoad: false,
    interstitialTimer: 0,
    rewardTimer: 0,
  };
}

export const state: State = freshState();

declare global {
  interface Window {
    state: State;
  }
}

if (typeof window !== 'undefined') window.state = state;
