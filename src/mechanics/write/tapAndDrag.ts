import { type FingerEvent, isTap, phases } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import { row } from '#engine/layout';
import type { Node } from '#engine/node';
import { carry, glide, OneFinger } from '../core/gestures';
import { WritePictures } from './images';

declare module '#engine/node' {
  interface Node {
    /** It stays where it is, whatever pulls at it. */
    isNotMove?: boolean;
  }
}

/** What all operations take. Without a node they serve the level's own. */
export interface On {
  readonly elementNode?: Node;
  /** What the thing lies in hears nothing of its touches. */
  readonly stopPropagation?: boolean;
}
export type Listener = (event: FingerEvent) => void;

export interface ClickTarget<Detail = undefined> extends On {
  /** One finger at a time for all things of the level with this mark. */
  readonly singlePoint?: boolean;
  /** Hears the touches of what lies in the thing too, and before it does. */
  readonly useCapture?: boolean;
  /** It follows two fingers only, or one only. */
  readonly twoFinger?: boolean;
  readonly oneFinger?: boolean;
  readonly moveX?: boolean;
  readonly moveY?: boolean;
  /** Where it may go: anywhere, on the screen, within `limitedCustomArr`; or the level alone says, by `moveCallback`. */
  readonly limitedRange?: 'default' | 'visible' | 'custom' | 'callabck' | 'callback' | 'unused';
  readonly limitedCustomArr?: {
    readonly xMin?: number;
    readonly xMax?: number;
    readonly yMin?: number;
    readonly yMax?: number;
  };
  readonly startCallback?: Listener;
  readonly moveCallback?: Listener;
  /** How a release is judged. */
  readonly endType?: /** a tap is wrong, a drop stays */
    | 'error'
    /** always wrong, and it glides home */
    | 'errorBack'
    /** by the level alone */
    | 'userCallback'
    /** a tap is wrong, a drop as the judge says; a wrong one glides home */
    | 'crashCallback'
    /** the same, but a wrong drop stays */
    | 'crashCallbackNotBack'
    /** taps are drops too, and a wrong one costs nothing */
    | 'crashCallbackNotClick'
    | 'none';
  /** After a right release, or whenever one is not judged by a judge. */
  readonly endCallback?: (event: FingerEvent, detail?: Detail) => void;
  /** The judge of a drop; the second kind also hands a detail on to `endCallback`. */
  readonly crashResultFun?: () => boolean;
  readonly crashFunReturnArr?: () => readonly [right: boolean, detail?: Detail | undefined];
  /** After a wrong release; whether it was a tap. */
  readonly crashOtherEndCallback?: (event: FingerEvent, tap: boolean) => void;
}

/** The part of `WriteLevel` that places, pans, taps and drags. */
export abstract class WriteTouch extends WritePictures {
  /** Which finger the `singlePoint` things follow. */
  readonly currentTouch_SORN = new OneFinger();
  /** Of several such things that lie in each other, only the first to hear a press or a release answers it. */
  readonly #answered = new WeakSet<FingerEvent>();

  // --- places

  /** Just beyond the left edge of the screen, and so much further. */
  add_outside_the_window_left(node: Node, gap = 0): void {
    node.x = -(this.node.width + node.width) / 2 - gap;
  }
  add_outside_the_window_right(node: Node, gap = 0): void {
    node.x = (this.node.width + node.width) / 2 + gap;
  }
  /** One row, each touching the next. */
  alignTitle({ elementArr = [], offsetX = 0 }: { readonly elementArr?: readonly Node[]; readonly offsetX?: number }) {
    row(elementArr, 0, offsetX);
  }
  /** Home, or to another place. */
  moveTargetTo(node: Node, place: Point = node.startPos): void {
    glide(node, place, 0.12);
  }

  // --- a wide scene

  /** It follows a finger anywhere, sideways, as far as the screen is wide. */
  clickMainLayer(elementNode: Node, twoFinger = false, moveCallback: Listener = () => {}): void {
    this.clickMainLayer_2({ elementNode, twoFinger, moveCallback });
  }
  /** The same along either axis. */
  clickMainLayer_2({
    elementNode: layer = this.node,
    twoFinger = false,
    moveCallback,
    direction = 'x',
  }: {
    readonly elementNode?: Node;
    readonly twoFinger?: boolean;
    readonly moveCallback?: Listener;
    readonly direction?: 'x' | 'y';
  }): void {
    const far = direction === 'x' ? this.node.width : this.node.height;
    this.node.on('move', (event) => {
      if (this.gameOver || layer.isNotMove || (twoFinger && event.fingers.length < 2)) return;
      const place = layer[direction] + event.step[direction];
      if (Math.abs(place) > far) return;
      layer[direction] = place;
      moveCallback?.(event);
    });
  }

