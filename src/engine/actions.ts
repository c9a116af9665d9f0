/**
 * Actions: descriptions of motion, which `Node.run` performs. Positions are in design units in the parent's space (y
 * up), times in seconds.
 *
 * @example
 * car.run(moveBy({ x: 350 }, 0.3), () => this.right(car));
 */
import type { Point } from './geometry';
import type { Place } from './place';
import { type Action, asAction, change, inTurn, type LookOf, type Performer, type Playback, type Step } from './runs';

export { type Action, inTurn, type Step } from './runs';

/** An action of a known duration, which `eased` can give another pace. */
export interface TimedAction extends Action {
  /** The duration in seconds. */
  readonly seconds: number;
  /** Reads the node's start values and returns a function that poses it for a progress from 0 to 1. */
  start(node: Performer): (progress: number) => void;
}

function timed(seconds: number, start: TimedAction['start']): TimedAction {
  return {
    seconds,
    start,
    begin(node) {
      const apply = start(node);
      let time = 0;
      return (passed) => {
        time += passed;
        if (time < seconds - 1e-9) {
          apply(time / seconds);
          return undefined;
        }
        apply(1);
        return Math.max(0, time - seconds);
      };
    },
  };
}

type Property = 'x' | 'y' | 'scaleX' | 'scaleY' | 'rotation' | 'opacity';
type Values = { readonly [K in Property]?: number | undefined };
const definedEntries = (values: Values) =>
  (Object.entries(values) as [Property, number | undefined][]).filter(
    (entry): entry is [Property, number] => entry[1] !== undefined,
  );

/** Changes properties from their values at the action's start to exactly these. */
const to = (values: Values, seconds: number): TimedAction =>
  timed(seconds, (node) => {
    const tracks = definedEntries(values).map(([key, end]) => ({ key, end, from: node[key] }));
    return (progress) => {
      for (const { key, end, from } of tracks) node[key] = progress === 1 ? end : from + (end - from) * progress;
    };
  });

/** Adds these amounts to properties, on top of whatever else changes them meanwhile. */
const by = (values: Values, seconds: number): TimedAction =>
  timed(seconds, (node) => {
    const amounts = definedEntries(values);
    let done = 0;
    return (progress) => {
      for (const [key, amount] of amounts) node[key] += amount * (progress - done);
      done = progress;
    };
  });

/**
 * Moves the node to a position in its parent, in design units. An omitted coordinate stays as it is.
 *
 * @example
 * boy.run(moveTo({ x: 90 }, 0.3));
 * hat.run(moveTo(hat.startPos, 0.2));
 */
export const moveTo = ({ x, y }: Partial<Point>, seconds: number): TimedAction => to({ x, y }, seconds);

/**
 * Moves the node by a distance in design units, y up. Moves that run at the same time add up.
 *
 * @example
 * car.run(moveBy({ x: 350 }, 0.3));
 */
export const moveBy = ({ x, y }: Partial<Point>, seconds: number): TimedAction => by({ x, y }, seconds);

/** Turns the node to a `rotation` in degrees, clockwise. No shorter way is taken: from 0, 1440 is four full turns. */
export const turnTo = (rotation: number, seconds: number): TimedAction => to({ rotation }, seconds);

/**
 * Turns the node by so many degrees: clockwise, or counter-clockwise if negative.
 *
 * @example
 * wheel.run(forever(turnBy(360, 2)));
 */
export const turnBy = (rotation: number, seconds: number): TimedAction => by({ rotation }, seconds);

/**
 * Fades the node to an opacity from 0 (invisible) to 255 (opaque). An invisible node still takes touches.
 *
 * @example
 * ghost.run(fadeTo(0, 0.3));
 */
export const fadeTo = (opacity: number, seconds: number): TimedAction => to({ opacity }, seconds);

/**
 * Scales the node about its anchor; 1 is its own size. With `{ x, y }` an omitted axis stays as it is.
 *
 * @example
 * balloon.run(scaleTo(1.5, 0.2));
 * spring.run(scaleTo({ y: 0.6 }, 0.1));
 */
export const scaleTo = (scale: number | Partial<Point>, seconds: number): TimedAction => {
  const { x, y } = typeof scale === 'number' ? { x: scale, y: scale } : scale;
  return to({ scaleX: x, scaleY: y }, seconds);
};

/** The arcs of `hopBy` and `hopTo`. */
export interface HopOptions {
  /** How far each arc rises above the straight line, in design units. */
  readonly height: number;
  /** The number of arcs, a whole number. Default: 1. */
  readonly hops?: number;
}

/**
 * Moves the node by a distance in design units, in hops. With `{}` it hops on the spot.
 *
 * @example
 * frog.run(hopBy({ x: 200 }, 0.6, { height: 80, hops: 2 }));
 */
export const hopBy = (
  { x = 0, y = 0 }: Partial<Point>,
  seconds: number,
  { height, hops = 1 }: HopOptions,
): TimedAction =>
  timed(seconds, (node) => {
    let last = { x: 0, y: 0 };
    return (progress) => {
      const arc = (progress * hops) % 1;
      node.lift = 4 * height * arc * (1 - arc);
      const now = { x: x * progress, y: y * progress + node.lift };
      node.x += now.x - last.x;
      node.y += now.y - last.y;
      last = now;
    };
  });

/**
 * Moves the node to a position in its parent, in hops. An omitted coordinate stays as it is.
 *
 * @example
 * cat.run(hopTo(basket.position, 0.4, { height: 120 }));
 */
export const hopTo = (target: Partial<Point>, seconds: number, options: HopOptions): TimedAction =>
  timed(seconds, (node) => {
    const end = { x: target.x ?? node.x, y: target.y ?? node.y };
    const hop = hopBy({ x: end.x - node.x, y: end.y - node.y }, seconds, options).start(node);
    return (progress) => {
      hop(progress);
      if (progress === 1) node.position = end;
    };
  });

