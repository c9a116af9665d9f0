/** The operations of `WriteLevel` that place things, pan a wide scene, and judge taps and drags. */
import { type FingerEvent, isTap, phases } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import { row } from '#engine/layout';
import type { Node } from '#engine/node';
import { beyondEdge, furthest } from '../core/bounds';
import { bringHome } from '../core/bringHome';
import { followFinger, glide } from '../core/carrying';
import { FingerLock, fingersOn, holdersOf } from '../core/holding';
import { offer } from '../core/rewards';
import { WriteImages } from './images';

declare module '#engine/node' {
  interface Node {
    /**
     * Set by a `WriteLevel` to pin the node: `clickTarget` neither drags it nor sends it home, and `clickMainLayer`
     * doesn't pan it. Its releases are still judged.
     */
    isNotMove?: boolean;
  }
}

/** The options that most operations of `WriteLevel` share. */
export interface ElementOptions {
  /** The node that the operation works on. Default: the level's own node, which covers the screen. */
  readonly elementNode?: Node;
  /**
   * Keeps the touch events that the operation handles from bubbling to the node's parents, and so from a `clickError`
   * or `clickMainLayer` on the level's node. Default: false.
   */
  readonly stopPropagation?: boolean;
}

/** A callback that receives the touch event. The event can be passed on to `right` and `wrong`. */
export type FingerListener = (event: FingerEvent) => void;

/** The option of the operations that can find a release wrong. */
export interface WrongOptions {
  /** Called after each wrong release (a click, a cross and a loss): the place for its joke. */
  readonly wrongCallback?: FingerListener;
}

/** The options of `clickError`. */
export interface ClickErrorOptions extends ElementOptions, WrongOptions {}

/** The options of `alignTitle`. */
export interface AlignTitleOptions {
  /** The nodes of the row, from left to right. */
  readonly elementArr?: readonly Node[];
  /** The x of the row's middle, in units. Default: 0. */
  readonly offsetX?: number;
}

/** The options of `clickMainLayer_2`. */
export interface MainLayerOptions {
  /** The layer to pan. Default: the level's own node. */
  readonly elementNode?: Node;
  /** Pans only while two or more fingers are down. Default: false. */
  readonly twoFinger?: boolean;
  /** Called after each step of the layer. */
  readonly moveCallback?: FingerListener;
  /** The axis along which the layer pans. Default: `'x'`. */
  readonly direction?: 'x' | 'y';
}

/** The options of `clickCallBack`. */
export interface ClickCallBackOptions extends ElementOptions {
  /** Counts any release over the node as a tap, even if the finger has moved. Default: false. */
  readonly isCanMoveClick?: boolean;
  /** Called for each tap, after the click sound. */
  readonly endCallback?: FingerListener;
}

