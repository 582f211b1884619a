import { tune } from '../kit/band/player.ts';

/** The main theme, dancing. */
export const WinSound = tune({
  tempo: 128,
  playedAt: 1,
  score: `
    Theme
    marimba f      | f5 a5 . a5 d6 . c6 . | a5 g5 f5 a5 g5 - .  .  | g5  bb5 .  bb5 d6 . c6 . | bb5 a5 g5 bb5 a5 - .  .  |
    reed mp        | f4 a4 . a4 d5 - c5 . | a4 g4 f4 a4 g4 - .  .  | g4  bb4 .  bb4 d5 - c5 . | bb4 a4 g4 bb4 a4 - .  .  |
    glockenspiel p | .  .  . .  .  . .  . | .  .  .  .  .  . g6 c7 | .   .   .  .   .  . .  . | .   .  .  .   .  . a6 c7 |
    ukulele mp     | .  .  F .  .  . F  . | .  .  F  .  .  . C7 .  | .   .   Gm .   .  . C7 . | .   .  C7 .   .  . F  .  |
    bass           | f2 -  . .  c3 - .  . | a2 -  .  .  c3 - .  .  | bb2 -   .  .   c3 - .  . | e3  -  .  .   f3 - .  .  |
    claps mp       | .  .  . .  .  . .  . | .  .  .  .  .  . x  x  | .   .   .  .   .  . .  . | .   .  .  .   .  . x  x  |
    shaker p       | x  .  x x  x  . x  x | %                      | %                        | %                        |

    Answer
    marimba f       | f5 a5 . a5 d6 . c6 . | f6  . e6 d6 c6 . a5 . | bb5 a5 g5 bb5 a5 . c6 . | g5 . e5 g5 f5 - . . |
    glockenspiel mp | f6 a6 . a6 d7 . c7 . | f7  . e7 d7 c7 . a6 . | bb6 a6 g6 bb6 a6 . c7 . | g6 . e6 g6 f6 - . . |
    horn mp         | c5 -  - -  a4 - -  - | bb4 - -  -  a4 - -  - | g4  -  -  -   f4 - -  - | e4 - -  -  f4 - - . |
    ukulele mp      | .  .  F .  .  . Dm . | .   . Bb .  .  . F  . | .   .  Gm .   .  . F  . | .  . C7 .  .  . F . |
    bass            | f2 -  . .  a2 - .  . | bb2 - .  .  a2 - .  . | g2  -  .  .   a2 - .  . | c3 - .  .  f2 - . . |
    claps mp        | .  .  x .  .  . x  . | %                     | %                       | .  . x  .  x  . x . |
    shaker p        | x  .  x x  x  . x  x | %                     | %                       | %                   |

    Surprise: round and round
    marimba f  | d6  bb5 f5 bb5 d6 bb5 f5 bb5 | c6 a5 f5 a5 c6 a5 f5 a5 | db6 ab5 f5 ab5 db6 ab5 f5 ab5 | c6 g5 e5 g5 bb5 g5 e5 c5 |
    horn f     | bb4 -   -  -   d5 -   -  .   | c5 -  -  -  a4 -  -  .  | ab4 -   -  -   db5 -   -  .   | c5 -  -  -  e5  -  -  .  |
    ukulele mp | .   .   Bb .   .  .   Bb .   | .  .  F  .  .  .  F  .  | .   .   Db .   .   .   Db .   | .  .  C7 .  .   .  C7 .  |
    bass       | bb2 -   .  .   f2 -   .  .   | a2 -  .  .  f2 -  .  .  | ab2 -   .  .   f2  -   .  .   | g2 -  .  .  c3  -  .  .  |
    drum mp    | f3  .   .  .   c4 .   c4 .   | %                       | %                             | f3 .  c4 .  c4  c4 c4 c4 |
    shaker p   | x   .   x  x   x  .   x  x   | %                       | %                             | %                        |

    Everyone together
    marimba f       | f5 a5 . a5 d6 . c6 . | f6  . e6  d6  c6 . a5 . | bb5 a5 g5 bb5 a5 . c6 . | g5 . e5 g5  f5 . f5 . |
    glockenspiel mp | f6 a6 . a6 d7 . c7 . | f7  . e7  d7  c7 . a6 . | bb6 a6 g6 bb6 a6 . c7 . | g6 . e6 g6  f6 . f6 . |
    horn mf         | c5 f5 . f5 f5 - a5 . | d5  - bb4 bb4 a4 - f4 . | d5  f5 d5 d5  f5 - a5 . | e5 - c5 bb4 a4 . a4 . |
    ukulele mp      | .  .  F .  .  . Dm . | .   . Bb  .   .  . F  . | .   .  Gm .   .  . F  . | .  . C7 .   F  . F  . |
    bass            | f2 -  . .  a2 - .  . | bb2 - .   .   a2 - .  . | g2  -  .  .   a2 - .  . | c3 - .  .   f2 - f2 . |
    claps mp        | .  .  x .  .  . x  . | %                       | %                       | .  . x  .   x  . x  . |
    drum mp         | f3 .  . .  c4 . c4 . | %                       | %                       | f3 . c4 .   c4 . c4 . |
    shaker p        | x  .  x x  x  . x  x | %                       | %                       | %                     |`,
});
