/**
 * The page as an instant game inside a social platform, which then starts the game, shows its own
 * loading picture and has advertisements of its own. The phone app does without all this.
 */

interface Film {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
}

/** What the social platform gives. When the page runs there, it stands on `window.instantGames`. */
export interface InstantGames {
  initialise(): Promise<unknown>;
  start(): Promise<unknown>;
  /** 0 to 100. */
  showProgress(percentage: number): void;
  supportedCalls(): readonly string[];
  interstitial(placement: string): Promise<Film>;
  rewardedVideo(placement: string): Promise<Film>;
}

declare global {
  interface Window {
    instantGames?: InstantGames;
  }
}

/** The names of the places for advertisements that the game has on the platform. */
const placements = { interstitial: 'between-games', rewardedVideo: 'next-level' };

const needed = ['getInterstitialAdAsync', 'getRewardedVideoAsync'];

export function createFilms(platform: InstantGames, levelupLockUnlock: () => void) {
  let interstitial: Film | undefined;
  let rewardedVideo: Film | undefined;

  async function start() {
    await platform.start();
    const calls = platform.supportedCalls();
    if (!needed.every((call) => calls.includes(call))) return;
    loadInterstitial();
    loadRewardVideo();
  }

  async function loadInterstitial() {
    try {
      interstitial = await platform.interstitial(placements.interstitial);
      await interstitial.load();
    } catch {}
  }

  async function loadRewardVideo() {
    try {
      rewardedVideo = await platform.rewardedVideo(placements.rewardedVideo);
      await rewardedVideo.load();
    } catch {}
  }

  async function showInterstitial() {
    try {
      await interstitial?.show();
      levelupLockUnlock();
    } catch {}
    loadInterstitial();
  }

  /** The next level opens even when there is no film to be seen. */
  async function showRewardedVideo() {
    try {
      await rewardedVideo?.show();
    } catch {}
    levelupLockUnlock();
    loadRewardVideo();
  }

  return { start, showInterstitial, showRewardedVideo };
}
