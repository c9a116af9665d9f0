/** The words for motion: `car.run(moveBy({ x: 350 }, 0.3), () => this.right(car))`. */
import type { Point } from './geometry';
import type { Node } from './node';
import { type Action, inTurn, type Playback, type Step } from './runs';

export { type Action, inTurn, type Step } from './runs';

/** An action of a known length that can be eased. `start` gives what the node looks like at each part, 0 to 1. */
export interface TimedAction extends Action {
  readonly seconds: number;
  start(node: Node): (part: number) => void;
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

type Numbers = 'x' | 'y' | 'scaleX' | 'scaleY' | 'rotation' | 'opacity';
type Values = { readonly [K in Numbers]?: number | undefined };
const given = (values: Values) =>
  (Object.entries(values) as [Numbers, number | undefined][]).filter(
    (one): one is [Numbers, number] => one[1] !== undefined,
  );

/** From the values at its start exactly to these. */
const to = (values: Values, seconds: number): TimedAction =>
  timed(seconds, (node) => {
    const ways = given(values).map(([key, end]) => ({ key, end, from: node[key] }));
    return (part) => {
      for (const { key, end, from } of ways) node[key] = part === 1 ? end : from + (end - from) * part;
    };
  });

/** Adds these amounts, whatever else changes the node meanwhile. */
const by = (values: Values, seconds: number): TimedAction =>
  timed(seconds, (node) => {
    const amounts = given(values);
    let done = 0;
    return (part) => {
      for (const [key, amount] of amounts) node[key] += amount * (part - done);
      done = part;
    };
  });

/** With `x` or `y` alone the other stays as it is. */
export const moveTo = ({ x, y }: Partial<Point>, seconds: number): TimedAction => to({ x, y }, seconds);
export const moveBy = ({ x, y }: Partial<Point>, seconds: number): TimedAction => by({ x, y }, seconds);
/** Clockwise; the number is taken as it stands, so 1440 is four turns. */
export const turnTo = (rotation: number, seconds: number): TimedAction => to({ rotation }, seconds);
export const turnBy = (rotation: number, seconds: number): TimedAction => by({ rotation }, seconds);
export const fadeTo = (opacity: number, seconds: number): TimedAction => to({ opacity }, seconds);
export const scaleTo = (scale: number | Partial<Point>, seconds: number): TimedAction => {
  const { x, y } = typeof scale === 'number' ? { x: scale, y: scale } : scale;
  return to({ scaleX: x, scaleY: y }, seconds);
};

export interface HopOptions {
  readonly height: number;
  readonly hops: number;
}
/** The straight way, plus one arc of `height` for each hop. */
export const hopBy = ({ x = 0, y = 0 }: Partial<Point>, seconds: number, { height, hops }: HopOptions): TimedAction =>
  timed(seconds, (node) => {
    let last = { x: 0, y: 0 };
    return (part) => {
      const arc = (part * hops) % 1;
      const now = { x: x * part, y: y * part + 4 * height * arc * (1 - arc) };
      node.x += now.x - last.x;
      node.y += now.y - last.y;
      last = now;
    };
  });
export const hopTo = (place: Partial<Point>, seconds: number, hops: HopOptions): TimedAction =>
  timed(seconds, (node) => {
    const end = { x: place.x ?? node.x, y: place.y ?? node.y };
    const hop = hopBy({ x: end.x - node.x, y: end.y - node.y }, seconds, hops).start(node);
    return (part) => {
      hop(part);
      if (part === 1) node.position = end;
    };
  });

/** Along a curve with two control points; all three points are measured from its start. */
export const curveBy = (first: Point, second: Point, end: Point, seconds: number): TimedAction =>
  timed(seconds, (node) => {
    let last = { x: 0, y: 0 };
    const at = (t: number, key: 'x' | 'y') =>
      3 * (1 - t) ** 2 * t * first[key] + 3 * (1 - t) * t * t * second[key] + t ** 3 * end[key];
    return (part) => {
      const now = { x: at(part, 'x'), y: at(part, 'y') };
      node.x += now.x - last.x;
      node.y += now.y - last.y;
      last = now;
    };
  });

/** Away and back so many times; at the end as visible as before. */
export const blink = (times: number, seconds: number): TimedAction =>
  timed(seconds, (node) => {
    const { opacity } = node;
    return (part) => {
      if (part === 1) node.opacity = opacity;
      else node.opacity = Math.floor(part * times * 2) % 2 === 0 ? 0 : 255;
    };
  });

export const wait = (seconds: number): TimedAction => timed(seconds, () => () => {});

const atOnce = (act: (node: Node) => void): Action => ({
  begin: (node) => (seconds) => {
    act(node);
    return seconds;
  },
});
export const place = (point: Partial<Point>): Action =>
  atOnce((node) => {
    node.position = { x: point.x ?? node.x, y: point.y ?? node.y };
  });
export const show = (): Action =>
  atOnce((node) => {
    node.active = true;
  });
export const hide = (): Action =>
  atOnce((node) => {
    node.active = false;
  });

/** All at the same time; over when the last one is. */
export const together = (...steps: readonly Step[]): Action => ({
  begin(node, run) {
    let open: Playback[] = steps.map((step) => inTurn(step).begin(node, run));
    return (seconds) => {
      let left = seconds;
      open = open.filter((perform) => {
        const rest = run.over ? undefined : perform(seconds);
        if (rest !== undefined) left = Math.min(left, rest);
        return rest === undefined;
      });
      return open.length > 0 || run.over ? undefined : left;
    };
  },
});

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
        // A round that took no time must not turn again in the same tick, or an endless one would never end.
        if (rest === left && count === Infinity) return undefined;
        left = rest;
      }
      return run.over ? undefined : left;
    };
  },
});
export const forever = (step: Step): Action => times(Infinity, step);

/** The step is done by another node. */
export const on = (other: Node, step: Step): Action => ({ begin: (_node, run) => inTurn(step).begin(other, run) });

const OVERSHOOT = 1.70158;
const curves = {
  in: (t: number, power: number) => t ** power,
  out: (t: number, power: number) => 1 - (1 - t) ** power,
  inOut: (t: number, power: number) => (t < 0.5 ? (2 * t) ** power / 2 : 1 - (2 - 2 * t) ** power / 2),
  backIn: (t: number) => t * t * ((OVERSHOOT + 1) * t - OVERSHOOT),
  backOut: (t: number) => 1 + (t - 1) ** 2 * ((OVERSHOOT + 1) * (t - 1) + OVERSHOOT),
};
/** With another pace; power 1 is an even one, the `back` ones go beyond the mark. */
export const eased = (action: TimedAction, pace: keyof typeof curves, power = 2): TimedAction =>
  timed(action.seconds, (node) => {
    const apply = action.start(node);
    return (part) => apply(part === 1 ? 1 : curves[pace](part, power));
  });
