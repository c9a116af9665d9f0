/** The game of `rubTargetCrash_1`: one node is dragged to and fro over several others until each is gone. */
import { type FingerEvent, isTap, shield } from '#engine/fingers';
import { meets } from '#engine/geometry';
import { type Node, worldBox } from '#engine/node';
import { followFinger, Strokes } from '../../core/gestures';
import type { ElementOptions } from '../tapAndDrag';
import type { WriteLevel } from '../writeLevel';

/** A node that is to be rubbed away. */
export interface RubbedNode extends Node {
  /** The strokes over this node in the present drag. */
  moveCount_KA?: number;
}

/** The options of `rubTargetCrash_1`. The `elementNode` is what the player rubs with. */
export interface RubTargetCrash1Options extends ElementOptions {
  /** The nodes to rub away. */
  readonly crashNodeArr: readonly RubbedNode[];
  /** Makes a tap on the rubber wrong: a click, a cross and a loss. Default: false. */
  readonly showLose?: boolean;
  /** The strokes that each node needs within one drag. Default: 10. */
  readonly maxMoveCount?: number;
  /** Called when a finger comes down on the rubber. */
  readonly startCallback?: (event: FingerEvent) => void;
  /** Called once, when the last node is gone. */
  readonly rubCallback?: (event: FingerEvent) => void;
  /** Called at every release. The rubber stays where it is unless this moves it. */
  readonly endCallback?: (event: FingerEvent) => void;
}

/** Starts the game. */
export function rubAway(level: WriteLevel, options: RubTargetCrash1Options): void {
  const { elementNode: rubber = level.node, crashNodeArr: targets, showLose, maxMoveCount = 10 } = options;
  const strokes = new Strokes('x', 1.5);
  const rubs = (event: FingerEvent) => !level.gameOver && event.fingers.length < 2;
  const beginAnew = () => {
    strokes.reset();
    for (const target of targets) target.moveCount_KA = 0;
  };
  rubber.isRubOver = false;
  for (const target of targets) target.isRubOver = false;
  beginAnew();

  if (options.stopPropagation) shield(rubber);
  followFinger(level, rubber, {
    follows: rubs,
    picked: (event) => options.startCallback?.(event),
    dropped: (event) => options.endCallback?.(event),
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
    level.vibrate();
    options.rubCallback?.(event);
  });
  rubber.on(['end', 'cancel'], (event) => {
    beginAnew();
    if (showLose && isTap(event) && !event.taken) level.wrong(event, 'click');
  });
}
