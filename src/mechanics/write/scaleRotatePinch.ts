/** The operations of `WriteLevel` for turning, and for gestures of several fingers. */
import { type Finger, type FingerEvent, isTap } from '#engine/fingers';
import { distance, holds, type Point } from '#engine/geometry';
import { log } from '#engine/log';
import { type Node, worldBox } from '#engine/node';
import { turned, withinTurn } from '../core/angles';
import { furthest } from '../core/bounds';
import { TOGETHER } from '../core/hands';
import { scaleWithin } from '../core/pinching';
import { WriteRubSwipeHold } from './rubSwipeHold';
import type { ElementOptions, FingerListener } from './tapAndDrag';

declare module '#engine/node' {
  interface Node {
    /** Set when `scaleTarget` has succeeded on this node, which ends its scaling. Clear it to go on. */
    isScaleOver?: boolean;
    /** Set when `splitTarget` with `useGlobal: false` has succeeded on this node. Clear it to allow another success. */
    isSplitOver?: boolean;
    /** Set when `pinchTarget` with `useGlobal: false` has succeeded on this node. Clear it to allow another success. */
    isPinchOver?: boolean;
    /** Set by a level, after `rotateTarget`, to pin the node: it is not turned, and its releases are not judged. */
    isNotRotate?: boolean;
    /** True while `rotateTarget` has turned the node to an angle within `rotationRangeArr`. */
    isRotationRight?: boolean;
    /** The finger that began the current turn of `rotateTarget`. */
    validTouch?: Finger | undefined;
    /** The finger that holds this node in `pressAtTheSameTime_2`. */
    currentTouch_KA?: Finger | undefined;
    /** This node's place, from 1, in the order of the presses of `pressAtTheSameTime_2`. */
    number?: number | undefined;
  }
}

/** The options of an operation that can listen on one node and change another. */
interface EventNodeOptions extends ElementOptions {
  /** The node on which the fingers come down, such as a larger area. Default: `elementNode`. */
  readonly eventNode?: Node;
}

/** The options of `scaleTarget`. */
export interface ScaleTargetOptions extends EventNodeOptions {
  /** The smallest scale that the node can be given. Default: 0.5. */
  readonly minScale?: number;
  /** The largest scale that the node can be given. Default: 1. */
  readonly maxScale?: number;
  /** The scale at which the gesture succeeds. Default: 0.97. */
  readonly rightScale?: number;
  /** True if the node must grow to `rightScale`, false if it must shrink to it. Default: true. */
  readonly changeBig?: boolean;
  /** Called when `rightScale` is reached. Scaling then ends, unless this sets `this.isScaleOver = false`. */
  readonly scaleCallback?: FingerListener;
  /** Called after each step that has not reached `rightScale`. */
  readonly failScaleCallback?: FingerListener;
}

/** A range of angles, in degrees counter-clockwise from 0 to 360. */
type AngleRange = readonly [low: number, high: number];
/** The options of `rotateTarget`. */
export interface RotateTargetOptions extends EventNodeOptions {
  /** The node to turn. Default: the level's part named `man`. */
  readonly elementNode?: Node;
  /** The node turns only while two or more fingers are down. Default: false. */
  readonly twoFinger?: boolean;
  /** Called after each step of the node. `by` is that step in degrees counter-clockwise. */
  readonly moveCallback?: (event: FingerEvent, by: number) => void;
  /** A turn stops short of the angles between these two. Degrees counter-clockwise, 0 to 360. Default: none. */
  readonly banRotationRangeArr?: AngleRange | readonly [];
  /**
   * The ranges of right angles, ends included, in degrees counter-clockwise from 0 to 360. A range across 0 is given as
   * two: `[[350, 360], [0, 10]]`. Default: none.
   */
  readonly rotationRangeArr?: readonly AngleRange[];
  /** Called when the finger lifts and has turned the node to an angle within `rotationRangeArr`. */
  readonly winCallback?: FingerListener;
  /** Called when the finger lifts and the angle is not right. Nothing is lost unless this calls `wrong`. */
  readonly errorCallback?: FingerListener;
}

/** The options of `rotateTarget_1`. */
export interface RotateTarget1Options extends Omit<RotateTargetOptions, 'twoFinger'> {
  /** The node to turn. */
  readonly elementNode: Node;
  /** Makes a tap wrong: a cross and a loss. Default: true. */
  readonly showLose?: boolean;
}

/** The options of `splitTarget` and `pinchTarget`. */
export interface TwoFingerOptions extends ElementOptions {
  /** True allows one success in the whole level, false allows one on each node. Default: true. */
  readonly useGlobal?: boolean;
  /** The distance between the fingers to reach, in units. Default: 250 for a spread, 200 for a pinch. */
  readonly winDis?: number;
  /**
   * Each finger must be further than this from where it came down, in units. Default: 50. A spread asks for at most
   * half of `winDis`.
   */
  readonly singleFingerDis?: number;
  /** Called once, at the step that reaches `winDis`. */
  readonly endCallback?: FingerListener;
}

