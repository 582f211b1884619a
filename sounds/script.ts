/** Everything that is said in words. New words need a new take, and captions and mouths do not follow by themselves: see README.md. */
import { gasps, ponders, sighs } from './family/lumo.ts';
import { balance } from './kit/loudness.ts';
import { voice } from './kit/recording.ts';
import { row } from './kit/signal.ts';
import { type Speaker, take } from './kit/voice/take.ts';

/** A line and nothing else. */
const says = (speaker: Speaker, words: string) => voice(() => take(speaker, words));

// Level 1: the brother cries

export const AngrySound = says('lumo', 'Oh no, not again!');

export const RelaxSound = voice(() => {
  const words = take('lumo', 'Stay calm, Lumo.');
  return row(sighs(), 0.25, balance(words));
});

export const WhatNilo = says('lumo', "What's wrong, Nilo? Tell me, little one.");

/** After the first moment of disgust. */
export const YukSound1 = voice(() => row(0.2, take('lumo', 'Yucky!')));

export const ShockSound = voice(() => row(gasps(), balance(take('lumo', 'Oh! My goodness!'))));

/** She reads the picture book aloud, and her finger takes a moment to reach the second word. */
export const ThreeMonkey = voice(() => row(take('lumo', 'Three.'), 0.6, take('lumo', 'Friends.')));
export const AppleTree = says('lumo', 'They sat by a big apple tree.');

// Any level: the player waits

export const TensedSound = says('lumo', 'Oh, oh.');

// Level 2: milk for the brother

export const ThanksSound = says('lumo', 'Thank you! Thank you so much!');
export const SuperbSound = says('lumo', 'Super duper!');

// Level 3: a gift and a gym

export const LumoHi = says('lumo', 'Hi Granny! I am so, so happy that you are here!');
export const GrannyHi = says('granny', 'Hi Lumo! How good to see you, my dear!');
export const NiceGift = says('lumo', 'What a nice gift! Look, a gym for my little brother!');
export const GrannyYes = says('granny', 'Yes, my dear! It is for your little brother.');
export const OkSound = says('lumo', "Okay! I'll build it for Nilo.");
export const ReadySound = says('lumo', "Look, it's ready! A play gym for my little brother!");
export const GoodWork = says('granny', 'What a good job! You did it all by yourself, Lumo!');
export const HurraySound = says('lumo', 'Hooray!');
export const YesSound = says('lumo', 'Yes!');
export const NoSound = says('lumo', 'Oh no, missed!');
export const WhatHappenedSound = says('lumo', 'Oh? What happened?');

export const WowSound = says('lumo', 'Wow!');

// Level 4: the moon lamp

export const StarLamp = voice(() => {
  const words = "I know! Let's take the moon lamp! The light is so soft.";
  return row(balance(ponders(), -24), 0.15, balance(take('lumo', words)));
});
export const GrannyLumo = says(
  'granny',
  "Come here, Lumo! I have found something pretty for Nilo's wall.",
);

// Level 5: the room is finished

export const LumoMom = says('lumo', 'Mommy, come look!');
export const YeahSound = says('lumo', 'Yeah, yeah!');
export const MomWow = says('mom', 'Oh, wow!');
export const GrannyWow = says('granny', 'Oh, how lovely!');
export const AwesomeSound = says(
  'lumo',
  "Now Nilo's room is just awesome! Sweet dreams, little brother.",
);
