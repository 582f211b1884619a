/** `test`, for what has to be seen in Chrome. Where there is none, such tests are left out. */
import { test as anywhere } from 'vitest';
import { findBrowser } from '../../commands/browser.mjs';

export const test = anywhere.runIf(findBrowser());
