/** A puzzle of pairs: the player joins equal numbers with drawn lines that may not cross. */
import { type FingerEvent, shield } from '#engine/fingers';
import { holds, type Point } from '#engine/geometry';
import { log } from '#engine/log';
import { type Node, worldBox } from '#engine/node';
import type { Sketch } from '#engine/sketch';
import type { WriteLevel } from '../write/writeLevel';
import { linesMeet, meetsEdge } from './lines';

/** A number on the board. Its child named `'Node'` is the box that the lines of other pairs can't pass. */
export interface NumberNode extends Node {
  /** Whether the number is joined to its partner, so that no further line begins at it. */
  isNotDrawn?: boolean;
}

/** The parts of the level that the game uses. */
export interface NumberPairsParts {
  /** All numbers. */
  readonly allNumArr: readonly NumberNode[];
  /** For each pair, the points of its line in the space of `numParent`. The lists start empty. */
  readonly path: readonly Point[][];
  /** For each pair, the sketch that shows its line. It lies in `numParent`, or in a layer placed like it. */
  readonly graphicsComArr: readonly Sketch[];
  /** The area in which lines can be drawn. */
  readonly frameNode: Node;
  /** The node that holds the numbers. */
  readonly numParent: Node;
  /** An area over the board, hidden at first. While the game shows it, it takes all touches. */
  readonly blockInputNode: Node;
}

/** The seconds for which crossed lines can be seen before they are wiped. */
const WIPED_AFTER = 1;

/**
 * The game of number pairs. A line begins at one number, follows the finger and ends at the number's partner; released
 * anywhere else it is wiped, which is no mistake. When two lines cross, the level counts a loss and wipes the board. It
 * is won when all numbers are joined.
 *
 * @example
 * const game = new WriteLevel_lineNumber(this, { allNumArr: [...ones, ...twos], path: [[], []], … });
 * game.clickOther(ones, path[0], sketches[0]);
 * game.clickOther(twos, path[1], sketches[1]);
 */
export class WriteLevel_lineNumber {
  constructor(
    private readonly level: WriteLevel,
    private readonly parts: NumberPairsParts,
  ) {
    shield(parts.blockInputNode);
  }

  /**
   * Lets the player join one pair. Call it once for each.
   * @param points The pair's list in `path`.
   * @param graphics The pair's sketch in `graphicsComArr`.
   */
  clickOther(pair: readonly [NumberNode, NumberNode], points: Point[], graphics: Sketch): void {
    const { numParent, frameNode } = this.parts;
    const drawTo = (point: Point) => {
      const last = points.at(-1);
      if (last) graphics.moveTo(last);
      graphics.lineTo(point);
      graphics.stroke();
      points.push(point);
    };
    const join = (joined: boolean) => {
      for (const number of pair) number.isNotDrawn = joined;
    };
    const wipe = () => {
      points.length = 0;
      join(false);
      graphics.clear();
    };
    for (const [number, partner] of [pair, [pair[1], pair[0]] as const]) {
      const isFree = (event: FingerEvent) => !this.checkInOtherNum(points, event, pair);
      this.level.clickTarget({
        elementNode: number,
        singlePoint: true,
        limitedRange: 'callback',
        endType: 'userCallback',
        startCallback: () => {
          if (number.isNotDrawn) return;
          points.push(number.placeIn(numParent));
          graphics.moveTo(number.placeIn(numParent));
        },
        moveCallback: (event) => {
          if (number.isNotDrawn) return;
          if (this.checkInFrame(event, frameNode) && isFree(event)) drawTo(this.changeToFrame(event.point));
          else log.info('在框外');
        },
        endCallback: (event) => {
          if (number.isNotDrawn) return;
          if (this.checkInFrame(event, partner) && isFree(event)) {
            drawTo(partner.placeIn(numParent));
            join(true);
            this.checkResult();
          } else wipe();
        },
      });
      // `clickTarget` doesn't judge a finger that the browser has taken away.
      number.on('cancel', (event) => {
        if (event.taken && !number.isNotDrawn && this.level.currentTouch_SORN.isHeldBy(event)) wipe();
      });
    }
  }

  /** Judges the board after a line is finished: a loss if two lines cross, and the win if all numbers are joined. */
  checkResult(): void {
    const { path, numParent, allNumArr } = this.parts;
    if (path.some(({ length }) => length < 2)) log.info('A line of fewer than two points crosses nothing');
    if (path.some((line, i) => path.slice(i + 1).some((other) => linesMeet(line, other)))) {
      log.info('线段相交');
      this.level.wrong(numParent);
      this.clearData();
    } else if (allNumArr.every(({ isNotDrawn }) => isNotDrawn)) this.level.right(numParent, 2);
  }

  /** Covers the board, and wipes all lines after a second. */
  clearData(): void {
    const { path, graphicsComArr, allNumArr, blockInputNode } = this.parts;
    blockInputNode.active = true;
    this.level.after(WIPED_AFTER, () => {
      for (const graphics of graphicsComArr) graphics.clear();
      for (const points of path) points.length = 0;
      for (const number of allNumArr) number.isNotDrawn = false;
      blockInputNode.active = false;
    });
  }

  /** Whether the finger of an event is in the node's box. */
  checkInFrame({ point }: FingerEvent, node: Node): boolean {
    return holds(worldBox(node), point);
  }

  /**
   * Whether the straight way from the last of `points` to the event's finger passes a number.
   * @param excluded Numbers that may be passed.
   */
  checkInOtherNum(points: readonly Point[], { point }: FingerEvent, excluded: readonly NumberNode[]): boolean {
    const last = points.at(-1);
    if (!last) return false;
    const from = this.parts.numParent.toWorld(last);
    return this.parts.allNumArr.some(
      (number) => !excluded.includes(number) && meetsEdge([from, point], worldBox(number.child('Node') ?? number)),
    );
  }

  /** Converts a point from world space to the space of the numbers. */
  changeToFrame(location: Point): Point {
    return this.parts.numParent.fromWorld(location);
  }
}
