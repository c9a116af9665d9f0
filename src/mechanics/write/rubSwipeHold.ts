/** The operations of `WriteLevel` for rubbing, quick taps, swipes and long presses. */
import { fadeTo } from '#engine/actions';
import type { Cancel } from '#engine/clock';
import { type Finger, type FingerEvent, isTap } from '#engine/fingers';
import { holds, lengthOf, meets } from '#engine/geometry';
import { log } from '#engine/log';
import { type Node, worldBox } from '#engine/node';
import { hosts } from '#hosts/hosts';
import { followFinger } from '../core/carrying';
import { TAP_PAUSE } from '../core/hands';
import { holdersOf } from '../core/holding';
import { type Progress, reportHold } from '../core/progress';
import { forgetStrokes, movesAlone, onceGivenUp, Strokes, wears, wornShare } from '../core/rubbing';
import { type ElementOptions, type FingerListener, WriteTapAndDrag, type WrongOptions } from './tapAndDrag';

declare module '#engine/node' {
  interface Node {
    /** Set when `rubTarget` or `rubTargetCrash` has succeeded on this node. Clear it to allow another success. */
    isRubOver?: boolean;
    /** Set when `tapMoreTarget` has succeeded on this node. Clear it and `tapCount_SORN` to begin anew. */
    tapIsWin?: boolean;
    /** The quick taps that `tapMoreTarget` has counted on this node so far. */
    tapCount_SORN?: number;
    /** Set when `slideTarget` has succeeded on this node. Under `repeat: false`, clear it to allow another swipe. */
    isSlideOver?: boolean;

    /** Set by `slideTarget` when a second finger was down during the current swipe. */
    isSlideTwoFinger?: boolean;
    /** True while `longPressTarget` waits for the current press to last long enough. */
    longPress_isWait?: boolean;
    /** The steps of 3.5 units or more that the finger has made during the current long press. */
    longPressMoveCount?: number;
    /** Cancels the timer of the current long press. */
    longPress_Fun?: Cancel;
  }
}

/** The options of `rubTarget`. */
export interface RubTargetOptions extends ElementOptions {
  /** Makes a tap on the node wrong: a click, a cross and a loss. Default: false. */
  readonly showLose?: boolean;
  /**
   * The kind of rub. Default: `'count'`.
   * - `'count'`: ten sideways strokes. A lift of more than half a second forgets them.
   * - `'opacity'`: each step that takes the finger more than 7 units on takes 2 from the opacity of `opacityTarget`,
   *   over any number of touches. Below 120, the next step succeeds and the rest fades in 0.3 s.
   */
  readonly rubType?: 'count' | 'opacity';
  /** The strokes that count: sideways ones, or those in `'any'` direction. Default: `'x'`. */
  readonly axis?: 'x' | 'any';
  /** The layer that wears off under `rubType: 'opacity'`. Default: `elementNode`. */
  readonly opacityTarget?: Node;
  /** Called with the share done at each stroke or wearing step, and in each tick while forgotten strokes fade. */
  readonly progressCallback?: Progress;
  /** Called once, when the rub succeeds. */
  readonly rubCallback?: FingerListener;
}

/** The options of `rubTargetCrash`. */
export interface RubTargetCrashOptions extends ElementOptions {
  /** Makes a tap on the node wrong: a click, a cross and a loss. Default: false. */
  readonly showLose?: boolean;
  /** The node to rub against: strokes count only while the two overlap. Default: the level's own node. */
  readonly crashNode?: Node;
  /** Whether `elementNode` follows the finger. Default: true. */
  readonly needMovePostion?: boolean;
  /**
   * The strokes needed. Steps of up to 1.5 units don't count. A lift of more than half a second forgets those made.
   * Default: 10.
   */
  readonly maxMoveCount?: number;
  /** The strokes that count: sideways ones, or those in `'any'` direction. Default: `'x'`. */
  readonly axis?: 'x' | 'any';
  /** Called when a finger comes down on the node. */
  readonly startCallback?: FingerListener;
  /** Called with the share of the strokes made: at each stroke, and in each tick while forgotten ones fade. */
  readonly progressCallback?: Progress;
  /** Called once, at the last stroke that is needed. */
  readonly rubCallback?: FingerListener;
  /**
   * Called at every release, rubbed or not; in the middle of a rub half a second later, unless a finger is back by
   * then. The node stays where it is unless this moves it; after a rub that wins, `rubCallback` has to.
   */
  readonly endCallback?: FingerListener;
}

