import { moveTo, scaleTo, together, turnBy } from '#engine/actions';
import { type Phase, phases } from '#engine/fingers';
import { type Box, meets, type Point, shrink } from '#engine/geometry';
import { log } from '#engine/log';
import type { Mask } from '#engine/mask';
import type { Motion } from '#engine/motion';
import { findNode, type Node, worldBox } from '#engine/node';
import { openOneMore } from '#level/overlays/hints';
import type { LevelTips } from '#level/overlays/levelTips';
import { AdUtils } from '#services/adUtils';
import { Toast } from '#shell/toast';
import { faceDown, onSide, type Pose, shaken, upsideDown } from '../core/poses';
import { WriteFingers } from './scaleRotatePinch';

interface Reading {
  /** What `onAccelerometerChange` was given. */
  readonly accEvent: Motion;
  readonly winCallback?: () => void;
}
export interface OnGravity extends Reading {
  readonly type?: 'left' | 'right' | 'cover' | 'down' | 'custom';
  /** Success vibrates and ends the listening. */
  readonly autoClose?: boolean;
  readonly customJudgeResult?: () => boolean;
  readonly failCallback?: () => void;
}
export interface AbsorbAction {
  readonly elementNode: Node;
  readonly dt?: number;
  readonly rotateValue?: number;
  readonly scaleValue?: number;
  readonly movePos?: Point;
  readonly callback?: () => void;
}
export interface ShowVideoToGetSomething {
  /** The hints of this level, or what the level gives by itself. */
  readonly type?: 'tips' | 'userCallback';
  readonly userCallback?: () => void;
  readonly failCallback?: () => void;
}

const upright: Pose = ({ y, z }) => y <= -0.7 && z >= -0.4 && z <= 0.3;
const poses = { left: onSide('left'), right: onSide('right'), cover: faceDown };

/**
 * The levels that are told as a list of operations, each with its options: what can be touched,
 * how it is judged, and what is done then. It shares its gestures with the hand-written levels.
 */
export abstract class WriteLevel extends WriteFingers {
  // --- how the phone is held: called with each reading

  /** It lies on its face. */
  onDown({ accEvent, winCallback }: Reading): void {
    if (!faceDown(accEvent)) return;
    log.info('胜利');
    this.#succeed(winCallback);
  }
  onGravity(options: OnGravity): void {
    const { accEvent, type = 'left', autoClose = true, customJudgeResult, winCallback, failCallback } = options;
    if (type === 'down') {
      if (upsideDown(accEvent)) winCallback?.();
      else if (upright(accEvent)) failCallback?.();
      return;
    }
    const right = type === 'custom' ? customJudgeResult?.() : poses[type](accEvent);
    if (!right) failCallback?.();
    else if (autoClose) this.#succeed(winCallback);
    else winCallback?.();
  }
  /** It is shaken. That is told once, unless `autoClose` is off. */
  onShake({ accEvent, winCallback, autoClose = true }: Reading & { readonly autoClose?: boolean }): void {
    if (!this.#shaken(accEvent)) return;
    if (autoClose) this.#succeed(winCallback);
    else winCallback?.();
  }
  readonly #shaken = shaken();
  #succeed(winCallback?: () => void): void {
    this.vibrate();
    this.setAccelerometerEnabled(false);
    winCallback?.();
  }

  // --- where things lie