/** The options that `pressAtTheSameTime` and `pressAtTheSameTime_2` share. */
interface PressTogetherOptions extends Omit<ElementOptions, 'elementNode'> {
  /** The nodes to press together: two or more. */
  readonly elementArr?: readonly Node[];
  /** Called when all the nodes have been pressed together in time. */
  readonly winCallback?: () => void;
}

/** The options of `pressAtTheSameTime`. */
export interface PressAtTheSameTimeOptions extends PressTogetherOptions {
  /** Makes it wrong to press too few nodes in time, or to lift a finger before the others are down. Default: false. */
  readonly showLose?: boolean;
  /** The seconds after the first press in which the others must follow. Default: 0.3, which hands need. */
  readonly dt?: number;
  /** Called when too few nodes are held after `dt`, with the fingers that hold them. */
  readonly errorCallback?: (fingers: readonly Finger[]) => void;
}

/** The options of `pressAtTheSameTime_2`. */
export interface PressAtTheSameTime2Options extends PressTogetherOptions {
  /** Shows a cross where a finger lifts during an attempt. No loss is counted. Default: false. */
  readonly showLose?: boolean;
  /** The seconds after the first press at which all the nodes must be held. Default: 0.3, which hands need. */
  readonly intervalDt?: number;
  /** The seconds from the last press for which all must stay held. Default: 0.1. */
  readonly duration?: number;
  /** Called when all the nodes are held and `duration` starts to run. */
  readonly satrtCallBack?: () => void;
  /** Called once for each node when an attempt ends before the level is over: a press is late, or a finger lifts. */
  readonly errorCallback?: () => void;
}

/** The part of `WriteLevel` for turning, and for gestures of several fingers. */
export abstract class WriteScaleRotatePinch extends WriteRubSwipeHold {
  /** Set when a `splitTarget` with `useGlobal` has succeeded. Clear it to allow another success. */
  isSplitOver = false;
  /** Set when a `pinchTarget` with `useGlobal` has succeeded. Clear it to allow another success. */
  isPinchOver = false;
  /** Set this to false inside a `scaleCallback` to let the scaling go on. `scaleTarget` then unsets it again. */
  isScaleOver: boolean | undefined;