/** The options of `tapMoreTarget`. */
export interface TapMoreTargetOptions extends ElementOptions {
  /** Makes a pause before the last tap wrong: a cross and a loss. Default: true. */
  readonly showLose?: boolean;
  /** The taps needed. Default: 5. */
  readonly winCount?: number;
  /** Each tap after the success calls `endCallback` again. Default: false, and such a tap is wrong. */
  readonly repeat?: boolean;
  /** Called at each tap with the share of the taps made, and with 0 when a pause resets the count. */
  readonly progressCallback?: Progress;
  /** Called at the tap that reaches `winCount`. */
  readonly endCallback?: FingerListener;
  /** Called when a pause resets the count, and at each wrong tap after the success. */
  readonly errorCallback?: FingerListener;
}

/** The options of `slideTarget`. */
export interface SlideTargetOptions extends ElementOptions, WrongOptions {
  /** Makes a tap on the node wrong: a click, a cross and a loss. Default: true. */
  readonly showLose?: boolean;
  /** The direction of the swipe: left, right, down (`'bottomY'`) or up (`'topY'`). Default: `'rightX'`. */
  readonly direction?: 'leftX' | 'rightX' | 'bottomY' | 'topY';
  /** The distance from press to lift that the swipe must reach in its direction, in units. Default: 55. */
  readonly winDis?: number;
  /** Short for `fingerType: 'two'`, and takes precedence over it. Default: false. */
  readonly twoFinger?: boolean;
  /** The swipes that count: by one finger alone, with a second finger down, or both kinds. Default: `'both'`. */
  readonly fingerType?: 'one' | 'two' | 'both';
  /** Whether swipes after the first success call `endCallback` too. Default: true. */
  readonly repeat?: boolean;
  /** Called when the finger lifts after a successful swipe. `fingers` tells whether a second one was down. */
  readonly endCallback?: (event: FingerEvent, fingers: 'one' | 'two') => void;
  /** Called when any other drag ends, such as one the wrong way or too short. It is no loss. */
  readonly missCallback?: FingerListener;
}

/** The options of `longPressTarget`. */
export interface LongPressTargetOptions extends ElementOptions {
  /** Makes lifting too early wrong: a cross and a loss. It clicks either way. Default: true. */
  readonly showLose?: boolean;
  /** The seconds for which the node must be held. Default: 1.5. */
  readonly dt?: number;
  /** Called when a finger comes down on the node. */
  readonly startCallback?: FingerListener;
  /** Called in each tick with the share of `dt` that has passed, and with 0 when the press fails. */
  readonly progressCallback?: Progress;
  /** Called after `dt`, if the finger is still on the node. The event is that of the press. */
  readonly winCallback?: FingerListener;
  /** Called instead of `winCallback` when the finger has lifted too early or has slid off. */
  readonly endCallback?: () => void;
}

/** The strokes that `rubTarget` asks for. */
const RUB_STROKES = 10;
/** At or below this opacity, the next step of `rubTarget` removes a layer. */
const WORN_OUT = 119;
/** A step of at least this many units is a slip during a long press. */
const SLIP = 3.5;
/** The slips that a long press survives. Only the WeChat-type host has a limit. */
const slipsAllowed = () => (hosts.weChat && !hosts.kuaishou ? 5 : Infinity);

/** The part of `WriteLevel` for rubbing, quick taps, swipes and long presses. */
export abstract class WriteRubSwipeHold extends WriteTapAndDrag {
  /** True once any `slideTarget` of the level has succeeded; still false during its first `endCallback`. */
  isSlideOver = false;
  /** Cancels the wait for the next tap of `tapMoreTarget`. All nodes of a level share this one timer. */
  protected tapFun: Cancel = () => {};

  /**
   * Vibrates and calls `rubCallback` when one finger has rubbed the node enough. The node does not move.
   * @example
   * this.rubTarget({ elementNode: lamp, rubCallback: (event) => this.right(event) });
   * this.rubTarget({ elementNode: dirt, rubType: 'opacity', rubCallback: () => this.right(dirt) });
   */
  rubTarget(options: RubTargetOptions): void {
    const { elementNode: node = this.node, rubType = 'count', opacityTarget: layer = node, showLose } = options;
    const strokes = new Strokes(options.axis ?? 'x');
    node.isRubOver = false;
    node.startPos = node.position;
    this.stopPropagationIfAsked(options);
    node.on(['end', 'cancel'], () => log.info(`moveCount_SORN: ${strokes.count}`));
    forgetStrokes(this, node, strokes, RUB_STROKES, options.progressCallback);
    node.on('move', (event) => {
      if (this.gameOver || node.isRubOver || !movesAlone(event)) return;
      if (rubType === 'count') {
        if (strokes.count >= RUB_STROKES || !strokes.add(event)) return;
        options.progressCallback?.(Math.min(1, strokes.count / RUB_STROKES));
        if (strokes.count < RUB_STROKES) return;
        node.isRubOver = true;
      } else if (!wearOff(layer, event, options.progressCallback)) return;
      this.vibrate();
      options.rubCallback?.(event);
    });
    if (showLose) this.#loseByTap(node);
  }

