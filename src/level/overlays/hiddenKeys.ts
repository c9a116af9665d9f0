/** Keys hidden in the dialogs of level order 2. */
import { phases } from '#engine/fingers';
import type { Node } from '#engine/node';
import { read, write } from '#engine/storage';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { TipsCardsReceiver } from './tipsCardsReceiver';

/** The hiding places, and where it is stored that their key was found. */
const found = {
  tipsCardsTitle: 'ReceivedTipsCardsByTipsCardsTitle',
  tipsCardsInTipsUseButton: 'ReceivedTipsCardsByTipsUseBtn',
} as const;
type HidingPlace = keyof typeof found;

export function hidesKey(place: HidingPlace, level: number): boolean {
  const { status, useEasterEgg2, easterEggStartLevel2 } = OnlineConfig.Instance;
  return (
    status === OnlineConfig.Status.OnMarket &&
    useEasterEgg2 &&
    LevelOrderManager.getCurrentStartType() === 2 &&
    level >= easterEggStartLevel2[place] &&
    read(found[place]) === ''
  );
}

/** It counts as found when the player takes it. */
export function offerHiddenKey(place: HidingPlace): void {
  TipsCardsReceiver.loadPrefab(1, () => write(found[place], '1'));
}

/** Two fingers on it take it along; what a single one does is left to the things in it. */
export function moveByTwoFingers(node: Node): void {
  let fingers = 0;
  let moving = false;
  node.on(
    phases,
    (event) => {
      const { phase, step } = event;
      if (phase === 'start') fingers += 1;
      if (phase === 'move' && fingers > 1) {
        moving = true;
        node.position = { x: node.x + step.x, y: node.y + step.y };
      }
      if (moving || fingers > 1) event.stop();
      if (phase === 'end' || phase === 'cancel') fingers -= 1;
      if (fingers === 0) moving = false;
    },
    { capture: true },
  );
}
