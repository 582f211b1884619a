import { expect, test } from 'vitest';
import { createPlatformAds, type InstantGames } from '../../src/shell/instant-games.ts';

const all = ['getInterstitialAdAsync', 'getRewardedVideoAsync'];

/** What a platform is asked for while it shows one advertisement of each kind, and whether that works. */
async function showAds(supported: string[], works: boolean) {
  const asked: string[] = [];
  const ad = (kind: string) => async () => ({
    load: async () => asked.push(`load ${kind}`),
    async show() {
      asked.push(`show ${kind}`);
      if (!works) throw new Error('nothing to show');
    },
  });
  const platform: InstantGames = {
    initialise: async () => {},
    start: async () => {},
    showProgress() {},
    supportedCalls: () => supported,
    interstitial: ad('interstitial'),
    rewardedVideo: ad('reward'),
  };
  const ads = createPlatformAds(platform, () => asked.push('unlock'));
  await ads.start();
  await new Promise((resolve) => setTimeout(resolve));
  asked.push('-');
  await ads.showInterstitial();
  await ads.showRewardedVideo();
  return asked.join(', ');
}

test('advertisements are ready beforehand; a rewarded one opens the lock even if it cannot be shown', async () => {
  const ready = 'load interstitial, load reward, -, show interstitial, ';
  expect(await showAds(all, true)).toBe(
    `${ready}unlock, load interstitial, show reward, unlock, load reward`,
  );
  expect(await showAds(all, false)).toBe(
    `${ready}load interstitial, show reward, unlock, load reward`,
  );
  expect(await showAds(all.slice(1), true)).toMatch(/^-/);
});