  /**
   * Lets one finger drag the node and rub it against `crashNode`; then vibrates and calls `rubCallback`. The place
   * where the node stands at this call becomes its home, `startPos`.
   * @example
   * this.rubTargetCrash({
   *   elementNode: cloth,
   *   crashNode: lamp,
   *   rubCallback: () => this.right(lamp),
   *   endCallback: () => this.moveTargetTo(cloth),
   * });
   */
  rubTargetCrash(options: RubTargetCrashOptions): void {
    const { elementNode: node = this.node, crashNode = this.node, needMovePostion = true, maxMoveCount = 10 } = options;
    const strokes = new Strokes(options.axis ?? 'x', 1.5);
    const rubs = (event: FingerEvent) => !this.gameOver && movesAlone(event);
    node.isRubOver = false;
    this.stopPropagationIfAsked(options);
    followFinger(this, node, {
      follows: (event) => needMovePostion && rubs(event),
      picked: (event) => {
        if (!this.gameOver) options.startCallback?.(event);
      },
      dropped: (event) => {
        if (!this.gameOver) onceGivenUp(this, node, event, () => options.endCallback?.(event));
      },
      comesBack: () => !this.gameOver,
    });
    node.on('move', (event) => {
      if (!rubs(event) || !meets(worldBox(node), worldBox(crashNode))) return;
      if (strokes.count >= maxMoveCount || node.isRubOver || !strokes.add(event)) return;
      options.progressCallback?.(Math.min(1, strokes.count / maxMoveCount));
      if (strokes.count < maxMoveCount) return;
      node.isRubOver = true;
      event.finger.finished = true;
      this.vibrate();
      options.rubCallback?.(event);
    });
    forgetStrokes(this, node, strokes, maxMoveCount, options.progressCallback);
    if (options.showLose) this.#loseByTap(node);
  }

  /**
   * Calls `endCallback` after `winCount` quick taps on the node. Each clicks, and must follow within 0.35 s of the one
   * before. A drag that ends on the node counts too.
   * @example
   * this.tapMoreTarget({ elementNode: egg, winCount: 3, endCallback: (event) => this.right(event) });
   */
  tapMoreTarget(options: TapMoreTargetOptions): void {
    const { elementNode: node = this.node, showLose = true, winCount = 5 } = options;
    const fail = (event: FingerEvent, loses: boolean) => {
      options.errorCallback?.(event);
      if (loses) this.wrong(event);
    };
    node.tapIsWin = false;
    node.tapCount_SORN = 0;
    node.on('end', (event) => {
      if (options.stopPropagation) event.stop();
      if (this.gameOver) return;
      this.play('click');
      if (node.tapIsWin && !options.repeat) {
        fail(event, true);
        return;
      }
      this.tapFun();
      this.tapFun = this.after(TAP_PAUSE, () => {
        if (node.tapIsWin || !node.tapCount_SORN || this.gameOver) return;
        node.tapCount_SORN = 0;
        options.progressCallback?.(0);
        fail(event, showLose);
      });
      node.tapCount_SORN = (node.tapCount_SORN ?? 0) + 1;
      options.progressCallback?.(Math.min(1, node.tapCount_SORN / winCount));
      if (node.tapCount_SORN < winCount) return;
      node.tapIsWin = true;
      options.endCallback?.(event);
    });
  }

