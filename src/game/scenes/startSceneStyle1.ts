/** `StartSceneStyle_1`: further operations of the buttons for level orders, which the start scene doesn't ask for. */
import { forever, inTurn, moveTo, place } from '#engine/actions';
import type { Node } from '#engine/node';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { hideOrder, type OrderContext } from './hiddenOrder';
import { StartSceneStyle } from './startSceneStyle';

/** `StartSceneStyle` with rules for single level orders, and with stripes of light. No player loads it. */
export class StartSceneStyle_1 extends StartSceneStyle {
  /** Stripes of light that sweep over the buttons they lie in. Default: none. */
  latestLevelOrderBtnLightNodes: readonly Node[] = [];

  override startLatestLevelOrderButtonAction(): void {
    super.startLatestLevelOrderButtonAction();
    for (const light of this.latestLevelOrderBtnLightNodes) {
      const end = ((light.parent?.width ?? 0) + light.width) / 2;
      light.runAs('sweep', forever(inTurn(place({ x: -end }), moveTo({ x: end }, 2))));
    }
  }

  /** Shows the button of level order 3 to those who have begun that order, or are far enough in order 2. */
  onBtnLevelOrder3Active({ startScene, showOldLevelOrder, isOnMarket }: OrderContext): void {
    const { levelOpenLevelOrder3 } = OnlineConfig.Instance.nextLevelOrderEntrance2;
    const { getLastLevel2, getLastLevel3 } = GameConfig.Instance;
    const earned = getLastLevel2() > levelOpenLevelOrder3 || getLastLevel3() >= 1;
    const button = startScene.btnLevelOrder3;
    if (button) button.active = showOldLevelOrder && isOnMarket && earned;
  }
  /** Does nothing: the button of level order 21 has no rule of its own. */
  onBtnLevelOrder21Active(): void {}
  /** Hides the button of a level order, here 23, until the player finds its gesture. */
  onBtnLevelOrder23Active(context: OrderContext): void {
    hideOrder(23, context);
  }
  onBtnLevelOrder24Active(context: OrderContext): void {
    hideOrder(24, context);
  }
  onBtnLevelOrder25Active(context: OrderContext): void {
    hideOrder(25, context);
  }
  onBtnLevelOrder26Active(context: OrderContext): void {
    hideOrder(26, context);
  }
  onBtnLevelOrder27Active(context: OrderContext): void {
    hideOrder(27, context);
  }
  onBtnLevelOrder28Active(context: OrderContext): void {
    hideOrder(28, context);
  }
}
