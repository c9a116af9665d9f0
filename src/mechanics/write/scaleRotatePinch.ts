import { type Finger, type FingerEvent, isTap } from '#engine/fingers';
import { holds, type Point } from '#engine/geometry';
import { log } from '#engine/log';
import { type Node, worldBox } from '#engine/node';
import { distance, spread, turned } from '../core/gestures';
import { WriteGestures } from './rubSwipeHold';
import type { Listener, On } from './tapAndDrag';

declare module '#engine/node' {
  interface Node {
    // A level may clear these, and the gesture can succeed again.
    isScaleOver?: boolean;
    isSplitOver?: boolean;
    isPinchOver?: boolean;
    /** It is not turned, and letting go of it is not judged. */
    isNotRotate?: boolean;
    /** It stands at one of its right angles. */
    isRotationRight?: boolean;
    /** The finger that began to turn it. */
    validTouch?: Finger | undefined;
    /** The finger that holds it, and as which one of those held together it was pressed. */
    currentTouch_KA?: Finger | undefined;
    number?: number | undefined;
  }
}

/** Touches on one thing, which may work on another. */
interface OnEvents extends On {
  readonly eventNode?: Node;
}
export interface ScaleTarget extends OnEvents {
  readonly minScale?: number;
  readonly maxScale?: number;
  /** To be reached from below, or with `changeBig` off from above. */
  readonly rightScale?: number;
  readonly changeBig?: boolean;
  /** Success. A level that sets its own `isScaleOver` to false here goes on scaling. */
  readonly scaleCallback?: Listener;
  readonly failScaleCallback?: Listener;
}
type Range = readonly [low: number, high: number];
/** Angles are in degrees, counter-clockwise, from 0 to 360. */
export interface RotateTarget extends OnEvents {
  /** Without it, the level's `man`. */
  readonly elementNode?: Node;
  readonly twoFinger?: boolean;
  readonly moveCallback?: (event: FingerEvent, by: number) => void;
  /** It is never turned to angles between these. */
  readonly banRotationRangeArr?: Range | readonly [];
  /** Where it stands right. */
  readonly rotationRangeArr?: readonly Range[];
  readonly winCallback?: Listener;
  readonly errorCallback?: (event: FingerEvent, gameOver: boolean) => void;
}
export interface RotateTarget1 extends Omit<RotateTarget, 'twoFinger'> {
  readonly elementNode: Node;
  readonly showLose?: boolean;
}
export interface TwoFingers extends On {
  /** One success for the whole level, or for this thing. */
  readonly useGlobal?: boolean;
  /** The distance of the fingers to reach. */
  readonly winDis?: number;
  /** How far each must be from where it came down. */
  readonly singleFingerDis?: number;
  readonly endCallback?: Listener;
}
interface Together extends Omit<On, 'elementNode'> {
  readonly elementArr?: readonly Node[];
  readonly showLose?: boolean;
  readonly winCallback?: () => void;
}
export interface PressAtTheSameTime extends Together {
  /** Seconds from the first press to the judgement. */
  readonly dt?: number;
  readonly errorCallback?: (fingers: readonly Finger[]) => void;
}
export interface PressAtTheSameTime2 extends Together {
  /** Seconds until all must be held, and for which they must stay so. */
  readonly intervalDt?: number;
  readonly duration?: number;
  readonly satrtCallBack?: () => void;
  /** Comes once for each thing when an attempt has failed. */
  readonly errorCallback?: () => void;
}

/** The part of `WriteLevel` that knows turning, and gestures of several fingers. */
export abstract class WriteFingers extends WriteGestures {
  isSplitOver = false;
  isPinchOver = false;
  isScaleOver: boolean | undefined;

  scaleTarget(options: ScaleTarget): void {
    const { elementNode: node = this.node, eventNode = node, minScale = 0.5, maxScale = 1 } = options;
    const { rightScale = 0.97, changeBig = true } = options;
    node.isScaleOver = false;
    this.keep({ ...options, elementNode: eventNode });
    eventNode.on('move', (event) => {
      if (node.isScaleOver || event.fingers.length < 2) return;
      node.scale = Math.min(maxScale, Math.max(minScale, node.scale * spread(event)));
      log.info('滑动了', node.scale);
      if (changeBig ? node.scale < rightScale : node.scale > rightScale) {
        options.failScaleCallback?.(event);
        return;
      }
      const unset = this.isScaleOver === undefined;
      node.isScaleOver = true;
      options.scaleCallback?.(event);
      if (!unset || this.isScaleOver !== false) return;
      node.isScaleOver = false;
      this.isScaleOver = undefined;
    });
  }

