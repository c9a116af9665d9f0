/** The dialog that offers a key for a video during a level. */
import { button, picture, scene } from '#engine/scene';
import { AdUtils } from '#services/adUtils';
import { Toast } from '#shell/toast';
import { Dialog, onAudibleClick, sheet } from './dialog';
import { giveKeys } from './tipCards';

const strategy = scene({
  container: sheet('levelStrategyImage.title', 450, {
    envelop: picture('levelStrategyImage.envelop', { y: 64 }),
    btn: button('levelStrategyImage.btn', { y: -118 }),
  }),
});

/** Offers a key for a video. It opens at the loss that the online setting `levelStrategyShowAfterLose` names. */
export class LevelStrategy extends Dialog.on(strategy) {
  /** Connects the buttons. */
  override onLoad(): void {
    onAudibleClick(this.close, () => this.onClickButtonClose());
    onAudibleClick(this.btn, () => this.onClickButtonOpen());
  }

  /** Handles the close button. */
  onClickButtonClose(): void {
    this.node.destroy();
  }
  /** Handles the large button: gives a key for a video. */
  onClickButtonOpen(): void {
    AdUtils.instance.showVideoLevelTopbarTips((watched) => this.#reward(watched));
  }
  #reward(watched: boolean): void {
    if (!watched) {
      Toast.show('观看完视频才会有提示哦', 2.3);
      return;
    }
    giveKeys(1, 3);
    this.node.destroy();
  }
}
