import { tune } from '../kit/band/player.ts';

/** A stroll past the shelves, in B flat. It starts with the main theme's first notes in reverse, then finds them. */
export const IngameSound4 = tune({
  tempo: 100,
  swing: 0.62,
  playedAt: 0.7,
  score: `
    Theme, over a walking bass
    reed f      | f5  g5 -  . d5 - bb4 .  | d5  - .   eb5 e5 - f5  .   | g5 a5 -   . eb5 - c5  .  | eb5 - .  e5 f5 - -  .  |
    pizzicato p | .   .  .  . .  . .   d5 | bb4 . .   .   .  . .   bb4 | c5 .  .   . .   . g4  a4 | c5  . .  .  .  . a4 c5 |
    ukulele mp  | .   .  Bb . .  . Bb  .  | .   . Gm  .   .  . Gm  .   | .  .  Cm7 . .   . Cm7 .  | .   . F7 .  .  . F7 .  |
    bass        | bb2 -  d3 - f3 - d3  -  | g2  - bb2 -   d3 - bb2 -   | c3 -  eb3 - g2  - bb2 -  | c3  - a2 -  f2 - a2 -  |
    shaker p    | x   .  x  x x  . x   x  | %                          | %                        | %                      |

    Answer; the bell of the shop's door
    reed f         | f5  g5 -  . d5 - bb4 .  | bb4 d5 -  . g5 - f5  .   | eb5 - g5  - f5 - a4  .   | bb4 - -  . .   . .  . |
    pizzicato p    | .   .  .  . .  . .   f4 | g4  .  .  . .  . .   bb4 | g4  . .   . .  . .   eb4 | d4  . f4 . .   . .  . |
    glockenspiel p | .   .  .  . .  . .   .  | %                        | %                        | .   . .  . f6  - d6 - |
    ukulele mp     | .   .  Bb . .  . Bb  .  | .   .  Eb . .  . Eb  .   | .   . Cm7 . .  . F7  .   | .   . Bb . .   . Bb . |
    bass           | bb2 -  c3 - d3 - f3  -  | eb3 -  d3 - c3 - bb2 -   | c3  - eb3 - f3 - eb3 -   | d3  - c3 - bb2 - -  . |
    shaker p       | x   .  x  x x  . x   x  | %                        | %                        | x   . x  x x   . .  . |

    Surprise: round the corner, and round the next
    reed f     | a5 - -  f#5 a5  -  f#5 .  | g5 - -  f5 g5 -  f5 .  | g5 - -  e5 g5  -  e5 .  | f5 - eb5 - c5  - a4 . |
    musicbox p | .  . .  .   .   d6 .   a5 | .  . .  .  .  d6 .  b5 | .  . .  .  .   c6 .  g5 | .  . .   . .   . .  . |
    ukulele mp | .  . D7 .   .   .  D7  .  | .  . G7 .  .  .  G7 .  | .  . C7 .  .   .  C7 .  | .  . F7  . .   . F7 . |
    bass       | d3 - a2 -   f#3 -  d3  -  | g2 - b2 -  f3 -  d3 -  | c3 - e3 -  bb2 -  g2 -  | a2 - c3  - eb3 - a2 - |
    shaker p   | x  . x  x   x   .  x   x  | %                      | %                       | %                     |

    The theme again, with company
    reed f      | f5  g5 -  . d5 -  bb4 .  | bb4 d5 -  . g5 -   f5  .   | eb5 - g5  - f5 -  a4  .   | bb4 - -  .  .   . .   . |
    musicbox p  | .   .  .  . .  f6 .   d6 | .   .  .  . .  bb5 .   eb6 | .   . .   . .  c6 .   f5  | .   . .  d5 f5  - bb5 - |
    pizzicato p | .   .  .  . .  .  .   f4 | g4  .  .  . .  .   .   bb4 | g4  . .   . .  .  .   eb4 | d4  . f4 .  .   . .   . |
    ukulele mp  | .   .  Bb . .  .  Bb  .  | .   .  Eb . .  .   Eb  .   | .   . Cm7 . .  .  F7  .   | .   . Bb .  .   . Bb  . |
    bass        | bb2 -  c3 - d3 -  f3  -  | eb3 -  d3 - c3 -   bb2 -   | c3  - eb3 - f3 -  eb3 -   | d3  - c3 -  bb2 - -   . |
    shaker p    | x   .  x  x x  .  x   x  | %                          | %                         | %                       |

    A look into the window
    musicbox   | .  . g5  - eb5 - c5  - | .  . f5 - eb5 - a4 - |
    ukulele mp | .  . Cm7 . .   . Cm7 . | .  . F7 . .   . .  . |
    bass       | c3 - -   . g2  - -   . | f2 - -  . c3  - a2 . |
    shaker p   | x  . x   x x   . x   x | x  . x  x x   . .  . |`,
});
