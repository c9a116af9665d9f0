import { forever, inTurn, wait } from '#engine/actions';
import { onClick } from '#engine/button';
import type { Node } from '#engine/node';
import { scene } from '#engine/scene';
import type { LevelPicker } from '#grow/eggs/screens';
import { hideWives } from '#level/growthHooks';
import { squash } from '#mechanics/core/rewards';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { moreGames, offerMoreGames } from '#services/widgets/moreGames';
import { goTo } from '#shell/goTo';
import { OnlineConfig } from '#shell/onlineConfig';
import { EagerResRequirer } from '#shell/resRequirer';
import { GameConfig } from '#shell/saved/gameConfig';
import { NewLevelOrderLocker } from './newLevelOrderLocker';
import {
  applyBannerSetting,
  beginPicker,
  goBack,
  levelChoice,
  numbers,
  openLayer,
  pickerParts,
  statusOf,
} from './picker';
import { type Choice, selector } from './selector';

/** The names of the ranges, in order. */
const titles =
  '初出茅庐 拜师学艺 牛刀小试 崭露头角 得心应手 驾轻就熟 青出於蓝 融会贯通 炉火纯青 出类拔萃 技冠群雄 出神入化 傲视群雄 登峰造极 惊世骇俗 震古铄今 威镇寰宇 空前绝后 天人合一 返璞归真'.split(
    ' ',
  );

/** A range of levels, from `min` to `max`. */
interface Range {
  readonly min: number;
  readonly max: number;
}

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
  /** How many levels a range has. Default: 20. */
  particularNumPerRange = 20;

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
    const ranges: Choice[] = [];
    for (let min = 1; min <= count; min += this.particularNumPerRange)
      ranges.push(this.onAddedRange({ min, max: Math.min(min + this.particularNumPerRange - 1, count) }));
    const more: Choice = { look: 'more', title: '敬请期待', describe: '更多关卡哦，敬请期待\n或\n广告推荐' };
    this.rangeSelector.show([...ranges, more]);
  }
  /** Returns what the button of a range shows and does. */
  onAddedRange(range: Range): Choice {
    const { min, max } = range;
    return {
      look: statusOf(min, max),
      title: titles[(min - 1) / this.particularNumPerRange] ?? '无标题',
      describe: `${min} ~ ${max}`,
      onChoose: () => this.setShowParticularSelectLayer(range),
    };
  }
  /** Returns what the button of a level shows and does. */
  onResetParticular(level: number): Choice {
    return levelChoice(level);
  }

  /** Shows the levels of a range in place of the ranges. */
  setShowParticularSelectLayer({ min, max }: Range): void {
    const levels = numbers(min, max).map((level) => this.onResetParticular(level));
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
}
