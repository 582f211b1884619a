/** Puts the parts of the game together. */
import { friendlyBreaks } from './platform/advertisements.ts';
import { Group } from './platform/display/group.ts';
import { browserPhone } from './platform/phone.ts';
import { useSounds, WebSounds } from './platform/sounds.ts';
import { boot } from './shell/boot.ts';

const sounds = new WebSounds();
sounds.unlockOnTouch(document);
useSounds(sounds);

boot({
  phone: window.phone ?? browserPhone(),
  plugin: window.advertisements ?? friendlyBreaks(),
  sounds,
  async loadGame() {
    return {
      properties: { width: 800, height: 480, fps: 24 },
      createRoot: () => new Group(),
      callPause() {},
      callUnpause() {},
      levelupLockUnlock() {},
    };
  },
});
