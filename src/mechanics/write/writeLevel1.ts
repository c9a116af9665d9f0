/** `WriteLevel_1`: further operations, which no level has yet. `docs/mini-games.md` leads to a sample of each. */
import { hide, show, wait } from '#engine/actions';
import { distance, holds, type Point } from '#engine/geometry';
import type { Label } from '#engine/label';
import { log } from '#engine/log';
import { deepBox, type Node } from '#engine/node';
import { Sketch } from '#engine/sketch';
import { shuffle } from '#shell/ccUtil';
import { type AnswerPickingLevel, pickAnswer, prepareAnswer } from './puzzles/answerInput';
import { type ConnectionIconOptions, connectIcons } from './puzzles/connecting';
import {
  type DrawingLevel,
  type DrawnAnywhereOptions,
  type DrawnOptions,
  followStrokes,
  passesNear,
  passesThrough,
} from './puzzles/freeDrawing';
import { type DrawLineOptions, drawInOneStroke, type OneStrokeOptions } from './puzzles/oneStroke';
import { type ClickProgressBarOptions, pump } from './puzzles/pumping';
import { type RubTargetCrash1Options, rubAway } from './puzzles/rubbing';
import { type MoveToTargetOptions, secondsFor, walk } from './puzzles/walking';
import { collectTiles, playTiles, sizeTiles, type WordTile, type WordTileLevel } from './puzzles/wordTiles';
import { WriteLevel } from './writeLevel';

/** The options of `intersectsResult`. */
export interface IntersectsResultOptions {
  /** The larger node, as a rule. */
  readonly targetNode: Node;
  /** The node that lies on it or not. */
  readonly otherNode: Node;
  /**
   * What counts. Default: `'distance'`.
   * - `'distance'`: the anchors of the two are near each other, as `disParam` says.
   * - `'contact'`: the anchor of `otherNode` lies in the box of `targetNode` and its children.
   */
  readonly type?: 'distance' | 'contact';
  /** How near the anchors must be. */
  readonly disParam?: {
    /** The part of the difference between the two sizes that is allowed: 4 stands for a quarter. Default: 4. */
    readonly proportion: number;
    /** The least distance that is allowed, in units. Default: 5. */
    readonly minValue: number;
    /** The greatest distance that is allowed, in units. Default: 10. */
    readonly maxValue: number;
  };
}

/**
 * `WriteLevel` with operations for lines, strokes, paths and words. `#kit` doesn't have it, so that players load it
 * only with a level that uses it.
 * @example
 * import { WriteLevel_1 } from '#mechanics/write/writeLevel1';
 * export class MyLevel extends WriteLevel_1.on(scene) {}
 */
export abstract class WriteLevel_1 extends WriteLevel {
  /** Where the finger has been during the present stroke of a drawing, in world space. */
  touchPointArr: Point[] = [];
  /** The boxes that `makeUpText_initData` has found. */
  boxNodeArr: readonly Node[] = [];
  /** The tiles that `makeUpText_initData` has found, in the order of their boxes. */
  textNodeArr: readonly WordTile[] = [];
  /** The texts that the player has picked so far, after `Tavrimo_clickInputBox`. */
  targetText: string[] = [];
  /** The labels of the answer's places, from `Tavrimo_ready` on. */
  answerLabelArr: readonly Label[] = [];
  /** The labels of the boxes to pick from, from `Tavrimo_ready` on. */
  inputBoxLabelArr: readonly Label[] = [];
  /** Whether texts can be picked: from `Tavrimo_ready` on, but not while a wrong answer is being cleared. */
  isCanTouch = false;

  /** Whether one node lies on another: by the distance of their anchors, or by contact. */
  intersectsResult(options: IntersectsResultOptions): boolean {
    const { targetNode: target, otherNode: other, type = 'distance' } = options;
    if (type === 'contact') return holds(deepBox(target), other.toWorld({ x: 0, y: 0 }));
    if (type !== 'distance') {
      log.warn('类型错误，默认false');
      return false;
    }
    const { proportion, minValue, maxValue } = options.disParam ?? { proportion: 4, minValue: 5, maxValue: 10 };
    const spare = Math.min(target.width - other.width, target.height - other.height) / proportion;
    const limit = Math.min(maxValue, Math.max(minValue, spare));
    return distance(this.convertToNodeAR(target), this.convertToNodeAR(other)) <= limit;
  }

  /**
   * Lets the player pull a line from each left icon to a right one, and judges them once all are joined. Right pairs
   * win; any other end is a loss, and all lines go.
   * @example
   * this.connectionIcon({ leftIconArr: animals, rightIconArr: dishes, initOrderArr: [1, 2, 0] });
   */
  connectionIcon(options: ConnectionIconOptions): void {
    connectIcons(this, options);
  }

  /**
   * Lets the player draw, and calls `winCallback` when one stroke has passed through all check nodes. Each drawing goes
   * when the finger lifts, and none is a mistake.
   * @example
   * this.drawnSuitableGraphics({ checkNodeArr: stars, winCallback: (event) => this.right(event) });
   */
  drawnSuitableGraphics(this: DrawingLevel, options: DrawnOptions): void {
    const { checkNodeArr = [], winCallback, isQualifiedCallback } = options;
    followStrokes(this, options, {
      begun: (sketch) => sketch?.clear(),
      ended: (event, sketch) => {
        if (isQualifiedCallback?.() ?? passesThrough(this.touchPointArr, checkNodeArr)) winCallback?.(event);
        sketch?.clear();
      },
      taken: (sketch) => sketch?.clear(),
    });
  }

