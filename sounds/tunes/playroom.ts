import { tune } from '../kit/band/player.ts';

/** Skipping, long and short, in F: two hops in each bar. */
export const IngameSound3 = tune({
  tempo: 108,
  beat: 3,
  playedAt: 0.7,
  score: `
    Theme
    whistle f  | f5 - a5 d6 - c6 | c6 - a5 f5 - . | f5 - a5 d6 - c6 | c6 - a5 g5 - . |
    ukulele mp | F  . F  .  . F  | %              | %               | F  . F  C  . C |
    bass       | f2 - .  c3 - .  | f2 - .  a2 - . | f2 - .  c3 - .  | a2 - .  c3 - . |
    shaker p   | x  . x  x  . x  | %              | %               | %              |

    whistle f  | bb5 - a5 g5  - f5 | a5 - g5 f5 - d5 | g5 - a5 bb5 - e5 | f5 - - -  - . |
    ukulele mp | Gm  . Gm .   . Gm | Dm . Dm .  . Dm | C7 . C7 .   . C7 | F  . F .  . F |
    bass       | g2  - .  bb2 - .  | a2 - .  d3 - .  | c3 - .  g2  - .  | f2 - . c3 - . |
    shaker p   | x   . x  x   . x  | %               | %                | %             |

    Again, with a friend
    whistle f  | f5 - a5 d6 - c6 | c6 - a5 f5 - . | f5 - a5 d6 - c6 | c6 - a5 g5 - . |
    marimba mp | .  . .  f5 - a5 | a5 - f5 c5 - . | .  . .  f5 - a5 | a5 - f5 e5 - . |
    ukulele mp | F  . F  .  . F  | %              | %               | F  . F  C  . C |
    bass       | f2 - .  c3 - .  | f2 - .  a2 - . | f2 - .  c3 - .  | a2 - .  c3 - . |
    drum p     | .  . .  c4 - .  | %              | %               | %              |
    shaker p   | x  . x  x  . x  | %              | %               | %              |

    whistle f  | bb5 - a5 g5  - f5 | a5 - g5 f5 - d5 | g5 - a5 bb5 - e5  | f5 - - -  - .  |
    marimba mp | g5  - f5 d5  - d5 | f5 - d5 d5 - a4 | e5 - f5 g5  - bb4 | a4 - - c5 - f5 |
    ukulele mp | Gm  . Gm .   . Gm | Dm . Dm .  . Dm | C7 . C7 .   . C7  | F  . F .  . F  |
    bass       | g2  - .  bb2 - .  | a2 - .  d3 - .  | c3 - .  g2  - .   | f2 - . f2 - .  |
    drum p     | .   . .  c4  - .  | %               | %                 | .  . . c4 - c4 |
    shaker p   | x   . x  x   . x  | %               | %                 | %              |

    Clap with me!
    marimba f  | d6  - d6 d6 - bb5 | .   . . . . . | c6 - c6 c6 - a5 | .  . . . . . |
    ukulele mp | Bb  . Bb .  . Bb  | Bb  . . . . . | F  . F  .  . F  | F  . . . . . |
    bass       | bb2 - .  f2 - .   | bb2 - . . . . | a2 - .  c3 - .  | a2 - . . . . |
    claps mf   | .   . .  .  . .   | .   . . x - x | .  . .  .  . .  | .  . . x - x |
    shaker p   | x   . x  x  . x   | x   . . . . . | x  . x  x  . x  | x  . . . . . |

    marimba f  | bb5 - bb5 bb5 - d6 | a5 - a5 a5 - c6 | g5 - a5 b5 - d6 | c6 - - - - . |
    ukulele mp | Gm  . Gm  .   . Gm | F  . F  .  . F  | G7 . G7 .  . G7 | C7 . . . . . |
    bass       | g2  - .   bb2 - .  | a2 - .  f2 - .  | g2 - .  b2 - .  | c3 - . . . . |
    claps mf   | .   . .   .   . .  | .  . .  .  . .  | .  . .  .  . .  | .  . . x - x |
    shaker p   | x   . x   x   . x  | %               | %               | x  . . . . . |

    Surprise: on tiptoe - and jump!
    pizzicato       | c5 . . c5 . . | d5  . . d5 . . | e5 . . e5 . . | .  .  .  .  .   .  |
    bass p          | c3 . . .  . . | bb2 . . .  . . | g2 . . .  . . | .  .  .  .  .   .  |
    glockenspiel mp | .  . . .  . . | .   . . .  . . | .  . . .  . . | c6 d6 e6 g6 bb6 c7 |

    Everyone together
    whistle f  | f5 - a5 d6 - c6 | c6 - a5 f5 - . | f5 - a5 d6 - c6 | c6 - a5 g5 - . |
    marimba mp | .  . .  f5 - a5 | a5 - f5 c5 - . | .  . .  f5 - a5 | a5 - f5 e5 - . |
    ukulele mp | F  . F  .  . F  | %              | %               | F  . F  C  . C |
    bass       | f2 - .  c3 - .  | f2 - .  a2 - . | f2 - .  c3 - .  | a2 - .  c3 - . |
    claps mp   | .  . .  x  - .  | %              | %               | %              |
    shaker p   | x  . x  x  . x  | %              | %               | %              |

    whistle f  | bb5 - a5 g5  - f5 | a5 - g5 f5 - d5 | g5 - a5 bb5 - e5  | f5 - - -  - . |
    marimba mp | g5  - f5 d5  - d5 | f5 - d5 d5 - a4 | e5 - f5 g5  - bb4 | a4 - - -  - . |
    ukulele mp | Gm  . Gm .   . Gm | Dm . Dm .  . Dm | C7 . C7 .   . C7  | F  . F .  . F |
    bass       | g2  - .  bb2 - .  | a2 - .  d3 - .  | c3 - .  g2  - .   | f2 - . f2 - . |
    claps mp   | .   . .  x   - .  | %               | %                 | .  . . x  - x |
    shaker p   | x   . x  x   . x  | %               | %                 | %             |`,
});
