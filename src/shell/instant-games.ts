/**
 * The page as an instant game inside a social platform, which then starts the game, shows its own
 * loading picture and has advertisements of its own. The phone app does without all this.
 */

interface Ad {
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
  interstitial(placement: string): Promise<Ad>;
  rewardedVideo(placement: string): Promise<Ad>;
}

declare global {
  interface Window {
    instantGames?: InstantGames;
  }
}

/** The names of the places for advertisements that the game has on the platform. */
const placements = { interstitial: 'between-games', rewardedVideo: 'next-level' };

/** Advertisements are loaded only where the platform supports both calls. */
const needed = ['getInterstitialAdAsync', 'getRewardedVideoAsync'];

/** An advertisement that fails is passed over in silence: the game goes on without it. */
export function createPlatformAds(platform: InstantGames, levelupLockUnlock: () => void) {
  let interstitial: Ad | undefined;
  let rewardedVideo: Ad | undefined;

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

  /** The next level opens even when there is no video to show. */
  async function showRewardedVideo() {
    try {
      await rewardedVideo?.show();
    } catch {}
    levelupLockUnlock();
    loadRewardVideo();
  }

  return { start, showInterstitial, showRewardedVideo };
}
