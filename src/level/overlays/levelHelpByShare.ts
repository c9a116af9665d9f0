import { onClick } from '#engine/button';
import { label, scene } from '#engine/scene';
import { ShareUtil } from '#services/shareUtil';
import { captionButton, sheet, springUp, WaitingDialog } from './dialog';
import { answers, chosen } from './friends';
import { openHints } from './hints';

const help = scene({
  container: sheet('levelHelpByShareImage.title', 470, {
    text: label('', { y: 100, fontSize: 34, maxWidth: 380 }),
    shareHelpButton: captionButton('求助群友', { look: 'green', width: 260, y: -14 }),
    shareCloseButton: captionButton('独自闯关 >', { look: 'white', width: 260, y: -118 }),
  }),
});

/** Asks friends whether they know the answer. Nobody opens it yet. */
export class LevelHelpByShare extends WaitingDialog.on(help) {
  override onLoad(): void {
    this.text.text = chosen('求助群友，看你最聪明的好友能否帮助你过', '分享到群即可获取提示');
    onClick(this.close, this.shut);
    onClick(this.shareCloseButton, this.shut);
    onClick(this.shareHelpButton, () =>
      ShareUtil.share(
        'help_by_share',
        this.level,
        answers(() => {
          openHints();
          this.shut();
        }, 1.5),
      ),
    );
  }

  opened(): void {
    springUp(this.container);
  }
}
