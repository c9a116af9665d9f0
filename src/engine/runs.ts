import { attempt } from './log';
import type { Node } from './node';

/**
 * What a node does over time. It is a description and can be run on many nodes:
 * `begin` gives one performance, which is told of each stretch of time and answers
 * what was left over of it, or nothing while it is not over.
 */
export interface Action {
  begin(node: Node, run: Run): Playback;
}
export type Playback = (seconds: number) => number | undefined;
/** An action, or something to do between two actions. */
export type Step = Action | (() => void);

/** Something that a node is doing now. */
export class Run {
  #over = false;
  #playback: Playback | undefined;

  constructor(
    readonly node: Node,
    readonly tag: string | undefined,
    readonly createdTick: number,
    private readonly action: Action,
  ) {}

  get over(): boolean {
    return this.#over || !this.node.alive;
  }
  /** Leaves the node as it is; none of the later steps comes. */
  stop(): void {
    this.#over = true;
  }

  pass(seconds: number): void {
    this.#playback ??= this.action.begin(this.node, this);
    if (this.#playback(seconds) !== undefined) this.#over = true;
  }
}

const asAction = (step: Step): Action =>
  typeof step === 'function'
    ? {
        begin: (node) => (seconds) => {
          attempt(`A step of "${node.name}"`, step);
          return seconds;
        },
      }
    : step;

/** One step after the other; what is left of one step's time goes to the next. */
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
