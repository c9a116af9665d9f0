import { onClick } from '#engine/button';
import { grid } from '#engine/layout';
import { Node } from '#engine/node';
import { button, picture, scene, scrollView } from '#engine/scene';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { RididezoPartnerUtil } from '#services/partner';
import { ShareUtil } from '#services/shareUtil';
import { AudioManager } from '#shell/audioManager';
import { goTo } from '#shell/goTo';
import { hostToast } from '#shell/hostToast';
import { EagerResRequirer } from '#shell/resRequirer';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { LevelSelectButton } from './levelSelectButton';
import { applyBannerSetting, beginPicker, levelChoices, levelLook } from './picker';
import { selector } from './selector';

const COLUMNS = 4;
/** The distances between the middles of two buttons, in design units. */
const STEP = { stepX: 123, stepY: 131 };

const parts = scene({
  bg: picture('levelImage.bg'),
  title: picture('levelImage.title', { y: 402 }),
  levelButtons: selector({ face: 'level', columns: COLUMNS, rows: 5, ...STEP }, { y: -80 }),
  levelBlock: scrollView({ y: -80, width: 500, height: 760, active: false }),
  back: button('Selector.back', { x: -206, y: 512 }),
  share: button('Selector.share', { x: -106, y: 512 }),
});

/**
 * An earlier picker that lists all levels of the main order without ranges: on pages, or in one block that scrolls. No
 * button leads to it.
 */
export class LevelSelectScene extends EagerResRequirer.on(parts) {
  override onStart(): void {
    LevelOrderManager.currentOrder = 1;
    beginPicker();
    applyBannerSetting();
    this.startWithPageView();
    onClick(this.back, () => this.onClickButtonBack());
    onClick(this.share, () => this.onClickButtonShareWeXin());
  }

  override onDestroy(): void {
    RididezoPartnerUtil.active?.setOnLevelEvent?.();
  }

  /** Shows the levels on pages, beginning with that of the level entered last. */
  startWithPageView(): void {
    const { getCurrentLevel } = GameConfig.Instance;
    const levels = levelChoices(1, LevelOrderManager.getCurrentGameLevelCount(), (level) => levelLook(level));
    this.levelButtons.show(levels, getCurrentLevel() - 1);
  }
  /** Shows the levels in a block that scrolls, in place of the pages. The row of the level entered last is on top. */
  startWithScrollView(): void {
    const { levelBlock, levelButtons } = this;
    const { getCurrentLevel, getLastLevel } = GameConfig.Instance;
    levelButtons.pageView.node.active = levelButtons.pager.active = false;
    levelBlock.node.active = true;
    const buttons = Array.from({ length: LevelOrderManager.getCurrentGameLevelCount() }, (_, i) => {
      const level = { levelIndex: i + 1, islock: i + 1 > getLastLevel() };
      return levelBlock.content.add(new Node()).attach(LevelSelectButton, { kind: 'LevelSelectButton', ...level }).node;
    });
    grid(buttons, { columns: COLUMNS, ...STEP });
    levelBlock.content.height = Math.ceil(buttons.length / COLUMNS) * STEP.stepY;
    const top = (levelBlock.node.height - STEP.stepY) / 2;
    levelBlock.scrollTo(top - (buttons[getCurrentLevel() - 1]?.y ?? 0));
  }

  /** Handles the back button: goes to the start scene. */
  onClickButtonBack(): void {
    AudioManager.Instance.playEffectWX('clickOut');
    goTo('StartScene');
  }
  /** Handles the share button: shares the current level, and reports the outcome in a toast. */
  onClickButtonShareWeXin(): void {
    AudioManager.Instance.playEffectWX('click');
    ShareUtil.share('default', GameConfig.Instance.getCurrentLevel(), {
      success: this.guard(() => hostToast('分享成功', 1.5)),
      fail: this.guard(() => Toast.show('分享失败', 1.5)),
    });
  }
}
