/** The easter eggs of level order 2: keys hidden in the two hint dialogs. */
import { phases } from '#engine/fingers';
import type { Node } from '#engine/node';
import { read, write } from '#engine/storage';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { TipsCardsReceiver } from './tipsCardsReceiver';

/** For each hiding place, the storage key that records that its key was found. */
const storageKeys = {
  tipsCardsTitle: 'ReceivedTipsCardsByTipsCardsTitle',
  tipsCardsInTipsUseButton: 'ReceivedTipsCardsByTipsUseBtn',
} as const;
type HidingPlace = keyof typeof storageKeys;

/** Whether a key is hidden at `place` in level number `level`: the online settings allow it and it is not yet found. */
export function hidesKey(place: HidingPlace, level: number): boolean {
  const { useEasterEgg2, easterEggStartLevel2 } = OnlineConfig.Instance;
  return (
    OnlineConfig.isOnMarket &&
    useEasterEgg2 &&
    LevelOrderManager.getCurrentStartType() === 2 &&
    level >= easterEggStartLevel2[place] &&
    read(storageKeys[place]) === ''
  );
}

/** Opens the dialog that hands over the key of `place`. The key counts as found only once the player takes it. */
export function offerHiddenKey(place: HidingPlace): void {
  TipsCardsReceiver.loadPrefab({ onReceived: () => write(storageKeys[place], '1') });
}

/** Lets two fingers drag `node`. The touches of a single finger still reach its children. */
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