  /** Turned about its place. */
  rotateTarget(options: RotateTarget): void {
    const node = options.elementNode ?? this.pictureNamed('man');
    if (!node) return;
    const { eventNode = node, twoFinger, rotationRangeArr = [] } = options;
    const [low = 0, high = 0] = options.banRotationRangeArr ?? [];
    const turns = ({ finger, fingers }: FingerEvent) =>
      twoFinger ? node.validTouch?.down && fingers.length > 1 : node.validTouch === finger;
    node.startPos = node.position;
    node.isNotRotate = false;
    node.isRotationRight = false;
    node.validTouch = undefined;
    this.keep({ ...options, elementNode: eventNode });
    eventNode.on('start', ({ finger }) => {
      if (!node.validTouch?.down) node.validTouch = finger;
    });
    eventNode.on('move', (event) => {
      if (this.gameOver || node.isNotRotate || !turns(event)) return;
      const by = -turned(node.parent?.toWorld(node.startPos) ?? node.startPos, event);
      const angle = (((node.angle + by) % 360) + 360) % 360;
      if (angle > low && angle < high) {
        log.info('禁止角度范围内');
        return;
      }
      node.angle = angle;
      node.isRotationRight = rotationRangeArr.some(([from, to]) => angle >= from && angle <= to);
      options.moveCallback?.(event, by);
    });
    eventNode.on(['end', 'cancel'], (event) => {
      if (node.validTouch !== event.finger) return;
      node.validTouch = undefined;
      if (event.taken || node.isNotRotate) return;
      this.play('click');
      log.info(`当前角度：${node.angle}`);
      if (node.isRotationRight) options.winCallback?.(event);
      else options.errorCallback?.(event, this.gameOver);
    });
  }
  /** By two fingers; a tap is wrong. */
  rotateTarget_1({ showLose = true, ...options }: RotateTarget1): void {
    const { elementNode, eventNode = elementNode } = options;
    eventNode.on(['end', 'cancel'], (event) => {
      if (showLose && !event.taken && isTap(event)) this.wrong(event);
    });
    this.rotateTarget({ ...options, twoFinger: true });
  }

  /** Two fingers go apart. */
  splitTarget(options: TwoFingers): void {
    const { winDis = 250, singleFingerDis = 50 } = options;
    const each = winDis > 2 * singleFingerDis ? singleFingerDis : winDis / 2;
    this.#twoFingers(
      'isSplitOver',
      { ...options, singleFingerDis: each },
      (now, before) => now > before && now >= winDis,
    );
  }
  /** Two fingers come together. */
  pinchTarget(options: TwoFingers): void {
    const { winDis = 200 } = options;
    this.#twoFingers('isPinchOver', options, (now, before) => now < before && now <= winDis);
  }
  #twoFingers(
    done: 'isSplitOver' | 'isPinchOver',
    { elementNode: node = this.node, useGlobal = true, stopPropagation, singleFingerDis = 50, endCallback }: TwoFingers,
    right: (now: number, before: number) => boolean,
  ): void {
    const marked = useGlobal ? this : node;
    node[done] = false;
    node.on('move', (event) => {
      if (stopPropagation) event.stop();
      const [own, other] = event.fingers;
      if (marked[done] || this.gameOver || !own || !other) return;
      if ([own, other].some(({ start, point }) => distance(start, point) <= singleFingerDis)) return;
      if (!right(distance(own.point, other.point), distance(own.previous, other.point))) return;
      if (done === 'isSplitOver') log.info('胜利11');
      marked[done] = true;
      endCallback?.(event);
    });
  }

  /** Each of these is pressed within a moment of the first, and all are still held then. */
  pressAtTheSameTime(options: PressAtTheSameTime): void {
    const { elementArr = [], showLose, dt = 0.03 } = options;
    checkCount(elementArr);
    let pressed: readonly Finger[] = [];
    const wrong = (places: readonly Point[]) => {
      for (const place of places) this.#cross(place);
      this.lose();
    };
    const judge = () => {
      const fingers = pressed.filter(({ down }) => down);
      pressed = [];
      if (this.gameOver || fingers.length === 0) return;
      if (elementArr.every((node) => fingers.some(({ point }) => holds(worldBox(node), point)))) {
        log.info('胜利回调');
        options.winCallback?.();
        return;
      }
      options.errorCallback?.(fingers);
      if (showLose) wrong(fingers.map(({ point }) => point));
    };
    for (const node of elementArr) {
      this.keep({ ...options, elementNode: node });
      node.on('start', ({ finger }) => {
        if (this.gameOver || pressed.length > elementArr.length || !holds(worldBox(node), finger.point)) return;
        pressed = [...pressed, finger];
        this.after(dt, judge);
      });
      node.on(['end', 'cancel'], ({ finger, taken, point }) => {
        if (pressed.length === 0) return;
        if (showLose && !this.gameOver && !taken) wrong([point]);
        this.cancel(judge);
        pressed = pressed.filter((one) => one !== finger);
      });
    }
  }

  /** The same, and they must stay held for a while. Nothing is lost. */
  pressAtTheSameTime_2(options: PressAtTheSameTime2): void {
    const { elementArr = [], showLose, intervalDt = 0.1, duration = 0.1, errorCallback } = options;
    checkCount(elementArr);
    const held = () => elementArr.filter((node) => node.currentTouch_KA?.down).length;
    const all = () => held() === elementArr.length;
    const reset = () => {
      if (this.gameOver) return;
      this.cancel(win);
      this.cancel(check);
      for (const node of elementArr) {
        errorCallback?.();
        node.currentTouch_KA = undefined;
        node.number = undefined;
      }
    };
    const win = () => {
      if (all()) options.winCallback?.();
    };
    const check = () => {
      if (!all()) reset();
    };
    for (const node of elementArr) {
      this.keep({ ...options, elementNode: node });
      node.on('start', ({ finger }) => {
        if (this.gameOver || node.currentTouch_KA?.down || !holds(worldBox(node), finger.point)) return;
        node.currentTouch_KA = finger;
        node.number = held();
        if (all()) {
          options.satrtCallBack?.();
          this.after(duration, win);
        }
        this.after(intervalDt, check);
      });
      node.on(['end', 'cancel'], ({ finger, taken, point }) => {
        if (this.gameOver || node.currentTouch_KA !== finger) return;
        if (showLose && !taken) this.#cross(point);
        reset();
      });
    }
  }

  #cross(point: Point): void {
    this.showErrorSprite(this.node.fromWorld(point));
  }
}

function checkCount(elementArr: readonly Node[]): void {
  if (elementArr.length < 2) log.error('elementArr个数不对');
}
