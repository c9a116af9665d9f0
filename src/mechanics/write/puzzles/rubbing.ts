/** The game of `rubTargetCrash_1`: one node is dragged to and fro over several others until each is gone. */
import { type FingerEvent, isTap, shield } from '#engine/fingers';
import { meets } from '#engine/geometry';
import { type Node, worldBox } from '#engine/node';
import { followFinger } from '../../core/carrying';
import { movesAlone, onceGivenUp, Strokes, undoRub } from '../../core/rubbing';
import type { ElementOptions } from '../tapAndDrag';
import type { WriteLevel } from '../writeLevel';

/** A node that is to be rubbed away. */
export interface RubbedNode extends Node {
  /** The strokes over this node so far. They are forgotten when the rubber is let go for more than half a second. */
  moveCount_KA?: number;
}

/** The options of `rubTargetCrash_1`. The `elementNode` is what the player rubs with. */
export interface RubTargetCrash1Options extends ElementOptions {
  /** The nodes to rub away. */
  readonly crashNodeArr: readonly RubbedNode[];
  /** Makes a tap on the rubber wrong: a click, a cross and a loss. Default: false. */
  readonly showLose?: boolean;
  /** The strokes that each node needs. Default: 10. */
  readonly maxMoveCount?: number;
  /** Called when a finger comes down on the rubber. */
  readonly startCallback?: (event: FingerEvent) => void;
  /** Called once, when the last node is gone. */
  readonly rubCallback?: (event: FingerEvent) => void;
  /**
   * Called at every release; in the middle of a rub half a second later, unless a finger is back by then. The rubber
   * stays where it is unless this moves it.
   */
  readonly endCallback?: (event: FingerEvent) => void;
}

/** Starts the game. */
export function rubAway(level: WriteLevel, options: RubTargetCrash1Options): void {
  const { elementNode: rubber = level.node, crashNodeArr: targets, showLose, maxMoveCount = 10 } = options;
  const strokes = new Strokes('x', 1.5);
  const rubs = (event: FingerEvent) => !level.gameOver && movesAlone(event);
  let stopWearing = () => {};
  const wearOff = () => {
    const counts = targets.map((target) => target.moveCount_KA ?? 0);
    strokes.reset();
    stopWearing();
    stopWearing = undoRub(level, (left) => {
      for (const [i, target] of targets.entries()) target.moveCount_KA = (counts[i] ?? 0) * left;
    });
  };
  rubber.isRubOver = false;
  for (const target of targets) Object.assign(target, { isRubOver: false, moveCount_KA: 0 });

  if (options.stopPropagation) shield(rubber);
  followFinger(level, rubber, {
    follows: rubs,
    picked: (event) => {
      stopWearing();
      if (!level.gameOver) options.startCallback?.(event);
    },
    dropped: (event) => {
      if (!level.gameOver) onceGivenUp(level, rubber, event, () => options.endCallback?.(event));
    },
    comesBack: () => !level.gameOver,
  });
  rubber.on('move', (event) => {
    if (!rubs(event)) return;
    const rubbed = targets.filter((target) => !target.isRubOver && meets(worldBox(target), worldBox(rubber)));
    if (rubbed.length === 0 || !strokes.add(event)) return;
    for (const target of rubbed) {
      target.moveCount_KA = (target.moveCount_KA ?? 0) + 1;
      if (target.moveCount_KA < maxMoveCount) continue;
      target.isRubOver = true;
      target.active = false;
    }
    if (rubber.isRubOver || !targets.every(({ isRubOver }) => isRubOver)) return;
    rubber.isRubOver = true;
    event.finger.finished = true;
    level.vibrate();
    options.rubCallback?.(event);
  });
  rubber.on(['end', 'cancel'], (event) => {
    wearOff();
    if (showLose && isTap(event) && !event.taken) level.wrong(event, 'click');
  });
}
