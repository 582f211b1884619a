import { tune } from '../kit/band/player.ts';

/** A lullaby in B flat, in three: the cradle rocks once in each bar. */
export const IngameSound1 = tune({
  tempo: 88,
  breath: 0.05,
  playedAt: 0.2,
  score: `
    Theme
    musicbox f | bb4 - -  - d5 - | g5 - -   - f5  - | eb5 - -   - d5 - | c5 - -  - -  . |
    harp p     | .   . d4 - f4 - | .  . eb4 - bb4 - | .   . eb4 - g4 - | .  . c4 - f4 - |
    bass       | bb2 - -  - -  - | g2 - -   - -   - | c3  - -   - -  - | a2 - -  - -  - |

    musicbox f | c5 - -   - eb5 - | g5 - -   - f5 - | eb5 - -  - c5 - | d5  - -  - -   . |
    harp p     | .  . eb4 - g4  - | .  . eb4 - a4 - | .   . c4 - a4 - | .   . f4 - bb4 - |
    bass       | c3 - -   - -   - | a2 - -   - -  - | f2  - -  - -  - | bb2 - -  - -   - |

    Surprise: in the middle of the dream a warm, strange chord
    musicbox f | f5 - -  - bb5 - | a5 - -  - g5  - | g5  - -   - eb5 - | f5 - -  - -   . |
    harp p     | .  . f4 - bb4 - | .  . d4 - bb4 - | .   . eb4 - bb4 - | .  . d4 - bb4 - |
    bass       | d3 - -  - -   - | g2 - -  - -   - | eb3 - -   - -   - | d3 - -  - -   - |

    musicbox f | f5  - -   - bb5 - | bb5 - -  - a5  - | g5 - -  - eb5 - | c5 - -  - -   . |
    harp p     | .   . db4 - gb4 - | .   . c4 - eb4 - | .  . c4 - g4  - | .  . c4 - eb4 - |
    bass       | gb2 - -   - -   - | f2  - -  - -   - | c3 - -  - -   - | a2 - -  - -   - |

    The theme again, the strings flowing, stars above
    musicbox f      | bb4 -  -  -   d5 -  | g5 -   -   -  f5  -   | eb5 -   -  -  d5 -  | c5 -  -  -  -  .  |
    glockenspiel pp | .   .  .  .   .  .  | .  .   .   .  .   .   | .   .   .  .  .  .  | .  .  f6 -  c6 -  |
    harp p          | bb3 d4 f4 bb4 f4 d4 | g3 bb3 eb4 g4 eb4 bb3 | c4  eb4 g4 c5 g4 c4 | a3 c4 f4 a4 f4 c4 |
    bass            | bb2 -  -  -   -  -  | g2 -   -   -  -   -   | c3  -   -  -  -  -  | a2 -  -  -  -  -  |

    musicbox f      | c5 -   -  -  eb5 -   | g5 -  -   -  f5  -  | eb5 -  d5 -  c5  -  | bb4 -  -  - -  . |
    glockenspiel pp | .  .   .  .  .   .   | .  .  .   .  .   .  | .   .  .  .  .   .  | .   .  f6 - d6 - |
    harp p          | c4 eb4 g4 c5 g4  eb4 | a3 c4 eb4 a4 eb4 c4 | f3  a3 c4 a4 eb4 c4 | bb3 d4 f4 - -  . |
    bass            | c3 -   -  -  -   -   | a2 -  -   -  -   -  | f2  -  -  -  -   -  | bb2 -  -  - -  - |`,
});
