import { onClick } from '#engine/button';
import { button, picture, scene } from '#engine/scene';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { ShareUtil } from '#services/shareUtil';
import { AudioManager } from '#shell/audioManager';
import { goTo } from '#shell/goTo';
import { EagerResRequirer } from '#shell/resRequirer';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { beginPicker, levels, settleBanner } from './picker';
import { selector } from './selector';

const parts = scene({
  bg: picture('levelImage.bg'),
  title: picture('levelImage.title', { y: 402 }),
  levelButtons: selector({ face: 'level', columns: 4, rows: 5, stepX: 123, stepY: 131 }, { y: -80 }),
  back: button('Selector.back', { x: -206, y: 512 }),
  share: button('Selector.share', { x: -106, y: 512 }),
});

/** An earlier picker, without ranges: all levels of the main order. Nothing leads here. */
export class LevelSelectScene extends EagerResRequirer.on(parts) {
  override onStart(): void {
    LevelOrderManager.currentOrder = 1;
    beginPicker();
    settleBanner();
    const { getCurrentLevel } = GameConfig.Instance;
    this.levelButtons.show(levels(1, LevelOrderManager.getCurrentGameLevelCount()), getCurrentLevel() - 1);
    onClick(this.back, () => this.onClickButtonBack());
    onClick(this.share, () => this.onClickButtonShareWeXin());
  }

  onClickButtonBack(): void {
    AudioManager.Instance.playEffectWX('clickOut');
    goTo('StartScene');
  }
  onClickButtonShareWeXin(): void {
    AudioManager.Instance.playEffectWX('click');
    const told = (text: string) => this.guard(() => Toast.show(text, 1.5));
    const level = GameConfig.Instance.getCurrentLevel();
    ShareUtil.share('default', level, { success: told('分享成功'), fail: told('分享失败') });
  }
}
