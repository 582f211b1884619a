/**
 * The phone app around the page: it says when it is ready, when the app leaves the screen and comes
 * back, and how the network is.
 *
 * An app that wraps the page puts its own `Phone` on `window.phone` before the page's script runs.
 * In a plain browser the page takes `browserPhone()` instead.
 */

export type PhoneEvent = 'pause' | 'resume' | 'online' | 'offline';

export interface Phone {
  /** Is fulfilled once the page can talk to the phone. */
  readonly ready: Promise<unknown>;
  /** What the phone tells about itself. A phone that tells nothing gets more time to settle. */
  readonly device?: object;
  on(event: PhoneEvent, listener: () => void): void;
  /** Whether there is a network of any kind. */
  checkConnection(): boolean;
}

declare global {
  interface Window {
    phone?: Phone;
  }
}

/** Any browser as a phone: a hidden page is an app in the background, even if it opens hidden. */
export function browserPhone(): Phone {
  return {
    ready: Promise.resolve(),
    device: {},
    on(event, listener) {
      if (event === 'online' || event === 'offline')
        return window.addEventListener(event, listener);
      const look = () => {
        if (document.hidden === (event === 'pause')) listener();
      };
      document.addEventListener('visibilitychange', look);
      if (document.hidden) look();
    },
    checkConnection: () => navigator.onLine,
  };
}
