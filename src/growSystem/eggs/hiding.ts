/** What the hiding places of the easter-egg wives share. */
import { findPrefab, loadPrefab } from '#engine/loader';
import { Node } from '#engine/node';
import { hosts } from '#hosts/hosts';
import { GROW_PANEL, type WifeOutcome } from '#level/growthHooks';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { wifeManager } from '../wife/wifeManager';
import { wiveByEasterEggPrefab } from './wiveByEasterEggPrefab';

/** The wives from this id on are announced by the host too; two of them are animals. */
const FIRST_ANNOUNCED = 40;
const ANIMALS = [52, 53];

/** Whether the player has a wife already, so that she hides no more. */
export const isFound = (id: number): boolean => GameConfig.Instance.isEasterEggWifeInfoIncludesID(id);

/** The highest open level of a level order; 0 while the order is locked. */
export const levelIn = (order: number): number => GameConfig.Instance.progress(order).getLastLevel();

/** Whether the operators offer the wives behind the hero and the first range. */
export function useEasterEgg(): boolean {
  const { status, useEasterEgg } = OnlineConfig.Instance;
  return status !== OnlineConfig.Status.InReview && useEasterEgg;
}

/** The grow system's panel, while the start scene is shown. */
export const growPanel = () => findPrefab(GROW_PANEL);

/**
 * Offers a wife whom the player has just found. Only one of the callbacks is called. A wife may be on offer already,
 * because a finger may find two.
 */
export function offerWife(id: number, outcome: WifeOutcome = {}): void {
  const { onReceived = () => {}, onClose = () => {}, onFailed = onClose } = outcome;
  loadPrefab(wiveByEasterEggPrefab.path, (sample) => {
    sample?.destroy();
    if (!sample || findPrefab(wiveByEasterEggPrefab.path)) {
      onFailed();
      return;
    }
    // It has been loaded, so it opens at once.
    wiveByEasterEggPrefab.loadPrefab(id, {
      onReceived() {
        onReceived();
        growPanel()?.refreshWife();
        announce(id);
      },
      onClose,
    });
  });
}

function announce(id: number): void {
  if (id < FIRST_ANNOUNCED) return;
  hosts.douyin?.toast?.(`${ANIMALS.includes(id) ? '恭喜获得坐骑' : '已招募贤人'}\n在首页或御花园查看`);
}

/** Adds the hidden figure of a wife to a node, or puts it into the `place` that the node keeps for it. */
export function hiddenFigure(place = new Node()): wifeManager {
  place.active = false;
  return place.attach(wifeManager, { kind: 'wifeManager' });
}

/** Whether a node is `outer` or lies inside it. */
export const isIn = (node: Node | undefined, outer: Node): boolean =>
  node !== undefined && (node === outer || isIn(node.parent, outer));
