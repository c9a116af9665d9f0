/** `WriteLevel`, with its operations that need no finger: motion tests, geometry, angles, masks and videos. */
import { type Phase, phases } from '#engine/fingers';
import { type Box, type Point, shrink } from '#engine/geometry';
import { findPrefab } from '#engine/loader';
import { log } from '#engine/log';
import type { Mask } from '#engine/mask';
import type { Motion } from '#engine/motion';
import { type Node, worldBox } from '#engine/node';
import { spinAway } from '#engine/smallMotions';
import { openOneMore } from '#level/overlays/hints';
import { AdUtils } from '#services/adUtils';
import { Toast } from '#shell/toast';
import { meetAlone } from '../core/overlap';
import { faceDown, onSide, type Pose, shaken, upsideDown } from '../core/poses';
import type { Progress } from '../core/progress';
import { WriteScaleRotatePinch } from './scaleRotatePinch';

/** The options that `onDown`, `onGravity` and `onShake` share. */
interface ReadingOptions {
  /** The reading of the motion sensor that `onAccelerometerChange` received. */
  readonly accEvent: Motion;
  /** Called when the reading shows the pose or the shake. */
  readonly winCallback?: () => void;
}

/** The options of `onGravity`. */
export interface OnGravityOptions extends ReadingOptions {
  /**
   * The pose to test for. Default: `'left'`.
   * - `'left'`, `'right'`: the phone is turned onto that edge.
   * - `'cover'`: it lies flat with its screen down.
   * - `'down'`: it is upside down. This pose ignores `autoClose`, so it calls back at every reading that shows it.
   * - `'custom'`: `customJudgeResult` decides.
   */
  readonly type?: 'left' | 'right' | 'cover' | 'down' | 'custom';
  /** The pose vibrates and switches the sensor off. If false, each such reading calls back. Default: true. */
  readonly autoClose?: boolean;
  /** Returns whether the pose is reached, under `type: 'custom'`. Default: never. */
  readonly customJudgeResult?: () => boolean;
  /** Called for each reading that does not show the pose; under `'down'`, only while the phone is upright. */
  readonly failCallback?: () => void;
}

/** The options of `onShake`. */
export interface OnShakeOptions extends ReadingOptions {
  /** A shake vibrates and switches the sensor off. If false, each further jolt calls back again. Default: true. */
  readonly autoClose?: boolean;
  /** Called at each of the five jolts, with the share of them made. */
  readonly progressCallback?: Progress;
}

/** The options of `isOutScreen`. */
export interface IsOutScreenOptions {
  /** The node to test. Default: the level's own node. */
  readonly elementNode?: Node;
  /** How far the node may reach beyond the edges before it counts as out. */
  readonly extraArr?: {
    /** Units beyond the left and right edges. Default: 0. */
    readonly xValue?: number;
    /** Units beyond the top and bottom edges. Default: 0. */
    readonly yValue?: number;
  };
}

/** The options of `isIntersectsRect_2`. */
export interface IntersectsOptions {
  /** The nodes to test. Default: none. */
  readonly nodeArr1?: readonly Node[];
  /** The nodes to test them against. Default: `nodeArr1`. */
  readonly nodeArr2?: readonly Node[];
  /** Never pairs a node with itself. Default: true. */
  readonly ignoreSame?: boolean;
}

/** The result of `isIntersectsRect_2`. */
export interface Intersection {
  /** Whether any pair overlaps. */
  readonly result: boolean;
  /** The first pair that overlaps, with the node of `nodeArr1` first; empty if none does. */
  readonly targetNodeArr: readonly [Node, Node] | readonly [];
}

/** The options of `offTouchEvent`. */
export interface OffTouchEventOptions {
  /** The node whose listeners are removed. */
  readonly elementNode: Node;
  /** The phases whose listeners are removed. Default: all four. */
  readonly eventArr?: readonly Phase[];
}

