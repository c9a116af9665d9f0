import { forever, inTurn, wait } from '#engine/actions';
import { onClick } from '#engine/button';
import type { Node } from '#engine/node';
import { scene } from '#engine/scene';
import { squash } from '#engine/smallMotions';
import type { LevelPicker } from '#grow/eggs/screens';
import { hideWives } from '#level/growthHooks';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { moreGames, offerMoreGames } from '#services/widgets/moreGames';
import { goTo } from '#shell/goTo';
import { OnlineConfig } from '#shell/onlineConfig';
import { EagerResRequirer } from '#shell/resRequirer';
import { GameConfig } from '#shell/saved/gameConfig';
import { offerToUnlock } from './levelOrders';
import { LEVELS_PER_RANGE, LevelSelectSceneV2Style, type Range } from './levelSelectSceneV2Style';
import { applyBannerSetting, beginPicker, goBack, levelChoices, openLayer, pickerParts } from './picker';
import { type Choice, selector } from './selector';

const parts = scene({
  ...pickerParts('levelImageV2'),
  rangeSelector: selector({ face: 'range', columns: 1, rows: 3, stepX: 0, stepY: 216 }, { y: -80 }),
  particularSelector: selector(
    { face: 'level', columns: 4, rows: 5, stepX: 123, stepY: 131 },
    { y: -80, active: false },
  ),
  // The upper right corner belongs to the host's menu.
  moreGamesButtonNode: moreGames({ x: -106, y: 512 }),
});

/** The level picker: first the ranges of the current level order, then the levels of the chosen range. */
export class LevelSelectSceneV2 extends EagerResRequirer.on(parts) implements LevelPicker {
  /** A button that leads to level order 3. The picker has none of its own; one that is set before the start is used. */
  btnLevelOrder3: Node | undefined;
  /** What the buttons show. */
  readonly style = LevelSelectSceneV2Style;

  override onStart(): void {
    beginPicker();
    this.onStartRangeSelectLayerScheduling();
    onClick(this.backBtn, () => this.onBackSmartClickEventHandle());
    hideWives('LevelSelectSceneV2', { levelSelectSceneV2: this });
    applyBannerSetting();
    if (OnlineConfig.Instance.peripheralShowMoreGame) offerMoreGames(this.moreGamesButtonNode);
    if (this.btnLevelOrder3) this.#offerLevelOrder3(this.btnLevelOrder3);
  }

  /** Lists the ranges of the current level order. */
  onStartRangeSelectLayerScheduling(): void {
    const count = LevelOrderManager.getCurrentGameLevelCount();
    const ranges = Array.from({ length: Math.ceil(count / LEVELS_PER_RANGE) }, (_, i): Choice => {
      const range = { min: i * LEVELS_PER_RANGE + 1, max: Math.min((i + 1) * LEVELS_PER_RANGE, count) };
      return { ...this.style.onAddedRange(range), onChoose: () => this.setShowParticularSelectLayer(range) };
    });
    this.rangeSelector.show([...ranges, this.style.oneMoreThing]);
  }

  /** Shows the levels of a range in place of the ranges. */
  setShowParticularSelectLayer({ min, max }: Range): void {
    const levels = levelChoices(min, max, this.style.onResetParticular);
    openLayer(this.particularSelector, levels, this.rangeSelector, this.backBtn);
  }
  /** Handles the back button: from the levels to the ranges, and from there to the start scene. */
  onBackSmartClickEventHandle(): void {
    goBack(this.rangeSelector, this.particularSelector, this.backBtn);
  }
  /** Goes to the start scene. */
  onBackToStartSceneClickEventHandle(): void {
    goTo('StartScene');
  }
  /** Shows the ranges in place of the levels. */
  onBackToRangeSelectorClickEventHandle(): void {
    if (this.particularSelector.node.active) this.onBackSmartClickEventHandle();
  }
  /** Handles the button of level order 3: shows that order's levels, or the dialog that unlocks them. */
  onLevelOrder3ButtonClickEventHandle(): void {
    if (GameConfig.Instance.getLastLevel3() < 1) {
      offerToUnlock(this, 3);
      return;
    }
    LevelOrderManager.currentOrder = 3;
    goTo('LevelSelectSceneV2');
  }

  /** Shows the button to those who are far enough in level order 2. */
  #offerLevelOrder3(button: Node): void {
    const { levelOpenLevelOrder3 } = OnlineConfig.Instance.nextLevelOrderEntrance2;
    const { getCurrentStartType, getCurrentGameLastLevel } = LevelOrderManager;
    button.active = getCurrentStartType() === 2 && getCurrentGameLastLevel() >= levelOpenLevelOrder3;
    button.run(forever(inTurn(squash(0.3), wait(0.5), squash(0.3), wait(3))));
  }
}