  getBoundingBoxTransformWorld(node: Node): Box {
    return worldBox(node);
  }
  /** Its place in another node, or in the level. */
  convertToNodeAR(node: Node, space: Node = this.node): Point {
    return node.placeIn(space);
  }
  /** Whether any of the thing is off the screen, or so far beyond its edges. */
  isOutScreen({
    elementNode = this.node,
    extraArr: { xValue = 0, yValue = 0 } = {},
  }: {
    readonly elementNode?: Node;
    readonly extraArr?: { readonly xValue?: number; readonly yValue?: number };
  }): boolean {
    const { x, y } = elementNode.placeIn(this.node);
    const [right, top] = [this.node.width - elementNode.width, this.node.height - elementNode.height];
    return Math.abs(x) > right / 2 + xValue || Math.abs(y) > top / 2 + yValue;
  }
  /** About the same centre; a factor or a side that is 0 or absent changes nothing. */
  changeRectByScaleValue(rect: Box, x = 0, y = 0): Box {
    return shrink(rect, x || 1, y || 1);
  }
  changeRectBySizeValue(rect: Box, width = 0, height = 0): Box {
    const size = { width: width || rect.width, height: height || rect.height };
    return { x: rect.x + (rect.width - size.width) / 2, y: rect.y + (rect.height - size.height) / 2, ...size };
  }
  /** Whether any of the first things touches any of the others; with `detail` also which two. */
  isIntersectsRect(first: readonly Node[], second: readonly Node[]): boolean;
  isIntersectsRect(first: readonly Node[], second: readonly Node[], detail: true): readonly [boolean, Node?, Node?];
  isIntersectsRect(
    first: readonly Node[],
    second: readonly Node[],
    detail = false,
  ): boolean | readonly [boolean, Node?, Node?] {
    const { result, targetNodeArr } = this.isIntersectsRect_2({ nodeArr1: first, nodeArr2: second, ignoreSame: false });
    return detail ? [result, ...targetNodeArr] : result;
  }
  isIntersectsRect_2({
    nodeArr1 = [],
    nodeArr2 = nodeArr1,
    ignoreSame = true,
  }: {
    readonly nodeArr1?: readonly Node[];
    readonly nodeArr2?: readonly Node[];
    readonly ignoreSame?: boolean;
  }): { readonly result: boolean; readonly targetNodeArr: readonly [Node, Node] | readonly [] } {
    for (const a of nodeArr1) {
      const b = nodeArr2.find((one) => !(ignoreSame && one === a) && meets(worldBox(a), worldBox(one)));
      if (b) return { result: true, targetNodeArr: [a, b] };
    }
    return { result: false, targetNodeArr: [] };
  }

  // --- angles, in degrees and counter-clockwise

  getNodeAngle(node: Node): number {
    return node.angle;
  }
  setNodeAngle(node: Node, angle: number): void {
    node.angle = angle;
  }
  /** The angle that it would have; it is not turned. */
  addNodeAgnle(node: Node, by: number): number {
    return node.angle + by;
  }
  addNodeAgnleSelf(node: Node, by: number): number {
    node.angle += by;
    return node.angle;
  }
  /** These two also turn the sense round. */
  convertToAngle(radians: number): number {
    return (-radians * 180) / Math.PI;
  }
  convertToRadian(degrees: number): number {
    return (-degrees * Math.PI) / 180;
  }
  /** Whether a node's `angle` runs clockwise. It never does, so there is nothing to correct. */
  ccVersion_1xx(): boolean {
    return false;
  }
  changeCorrectAngle(angle: number): number {
    return angle;
  }

  // --- what is done with them

  /** It spins away into a place, as if sucked in. */
  absorbAction(options: AbsorbAction): void {
    const { elementNode, dt = 0.5, rotateValue = 1080, scaleValue = 0, movePos = { x: 0, y: 0 }, callback } = options;
    elementNode.run(together(turnBy(rotateValue, dt), scaleTo(scaleValue, dt), moveTo(movePos, dt)), () =>
      callback?.(),
    );
  }
  /** Just above another, or just below it. */
  setSiblingValue(node: Node, other: Node, offset = 0): void {
    node.index = Math.max(0, other.index + offset);
  }
  /** Ends what fingers do to a thing, whoever asked for it. */
  offTouchEvent({
    elementNode,
    eventArr = phases,
  }: {
    readonly elementNode: Node;
    readonly eventArr?: readonly Phase[];
  }): void {
    for (const phase of eventArr) elementNode.removeHandlers(phase);
  }

  // --- windows in a mask, by points of the world

  drawCircleInMask(mask: Mask, point: Point, radius: number, clear = true): void {
    if (clear) mask.clear();
    mask.circle(mask.fromWorld(point), radius);
  }
  drawRectInMask(mask: Mask, point: Point, width: number, height: number, clear = true): void {
    const { x, y } = mask.fromWorld(point);
    if (clear) mask.clear();
    mask.rect({ x: x - width / 2, y: y - height / 2, width, height });
  }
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

  // --- for a video

  showVideoToGetSomething({ type = 'tips', userCallback, failCallback }: ShowVideoToGetSomething): void {
    const grant = (earned: boolean) => {
      if (!earned) {
        Toast.show('观看完视频才会有奖励哦', 2.3);
        failCallback?.();
      } else if (type === 'userCallback') userCallback?.();
      else showTips(this.levelIndex);
    };
    AdUtils.instance.showVideoLevelTips(this.guard(grant));
  }
}

/** Both hints of the level. */
function showTips(level: number): void {
  const dialog = findNode('Canvas/LevelTips');
  if (!dialog) return;
  dialog.active = true;
  openOneMore(level);
  (dialog.components[0] as LevelTips).showOrHideTheSecondTipsFrameByTipsExistCount();
}
