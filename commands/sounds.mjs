/** `npm run sounds`: records anew what has changed in sounds/. */
import './usage.mjs';
import { isMain, runNode } from './node.mjs';

export const recordSounds = () => runNode(['--import', 'tsx', 'sounds/studio/save.ts']);

if (isMain(import.meta.url)) recordSounds();
