/** The dialog that offers a hint for a share. */
import { onClick } from '#engine/button';
import { gameEvents } from '#engine/events';
import { label, scene } from '#engine/scene';
import { ShareUtil } from '#services/shareUtil';
import { OnlineConfig } from '#shell/onlineConfig';
import { fitText } from '../scene/lineBreaks';
import { captionButton, sheet, springUp, WaitingDialog } from './dialog';
import { openHints } from './hints';
import { isSharePaused } from './rewardedShare';
import { initEncourageShareButtonOnMarket, shareCallbacks } from './shareForHelp';

const help = scene({
  container: sheet('levelHelpByShareImage.title', 470, {
    text: label('', { y: 100 }),
    shareHelpButton: captionButton('求助群友', { colour: 'green', width: 260, y: -14 }),
    shareCloseButton: captionButton('独自闯关 >', { colour: 'white', width: 260, y: -118 }),
  }),
});

/**
 * Offers to ask friends for the answer; a rewarded share opens the hints. Each level loads it, but nothing opens it.
 */
export class LevelHelpByShare extends WaitingDialog.on(help) {
  /** Writes the offer and connects the buttons. */
  override onLoad(): void {
    this.onUpdateEncourageShareButton();
    gameEvents.on(OnlineConfig.Event.Update, () => this.onUpdateEncourageShareButton(), this);
    for (const button of [this.close, this.shareCloseButton]) onClick(button, () => this.onClickCloseButton());
    onClick(this.shareHelpButton, () => this.onClickShareButton());
  }

  /** Writes the offer that the online settings choose. */
  onUpdateEncourageShareButton(): void {
    // Small enough to break at the comma.
    fitText(this.text, initEncourageShareButtonOnMarket().content, 400, 100, 28);
  }

  /** Handles "独自闯关" and the close button. */
  onClickCloseButton(): void {
    this.shut();
  }
  /** Handles "求助群友": shares the level. If shares are rewarded, the hints then open. */
  onClickShareButton(): void {
    const texts = initEncourageShareButtonOnMarket();
    if (isSharePaused(texts)) return;
    const reward = this.guard(() => {
      openHints();
      this.shut();
    });
    const tips = OnlineConfig.Instance.increase
      ? { ...texts, not_qun_tips: '<color=red>分享到群</color>才可以获取答案' }
      : texts;
    ShareUtil.share('help_by_share', this.level, shareCallbacks(reward, { seconds: 2.5, failSeconds: 1.5 }, tips));
  }

  /** Lets the dialog spring up. */
  opened(): void {
    springUp(this.container);
  }
}
