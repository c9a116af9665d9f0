import { fadeTo } from '#engine/actions';
import type { Cancel } from '#engine/clock';
import { type FingerEvent, isTap } from '#engine/fingers';
import { holds, meets } from '#engine/geometry';
import { log } from '#engine/log';
import { type Node, worldBox } from '#engine/node';
import { hosts } from '#hosts/hosts';
import { carry, lengthOf, Strokes } from '../core/gestures';
import { type Listener, type On, WriteTouch } from './tapAndDrag';

declare module '#engine/node' {
  interface Node {
    // A level may clear these, and the gesture can succeed again.
    isRubOver?: boolean;
    tapIsWin?: boolean;
    tapCount_SORN?: number;
    isSlideOver?: boolean;

    /** A second finger was down during this swipe. */
    isSlideTwoFinger?: boolean;
    /** A long press is not yet long enough; how often its finger has slipped; what ends the wait for it. */
    longPress_isWait?: boolean;
    longPressMoveCount?: number;
    longPress_Fun?: Cancel;
  }
}

/** Whether a tap, or a gesture broken off, is wrong. */
interface ShowLose {
  readonly showLose?: boolean;
}
export interface RubTarget extends On, ShowLose {
  /** Ten strokes to and fro in one touch, or as long as it takes to wear `opacityTarget` off. */
  readonly rubType?: 'count' | 'opacity';
  readonly opacityTarget?: Node;
  readonly rubCallback?: Listener;
}
export interface RubTargetCrash extends On, ShowLose {
  /** What it is rubbed against. */
  readonly crashNode?: Node;
  /** Whether it follows the finger. */
  readonly needMovePostion?: boolean;
  readonly maxMoveCount?: number;
  readonly startCallback?: Listener;
  readonly rubCallback?: Listener;
  readonly endCallback?: Listener;
}
export interface TapMoreTarget extends On, ShowLose {
  readonly winCount?: number;
  /** Taps after the success count on, instead of being wrong. */
  readonly repeat?: boolean;
  readonly endCallback?: Listener;
  readonly errorCallback?: Listener;
}
export interface SlideTarget extends On, ShowLose {
  readonly direction?: 'leftX' | 'rightX' | 'bottomY' | 'topY';
  readonly winDis?: number;
  readonly twoFinger?: boolean;
  readonly fingerType?: 'one' | 'two' | 'both';
  /** Otherwise only the first success is told. */
  readonly repeat?: boolean;
  readonly endCallback?: (event: FingerEvent, fingers: 'one' | 'two') => void;
}
export interface LongPressTarget extends On, ShowLose {
  /** Seconds. */
  readonly dt?: number;
  readonly startCallback?: Listener;
  readonly winCallback?: Listener;
  /** After a press that was too short, or slid off. */
  readonly endCallback?: () => void;
}

const QUICK = 0.22;
/** A step so long is a slip. Only inside the WeChat-type host do they spoil a long press, when there are more. */
const SLIP = 3.5;
const slipsAllowed = () => (hosts.weChat && !hosts.kuaishou ? 5 : Infinity);

/** The part of `WriteLevel` that knows rubbing, quick taps, swipes and long presses. */
export abstract class WriteGestures extends WriteTouch {
  /** From the first swipe on, once its callback has returned. */
  isSlideOver = false;
  /** Ends the wait for the next quick tap; there is one for the whole level. */
  protected tapFun: Cancel = () => {};

  rubTarget(options: RubTarget): void {
    const { elementNode: node = this.node, rubType = 'count', opacityTarget: layer = node, showLose } = options;
    const strokes = new Strokes();
    node.isRubOver = false;
    node.startPos = node.position;
    this.keep(options);
    node.on(['end', 'cancel'], () => {
      log.info(`moveCount_SORN: ${strokes.count}`);
      strokes.reset();
    });
    node.on('move', (event) => {
      if (this.gameOver || node.isRubOver || event.fingers.length > 1) return;
      if (rubType === 'count' ? !strokes.add(event.step) || strokes.count !== 10 : !wornOff(layer, event)) return;
      if (rubType === 'count') node.isRubOver = true;
      this.vibrate();
      options.rubCallback?.(event);
    });
    if (showLose) this.#loseByTap(node);
  }