/** The options of `absorbAction`. */
export interface AbsorbActionOptions {
  /** The node that spins away. */
  readonly elementNode: Node;
  /** The duration in seconds. Default: 0.5. */
  readonly dt?: number;
  /** The degrees by which the node turns, clockwise. Default: 1080. */
  readonly rotateValue?: number;
  /** The scale at the end. Default: 0. */
  readonly scaleValue?: number;
  /** The position at the end, in the space of the node's parent. Default: (0, 0). */
  readonly movePos?: Point;
  /** Called when the action has ended. */
  readonly callback?: () => void;
}

/** The options of `showVideoToGetSomething`. */
export interface ShowVideoOptions {
  /** The reward: both hints of the level (`'tips'`), or whatever `userCallback` gives. Default: `'tips'`. */
  readonly type?: 'tips' | 'userCallback';
  /** Called after a watched video, under `type: 'userCallback'`. */
  readonly userCallback?: () => void;
  /** Called, after a toast, when the video was not watched to its end. */
  readonly failCallback?: () => void;
}

const upright: Pose = ({ y, z }) => y <= -0.7 && z >= -0.4 && z <= 0.3;
const poses = { left: onSide('left'), right: onSide('right'), cover: faceDown };

/**
 * The base of the series Sorn7, Ka12, KaIP and IP, and of the Sorn5 levels 100 and from 122 on. A rule is a list of
 * operations that each take an options object: `clickTarget`, `clickError`, `clickCallBack` and more. There are no
 * manners: each option has its own default, and touches bubble unless `stopPropagation` is set. No operation wins by
 * itself; a callback calls `right`.
 * @example
 * export class MyLevel extends WriteLevel.on(scene) {
 *   openTouch() {
 *     this.clickError({ elementNode: this.girl });
 *     this.clickCallBack({ elementNode: this.lamp, endCallback: (event) => this.right(event) });
 *   }
 * }
 */
export abstract class WriteLevel extends WriteScaleRotatePinch {
  #jolted: Progress | undefined;
  readonly #shaken = shaken({ progress: (share) => this.#jolted?.(share) });

  /**
   * Tests one reading for a phone that lies face down. If it does: vibrates, switches the sensor off and calls
   * `winCallback`. Call it from `onAccelerometerChange`, after `setAccelerometerEnabled(true)`.
   */
  onDown({ accEvent, winCallback }: ReadingOptions): void {
    if (this.gameOver || !faceDown(accEvent)) return;
    log.info('胜利');
    this.#finishMotion(winCallback);
  }

  /**
   * Tests one reading for the pose `type`, and calls `winCallback` or `failCallback`. Call it from
   * `onAccelerometerChange`, after `setAccelerometerEnabled(true)`.
   */
  onGravity(options: OnGravityOptions): void {
    const { accEvent, type = 'left', autoClose = true, customJudgeResult, winCallback, failCallback } = options;
    if (this.gameOver) return;
    if (type === 'down') {
      if (upsideDown(accEvent)) winCallback?.();
      else if (upright(accEvent)) failCallback?.();
      return;
    }
    const right = type === 'custom' ? customJudgeResult?.() : poses[type](accEvent);
    if (!right) failCallback?.();
    else if (autoClose) this.#finishMotion(winCallback);
    else winCallback?.();
  }

  /**
   * Counts the jolts in the readings that it is given, and calls `winCallback` at the fifth.
   * @example
   * openTouch() {
   *   this.setAccelerometerEnabled(true);
   * }
   * override onAccelerometerChange(accEvent: Motion) {
   *   this.onShake({ accEvent, winCallback: () => this.right(this.bottle) });
   * }
   */
  onShake({ accEvent, winCallback, progressCallback, autoClose = true }: OnShakeOptions): void {
    this.#jolted = progressCallback;
    if (this.gameOver || !this.#shaken(accEvent)) return;
    if (autoClose) this.#finishMotion(winCallback);
    else winCallback?.();
  }
  #finishMotion(winCallback?: () => void): void {
    this.vibrate();
    this.setAccelerometerEnabled(false);
    winCallback?.();
  }

  /** Returns the node's own box in world space, without its children. `meet` and `covers` accept it. */
  getBoundingBoxTransformWorld(node: Node): Box {
    return worldBox(node);
  }

