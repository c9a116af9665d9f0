/** The game of `clickProgressBar`: taps fill a bar, which drains again. */
import type { Finger } from '#engine/fingers';
import { log } from '#engine/log';
import type { Node } from '#engine/node';
import type { Picture } from '#engine/picture';
import type { WriteLevel } from '../writeLevel';

/** The options of `clickProgressBar`. Progress runs from 0 to 1. */
export interface ClickProgressBarOptions {
  /** The node to tap. */
  readonly elementNode: Node & {
    /** Whether the bar is filling, or has been filled. */
    isAddProgress?: boolean;
    /** The finger that came down on the node and has not lifted yet. */
    currentTouch?: Finger | undefined;
  };
  /** The bar: a picture part with the `fill` option, whose `share` is the progress. */
  readonly proBar: Picture;
  /** The taps that fill an empty bar. Default: 5. */
  readonly winCount?: number;
  /** The progress at first. Default: 0. */
  readonly initProgress?: number;
  /** The progress at which the bar stops draining. Default: 0. */
  readonly minProgress?: number;
  /** The progress of a full bar. Default: 1. */
  readonly maxProgress?: number;
  /** The seconds between two steps of filling. Default: 0.01. */
  readonly addProgressSpeed?: number;
  /** The progress of one step of filling. Default: 0.02. */
  readonly addProgressCount?: number;
  /** Whether the bar drains when nobody taps. Default: true. */
  readonly isSubProgress?: boolean;
  /** The seconds between two steps of draining. Default: 0.02. */
  readonly subProgressSpeed?: number;
  /** The progress lost in one step of draining. Default: 0.01. */
  readonly subProgressCount?: number;
  /** Called after each step of filling. */
  readonly addMoveCallBack?: () => void;
  /** Called after each step of draining. */
  readonly subMoveCallBack?: () => void;
  /** Called once, when the bar is full; it then stays so. Default: none, and a full bar drains too. */
  readonly winCallBack?: () => void;
}

/** Allows for the rounding error of adding up small steps. */
const EPSILON = 1e-6;

/** Starts the game. Without an element or a bar it logs a warning, and does nothing. */
export function pump(level: WriteLevel, options: ClickProgressBarOptions): void {
  if (!options.elementNode) log.warn('clickProgressBar——elementNode节点不存在');
  else if (!options.proBar) log.warn('clickProgressBar——proBar节点不存在');
  else if (!options.proBar.fill) log.warn('clickProgressBar——proBar节点progress属性不存在');
  else start(level, options);
}

function start(level: WriteLevel, options: ClickProgressBarOptions): void {
  const { elementNode: element, proBar: bar, winCount = 5 } = options;
  const { initProgress = 0, minProgress = 0, maxProgress = 1 } = options;
  const { addProgressSpeed = 0.01, addProgressCount = 0.02, winCallBack } = options;
  const { isSubProgress = true, subProgressSpeed = 0.02, subProgressCount = 0.01 } = options;
  /** How far the taps so far will fill the bar. */
  let target = initProgress;
  bar.share = initProgress;
  element.isAddProgress = false;

  const fill = () => {
    bar.share = Math.min(target, bar.share + addProgressCount);
    options.addMoveCallBack?.();
    if (bar.share < target - EPSILON) return;
    level.cancel(fill);
    if (winCallBack && target > maxProgress - EPSILON) {
      winCallBack();
      return;
    }
    element.isAddProgress = false;
    if (isSubProgress && target > minProgress) level.every(subProgressSpeed, drain);
  };
  const drain = () => {
    target = Math.max(minProgress, bar.share - subProgressCount);
    bar.share = target;
    options.subMoveCallBack?.();
    if (target <= minProgress) level.cancel(drain);
  };

  element.on('start', ({ finger }) => {
    if (!level.gameOver && !element.currentTouch?.down) element.currentTouch = finger;
  });
  element.on(['end', 'cancel'], ({ finger, taken }) => {
    if (finger !== element.currentTouch) return;
    element.currentTouch = undefined;
    if (level.gameOver || taken) return;
    target = Math.min(maxProgress, target + maxProgress / winCount);
    if (element.isAddProgress) return;
    element.isAddProgress = true;
    level.cancel(drain);
    level.every(addProgressSpeed, fill);
  });
}