/** The options of `clickTarget`. `Detail` is the type that `crashFunReturnArr` hands to `endCallback`. */
export interface ClickTargetOptions<Detail = undefined> extends ElementOptions, WrongOptions {
  /** Of all the level's nodes with this option, only one is touched at a time, by one finger. Default: false. */
  readonly singlePoint?: boolean;
  /** Listens in the capture phase, before the node's children do. Default: false. */
  readonly useCapture?: boolean;
  /**
   * The node moves only while two or more fingers are down, anywhere on the screen. It follows those on it by the
   * average of their ways. Default: false.
   */
  readonly twoFinger?: boolean;
  /** The node moves only while exactly one finger is down. Ignored with `twoFinger`. Default: false. */
  readonly oneFinger?: boolean;
  /** Whether the node follows the finger sideways. Default: true. */
  readonly moveX?: boolean;
  /** Whether the node follows the finger up and down. Default: true. */
  readonly moveY?: boolean;
  /**
   * Where the node may be dragged. A step that would leave the range ends at its edge. Default: `'unused'`.
   * - `'unused'`: nowhere; the node does not move.
   * - `'default'`: anywhere.
   * - `'visible'`: as long as all of it stays on the screen.
   * - `'custom'`: within `limitedCustomArr`.
   * - `'callback'`, also spelt `'callabck'`: the node does not move, but `moveCallback` gets each step of the finger.
   */
  readonly limitedRange?: 'default' | 'visible' | 'custom' | 'callabck' | 'callback' | 'unused';
  /** The bounds of the node's position under `limitedRange: 'custom'`, in units of its parent's space. */
  readonly limitedCustomArr?: {
    /** The smallest x. Default: the left edge of the screen. */
    readonly xMin?: number;
    /** The largest x. Default: the right edge of the screen. */
    readonly xMax?: number;
    /** The smallest y. Default: the bottom edge of the screen. */
    readonly yMin?: number;
    /** The largest y. Default: the top edge of the screen. */
    readonly yMax?: number;
  };
  /** Called when a finger comes down on the node. */
  readonly startCallback?: FingerListener;
  /** Called after each step of the node; under `limitedRange: 'callback'`, at each step of the finger. */
  readonly moveCallback?: FingerListener;
  /** Called for each step of the finger that would take the node beyond `limitedRange`. */
  readonly blockedCallback?: FingerListener;
  /**
   * Lets the node lie where it is dropped, even off the screen or under the top bar. Default: false, and it glides back
   * into reach unless the level moves it or is over. While it is hidden or has `isNotMove`, it waits.
   */
  readonly staysOutOfReach?: boolean;
  /**
   * How a release is judged. "Wrong" is a click, a cross and a loss. Default: `'errorBack'`.
   * - `'errorBack'`: every release is wrong, and the node glides home.
   * - `'error'`: a tap is wrong; a dragged node stays where it is dropped.
   * - `'userCallback'`: every release only calls `endCallback`.
   * - `'crashCallback'`: a tap is wrong, and the node hops, which shows that it can be carried. `crashResultFun` judges
   *   a drop; a failed one glides home and is wrong.
   * - `'crashCallbackNotBack'`: like `'crashCallback'`, but a failed drop stays where it is.
   * - `'crashCallbackNotClick'`: a tap is judged as a drop; a failed one glides home and is not wrong.
   * - `'none'`: a release does nothing.
   */
  readonly endType?:
    | 'error'
    | 'errorBack'
    | 'userCallback'
    | 'crashCallback'
    | 'crashCallbackNotBack'
    | 'crashCallbackNotClick'
    | 'none';
  /**
   * Under the `'crash…'` end types, called after a right drop: the place to call `right`. Under `'userCallback'` and
   * `'errorBack'` it is called after every release, and under `'error'` after a tap.
   */
  readonly endCallback?: (event: FingerEvent, detail?: Detail) => void;
  /**
   * Called instead of judging a release when the browser takes the finger away, as for a phone call. A dragged node is
   * back where it was picked up. The place to end whatever else the finger had begun.
   */
  readonly takenCallback?: FingerListener;
  /** Returns whether a drop is right, under the `'crash…'` end types. Without a judge, a drop does nothing. */
  readonly crashResultFun?: () => boolean;
  /** A judge like `crashResultFun` that also returns a detail for `endCallback`. Ignored if both are given. */
  readonly crashFunReturnArr?: () => readonly [right: boolean, detail?: Detail | undefined];
  /**
   * What the player may bring to the node, the other way round, under the `'crash…'` end types. If the drop is right,
   * both glide to where it stood, and `endCallback` follows; any other drop is free. A tap on it stays what it was.
   * @example
   * this.clickTarget({ elementNode: fish, orBring: basket, crashResultFun: () => meet(fish, basket), ...options });
   */
  readonly orBring?: Node;
  /** Called after a failed release under the `'crash…'` end types. `tap` is true if it was a tap. */
  readonly crashOtherEndCallback?: (event: FingerEvent, tap: boolean) => void;
}

/** Whether a drop is right where things lie now, and the detail for `endCallback`. */
function judge<Detail>({ crashResultFun, crashFunReturnArr }: ClickTargetOptions<Detail>) {
  return crashResultFun ? ([crashResultFun()] as const) : (crashFunReturnArr?.() ?? ([false] as const));
}

/** The part of `WriteLevel` that places, pans, taps and drags. */
export abstract class WriteTapAndDrag extends WriteImages {
  /** The lock that all nodes with the `singlePoint` option of `clickTarget` share. */
  readonly currentTouch_SORN = new FingerLock();
  /** Presses and releases that a `singlePoint` node has answered, so that a `singlePoint` parent does not. */
  readonly #answered = new WeakSet<FingerEvent>();

