/** The dialog that offers a hint for a share. */
import { onClick } from '#engine/button';
import { label, scene } from '#engine/scene';
import { ShareUtil } from '#services/shareUtil';
import { captionButton, sheet, springUp, WaitingDialog } from './dialog';
import { openHints } from './hints';
import { chooseText, shareCallbacks } from './shareForHelp';

const help = scene({
  container: sheet('levelHelpByShareImage.title', 470, {
    text: label('', { y: 100, fontSize: 34, maxWidth: 380 }),
    shareHelpButton: captionButton('求助群友', { colour: 'green', width: 260, y: -14 }),
    shareCloseButton: captionButton('独自闯关 >', { colour: 'white', width: 260, y: -118 }),
  }),
});

/**
 * Offers to ask friends for the answer; a rewarded share opens the hints. Each level loads it, but nothing opens it.
 */
export class LevelHelpByShare extends WaitingDialog.on(help) {
  /** Writes the text and connects the buttons. */
  override onLoad(): void {
    this.text.text = chooseText('求助群友，看你最聪明的好友能否帮助你过', '分享到群即可获取提示');
    onClick(this.close, this.shut);
    onClick(this.shareCloseButton, this.shut);
    onClick(this.shareHelpButton, () =>
      ShareUtil.share(
        'help_by_share',
        this.level,
        shareCallbacks(() => {
          openHints();
          this.shut();
        }, 1.5),
      ),
    );
  }

  /** Lets the dialog spring up. */
  opened(): void {
    springUp(this.container);
  }
}