/**
 * Moves the node along a cubic Bézier curve. The control points `first` and `second`, and `end`, are measured in design
 * units from where the node starts.
 *
 * @example
 * ball.run(curveBy({ x: 50, y: 300 }, { x: 250, y: 300 }, { x: 300, y: 0 }, 0.8));
 */
export const curveBy = (first: Point, second: Point, end: Point, seconds: number): TimedAction =>
  timed(seconds, (node) => {
    let last = { x: 0, y: 0 };
    const at = (t: number, key: 'x' | 'y') =>
      3 * (1 - t) ** 2 * t * first[key] + 3 * (1 - t) * t * t * second[key] + t ** 3 * end[key];
    return (progress) => {
      const now = { x: at(progress, 'x'), y: at(progress, 'y') };
      node.x += now.x - last.x;
      node.y += now.y - last.y;
      last = now;
    };
  });

/** Switches the node's opacity off and on so many times within `seconds`, then restores the opacity it had. */
export const blink = (times: number, seconds: number): TimedAction =>
  timed(seconds, (node) => {
    const { opacity } = node;
    return (progress) => {
      if (progress === 1) node.opacity = opacity;
      else node.opacity = Math.floor(progress * times * 2) % 2 === 0 ? 0 : 255;
    };
  });

/**
 * Does nothing for so many seconds; the node counts as `busy` meanwhile.
 *
 * @example
 * bubble.run(wait(1), fadeTo(0, 0.3));
 */
export const wait = (seconds: number): TimedAction => timed(seconds, () => () => {});

/**
 * Gives the node other values at once: any of those that a part's `Place` can start it with.
 *
 * @example
 * duck.run(hopTo(pond, 0.4, { height: 90 }), set({ z: 1, life: 'float' }));
 */
export const set = (values: Place): Action => change(values);

/** Puts the node at a position in its parent at once, in design units. An omitted coordinate stays as it is. */
export const place = ({ x, y }: Partial<Point>): Action => set(Object.fromEntries(definedEntries({ x, y })));

/** Makes the node `active` at once. */
export const show = (): Action => set({ active: true });

/** Makes the node inactive at once. The later steps of its run still happen. */
export const hide = (): Action => set({ active: false });

/**
 * Performs all steps at the same time, and ends when the longest one does.
 *
 * @example
 * coin.run(together(moveBy({ y: 100 }, 0.4), fadeTo(0, 0.4)));
 */
export const together = (...steps: readonly Step[]): Action => ({
  begin(node, run) {
    let running: Playback[] = steps.map((step) => inTurn(step).begin(node, run));
    return (seconds) => {
      let left = seconds;
      running = running.filter((playback) => {
        const rest = run.over ? undefined : playback(seconds);
        if (rest !== undefined) left = Math.min(left, rest);
        return rest === undefined;
      });
      return running.length > 0 || run.over ? undefined : left;
    };
  },
});

/**
 * Repeats a step `count` times.
 *
 * @example
 * head.run(times(3, inTurn(turnTo(-10, 0.1), turnTo(10, 0.1))), turnTo(0, 0.1));
 */
export const times = (count: number, step: Step): Action => ({
  begin(node, run) {
    let rounds = 0;
    let current: Playback | undefined;
    return (seconds) => {
      let left = seconds;
      while (rounds < count && !run.over) {
        current ??= inTurn(step).begin(node, run);
        const rest = current(left);
        if (rest === undefined) return undefined;
        current = undefined;
        rounds += 1;
        // A round that took no time must not repeat in the same tick, or an endless repeat would hang the game.
        if (rest === left && count === Infinity) return undefined;
        left = rest;
      }
      return run.over ? undefined : left;
    };
  },
});

/**
 * Repeats a step until the run is stopped or the node destroyed. The node stays `busy` all that time.
 *
 * @example
 * cloud.run(forever(inTurn(moveBy({ y: 10 }, 1), moveBy({ y: -10 }, 1))));
 */
export const forever = (step: Step): Action => times(Infinity, step);

/**
 * Performs a step on another node, as part of this node's run. `other` does not count as `busy`.
 *
 * @example
 * bat.run(turnBy(90, 0.1), on(ball, moveBy({ x: 400 }, 0.3)));
 */
export const on = <N extends Performer>(other: N, step: Step | LookOf<N>): Action => ({
  begin: (_node, run) => asAction(step).begin(other, run),
});

const OVERSHOOT = 1.70158;
const curves = {
  in: (t: number, power: number) => t ** power,
  out: (t: number, power: number) => 1 - (1 - t) ** power,
  inOut: (t: number, power: number) => (t < 0.5 ? (2 * t) ** power / 2 : 1 - (2 - 2 * t) ** power / 2),
  backIn: (t: number) => t * t * ((OVERSHOOT + 1) * t - OVERSHOOT),
  backOut: (t: number) => 1 + (t - 1) ** 2 * ((OVERSHOOT + 1) * (t - 1) + OVERSHOOT),
};

/**
 * Gives an action another pace. `'in'` starts slowly, `'out'` ends slowly, `'inOut'` does both; `'backIn'` first draws
 * back, `'backOut'` overshoots and returns.
 *
 * @param power The strength of `'in'`, `'out'` and `'inOut'`; 1 is an even pace. Default: 2.
 * @example
 * apple.run(eased(moveTo({ y: -300 }, 0.5), 'in'));
 */
export const eased = (action: TimedAction, curve: keyof typeof curves, power = 2): TimedAction =>
  timed(action.seconds, (node) => {
    const apply = action.start(node);
    return (progress) => apply(progress === 1 ? 1 : curves[curve](progress, power));
  });
