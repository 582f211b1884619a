import { tune } from '../kit/band/player.ts';

/** The new room glows in the evening light, in C. The main theme's first notes have all the time in the world. */
export const IngameSound5 = tune({
  tempo: 84,
  breath: 0.03,
  playedAt: 0.7,
  score: `
    Theme
    kalimba f | c5 -  -  -  e5 -  -  -  | a5 -  -  -  -  -  g5 -  | e5 -  -  -  -  -  -  .  | .  .  c5 -  d5 -  e5 -  |
    harp p    | c4 g4 e4 g4 c4 g4 e4 g4 | a3 e4 c4 e4 a3 e4 c4 e4 | g3 e4 b3 e4 g3 e4 b3 e4 | a3 f4 c4 f4 g3 d4 b3 d4 |
    bass      | c3 -  -  -  -  -  -  -  | a2 -  -  -  -  -  -  -  | g2 -  -  -  -  -  -  -  | f2 -  -  -  g2 -  -  -  |

    Answer
    kalimba f      | f5 -  -  -  a5 -  -  -  | g5 -  -  -  -  -  e5 -  | d5 -  -  -  -  -  -  .  | .  .  .  .  .  .  .  .  |
    reed p         | .  .  .  .  .  .  .  .  | c5 -  -  -  -  -  -  -  | a4 -  -  -  c5 -  -  -  | b4 -  -  -  g4 -  -  .  |
    glockenspiel p | .  .  .  .  .  .  .  .  | %                       | %                       | .  .  g6 -  d7 -  b6 -  |
    harp p         | a3 f4 c4 f4 a3 f4 c4 f4 | g3 e4 c4 e4 g3 e4 c4 e4 | a3 f4 d4 f4 a3 f4 d4 f4 | g3 d4 b3 d4 g3 f4 d4 f4 |
    bass           | f2 -  -  -  -  -  -  -  | e2 -  -  -  c3 -  -  -  | d3 -  -  -  f2 -  -  -  | g2 -  -  -  b2 -  -  -  |

    Surprise: the lamp is lit, and the room turns golden
    reed mf        | c5 -  -  -  a4 -  -  -  | c5  -  -  -  ab4 -  -   -  | c5 -  -  -  e5 -  -  -  | d5 -  -  c5 b4 -  -  .  |
    kalimba p      | .  .  f5 -  .  .  a5 -  | .   .  f5 -  .   .  ab5 -  | .  .  e5 -  .  .  g5 -  | .  .  g5 -  .  .  .  .  |
    glockenspiel p | .  .  .  .  .  .  .  .  | .   .  .  .  c7  -  ab6 -  | .  .  .  .  .  .  .  .  | .  .  .  .  .  .  .  .  |
    harp p         | a3 f4 c4 f4 a3 f4 c4 f4 | ab3 f4 c4 f4 ab3 f4 c4  f4 | g3 e4 c4 e4 g3 e4 c4 e4 | g3 d4 b3 d4 f3 d4 g3 d4 |
    bass           | a2 -  -  -  -  -  -  -  | ab2 -  -  -  -   -  -   -  | g2 -  -  -  -  -  -  -  | d3 -  -  -  g2 -  -  -  |

    The theme again
    kalimba f      | c5 -  -  -  e5 -  -  -  | a5 -  -  -  -  -  g5 -  | e5 -  -  -  d5 -  b4 -  | c5 -  -  -  -  -  -  . |
    reed p         | g4 -  -  -  -  -  -  -  | e4 -  -  -  -  -  -  -  | g4 -  -  -  f4 -  -  -  | e4 -  -  -  -  -  -  . |
    glockenspiel p | .  .  .  .  .  .  .  .  | .  .  .  .  c7 -  .  .  | .  .  .  .  .  .  .  .  | .  .  e6 -  g6 -  c7 - |
    harp p         | c4 g4 e4 g4 c4 g4 e4 g4 | a3 e4 c4 e4 a3 e4 c4 e4 | g3 e4 c4 e4 g3 d4 f3 d4 | c4 e4 g4 c5 g4 e4 c4 . |
    bass           | c3 -  -  -  -  -  -  -  | a2 -  -  -  -  -  -  -  | g2 -  -  -  g2 -  -  -  | c3 -  -  -  -  -  -  . |`,
});
