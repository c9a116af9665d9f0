/** The setting `UseLevelHelp`, which has no effect in play: each level counts its losses anew. */
import type { Component } from '#engine/component';
import type { NodeEvent } from '#engine/node';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { ProductConfig } from '#shell/productConfig';

/** The losses in a row after which the help dialog opens. */
const LOSSES = 8;

/** Opens the help dialog with the pictures of a level of the main order that has been lost eight times by then. */
export function helpWhenReady(level: Component & { addLevelHelp(): void }, continuousLoseTimes: number): void {
  if (!ProductConfig.UseLevelHelp || continuousLoseTimes !== LOSSES) return;
  if (LevelOrderManager.getCurrentStartType() !== 1) return;
  level.node.on('onReady', ({ data }: NodeEvent) => {
    if (data === level) level.addLevelHelp();
  });
}