  /**
   * Returns the position of the node's anchor in the space of another node.
   * @param space The node whose space is meant. Default: the level's own node.
   */
  convertToNodeAR(node: Node, space: Node = this.node): Point {
    return node.placeIn(space);
  }

  /** Whether any part of the node lies beyond an edge of the screen. Its scale and rotation are ignored. */
  isOutScreen({ elementNode = this.node, extraArr: { xValue = 0, yValue = 0 } = {} }: IsOutScreenOptions): boolean {
    const { x, y } = elementNode.placeIn(this.node);
    const [right, top] = [this.node.width - elementNode.width, this.node.height - elementNode.height];
    return Math.abs(x) > right / 2 + xValue || Math.abs(y) > top / 2 + yValue;
  }

  /** Returns `rect` scaled about its centre by the factors `x` and `y`. A factor of 0, the default, keeps that side. */
  changeRectByScaleValue(rect: Box, x = 0, y = 0): Box {
    return shrink(rect, x || 1, y || 1);
  }

  /** Returns a box of this size, in units, with the centre of `rect`. A size of 0, the default, keeps that side. */
  changeRectBySizeValue(rect: Box, width = 0, height = 0): Box {
    const size = { width: width || rect.width, height: height || rect.height };
    return { x: rect.x + (rect.width - size.width) / 2, y: rect.y + (rect.height - size.height) / 2, ...size };
  }

  /** Whether a node of `first` overlaps a node of `second`. Each counts with its own box, without its children. */
  isIntersectsRect(first: readonly Node[], second: readonly Node[]): boolean;
  /** Returns `[true, a, b]` for the first nodes of `first` and `second` whose own boxes overlap, or else `[false]`. */
  isIntersectsRect(first: readonly Node[], second: readonly Node[], detail: true): readonly [boolean, Node?, Node?];
  isIntersectsRect(
    first: readonly Node[],
    second: readonly Node[],
    detail = false,
  ): boolean | readonly [boolean, Node?, Node?] {
    const { result, targetNodeArr } = this.isIntersectsRect_2({ nodeArr1: first, nodeArr2: second, ignoreSame: false });
    return detail ? [result, ...targetNodeArr] : result;
  }

  /** Finds the first pair of nodes whose own boxes overlap, from two lists or within one. */
  isIntersectsRect_2({ nodeArr1 = [], nodeArr2 = nodeArr1, ignoreSame = true }: IntersectsOptions): Intersection {
    for (const a of nodeArr1) {
      const b = nodeArr2.find((one) => !(ignoreSame && one === a) && meetAlone(a, one));
      if (b) return { result: true, targetNodeArr: [a, b] };
    }
    return { result: false, targetNodeArr: [] };
  }

  /** Returns the node's angle, in degrees counter-clockwise: `node.angle`. */
  getNodeAngle(node: Node): number {
    return node.angle;
  }

  /** Sets the node's angle, in degrees counter-clockwise: `node.angle = angle`. */
  setNodeAngle(node: Node, angle: number): void {
    node.angle = angle;
  }

  /** Returns the node's angle plus `by`, in degrees counter-clockwise. The node is not turned. */
  addNodeAgnle(node: Node, by: number): number {
    return node.angle + by;
  }

  /** Turns the node by `by` degrees counter-clockwise and returns its new angle, which is not reduced to one turn. */
  addNodeAgnleSelf(node: Node, by: number): number {
    node.angle += by;
    return node.angle;
  }

  /** Converts radians to degrees and flips the sign: π gives -180. */
  convertToAngle(radians: number): number {
    return (-radians * 180) / Math.PI;
  }

  /** Converts degrees to radians and flips the sign: 180 gives -π. */
  convertToRadian(degrees: number): number {
    return (-degrees * Math.PI) / 180;
  }

  /** Whether a node's `angle` runs clockwise. Always false in this engine. */
  ccVersion_1xx(): boolean {
    return false;
  }

  /**
   * Converts a node's `angle` to counter-clockwise degrees. In this engine it is so already, and is returned as it is.
   */
  changeCorrectAngle(angle: number): number {
    return angle;
  }