  /**
   * Lets two fingers scale the node, by the square of their distance if both move, and calls `scaleCallback` when it
   * reaches `rightScale`.
   * @example
   * this.scaleTarget({ elementNode: ball, maxScale: 2, rightScale: 1.8, scaleCallback: () => this.right(ball) });
   */
  scaleTarget(options: ScaleTargetOptions): void {
    const { elementNode: node = this.node, eventNode = node, minScale = 0.5, maxScale = 1 } = options;
    const { rightScale = 0.97, changeBig = true } = options;
    node.isScaleOver = false;
    this.stopPropagationIfAsked({ ...options, elementNode: eventNode });
    eventNode.on('move', (event) => {
      if (this.gameOver || node.isScaleOver || event.fingers.length < 2) return;
      const scale = scaleWithin(node, event, minScale, maxScale);
      log.info('滑动了', scale);
      if (changeBig ? scale < rightScale : scale > rightScale) {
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

  /**
   * Lets a finger turn the node about the place where it stands at this call. Each release clicks, then calls
   * `winCallback` or `errorCallback`.
   * @example
   * this.rotateTarget({ elementNode: arrow, rotationRangeArr: [[170, 190]], winCallback: () => this.right(arrow) });
   */
  rotateTarget(options: RotateTargetOptions): void {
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
    this.stopPropagationIfAsked({ ...options, elementNode: eventNode });
    eventNode.on('start', ({ finger }) => {
      if (!node.validTouch?.down) node.validTouch = finger;
    });
    eventNode.on('move', (event) => {
      if (this.gameOver || node.isNotRotate || !turns(event)) return;
      const from = node.angle;
      const wanted = from - turned(node.startPos, event, node.parent);
      const to = furthest(from, wanted, (value) => withinTurn(value) <= low || withinTurn(value) >= high);
      if (to !== wanted) log.info('禁止角度范围内');
      if (to !== wanted && to === from) return;
      const angle = withinTurn(to);
      node.angle = angle;
      node.isRotationRight = rotationRangeArr.some(([first, last]) => angle >= first && angle <= last);
      options.moveCallback?.(event, to - from);
    });
    eventNode.on(['end', 'cancel'], (event) => {
      if (node.validTouch !== event.finger) return;
      node.validTouch = undefined;
      if (event.taken || node.isNotRotate) return;
      this.play('click');
      log.info(`当前角度：${node.angle}`);
      if (this.gameOver) return;
      if (node.isRotationRight) options.winCallback?.(event);
      else options.errorCallback?.(event);
    });
  }

  /** Turns a node like `rotateTarget`, but only while two fingers are down. By default a tap is wrong. */
  rotateTarget_1({ showLose = true, ...options }: RotateTarget1Options): void {
    const { elementNode, eventNode = elementNode } = options;
    eventNode.on(['end', 'cancel'], (event) => {
      if (showLose && !event.taken && isTap(event)) this.wrong(event);
    });
    this.rotateTarget({ ...options, twoFinger: true });
  }

  /**
   * Calls `endCallback` when two fingers, at least one of which came down on the node, spread to `winDis`. The node
   * does not change.
   * @example
   * this.splitTarget({ elementNode: curtain, endCallback: () => this.right(curtain) });
   */
  splitTarget(options: TwoFingerOptions): void {
    const { winDis = 250, singleFingerDis = 50 } = options;
    const each = winDis > 2 * singleFingerDis ? singleFingerDis : winDis / 2;
    this.#twoFingers(
      'isSplitOver',
      { ...options, singleFingerDis: each },
      (now, before) => now > before && now >= winDis,
    );
  }

  /**
   * Calls `endCallback` when two fingers, at least one of which came down on the node, close in to `winDis`. The node
   * does not change.
   */
  pinchTarget(options: TwoFingerOptions): void {
    const { winDis = 200 } = options;
    this.#twoFingers('isPinchOver', options, (now, before) => now < before && now <= winDis);
  }
  #twoFingers(
    flag: 'isSplitOver' | 'isPinchOver',
    {
      elementNode: node = this.node,
      useGlobal = true,
      stopPropagation,
      singleFingerDis = 50,
      endCallback,
    }: TwoFingerOptions,
    reached: (now: number, before: number) => boolean,
  ): void {
    const flagOwner = useGlobal ? this : node;
    node[flag] = false;
    node.on('move', (event) => {
      if (stopPropagation) event.stop();
      const [own, other] = event.fingers;
      if (flagOwner[flag] || this.gameOver || !own || !other) return;
      if ([own, other].some(({ start, point }) => distance(start, point) <= singleFingerDis)) return;
      if (!reached(distance(own.point, other.point), distance(own.previous, other.point))) return;
      if (flag === 'isSplitOver') log.info('胜利11');
      flagOwner[flag] = true;
      endCallback?.(event);
    });
  }

  /**
   * Calls `winCallback` as soon as all the nodes are held at once. Whoever has pressed one must press the others within
   * `dt` seconds and hold them all, or else lift and begin anew.
   * @example
   * this.pressAtTheSameTime({ elementArr: [boy, girl], showLose: true, winCallback: () => this.right() });
   */
  pressAtTheSameTime(options: PressAtTheSameTimeOptions): void {
    const { elementArr = [], showLose, dt = TOGETHER } = options;
    checkCount(elementArr);
    /** The fingers of the present attempt. */
    let pressing: readonly Finger[] = [];
    const isOn = (node: Node, { point }: Finger) => holds(worldBox(node), point);
    const lose = (fingers: readonly Finger[]) => {
      if (!showLose || this.gameOver) return;
      for (const { point } of fingers) this.#cross(point);
      this.lose();
    };
    const fail = () => {
      const fingers = pressing;
      pressing = [];
      if (this.gameOver) return;
      options.errorCallback?.(fingers);
      lose(fingers);
    };
    for (const node of elementArr) {
      this.stopPropagationIfAsked({ ...options, elementNode: node });
      node.on('start', ({ finger }) => {
        if (this.gameOver || !isOn(node, finger)) return;
        pressing = [...pressing, finger];
        this.after(dt, fail);
        if (!elementArr.every((one) => pressing.some((other) => isOn(one, other)))) return;
        this.cancel(fail);
        pressing = [];
        log.info('胜利回调');
        options.winCallback?.();
      });
      node.on(['end', 'cancel'], ({ finger, taken }) => {
        if (!pressing.includes(finger)) return;
        this.cancel(fail);
        pressing = pressing.filter((one) => one !== finger);
        if (!taken) lose([finger]);
      });
    }
  }

  /**
   * Calls `winCallback` if all the nodes are pressed within `intervalDt` and stay held for `duration`. A failed attempt
   * never counts as a loss.
   */
  pressAtTheSameTime_2(options: PressAtTheSameTime2Options): void {
    const { elementArr = [], showLose, intervalDt = TOGETHER, duration = 0.1, errorCallback } = options;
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
      this.stopPropagationIfAsked({ ...options, elementNode: node });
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