  /**
   * Sets the node's x so that it lies just beyond the left edge of the screen, where a pan can find it.
   * @param gap Further units between the node and the edge. Default: 0.
   */
  add_outside_the_window_left(node: Node, gap = 0): void {
    beyondEdge(node, 'left', gap);
  }

  /**
   * Sets the node's x so that it lies just beyond the right edge of the screen, where a pan can find it.
   * @param gap Further units between the node and the edge. Default: 0.
   */
  add_outside_the_window_right(node: Node, gap = 0): void {
    beyondEdge(node, 'right', gap);
  }

  /** Sets the x of each node so that they stand side by side without gaps, as the pieces of a question do. */
  alignTitle({ elementArr = [], offsetX = 0 }: AlignTitleOptions): void {
    row(elementArr, 0, offsetX);
  }

  /**
   * Glides `node` to a place in 0.12 s, even if it has `isNotMove`. A finger that drags it on the way ends the glide.
   * @param place A point in the space of the node's parent. Default: the node's home, `startPos`.
   * @example
   * this.moveTargetTo(key); // back home
   * this.moveTargetTo(key, door.position);
   */
  moveTargetTo(node: Node, place: Point = node.startPos): void {
    glide(node, place, 0.12);
  }

  /**
   * Pans a wide layer sideways with any finger whose moves reach the level's node, until the level is over. The layer's
   * x stays within one screen width to either side.
   * @param twoFinger Pans only while two or more fingers are down. Default: false.
   * @param moveCallback Called after each step of the layer.
   * @example
   * this.clickMainLayer(street);
   * this.clickTarget({ elementNode: key, limitedRange: 'default', stopPropagation: true }); // dragging it pans nothing
   */
  clickMainLayer(elementNode: Node, twoFinger = false, moveCallback: FingerListener = () => {}): void {
    this.clickMainLayer_2({ elementNode, twoFinger, moveCallback });
  }

  /** Pans a layer like `clickMainLayer`, along either axis: up to one screen width or height to either side. */
  clickMainLayer_2({
    elementNode: layer = this.node,
    twoFinger = false,
    moveCallback,
    direction = 'x',
  }: MainLayerOptions): void {
    const limit = direction === 'x' ? this.node.width : this.node.height;
    this.node.on('move', (event) => {
      if (this.gameOver || layer.isNotMove || (twoFinger && event.fingers.length < 2)) return;
      const wanted = layer[direction] + event.step[direction];
      const place = furthest(layer[direction], wanted, (value) => Math.abs(value) <= limit);
      if (place !== wanted && place === layer[direction]) return;
      layer[direction] = place;
      moveCallback?.(event);
    });
  }

  /**
   * Makes a tap on the node wrong: a click, a cross and a loss. A pull at a thing that doesn't move is free, but shows
   * the joke too.
   * @example
   * this.clickError({ elementNode: girl, wrongCallback: () => this.react(girl, 'angry') });
   * this.clickError({}); // every tap that reaches the level's node
   */
  clickError({ elementNode = this.node, stopPropagation, wrongCallback }: ClickErrorOptions): void {
    elementNode.on(['end', 'cancel'], (event) => {
      const lifted = event.phase === 'end';
      if (lifted && stopPropagation) event.stop();
      if (lifted && isTap(event)) this.wrongUnlessOver(event, wrongCallback);
      else if (this.#pullsInVain(event, elementNode)) wrongCallback?.(event);
    });
  }

  /** Whether a finger has pulled at `thing` itself, where neither that nor the scene moves, and play goes on. */
  #pullsInVain({ owner, taken, finger }: FingerEvent, thing: Node): boolean {
    // The joke of a mistake that ends the level would leave it half ended.
    if (taken || finger.rests || owner !== thing || this.gameOver || !this.hasMoreOpportunitiesPlay) return false;
    return [thing, this.node].every((node) => node.handlersOf('move').length === 0);
  }