  // --- taps

  /** A tap here is wrong. */
  clickError({ elementNode = this.node, stopPropagation }: On): void {
    elementNode.on('end', (event) => {
      if (stopPropagation) event.stop();
      if (isTap(event)) this.failure(event);
    });
  }
  /** A tap here clicks and tells the level; with `isCanMoveClick` any release over it does. */
  clickCallBack({
    elementNode = this.node,
    stopPropagation,
    isCanMoveClick,
    endCallback,
  }: On & { readonly isCanMoveClick?: boolean; readonly endCallback?: Listener }): void {
    elementNode.on('end', (event) => {
      if (stopPropagation) event.stop();
      if (this.gameOver || !(isCanMoveClick || isTap(event))) return;
      this.play('click');
      endCallback?.(event);
    });
  }
  clickCallback(options: Parameters<WriteTouch['clickCallBack']>[0]): void {
    this.clickCallBack(options);
  }

  // --- drags

  clickTarget<Detail>(options: ClickTarget<Detail>): void {
    const { elementNode: node = this.node, singlePoint, useCapture, moveX = true, moveY = true } = options;
    const { startCallback, moveCallback, limitedRange } = options;
    const byLevel = limitedRange === 'callabck' || limitedRange === 'callback';
    const follows = (event: FingerEvent) =>
      !this.gameOver &&
      !node.isNotMove &&
      (options.twoFinger ? event.fingers.length > 1 : !options.oneFinger || event.fingers.length === 1);
    const once = (listener: Listener) => (event: FingerEvent) => {
      if (singlePoint && this.#answered.has(event)) return;
      if (singlePoint) this.#answered.add(event);
      listener(event);
    };

    this.keep(options, useCapture);
    carry(node, {
      only: singlePoint ? this.currentTouch_SORN : undefined,
      capture: useCapture,
      axis: moveY ? (moveX ? undefined : 'y') : 'x',
      takes: (place, event) => {
        if (!follows(event) || !(byLevel || this.#mayStand(node, place, options))) return false;
        if (!byLevel && (moveX || moveY)) return true;
        if (event.phase === 'move') moveCallback?.(event);
        return false;
      },
      picked: once((event) => startCallback?.(event)),
      moved: (event) => moveCallback?.(event),
      dropped: once((event) => this.#judge(event, node, options)),
    });
  }

  #mayStand(
    node: Node,
    { x, y }: Point,
    { limitedRange, limitedCustomArr = {} }: Pick<ClickTarget, 'limitedRange' | 'limitedCustomArr'>,
  ): boolean {
    const [right, top] = [this.node.width / 2, this.node.height / 2];
    if (limitedRange === 'visible')
      return Math.abs(x) <= right - node.width / 2 && Math.abs(y) <= top - node.height / 2;
    const { xMin = -right, xMax = right, yMin = -top, yMax = top } = limitedCustomArr;
    if (limitedRange === 'custom') return x >= xMin && x <= xMax && y >= yMin && y <= yMax;
    return limitedRange === 'default';
  }

  #judge<Detail>(event: FingerEvent, node: Node, options: ClickTarget<Detail>): void {
    const { endType = 'errorBack', endCallback, crashResultFun, crashFunReturnArr, crashOtherEndCallback } = options;
    const tap = isTap(event);
    if (endType === 'errorBack' || (endType === 'error' && tap)) {
      this.failure(event);
      if (endType === 'errorBack') this.#glideBack(node);
      endCallback?.(event);
    }
    if (endType === 'userCallback') endCallback?.(event);
    if (!endType.startsWith('crash')) return;

    if (tap && endType !== 'crashCallbackNotClick') {
      this.failure(event);
      crashOtherEndCallback?.(event, true);
      return;
    }
    if (this.gameOver || !(crashResultFun || crashFunReturnArr)) return;
    const [right, detail] = crashResultFun ? [crashResultFun()] : (crashFunReturnArr?.() ?? [false]);
    if (right) {
      endCallback?.(event, detail);
      return;
    }
    if (endType !== 'crashCallbackNotBack') this.#glideBack(node);
    if (endType !== 'crashCallbackNotClick') this.failure(event);
    crashOtherEndCallback?.(event, false);
  }
  #glideBack(node: Node): void {
    if (!node.isNotMove) this.moveTargetTo(node);
  }

  // --- for the other operations

  /** The thing's touches go no further, if it is so asked. */
  protected keep({ elementNode = this.node, stopPropagation }: On, capture = false): void {
    if (stopPropagation) elementNode.on(phases, (event) => event.stop(), { capture });
  }
  /** A wrong act, until the level is over. */
  protected failure(event: FingerEvent): void {
    if (!this.gameOver) this.wrong(event, 'click');
  }
}
