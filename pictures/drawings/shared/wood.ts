/** What is drawn on the wood of tables and floors. */
import { darker, line, paper } from '#kit';

/** The grain of a table top: one SVG path for each fibre. */
export const woodGrain = (wood: string, fibres: readonly string[]) =>
  fibres.map((fibre) => line(fibre, darker(wood, 0.1), 1.4));

/** The gaps between the boards. Each ends at its x below the stage, and begins `farEnd(x)`, `top`. */
export const floorBoards = (ends: readonly number[], farEnd: (x: number) => number, top: number) =>
  ends.map((x) => line(`M${farEnd(x)} ${top}L${x} 520`, darker(paper.floor, 0.09), 1.6));
