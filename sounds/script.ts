/**
 * Everything that is said in words. Captions and mouths do not follow by themselves: see README.md.
 *
 * The second text of a line is its tune: a word for each syllable, in semitones above the
 * speaker's usual pitch. "9>5" glides, ":" holds the syllable and "_" lengthens the pause at a comma or full stop.
 */
import { granny } from './family/granny.ts';
import { gasps, lumo, ponders, sighs } from './family/lumo.ts';
import { mom } from './family/mom.ts';
import { balance } from './kit/loudness.ts';
import { voice } from './kit/recording.ts';
import { row } from './kit/signal.ts';
import { type Mood, say } from './kit/voice/say.ts';
import type { Voice } from './kit/voice/throat.ts';

const cheering: Mood = { softness: -2.5 };
const tenderly: Mood = { breath: 0.06, softness: -0.8, pace: 0.86 };

/** A line and nothing else. */
const says = (speaker: Voice, words: string, tune: string, mood?: Mood) =>
  voice(() => say(speaker, words, tune, mood));

// Level 1: the brother cries

export const AngrySound = says(lumo, 'Oh no, not again!', '4 9>5: 7 2 6>-3:');

export const RelaxSound = voice(() => {
  const words = say(lumo, 'Stay calm, Lumo.', '3 5>2: 2 0>-3:', tenderly);
  return row(sighs(), 0.25, balance(words));
});

export const WhatNilo = says(
  lumo,
  "What's wrong, Nilo? Tell me, little one.",
  '4 7>3 5 2>6_ 4 1 3 0 2>-4',
  tenderly,
);

/** After the first moment of disgust. */
export const YukSound1 = voice(() => row(0.2, say(lumo, 'Yucky!', '1>6: 2>-3::')));

export const ShockSound = voice(() =>
  row(gasps(), balance(say(lumo, 'Oh! My goodness!', '8>6 3 7 1>-1:'))),
);

/** She reads the picture book aloud. */
export const ThreeMonkey = voice(() =>
  row(say(lumo, 'Three.', '4>2::'), 0.3, say(lumo, 'Friends.', '3>-2::')),
);
export const AppleTree = says(lumo, 'They sat by a big apple tree.', '2 4 1 1 5 8 3 2>-3');

// Any level: the player waits

export const TensedSound = says(lumo, 'Oh, oh.', '4>2 0>-4:::');

// Level 2: milk for the brother

export const ThanksSound = says(lumo, 'Thank you! Thank you so much!', '7>5 5>1_ 4 3 8>6: 3>-2');
export const SuperbSound = says(lumo, 'Super duper!', '6 3 8 3>-1:', cheering);

// Level 3: a gift and a gym

export const LumoHi = says(
  lumo,
  'Hi Granny! I am so, so happy that you are here!',
  '4>9: 8 5>2_ 2 1 6>5 8>6 6 3 1 2 1 5>-2:',
);
export const GrannyHi = says(
  granny,
  'Hi Lumo! How good to see you, my dear!',
  '4>7 6 2>0_ 3 7>5: 2 5>3 1 1 3>-4:',
);
export const NiceGift = says(
  lumo,
  'What a nice gift! Look, a gym for my little brother!',
  '4 3 8>6 6>1:__ 8>4__ 1 8>3 2 1 6 2 5 1>-3',
);
export const GrannyYes = says(
  granny,
  'Yes, my dear! It is for your little brother.',
  '4>2 2 6>0:_ 1 2 0 1 4 2 3 0>-4',
);
export const OkSound = says(lumo, "Okay! I'll build it for Nilo.", '3 9>6_ 2 6 3 2 6 1>-2');
export const ReadySound = says(
  lumo,
  "Look, it's ready! A play gym for my little brother!",
  '8>5_ 2 8 5>2:_ 2 6 7>5 3 2 5 3 6 2>-3',
);
export const GoodWork = says(
  granny,
  'What a good job! You did it all by yourself, Lumo!',
  '2 1 5>3 7>1:_ 1 4 2 6 1 0 5>2 4 0>-4',
);
export const HurraySound = says(lumo, 'Hooray!', '3 9>8>2:', cheering);
export const YesSound = says(lumo, 'Yes!', '5>8>3:', cheering);
export const NoSound = says(lumo, 'Oh no, missed!', '5>3 7>4: 2>-2');
export const WhatHappenedSound = says(lumo, 'Oh? What happened?', '3>7 3 6.5 3>7');

/** "Wow!", with a long "w". */
export const WowSound = says(lumo, '/uw w aw/', '-1 5>7>3:::', cheering);

// Level 4: the moon lamp

export const StarLamp = voice(() => {
  const words = "I know! Let's take the moon lamp! The light is so soft.";
  return row(ponders(), 0.15, say(lumo, words, '4 9>3:_ 5 6 3 9>7: 5>1_ 1 5>3: 3 5 2>-3:'));
});
export const GrannyLumo = says(
  granny,
  "Come here, Lumo! I have found something pretty for Nilo's wall.",
  '3 7>4: 5 1>-1_ 0 1 5>3 3 1 5 2 0 3 1 1>-4:',
);

// Level 5: the room is finished

export const LumoMom = says(lumo, 'Mommy, come look!', '7 5 5 7>1', { ...cheering, pace: 1.05 });
export const YeahSound = says(lumo, 'Yeah, yeah!', '6 9>2::', cheering);
export const MomWow = says(mom, 'Oh, wow!', '1 3>5>-2::', { breath: 0.08 });
export const GrannyWow = says(granny, 'Oh, how lovely!', '3>7>3: 2 6>4: 1>-4');
export const AwesomeSound = says(
  lumo,
  "Now Nilo's room is just awesome! Sweet dreams, little brother.",
  '1 5 3 4 1 4 9>6: 1>0_ 5 4>2: 3 0 3 1>-3',
);
