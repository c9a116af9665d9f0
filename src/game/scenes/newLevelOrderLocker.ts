import { onClick } from '#engine/button';
import { label, scene } from '#engine/scene';
import { captionButton, Dialog, sheet, springUp } from '#level/overlays/dialog';
import { videoToggle, wantsVideo } from '#level/overlays/videoToggle';
import { AdUtils } from '#services/adUtils';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { unlock } from './levelOrders';

/** How far the texts move up when the toggle shows, in design units. */
const ABOVE_TOGGLE = 44;

const parts = scene({
  container: sheet('title', 450, {
    describe: label('', { y: 76, fontSize: 38 }),
    adVideoFrequency: label('', { y: -34, fontSize: 26 }),
    toggleAd: videoToggle({ y: -44 }),
    ok: captionButton('确定', { colour: 'green', y: -124 }),
  }),
});

/** The dialog that unlocks a level order early, in return for watching videos. */
export class NewLevelOrderLocker extends Dialog.on(parts) {
  /** Goes to the level picker as soon as the order is unlocked. Default: true. */
  autoLoadLevelSelectSceneV2 = true;
  #lockType = 0;
  #videosNeeded: number | undefined;

  /** The number of the level order to unlock. */
  get lockType(): number {
    return this.#lockType;
  }
  set lockType(order: number) {
    this.#lockType = order;
    this.onLockTypeChanged();
  }

  override onLoad(): void {
    AdUtils.instance.showBanner();
    this.setUseADVideoToUnlockOnly(OnlineConfig.Instance.adVideoToUnlockLevelOrder);
    this.#offerToggle();
    onClick(this.ok, () => this.onClickBtnOK());
    onClick(this.close, () => this.obClickBtnClose());
    springUp(this.container);
  }

  /** Says how else the order is unlocked: by any levels before it, or by finishing the order before it. */
  setUseADVideoToUnlockOnly(videoOnly: boolean): void {
    this.describe.text = videoOnly ? '通关前面的关卡\n即可自动解锁' : '通关上一模式后\n自动解锁';
  }
  /** Returns how many videos unlock the order. It stays the same while the dialog is open. */
  getAdVideoFrequencyLimitToUnlockLevelOrder(): number {
    this.#videosNeeded ??= OnlineConfig.Instance.adVideoFrequencyLimitToUnlockLevelOrder;
    return this.#videosNeeded;
  }
  /** Shows how many videos the player has watched for the order. */
  onLockTypeChanged(): void {
    const needed = this.getAdVideoFrequencyLimitToUnlockLevelOrder();
    this.adVideoFrequency.text = `（ 看${needed}次广告解锁: ${this.#watched}/${needed}）`;
  }

  /** Handles the main button: plays a video, or closes the dialog if the toggle is unticked. */
  onClickBtnOK(): void {
    if (wantsVideo(this.toggleAd))
      AdUtils.instance.showVideoNewLevelOrderLocker((watched) => this.#onVideoEnded(watched));
    else this.node.destroy();
  }
  /** Handles the close button. */
  obClickBtnClose(): void {
    AdUtils.instance.hideBanner();
    this.node.destroy();
  }
  /** Updates the main button's caption from the toggle. */
  updateBtnLabelString(): void {
    this.ok.text = wantsVideo(this.toggleAd) ? '确定' : '关闭';
  }

  /** Shows either the toggle or the close button. With the toggle, the player leaves by unticking it. */
  #offerToggle(): void {
    const { toggleAd, close, describe, adVideoFrequency } = this;
    toggleAd.on('toggle', () => this.updateBtnLabelString());
    close.active = ProductConfig.HideToggleAd;
    if (toggleAd.active) for (const text of [describe, adVideoFrequency]) text.y += ABOVE_TOGGLE;
  }
  /** How many videos the player has watched for the order. */
  get #watched(): number {
    return GameConfig.Instance.getAdVideoShowFrequencyForUnlockNewLevelOrder(this.lockType);
  }
  #onVideoEnded(watched: boolean): void {
    if (!watched) {
      Toast.show('未观看完视频，无法解锁');
      return;
    }
    GameConfig.Instance.addAdVideoShowFrequencyForUnlockNewLevelOrder(this.lockType);
    this.onLockTypeChanged();
    const missing = this.getAdVideoFrequencyLimitToUnlockLevelOrder() - this.#watched;
    if (missing > 0) {
      Toast.show(`再看 ${missing} 次视频广告\n即可解锁`);
      return;
    }
    // Who has closed the dialog before the video began stays where they are.
    if (this.alive) unlock(this.lockType, this.autoLoadLevelSelectSceneV2);
    else GameConfig.Instance.progress(this.lockType).setLastLevel(1);
    this.node.destroy();
  }
}
