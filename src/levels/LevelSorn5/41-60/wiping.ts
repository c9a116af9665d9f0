/** Wiping a layer off with several tools, in as many goes as the player likes. */
import type { Node, SornLevel } from '#kit';

/** What `wipeOff` needs to know. */
interface WipeOptions {
  /** The strokes that wipe the layer off, all tools and touches together. */
  readonly strokes: number;
  /** The node that a stroke has to meet. */
  readonly over: Node;
  /** Whether strokes of `tool` count now. Default: always. */
  readonly when?: (tool: Node) => boolean;
  /** Called at each stroke with the share of the work that is done. */
  readonly progress: (share: number) => void;
}

/**
 * Calls back when `tools` have rubbed a layer off. Each stroke stays done when the finger lifts, unlike those of `rub`.
 */
export function wipeOff(level: SornLevel, tools: readonly Node[], options: WipeOptions, done: () => void): void {
  const { strokes, over, when = () => true, progress } = options;
  let made = 0;
  for (const tool of tools) {
    let before = 0;
    const count = (share: number) => {
      if (share > before) {
        made += 1;
        progress(Math.min(1, made / strokes));
      }
      before = share;
    };
    level.rub(tool, strokes, { over, axis: 'both', silent: true, when: () => when(tool), progress: count }, () => {});
    level.touch(tool, 'move', () => {
      if (made >= strokes) done();
    });
  }
}
