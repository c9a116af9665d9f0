import { onClick } from '#engine/button';
import { library } from '#engine/loader';
import { scene } from '#engine/scene';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { levelCount } from '#shell/byOrder';
import { ProductConfig } from '#shell/productConfig';
import { EagerResRequirer } from '#shell/resRequirer';
import { GameConfig } from '#shell/saved/gameConfig';
import { NewLevelOrderLocker } from './newLevelOrderLocker';
import { beginPicker, goBack, ground, levels, openLayer } from './picker';
import { selector } from './selector';

const parts = scene({
  ...ground('levelOrderImageV2'),
  levelOrderSelector: selector({ face: 'range', columns: 1, rows: 3, stepX: 0, stepY: 216 }, { y: -80 }),
  levelSelector: selector({ face: 'level', columns: 3, rows: 1, stepX: 150, stepY: 0 }, { y: -80, active: false }),
});

/** The level orders that the video ranking is about. */
export class LevelOrderSelectSceneV2 extends EagerResRequirer.on(parts) {
  override onStart(): void {
    beginPicker();
    this.levelOrderSelector.show(
      ProductConfig.LevelOrderTypeForVideoTop50.map((order) => ({
        look: 'open',
        title: LevelOrderManager.titles[order] ?? '无标题',
        describe: `1 ~ ${levelCount(order)}`,
        act: () => this.#choose(order),
      })),
    );
    onClick(this.backBtn, () => this.onBackSmartClickEventHandle());
  }

  setShowLevelSelectLayer(order: number): void {
    openLayer(this.levelSelector, levels(1, levelCount(order), 'open'), this.levelOrderSelector);
  }
  onBackSmartClickEventHandle(): void {
    goBack(this.levelOrderSelector, this.levelSelector);
  }

  #choose(order: number): void {
    // The level that is on its way belongs to the order in play.
    if (library.swapping) return;
    if (GameConfig.Instance.progress(order).getLastLevel() < 1) {
      NewLevelOrderLocker.show(order, { text: '通过之前关卡\n自动解锁', autoLoadLevelSelectSceneV2: false });
      return;
    }
    LevelOrderManager.currentOrder = order;
    this.setShowLevelSelectLayer(order);
  }
}
