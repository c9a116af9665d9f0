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
import { NewLevelOrderLocker } from './newLevelOrderLocker';
import { applyBannerSetting, beginPicker, goBack, levelChoices, openLayer, pickerParts, statusOf } from './picker';
import { type Choice, selector } from './selector';

const LEVELS_PER_RANGE = 20;
/** The names of the ranges, in order. */
const titles =
  '初出茅庐 拜师学艺 牛刀小试 崭露头角 得心应手 驾轻就熟 青出于蓝 融会贯通 炉火纯青 出类拔萃 技冠群雄 出神入化 傲视群雄 登峰造极 惊世骇俗 震古铄今 威震寰宇 空前绝后 天人合一 返璞归真'.split(
    ' ',
  );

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

  override onStart(): void {
    beginPicker();
    this.rangeSelector.show(this.#ranges());
    onClick(this.backBtn, () => this.onBackSmartClickEventHandle());
    hideWives('LevelSelectSceneV2', { levelSelectSceneV2: this });
    applyBannerSetting();
    if (OnlineConfig.Instance.peripheralShowMoreGame) offerMoreGames(this.moreGamesButtonNode);
    if (this.btnLevelOrder3) this.#offerLevelOrder3(this.btnLevelOrder3);
  }

  /** Shows the levels from `min` to `max` in place of the ranges. */
  setShowParticularSelectLayer(min: number, max: number): void {
    openLayer(this.particularSelector, levelChoices(min, max), this.rangeSelector, this.backBtn);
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
      NewLevelOrderLocker.show(3);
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

  #ranges(): readonly Choice[] {
    const count = LevelOrderManager.getCurrentGameLevelCount();
    const ranges = Array.from({ length: Math.ceil(count / LEVELS_PER_RANGE) }, (_, i): Choice => {
      const [min, max] = [i * LEVELS_PER_RANGE + 1, Math.min((i + 1) * LEVELS_PER_RANGE, count)];
      return {
        look: statusOf(min, max),
        title: titles[i] ?? '无标题',
        describe: `${min} ~ ${max}`,
        onChoose: () => this.setShowParticularSelectLayer(min, max),
      };
    });
    return [...ranges, { look: 'more', title: '敬请期待', describe: '更多关卡哦，敬请期待\n或\n广告推荐' }];
  }
}