  /**
   * Lets the player draw a shape anywhere, and tells `endCallback` whether the stroke passes through all check nodes.
   * Their parent, the pattern, is moved to where the stroke began. The drawings stay until `clearLine`.
   * @example
   * this.drawnSuitableGraphics_1({
   *   checkNodeArr: pattern.children,
   *   endCallback: (event, passed) => (passed ? this.right(event) : this.wrong(event)),
   * });
   */
  drawnSuitableGraphics_1(this: DrawingLevel, options: DrawnAnywhereOptions): void {
    const { checkNodeArr = [], endCallback, dis = 30 } = options;
    followStrokes(this, options, {
      ignores: () => this.isFire ?? false,
      ended: (event) => endCallback?.(event, passesNear(this.touchPointArr, checkNodeArr, dis)),
    });
  }

  /** Draws a straight line on a sketch: by default a round, black one, 10 units thick. */
  drawLine(options: DrawLineOptions): void {
    const { graphicsNode: sketch, prePointPos, currentPointPos, ...pen } = options;
    if (!(sketch instanceof Sketch)) return;
    const place = (point: Point) => sketch.fromWorld(this.node.toWorld(point));
    Object.assign(sketch, { lineCap: 'round', lineJoin: 'round', strokeColor: 0, lineWidth: 10, ...pen });
    sketch.moveTo(place(prePointPos));
    sketch.lineTo(place(currentPointPos));
    sketch.stroke();
  }

  /** Removes all that is drawn on a sketch. Any other node stays as it is. */
  clearLine(graphicsNode: Node): void {
    if (graphicsNode instanceof Sketch) graphicsNode.clear();
  }

  /**
   * Lets the player write characters in one stroke each, and confirm them with a button. Four of them win. A stroke
   * that is none of them is a loss. A finger that moves 50 units or more at once leaves the stroke until it comes back.
   */
  oneStroke(options: OneStrokeOptions): void {
    drawInOneStroke(this, options);
  }

  /**
   * Makes a node walk through some points, until a condition holds or the last point is reached.
   * @example
   * this.moveToTarget({ elementNode: snail, pointArr: corners, endCallback: () => this.right(snail) });
   */
  moveToTarget(options: MoveToTargetOptions): void {
    walk(options);
  }

  /**
   * Lets taps on a node fill a bar, which drains while nobody taps.
   * @example
   * // bar: picture('bar', { fill: 'right', share: 0 })
   * this.clickProgressBar({ elementNode: pump, proBar: bar, winCallBack: () => this.right(pump) });
   */
  clickProgressBar(options: ClickProgressBarOptions): void {
    pump(this, options);
  }

  /**
   * Lets one finger drag a node and rub others away with it; each needs its strokes. The place where the node stands at
   * this call becomes its home, `startPos`.
   * @example
   * this.rubTargetCrash_1({ elementNode: cloth, crashNodeArr: spots, rubCallback: () => this.right(cloth) });
   */
  rubTargetCrash_1(options: RubTargetCrash1Options): void {
    rubAway(this, options);
  }

  /** Finds the tiles of the word in `boxLayer`. Comes before the other two `makeUpText` operations. */
  makeUpText_initData(this: WordTileLevel): void {
    collectTiles(this);
  }

  /** Gives each tile its scale at home, in the order of the boxes. In the frame, a tile has the scale 1. */
  makeUpText_ChangeSize(scales: readonly number[]): void {
    sizeTiles(this.textNodeArr, scales);
  }

  /** Lets the player put the word together from its tiles, and confirm it with the button `bt`. */
  makeUpTextEvent(this: WordTileLevel): void {
    playTiles(this);
  }

  /** Writes the texts on the boxes that an answer is picked from. Comes before `Tavrimo_clickInputBox`. */
  Tavrimo_ready(this: AnswerPickingLevel): void {
    prepareAnswer(this);
  }

  /** Lets the player pick an answer from the boxes, and judges it when it is long enough. */
  Tavrimo_clickInputBox(this: AnswerPickingLevel): void {
    pickAnswer(this);
  }

  /** Returns the seconds from one point to another, or from one number to another, at `speed` units a second. */
  calculateMoveTime(from: Point, to: Point, speed: number): number;
  calculateMoveTime(from: number, to: number, speed: number): number;
  calculateMoveTime(from: Point | number, to: Point | number, speed: number): number {
    return secondsFor(from, to, speed);
  }

  /** Shows a node twice for 0.05 s, as if a mouth opened, and leaves it hidden. */
  showMouth(node: Node): void {
    node.active = true;
    node.runAs('mouth', wait(0.05), hide(), wait(0.05), show(), wait(0.05), hide());
  }

  /** Puts a list into a random order, and returns it. */
  shuffle<T>(list: T[]): T[] {
    return shuffle(list);
  }
}
