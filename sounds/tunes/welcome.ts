import { tune } from '../kit/band/player.ts';

/** The main theme, in F. Its first four notes say "Hello, Nilo!"; every other tune of the game grows out of them. */
export const WelcomeSound = tune({
  tempo: 104,
  swing: 0.56,
  breath: 0.01,
  playedAt: 0.2,
  score: `
    Theme
    musicbox f     | f5 a5 - - d6 - c6 - | a5 - g5 f5 g5 -  -  .  | g5  bb5 -  -  d6 -  c6 -  | bb5 - a5 g5 a5 -  -  . |
    glockenspiel p | .  .  . . .  . .  . | .  . .  .  .  g6 c7 .  | .   .   .  .  .  .  .  .  | .   . .  .  .  a6 c7 . |
    ukulele mp     | F  .  F F .  F F  F | F  . F  F  .  C7 C7 C7 | Gm  .   Gm Gm .  C7 C7 C7 | C7  . C7 C7 .  F  F  F |
    bass           | f2 -  - . c3 - -  . | a2 - -  .  c3 -  -  .  | bb2 -   -  .  c3 -  -  .  | e2  - -  .  f2 -  -  . |
    shaker p       | x  .  x . x  . x  x | %                      | %                         | %                      |

    Answer
    musicbox f     | f5 a5 - - d6 -  c6 -  | f6  - e6 d6 c6 - a5 . | bb5 - a5 g5 a5 - c6 - | g5 - a5 g5 f5 -  -  .  |
    glockenspiel p | .  .  . . .  .  .  .  | .   . .  .  .  . .  . | .   . .  .  .  . .  . | .  . .  .  .  f6 a6 c7 |
    ukulele mp     | F  .  F F .  Dm Dm Dm | Bb  . Bb Bb .  F F  F | Gm  . Gm Gm .  F F  F | C7 . C7 C7 .  F  F  F  |
    bass           | f2 -  - . a2 -  -  .  | bb2 - -  .  a2 - -  . | g2  - -  .  a2 - -  . | c3 - -  .  f2 -  c3 .  |
    shaker p       | x  .  x . x  .  x  x  | %                     | %                     | %                      |

    Surprise: the reed comes to its long note, and under it the light changes
    reed mf        | d5  - -  d5 f5 -  d5  .  | c5 - - c5 f5 -  c5 . | f5  -  -   -   -  -   -   - | e5 - - d5 c5 -  -  .  |
    musicbox f     | .   . .  .  .  .  .   .  | .  . . .  .  .  .  . | db5 f5 ab5 db6 f6 -   -   . | .  . . .  .  c5 d5 e5 |
    glockenspiel p | .   . .  .  .  f6 bb6 .  | .  . . .  .  f6 a6 . | .   .  .   .   .  ab6 db7 . | .  . . .  .  .  .  .  |
    ukulele mp     | Bb  . Bb Bb .  Bb Bb  Bb | F  . F F  .  F  F  F | Db  .  .   .   Db .   .   . | C7 . . .  C7 .  .  .  |
    bass           | bb2 - -  .  f2 -  -   .  | a2 - - .  f2 -  -  . | ab2 -  -   -   -  -   -   . | g2 - - .  c3 -  -  .  |
    shaker p       | x   . x  .  x  .  x   x  | %                    | x   .  .   .   .  .   .   . | .  . . .  x  .  x  x  |

    The theme again, with a second voice
    musicbox f | f5 a5 - - d6 -  c6 -  | f6  - e6 d6 c6 - a5 . | bb5 - d6 bb5 a5 - c6 a5 | g5 - a5 g5 f5 - - . |
    reed p     | c5 -  - - a4 -  -  -  | bb4 - -  -  a4 - -  - | g4  - -  -   f4 - -  -  | e4 - -  -  f4 - - . |
    ukulele mp | F  .  F F .  Dm Dm Dm | Bb  . Bb Bb .  F F  F | Gm  . Gm Gm  .  F F  F  | C7 . C7 C7 .  F F F |
    bass       | f2 -  - . a2 -  -  .  | bb2 - -  .  a2 - -  . | g2  - -  .   a2 - -  .  | c3 - -  .  f2 - - . |
    claps p    | .  .  x . .  .  x  .  | %                     | %                       | .  . x  .  x  . x . |
    shaker p   | x  .  x . x  .  x  x  | %                     | %                       | %                   |

    Echo
    glockenspiel p | f6 a6 - - d7 -  c7 -  | bb6 - -  . .  . .  . |
    ukulele mp     | F  .  F F .  Dm Dm Dm | Gm  . Gm . C7 . C7 . |
    bass           | f2 -  - . a2 -  -  .  | g2  - -  . c3 - -  . |
    shaker p       | x  .  x . x  .  x  x  | x   . x  . x  . .  . |`,
});
