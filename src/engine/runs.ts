/** How actions are performed: a run advances its steps tick by tick. The actions themselves are in `actions.ts`. */
import { attempt } from './log';
import type { Placed } from './place';

/** What runs and actions know of the node that performs them. */
export interface Performer extends Placed {
  readonly name: string;
  readonly alive: boolean;
  active: boolean;
  /** How high a hop has carried the node, in its parent's units. */
  lift: number;
}

/** A description of what a node does over time. An action holds no state, so it can run on many nodes at once. */
export interface Action {
  /** What the action changes, if it takes no time. `Node.run` makes the changes that come first at once. */
  readonly values?: object;
  /** Starts the action on a node, as part of this run. */
  begin(node: Performer, run: Run): Playback;
}

/**
 * An action in progress. Each call advances it by `seconds` and returns `undefined` while it goes on, or the seconds
 * that were left over once it has ended.
 */
export type Playback = (seconds: number) => number | undefined;

/** One step of a run: an action, or a callback that is called when its turn comes. */
export type Step = Action | (() => void);

/** The names of a picture part's looks. Each is a step too: it is shown from then on. Other nodes have none. */
export type LookOf<N> = N extends { readonly looks: readonly (infer Look extends string)[] } ? Look : never;

/** The steps that a node is performing now, as returned by `Node.run`. */
export class Run {
  #over = false;
  #playback: Playback | undefined;

  constructor(
    /** The node that performs the run. */
    readonly node: Performer,
    /** The name given with `Node.runAs`. */
    readonly tag: string | undefined,
    /** The tick in which the run was created; it first advances in the next one. */
    readonly createdTick: number,
    private readonly action: Action,
  ) {}

  /** Whether the run has ended, was stopped, or its node was destroyed. */
  get over(): boolean {
    return this.#over || !this.node.alive;
  }

  /** Stops the run. The node stays as it is now, and no later step or callback happens. */
  stop(): void {
    this.#over = true;
  }

  /** Advances the run by so many seconds. Called by the engine. */
  advance(seconds: number): void {
    this.#playback ??= this.action.begin(this.node, this);
    if (this.#playback(seconds) !== undefined) this.#over = true;
  }
}

/** Returns an action that gives the node other values and takes no time. */
export const change = (values: object): Action => ({
  values,
  begin: (node) => (seconds) => {
    Object.assign(node, values);
    return seconds;
  },
});

/** Returns a step as an action. A string is the name of a look. */
export function asAction(step: Step | string): Action {
  if (typeof step === 'string') return change({ picture: step });
  if (typeof step === 'object') return step;
  return {
    begin: (node) => (seconds) => {
      attempt(`A step of "${node.name}"`, step);
      return seconds;
    },
  };
}

/**
 * Performs steps one after the other, as one action: for use inside `times`, `forever` and `together`. Time that is
 * left over from one step goes to the next.
 *
 * @example
 * heart.run(forever(inTurn(scaleTo(1.2, 0.3), scaleTo(1, 0.3))));
 */
export const inTurn = (...steps: readonly Step[]): Action => ({
  begin(node, run) {
    let next = 0;
    let current: Playback | undefined;
    return (seconds) => {
      let left: number | undefined = seconds;
      while (!run.over) {
        if (!current) {
          const step = steps[next];
          if (!step) return left;
          next += 1;
          current = asAction(step).begin(node, run);
        }
        left = current(left);
        if (left === undefined) return undefined;
        current = undefined;
      }
      return undefined;
    };
  },
});