  /**
   * Calls `endCallback` after a swipe that began on the node, which does not move. Any other drag does nothing.
   * @example
   * this.slideTarget({ elementNode: curtain, direction: 'topY', endCallback: (event) => this.right(event) });
   */
  slideTarget(options: SlideTargetOptions): void {
    const { elementNode: node = this.node, direction = 'rightX', winDis = 55, showLose = true } = options;
    const { repeat = true, endCallback } = options;
    const fingerType = options.twoFinger ? 'two' : (options.fingerType ?? 'both');
    /** Fingers that were down when another one completed their common swipe. */
    const done = new WeakSet<Finger>();
    node.isSlideTwoFinger = false;
    node.isSlideOver = false;
    this.stopPropagationIfAsked(options);
    node.on('start', ({ owner }) => {
      if (holdersOf(owner).length === 1) node.isSlideTwoFinger = false;
    });
    node.on('move', ({ fingers }) => {
      if (!this.gameOver && fingers.length > 1) node.isSlideTwoFinger = true;
    });
    node.on(['end', 'cancel'], (event) => {
      if (this.gameOver || event.taken || done.has(event.finger)) return;
      const fingers = node.isSlideTwoFinger ? 'two' : 'one';
      const others = holdersOf(event.owner).filter((finger) => finger !== event.finger);
      const farEnough = !isTap(event) && distanceSlid(event, direction) >= winDis;
      const swiped = farEnough && (fingerType === 'both' || fingerType === fingers);
      // The others may still complete the swipe.
      if (!swiped && others.length > 0) return;
      if (isTap(event)) {
        if (!showLose) return;
        log.info('点击');
        this.wrongUnlessOver(event, options.wrongCallback);
        return;
      }
      if (node.isSlideOver && !repeat) return;
      if (!swiped) {
        options.missCallback?.(event);
        return;
      }
      for (const finger of others) done.add(finger);
      endCallback?.(event, fingers);
      this.isSlideOver = true;
      node.isSlideOver = true;
    });
  }

  /**
   * Calls `winCallback` when the node has been held for `dt` seconds. Inside the WeChat-type host, more than five steps
   * of 3.5 units or more spoil the press.
   * @example
   * this.longPressTarget({ elementNode: bell, dt: 2, winCallback: (event) => this.right(event) });
   */
  longPressTarget(options: LongPressTargetOptions): void {
    const { elementNode: node = this.node, dt = 1.5, showLose = true, endCallback } = options;
    const progress: Progress = (share) => {
      if (!this.gameOver) options.progressCallback?.(share);
    };
    let endReport = (_held: boolean) => {};
    node.longPressMoveCount = 0;
    this.stopPropagationIfAsked(options);
    node.on('start', (event) => {
      if (this.gameOver) return;
      node.longPress_Fun?.();
      node.longPress_isWait = true;
      endReport(false);
      endReport = reportHold(this, event.finger, dt, progress);
      node.longPress_Fun = this.after(dt, () => {
        node.longPress_isWait = false;
        if (this.gameOver) return;
        const still = (node.longPressMoveCount ?? 0) <= slipsAllowed();
        const held = still && event.finger.down && holds(worldBox(node), event.finger.point);
        endReport(held);
        if (held) options.winCallback?.(event);
        else endCallback?.();
      });
      options.startCallback?.(event);
    });
    node.on('move', ({ step }) => {
      if (lengthOf(step) >= SLIP) node.longPressMoveCount = (node.longPressMoveCount ?? 0) + 1;
    });
    node.on(['end', 'cancel'], (event) => {
      node.longPress_Fun?.();
      node.longPressMoveCount = 0;
      endReport(false);
      if (!node.longPress_isWait) return;
      node.longPress_isWait = false;
      if (!event.taken) {
        log.info('点击');
        this.play('click');
      }
      if (this.gameOver) return;
      if (!event.taken && showLose) this.wrong(event);
      endCallback?.();
    });
  }

  /** Makes a tap wrong. */
  #loseByTap(node: Node): void {
    node.on(['end', 'cancel'], (event) => {
      if (isTap(event) && !event.taken) this.wrong(event, 'click');
    });
  }
}

/** Wears `layer` off by one step of the finger, if that is long enough. Returns true for the step that removes it. */
function wearOff(layer: Node, event: FingerEvent, progress?: Progress): boolean {
  if (layer.opacity > WORN_OUT) {
    if (wears(event)) {
      layer.opacity -= 2;
      progress?.(wornShare(layer, WORN_OUT));
    }
    return false;
  }
  if (layer.isRubOver || layer.opacity === 0) return false;
  layer.isRubOver = true;
  layer.run(fadeTo(0, 0.3));
  return true;
}

function distanceSlid({ start, point }: FingerEvent, direction: NonNullable<SlideTargetOptions['direction']>): number {
  const [x, y] = [point.x - start.x, point.y - start.y];
  return { leftX: -x, rightX: x, bottomY: -y, topY: y }[direction];
}
