import { onClick } from '#engine/button';
import { library } from '#engine/loader';
import { scene } from '#engine/scene';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { levelCount } from '#shell/byOrder';
import { goTo } from '#shell/goTo';
import { ProductConfig } from '#shell/productConfig';
import { EagerResRequirer } from '#shell/resRequirer';
import { LevelOrderSelectSceneV2Style } from './levelOrderSelectSceneV2Style';
import { isOpen, offerToUnlock } from './levelOrders';
import { beginPicker, goBack, levelChoices, openLayer, pickerParts } from './picker';
import { selector } from './selector';

const parts = scene({
  ...pickerParts('levelOrderImageV2'),
  levelOrderSelector: selector({ face: 'range', columns: 1, rows: 3, stepX: 0, stepY: 216 }, { y: -80 }),
  levelSelector: selector({ face: 'level', columns: 3, rows: 1, stepX: 150, stepY: 0 }, { y: -80, active: false }),
});

/** The picker of the video ranking: first its level orders, then the levels of the chosen one. */
export class LevelOrderSelectSceneV2 extends EagerResRequirer.on(parts) {
  /** What the buttons show. */
  readonly style = LevelOrderSelectSceneV2Style;

  override onStart(): void {
    beginPicker();
    this.onStartLevelOrderSelectLayerScheduling();
    onClick(this.backBtn, () => this.onBackSmartClickEventHandle());
  }

  /** Lists the level orders of the ranking. */
  onStartLevelOrderSelectLayerScheduling(): void {
    this.levelOrderSelector.show(
      ProductConfig.LevelOrderTypeForVideoTop50.map((order) => ({
        ...this.style.onAddedLevelOrderItem(order),
        onChoose: () => this.#choose(order),
      })),
    );
  }

  /** Shows the levels of a level order in place of the list of orders. */
  setShowLevelSelectLayer(order: number): void {
    const levels = levelChoices(1, levelCount(order), this.style.onAddedLevelItem);
    openLayer(this.levelSelector, levels, this.levelOrderSelector, this.backBtn);
  }
  /** Handles the back button: from the levels to the orders, and from there to the start scene. */
  onBackSmartClickEventHandle(): void {
    goBack(this.levelOrderSelector, this.levelSelector, this.backBtn);
  }
  /** Goes to the start scene. */
  onBackToStartSceneClickEventHandle(): void {
    goTo('StartScene');
  }
  /** Shows the orders in place of the levels. */
  onBackToLevelOrderSelectorClickEventHandle(): void {
    if (this.levelSelector.node.active) this.onBackSmartClickEventHandle();
  }

  #choose(order: number): void {
    if (!isOpen(order))
      offerToUnlock(this, order, { text: '通过之前关卡\n自动解锁', autoLoadLevelSelectSceneV2: false });
    // If the settings ask for no video, that has unlocked the order already.
    if (!isOpen(order)) return;
    // A level that is still loading belongs to the order before.
    library.change = undefined;
    LevelOrderManager.currentOrder = order;
    this.setShowLevelSelectLayer(order);
  }
}
