/**
 * What the game can ask of the page around it. The shell fills `page` as it boots, so nobody
 * imports the shell.
 */
import type { AdType } from './advertisements.ts';

/** The buttons that every screen and level carries, and that the page looks after. */
export const linkButtonNames = ['BtnFacebook', 'BtnYouTube', 'BtnLMG', 'moreBtn', 'fullScreenBtn'];

export interface Page {
  /** Hides and shows the system's pointer. */
  hideMouse(): void;
  showMouse(): void;
  /** 1 hides "Tap anywhere to start", anything else shows it. */
  showBlackPatch(showVal: number): void;

  /** Has an advertisement loaded, if that is due, and shows one, if there is one. */
  loadAd(adType: AdType): void;
  showAd(adType: AdType): void;
  /** The advertisements of the social platform, only when the page runs there. The game asks for none. */
  showInterstitial?(): void;
  showRewardedVideo?(): void;

  /** Sets up the link buttons of the current screen, and its full-screen button for the device. */
  allBtnName(): void;
  toogleFullScreenBtn(): void;
  /** A click on one of these buttons, by its name. */
  allBtnLinks(btnName: string): void;
}

export const page = {} as Page;
