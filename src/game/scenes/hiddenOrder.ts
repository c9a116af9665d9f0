/** Level orders whose buttons stay hidden until the player finds a gesture. No screen has such a button yet. */
import type { Component } from '#engine/component';
import type { FingerEvent } from '#engine/fingers';
import { holds } from '#engine/geometry';
import { heldTogether } from '#engine/heldTogether';
import { log } from '#engine/log';
import { deepBox, type Node } from '#engine/node';
import { read, write } from '#engine/storage';
import { growPanel } from '#grow/eggs/hiding';
import { hosts } from '#hosts/hosts';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { Toast } from '#shell/toast';

/** How many moves of one finger count as rubbing a part away. */
const RUB_MOVES = { kuaishou: 50, elsewhere: 80 };

/** The parts of the grow system's panel that the gestures use. */
const inValley = {
  hero: () => growPanel()?.hero.node,
  house: () => growPanel()?.house.node,
  wifeLayerOther: () => growPanel()?.wifeLayerOtherBtnNode,
  easterEggLevelOrder28ActiveToucher: () => growPanel()?.garden.easterEggLevelOrder28ActiveToucher,
};
type LevelOrderButton = `btnLevelOrder${number}`;
type PartName = keyof typeof inValley | LevelOrderButton;
/** A screen with buttons of level orders. A gesture on a button that it lacks never succeeds. */
type Screen = Component & { readonly [button: LevelOrderButton]: Node | undefined };

const partOf = (screen: Screen, name: PartName): Node | undefined =>
  name in inValley ? inValley[name as keyof typeof inValley]() : screen[name as LevelOrderButton];

type Gesture = (screen: Screen, found: () => void) => void;

const gestures = {
  23: together('btnLevelOrder22', 'hero'),
  24: together('btnLevelOrder23', 'wifeLayerOther'),
  25: together('btnLevelOrder24', 'hero'),
  26: together('btnLevelOrder24', 'wifeLayerOther'),
  27: together('house', 'hero'),
  28: rubbedAway('easterEggLevelOrder28ActiveToucher'),
};

/** What decides whether the button of a single level order shows. */
export interface OrderContext {
  /** The screen with the button. */
  readonly startScene: Screen;
  /** Whether older level orders may be shown. */
  readonly showOldLevelOrder: boolean;
  /** Whether the game has been released. */
  readonly isOnMarket: boolean;
}

/**
 * Hides a level order's button until its gesture is found; call it once for each visit of the screen. The find is
 * saved. With `useEasterEggOperation` off, the order counts as found.
 */
export function hideOrder(
  order: keyof typeof gestures,
  { startScene, showOldLevelOrder, isOnMarket }: OrderContext,
): void {
  const button = startScene[`btnLevelOrder${order}`];
  if (!button) return;
  const key = `StartScene.btnLevelOrder${order}Active`;
  if (!OnlineConfig.Instance.order(order).levelOrderActiveControl.useEasterEggOperation) write(key, '1');
  const offered = showOldLevelOrder && isOnMarket;
  const known = read(key) !== '';
  button.active = offered && known;
  if (known) return;
  gestures[order](startScene, () => {
    write(key, '1');
    button.active = offered;
    if (offered) Toast.show(`已解锁${LevelOrderManager.titles[order] ?? ''}`);
  });
}

/** The gesture of holding two parts with two fingers. */
function together(first: PartName, second: PartName): Gesture {
  return (screen, found) => {
    const on = (name: PartName) => (touch: FingerEvent) => {
      const part = partOf(screen, name);
      return part !== undefined && holds(deepBox(part), touch.point);
    };
    heldTogether(screen, { things: [on(first), on(second)], found });
  };
}

/** The gesture of rubbing a part in one touch and lifting over it. The part is then destroyed. */
function rubbedAway(part: PartName): Gesture {
  return (screen, found) => {
    const node = partOf(screen, part);
    if (!node) {
      log.warn(`There is no "${part}" to rub`);
      return;
    }
    let moves = 0;
    node.on(['start', 'move', 'end', 'cancel'], (event) => {
      const enough = moves >= (hosts.kuaishou ? RUB_MOVES.kuaishou : RUB_MOVES.elsewhere);
      moves = event.phase === 'move' ? moves + 1 : 0;
      if (event.phase !== 'end' || !enough) return;
      found();
      event.stop();
      node.destroy();
    });
  };
}
