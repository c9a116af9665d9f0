import { onClick } from '#engine/button';
import { button, picture, scene } from '#engine/scene';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { ShareUtil } from '#services/shareUtil';
import { AudioManager } from '#shell/audioManager';
import { goTo } from '#shell/goTo';
import { EagerResRequirer } from '#shell/resRequirer';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { applyBannerSetting, beginPicker, levelChoices } from './picker';
import { selector } from './selector';

const parts = scene({
  bg: picture('levelImage.bg'),
  title: picture('levelImage.title', { y: 402 }),
  levelButtons: selector({ face: 'level', columns: 4, rows: 5, stepX: 123, stepY: 131 }, { y: -80 }),
  back: button('Selector.back', { x: -206, y: 512 }),
  share: button('Selector.share', { x: -106, y: 512 }),
});

/** An earlier picker that lists all levels of the main order without ranges. No button leads to it. */
export class LevelSelectScene extends EagerResRequirer.on(parts) {
  override onStart(): void {
    LevelOrderManager.currentOrder = 1;
    beginPicker();
    applyBannerSetting();
    const { getCurrentLevel } = GameConfig.Instance;
    this.levelButtons.show(levelChoices(1, LevelOrderManager.getCurrentGameLevelCount()), getCurrentLevel() - 1);
    onClick(this.back, () => this.onClickButtonBack());
    onClick(this.share, () => this.onClickButtonShareWeXin());
  }

  /** Handles the back button: goes to the start scene. */
  onClickButtonBack(): void {
    AudioManager.Instance.playEffectWX('clickOut');
    goTo('StartScene');
  }
  /** Handles the share button: shares the current level, and reports the outcome in a toast. */
  onClickButtonShareWeXin(): void {
    AudioManager.Instance.playEffectWX('click');
    const toast = (text: string) => this.guard(() => Toast.show(text, 1.5));
    const level = GameConfig.Instance.getCurrentLevel();
    ShareUtil.share('default', level, { success: toast('分享成功'), fail: toast('分享失败') });
  }
}
