/** Fills the whole screen with the page. Where the browser cannot, all of this does nothing. */

export const fullScreen = {
  get enabled() {
    return Boolean(document.fullscreenEnabled);
  },

  get on() {
    return Boolean(document.fullscreenElement);
  },

  request() {
    if (this.enabled) document.documentElement.requestFullscreen().catch(() => {});
  },

  toggle() {
    if (this.on) document.exitFullscreen().catch(() => {});
    else this.request();
  },
};
