import { tune } from '../kit/band/player.ts';

/** Bubbles, drops and a slippery soap, in C. */
export const IngameSound2 = tune({
  tempo: 112,
  playedAt: 0.7,
  score: `
    Theme: bubbles rise off the beat
    marimba f | c5 e5 .  a5 .  g5 .  .  | g5 g5 .  e5 .  c5 .  .  | c5 e5 .  a5 .  c6 .  .  | b5 . g5 . d5 .  .  .  |
    kalimba p | .  .  g4 .  .  .  e4 g4 | .  .  e4 .  .  .  g4 e4 | .  .  f4 .  .  .  a4 f4 | .  . f4 . .  g4 b4 d5 |
    bass      | c3 -  -  .  g2 -  -  .  | c3 -  -  .  e3 -  -  .  | f3 -  -  .  a2 -  -  .  | g2 - -  . b2 -  -  .  |
    shaker p  | x  .  x  x  .  x  x  .  | %                       | %                       | %                     |

    Answer
    marimba f      | c5 e5 .  a5 .  g5 .  .  | g5 g5 .  e5 .  c5 .  .  | d5 e5 f5 . e5 .  d5 .  | c5 . .  . .  .  . .  |
    kalimba p      | .  .  g4 .  .  .  e4 g4 | .  .  e4 .  .  .  g4 e4 | .  .  a4 . .  b4 .  f4 | .  . g4 . e4 .  . .  |
    glockenspiel p | .  .  .  .  .  .  .  .  | %                       | %                      | .  . .  . .  g6 . c7 |
    bass           | c3 -  -  .  g2 -  -  .  | a2 -  -  .  c3 -  -  .  | f2 -  -  . g2 -  -  .  | c3 - -  . c3 -  - .  |
    shaker p       | x  .  x  x  .  x  x  .  | %                       | %                      | %                    |

    Surprise: where is the soap? It slips away - and falls into the tub
    marimba f      | a5 a5 .  f5 a5 .  .  .  | g5 g5 .  e5 g5 .  .  .  | a5 a5 .  f5 a5 .  c6 . | b5 - -  -  -  -  - . |
    glockenspiel p | .  .  .  .  .  .  f6 a6 | .  .  .  .  .  .  e6 g6 | .  .  .  .  .  .  .  . | .  . g6 .  .  d7 . . |
    kalimba p      | .  .  c5 .  .  f4 a4 .  | .  .  c5 .  .  e4 g4 .  | .  .  c5 .  .  f4 a4 . | .  . d4 f4 g4 .  . . |
    bass           | f2 -  -  .  a2 -  -  .  | c3 -  -  .  e3 -  -  .  | f3 -  -  .  d3 -  -  . | g2 - -  -  -  -  - . |
    shaker p       | x  .  x  x  .  x  x  .  | %                       | %                      | x  . .  .  .  .  . . |

    marimba f      | g5 f#5 f5 e5 eb5 d5 db5 c5 | . .  . . . .  . .  |
    glockenspiel p | .  .   .  .  .   .  .   .  | . .  . . . g6 . c7 |
    bass           | .  .   .  .  .   .  .   .  | . c3 - . . .  . .  |
    drum           | .  .   .  .  .   .  .   .  | . c3 . . . .  . .  |

    The theme again, with foam on it
    marimba f      | c5 e5 .  a5 .  g5 .  .  | g5 g5 .  e5 .  c5 .  .  | d5 e5 f5 .  e5 .  d5 .  | c5 . .  . .  . . . |
    glockenspiel p | .  .  g6 .  .  .  e6 g6 | .  .  .  c7 .  .  g6 e6 | .  .  .  a6 .  .  .  f6 | .  . e6 . .  . . . |
    kalimba p      | .  .  g4 .  .  .  e4 g4 | .  .  e4 .  .  .  g4 e4 | .  .  a4 .  .  b4 .  f4 | .  . g4 . e4 . . . |
    bass           | c3 -  -  .  g2 -  -  .  | a2 -  -  .  c3 -  -  .  | f2 -  -  .  g2 -  -  .  | c3 - -  . g2 - - . |
    shaker p       | x  .  x  x  .  x  x  .  | %                       | %                       | %                  |

    The last drops fall from the tap
    kalimba  | .  g5 . e5 .  c5 . . | .  a5 . f5 .  d5 . . |
    bass     | c3 -  - .  a2 -  - . | f2 -  - .  g2 -  - . |
    shaker p | x  .  x x  .  x  x . | x  .  . .  .  .  . . |`,
});