  /**
   * Spins, shrinks and moves a node all at once, as if it were sucked into `movePos`. Nothing restores it afterwards.
   * @example
   * this.absorbAction({ elementNode: ball, movePos: basket.position, callback: () => this.right(basket) });
   */
  absorbAction(options: AbsorbActionOptions): void {
    const { elementNode, dt = 0.5, rotateValue = 1080, scaleValue = 0, movePos = { x: 0, y: 0 }, callback } = options;
    elementNode.run(spinAway(movePos, dt, { degrees: rotateValue, scale: scaleValue }), () => callback?.());
  }

  /**
   * Changes the drawing order: gives `node` the index of its sibling `other` plus `offset` (default: 0). Among siblings
   * of the same `z`, a higher index is drawn in front.
   */
  setSiblingValue(node: Node, other: Node, offset = 0): void {
    node.index = Math.max(0, other.index + offset);
  }

  /** Removes a node's touch listeners, whoever added them, and so ends all operations on it. */
  offTouchEvent({ elementNode, eventArr = phases }: OffTouchEventOptions): void {
    for (const phase of eventArr) elementNode.removeHandlers(phase);
  }

  /**
   * Makes `mask` show its children inside a circle.
   * @param centre A node, such as a lens, or a point in world space, such as `event.point`.
   * @param clear Removes the mask's earlier shapes first (a torch); false keeps them (a brush). Default: true.
   */
  drawCircleInMask(mask: Mask, centre: Point | Node, radius: number, clear = true): void {
    if (clear) mask.clear();
    mask.circle(placeIn(mask, centre), radius);
  }

  /**
   * Makes `mask` show its children inside a rectangle.
   * @param centre A node, such as a lens, or a point in world space, such as `event.point`.
   * @param clear Removes the mask's earlier shapes first. Default: true.
   */
  drawRectInMask(mask: Mask, centre: Point | Node, width: number, height: number, clear = true): void {
    const { x, y } = placeIn(mask, centre);
    if (clear) mask.clear();
    mask.rect({ x: x - width / 2, y: y - height / 2, width, height });
  }

  /**
   * Makes `mask` show its children inside one polygon or several.
   * @param centre The point in world space from which the corners are measured. Default: the mask's anchor.
   * @param polygon The corners of one polygon.
   * @param clear Removes the mask's earlier shapes first. Default: true.
   * @param polygons Several polygons, drawn only if `polygon` is empty.
   */
  drawPolyInMask(
    mask: Mask,
    centre?: Point,
    polygon: readonly Point[] = [],
    clear = true,
    polygons: readonly (readonly Point[])[] = [],
  ): void {
    const { x, y } = centre ? mask.fromWorld(centre) : { x: 0, y: 0 };
    if (clear) mask.clear();
    for (const one of polygon.length > 0 ? [polygon] : polygons)
      mask.polygon(one.map((point) => ({ x: point.x + x, y: point.y + y })));
  }

  /** Shows a rewarded video and, if it is watched to its end, gives the reward that `type` names. */
  showVideoToGetSomething({ type = 'tips', userCallback, failCallback }: ShowVideoOptions): void {
    const grant = (earned: boolean) => {
      if (!earned) {
        Toast.show('观看完视频才会有奖励哦', 2.3);
        failCallback?.();
      } else if (type === 'userCallback') userCallback?.();
      else showBothHints(this.levelIndex);
    };
    AdUtils.instance.showVideoLevelTips(this.guard(grant));
  }
}

/** Opens the hints dialog with both hints: showing the dialog opens one, and the other is opened here. */
function showBothHints(level: number): void {
  const dialog = findPrefab('levels/LevelTips');
  if (!dialog) return;
  dialog.node.active = true;
  openOneMore(level);
  dialog.showOrHideTheSecondTipsFrameByTipsExistCount();
}

/** Returns the place of a node, or of a point in world space, in the space of `mask`. */
const placeIn = (mask: Mask, at: Point | Node): Point => ('placeIn' in at ? at.placeIn(mask) : mask.fromWorld(at));
