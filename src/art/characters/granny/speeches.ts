/** How Granny acts what she says. */
import { breathing } from './standing.ts';

const standIn = breathing({});
export const [hello, yes, goingOut, goodJob, shopping, comeHere, chat] = Array.from(
  { length: 7 },
  () => standIn,
);
