/**
 * The advertising plug-in of the phone app. It takes three calls, each with one text, and answers
 * each later with one text, to the first listener if it went well and to the second if not.
 *
 * An app that wraps the page puts its own plug-in on `window.advertisements` before the page's
 * script runs. In a plain browser `friendlyBreaks()` takes its place: it gives the same answers and
 * shows a picture for a few seconds instead of a video.
 */
import './advertisements.css';

export type AdType = 'interstitial' | 'reward';

type Answer = (text: string) => void;

export interface Advertisements {
  /** "init" and what to start: the network's own name or a kind of advertisement. */
  initiate(text: string, success: Answer, failure: Answer): void;
  load(adType: string, success: Answer, failure: Answer): void;
  show(adType: string, success: Answer, failure: Answer): void;
}

declare global {
  interface Window {
    advertisements?: Advertisements;
  }
}

/** The answer to each text that `initiate` knows. */
const started: Record<string, string> = {
  initkidozSDK: 'sdk initialized',
  initinterstitial: 'initInterstitial',
  initreward: 'initReward',
};

export function friendlyBreaks(): Advertisements {
  const ready = new Set<string>();
  let busy = false;

  function mistake(adType: string) {
    if (!adType) return 'null adtype';
    return adType === 'interstitial' || adType === 'reward' ? undefined : 'invalid adtype';
  }

  return {
    initiate(text, success, failure) {
      setTimeout(() => (started[text] ? success(started[text]) : failure('Init SDK Errror')));
    },

    load(adType, success, failure) {
      const refusal = mistake(adType) ?? (busy ? 'busy thread' : undefined);
      if (refusal) return void setTimeout(failure, 0, refusal);
      busy = true;
      setTimeout(() => {
        busy = false;
        if (!navigator.onLine) return failure('no offers');
        ready.add(adType);
        success('ready');
      }, 1000);
    },

    show(adType, success, failure) {
      const refusal = mistake(adType) ?? (ready.delete(adType) ? undefined : 'not loaded');
      if (refusal) return void setTimeout(failure, 0, refusal);
      showBreak(4000, () => success('closed'));
    },
  };
}

function showBreak(duration: number, onEnd: () => void) {
  const picture = document.createElement('div');
  picture.className = 'friendly-break';
  picture.style.setProperty('--duration', `${duration}ms`);
  picture.innerHTML = '<img src="images/thumb.png" alt=""><p>Back in a moment!</p><i></i>';
  document.body.append(picture);
  setTimeout(() => {
    picture.remove();
    onEnd();
  }, duration);
}
