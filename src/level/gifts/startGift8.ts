/** The gift of one key for a video. */
import { label, picture, scene } from '#engine/scene';
import { AdUtils } from '#services/adUtils';
import { ProductConfig } from '#shell/productConfig';
import { Toast } from '#shell/toast';
import { captionButton, onAudibleClick, sheet, springUp } from '../overlays/dialog';
import { videoToggle, wantsVideo } from '../overlays/videoToggle';
import { VideoGift } from './videoGift';

const parts = scene({
  container: sheet('startImage.gift8.title', 500, {
    rays: picture('gifts.rays', { y: 92, scale: 0.84 }),
    key: picture('gifts.key', { y: 92 }),
    prize: label(`${ProductConfig.PropTipsCardName} x1`, { y: -38, fontSize: 38 }),
    toggleAd: videoToggle({ y: -88 }),
    ok: captionButton('领取', { colour: 'green', width: 220, y: -162 }),
  }),
});

/** Offers a key for a video, in the levels that the online setting `startGift8VideoAD` lists. */
export class StartGift8 extends VideoGift.on(parts) {
  /** Shows the banner and connects the buttons. */
  override onLoad(): void {
    AdUtils.instance.showBanner();
    springUp(this.container);
    this.closeLater(this.close);
    this.toggleAd.on('toggle', () => this.updateBtnLabelString());
    onAudibleClick(this.ok, () => this.onClickBtnOK());
    onAudibleClick(this.close, () => this.onClickBtnClose());
  }
  /** Stores nothing: the gift is the same in every level. */
  setLevelIndex(): void {}

  /** Writes on the main button what it does: take the key, or close the dialog. */
  updateBtnLabelString(): void {
    this.ok.text = wantsVideo(this.toggleAd) ? '领取' : '关闭';
  }
  /** Shows the video for the key, or closes the dialog if the toggle is unticked. */
  onClickBtnOK(): void {
    this.confirm(this.toggleAd, {
      keys: 1,
      show: AdUtils.instance.showVideoStartGift8,
      notWatched: () => Toast.show('观看完视频才会有奖励哦', 2.3),
    });
  }
  /** Leaves without the key. */
  onClickBtnClose(): void {
    this.node.destroy();
  }
}