  /**
   * Clicks and calls `endCallback` at each tap on the node. A pull does nothing.
   * @example
   * this.clickCallBack({ elementNode: lamp, endCallback: (event) => this.right(event) });
   */
  clickCallBack({ elementNode = this.node, stopPropagation, isCanMoveClick, endCallback }: ClickCallBackOptions): void {
    elementNode.on('end', (event) => {
      if (stopPropagation) event.stop();
      if (this.gameOver || !(isCanMoveClick || isTap(event))) return;
      this.play('click');
      endCallback?.(event);
    });
  }

  /** Another spelling of `clickCallBack`: clicks and calls `endCallback` at each tap on the node. */
  clickCallback(options: ClickCallBackOptions): void {
    this.clickCallBack(options);
  }

  /**
   * Lets the player drag a node as `limitedRange` allows, and judges each release by `endType`. With neither, the node
   * stands still and every release is wrong. The place where it stands at this call becomes its home, `startPos`.
   * @example
   * // The key belongs in the door. Another drop is wrong, and the key glides home.
   * this.clickTarget({
   *   elementNode: key,
   *   limitedRange: 'default',
   *   endType: 'crashCallback', // 'crashCallbackNotBack': it stays; 'crashCallbackNotClick': nothing is wrong
   *   crashResultFun: () => meet(key, door),
   *   endCallback: (event) => this.right(event),
   * });
   * @example
   * // A decoy: it can be dragged, but every release is wrong and it glides home.
   * this.clickTarget({ elementNode: ball, limitedRange: 'default', endType: 'errorBack' });
   * // In the way: it can be dragged aside, and only a tap is wrong.
   * this.clickTarget({ elementNode: stone, limitedRange: 'visible', endType: 'error' });
   * // The level judges each release itself.
   * this.clickTarget({ elementNode: lamp, endType: 'userCallback', endCallback: (event) => this.right(event) });
   * // It only swallows touches.
   * this.clickTarget({ elementNode: curtain, endType: 'none', stopPropagation: true });
   */
  clickTarget<Detail>(options: ClickTargetOptions<Detail>): void {
    const { elementNode: node = this.node, singlePoint, useCapture, moveX = true, moveY = true } = options;
    const { moveCallback, limitedRange } = options;
    const callbackOnly = limitedRange === 'callabck' || limitedRange === 'callback';
    const fixed = !callbackOnly && (limitedRange ?? 'unused') === 'unused';
    const follows = (event: FingerEvent) =>
      !this.gameOver &&
      !node.isNotMove &&
      (event.taken ||
        (options.twoFinger ? event.fingers.length > 1 : !options.oneFinger || event.fingers.length === 1));
    /** Whether a finger has moved since the first of them came down on the node. */
    let stroked = false;
    /** Several fingers on the node are one act, which the last of them ends. Those that only rest don't count. */
    const endsAct = ({ owner, finger }: FingerEvent) => {
      const others = holdersOf(owner).filter((one) => one !== finger);
      return singlePoint || others.length === 0 || (!finger.rests && others.every(({ rests }) => rests));
    };
    const once = (listener: FingerListener) => (event: FingerEvent) => {
      if (singlePoint && this.#answered.has(event)) return;
      if (singlePoint) this.#answered.add(event);
      listener(event);
    };

    const untilOver = (listener?: FingerListener) => (event: FingerEvent) => {
      if (!this.gameOver) listener?.(event);
    };

    if (options.orBring) this.#takeGift(options.orBring, options);
    this.stopPropagationIfAsked(options, useCapture);
    followFinger(this, node, {
      lock: singlePoint ? this.currentTouch_SORN : undefined,
      capture: useCapture,
      average: options.twoFinger,
      axis: moveY ? (moveX ? undefined : 'y') : 'x',
      within: (place) => this.#inRange(node, place, options),
      follows: (event) => {
        if (fixed || !follows(event)) return false;
        if (!callbackOnly && (moveX || moveY)) return true;
        if (event.phase === 'move') moveCallback?.(event);
        return false;
      },
      picked: once(untilOver(options.startCallback)),
      moved: untilOver(moveCallback),
      blocked: untilOver(options.blockedCallback),
      dropped: once((event) => {
        stroked ||= !isTap(event);
        if (!endsAct(event)) return;
        const tap = !stroked;
        stroked = false;
        this.#judgeRelease(event, tap, node, options);
      }),
      taken: once((event) => {
        if (!endsAct(event)) return;
        stroked = false;
        untilOver(options.takenCallback)(event);
      }),
      comesBack: () => !options.staysOutOfReach && !this.gameOver && !node.isNotMove,
    });
  }

  /** Lets the player bring `gift` to the node of `options`, as `orBring` says. */
  #takeGift<Detail>(gift: Node, options: ClickTargetOptions<Detail>): void {
    const { elementNode: node = this.node, singlePoint = false, endCallback } = options;
    this.clickTarget<Detail>({
      elementNode: gift,
      singlePoint,
      limitedRange: 'default',
      // A wide scene doesn't pan along.
      moveCallback: (event) => event.stop(),
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) return;
        const [right, detail] = node.inPlay && !node.isNotMove && fingersOn(node) === 0 ? judge(options) : [false];
        if (right) bringHome(this, gift, node, event, (atHome) => endCallback?.(atHome, detail));
        else this.moveTargetTo(gift);
      },
    });
  }

  #inRange(
    node: Node,
    { x, y }: Point,
    { limitedRange, limitedCustomArr = {} }: Pick<ClickTargetOptions, 'limitedRange' | 'limitedCustomArr'>,
  ): boolean {
    const [right, top] = [this.node.width / 2, this.node.height / 2];
    if (limitedRange === 'visible')
      return Math.abs(x) <= right - node.width / 2 && Math.abs(y) <= top - node.height / 2;
    const { xMin = -right, xMax = right, yMin = -top, yMax = top } = limitedCustomArr;
    return limitedRange !== 'custom' || (x >= xMin && x <= xMax && y >= yMin && y <= yMax);
  }

  #judgeRelease<Detail>(event: FingerEvent, tap: boolean, node: Node, options: ClickTargetOptions<Detail>): void {
    const { endType = 'errorBack', endCallback } = options;
    if (endType === 'errorBack') this.#glideBack(node);
    if (this.gameOver || endType === 'none' || (endType === 'error' && !tap)) return;
    if (endType.startsWith('crash')) {
      if (tap && endType !== 'crashCallbackNotClick') this.#refuseTap(event, node, options);
      else this.#judgeDrop(event, node, options);
      return;
    }
    if (endType !== 'userCallback') this.wrongUnlessOver(event, options.wrongCallback);
    endCallback?.(event);
  }
  /** Whoever taps what has to be carried is wrong, but sees it hop. */
  #refuseTap<Detail>(event: FingerEvent, node: Node, options: ClickTargetOptions<Detail>): void {
    this.wrongUnlessOver(event, options.wrongCallback);
    if (!node.isNotMove) offer(node);
    options.crashOtherEndCallback?.(event, true);
  }
  #judgeDrop<Detail>(event: FingerEvent, node: Node, options: ClickTargetOptions<Detail>): void {
    if (!options.crashResultFun && !options.crashFunReturnArr) return;
    const [right, detail] = judge(options);
    if (right) {
      options.endCallback?.(event, detail);
      return;
    }
    if (options.endType !== 'crashCallbackNotBack') this.#glideBack(node);
    if (options.endType !== 'crashCallbackNotClick') this.wrongUnlessOver(event, options.wrongCallback);
    options.crashOtherEndCallback?.(event, false);
  }
  #glideBack(node: Node): void {
    if (!node.isNotMove) this.moveTargetTo(node);
  }

  /** Keeps all touch events of `elementNode` from its parents, if the options have `stopPropagation`. */
  protected stopPropagationIfAsked(
    { elementNode = this.node, stopPropagation }: ElementOptions,
    capture = false,
  ): void {
    if (stopPropagation) elementNode.on(phases, (event) => event.stop(), { capture });
  }

  /** Clicks, shows the cross at the finger, counts a loss and calls `joke`, unless the level is over. */
  protected wrongUnlessOver(event: FingerEvent, joke?: FingerListener): void {
    if (this.gameOver || event.finger.rests) return;
    this.wrong(event, 'click');
    joke?.(event);
  }
}
