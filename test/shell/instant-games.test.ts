import { expect, test } from 'vitest';
import { createFilms, type InstantGames } from '../../src/shell/instant-games.ts';

const all = ['getInterstitialAdAsync', 'getRewardedVideoAsync'];

/** What a platform is asked for while it shows one film of each kind, and whether that works. */
async function showFilms(supported: string[], works: boolean) {
  const asked: string[] = [];
  const film = (kind: string) => async () => ({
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
    interstitial: film('interstitial'),
    rewardedVideo: film('reward'),
  };
  const films = createFilms(platform, () => asked.push('unlock'));
  await films.start();
  await new Promise((resolve) => setTimeout(resolve));
  asked.push('-');
  await films.showInterstitial();
  await films.showRewardedVideo();
  return asked.join(', ');
}

test('films are ready beforehand; a rewarded one opens the lock even if it cannot be shown', async () => {
  const ready = 'load interstitial, load reward, -, show interstitial, ';
  expect(await showFilms(all, true)).toBe(
    `${ready}unlock, load interstitial, show reward, unlock, load reward`,
  );
  expect(await showFilms(all, false)).toBe(
    `${ready}load interstitial, show reward, unlock, load reward`,
  );
  expect(await showFilms(all.slice(1), true)).toMatch(/^-/);
});