  rubTargetCrash(options: RubTargetCrash): void {
    const { elementNode: node = this.node, crashNode = this.node, needMovePostion = true, maxMoveCount = 10 } = options;
    const strokes = new Strokes('x', 1.5);
    const rubs = (event: FingerEvent) => !this.gameOver && event.fingers.length < 2;
    node.isRubOver = false;
    this.keep(options);
    carry(node, {
      takes: (_place, event) => needMovePostion && rubs(event),
      picked: (event) => {
        strokes.reset();
        options.startCallback?.(event);
      },
      dropped: (event) => options.endCallback?.(event),
    });
    node.on('move', (event) => {
      if (!rubs(event) || !meets(worldBox(node), worldBox(crashNode)) || !strokes.add(event.step)) return;
      if (strokes.count !== maxMoveCount || node.isRubOver) return;
      node.isRubOver = true;
      this.vibrate();
      options.rubCallback?.(event);
    });
    if (options.showLose) this.#loseByTap(node);
  }

  tapMoreTarget(options: TapMoreTarget): void {
    const {
      elementNode: node = this.node,
      showLose = true,
      winCount = 5,
      repeat,
      endCallback,
      errorCallback,
    } = options;
    const broken = (event: FingerEvent, loses: boolean) => {
      errorCallback?.(event);
      if (loses) this.wrong(event);
    };
    node.tapIsWin = false;
    node.tapCount_SORN = 0;
    node.on('end', (event) => {
      if (options.stopPropagation) event.stop();
      if (this.gameOver) return;
      this.play('click');
      if (node.tapIsWin && !repeat) {
        broken(event, true);
        return;
      }
      this.tapFun();
      this.tapFun = this.after(QUICK, () => {
        if (node.tapIsWin) return;
        node.tapCount_SORN = 0;
        broken(event, showLose);
      });
      node.tapCount_SORN = (node.tapCount_SORN ?? 0) + 1;
      if (node.tapCount_SORN < winCount) return;
      node.tapIsWin = true;
      endCallback?.(event);
    });
  }

  slideTarget(options: SlideTarget): void {
    const { elementNode: node = this.node, direction = 'rightX', winDis = 55, showLose = true } = options;
    const { repeat = true, endCallback } = options;
    const fingerType = options.twoFinger ? 'two' : (options.fingerType ?? 'both');
    node.isSlideTwoFinger = false;
    node.isSlideOver = false;
    this.keep(options);
    node.on('move', ({ fingers }) => {
      if (!this.gameOver && fingers.length > 1) node.isSlideTwoFinger = true;
    });
    node.on(['end', 'cancel'], (event) => {
      const fingers = node.isSlideTwoFinger ? 'two' : 'one';
      node.isSlideTwoFinger = false;
      if (this.gameOver || event.taken) return;
      if (isTap(event)) {
        if (!showLose) return;
        log.info('点击');
        this.wrong(event, 'click');
        return;
      }
      const far = slid(event, direction) >= winDis;
      if (!far || (fingerType !== 'both' && fingerType !== fingers) || (node.isSlideOver && !repeat)) return;
      endCallback?.(event, fingers);
      this.isSlideOver = true;
      node.isSlideOver = true;
    });
  }

  longPressTarget(options: LongPressTarget): void {
    const { elementNode: node = this.node, dt = 1.5, showLose = true, endCallback } = options;
    node.longPressMoveCount = 0;
    this.keep(options);
    node.on('start', (event) => {
      node.longPress_Fun?.();
      node.longPress_isWait = true;
      node.longPress_Fun = this.after(dt, () => {
        node.longPress_isWait = false;
        const still = (node.longPressMoveCount ?? 0) <= slipsAllowed();
        if (still && event.finger.down && holds(worldBox(node), event.finger.point)) options.winCallback?.(event);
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
      if (!node.longPress_isWait) return;
      node.longPress_isWait = false;
      if (!event.taken) {
        log.info('点击');
        this.play('click');
        if (showLose) this.wrong(event);
      }
      endCallback?.();
    });
  }

  /** Also once the level is over; the loss then counts no more. */
  #loseByTap(node: Node): void {
    node.on(['end', 'cancel'], (event) => {
      if (isTap(event) && !event.taken) this.wrong(event, 'click');
    });
  }
}

/** One step of wearing a layer off; true with the step that rubs it through. */
function wornOff(layer: Node, { step }: FingerEvent): boolean {
  if (layer.opacity >= 120) {
    if (lengthOf(step) > 7) layer.opacity -= 2;
    return false;
  }
  if (layer.isRubOver || layer.opacity === 0) return false;
  layer.isRubOver = true;
  layer.run(fadeTo(0, 0.3));
  return true;
}

function slid({ start, point }: FingerEvent, direction: NonNullable<SlideTarget['direction']>): number {
  const [x, y] = [point.x - start.x, point.y - start.y];
  return { leftX: -x, rightX: x, bottomY: -y, topY: y }[direction];
}
