import { label, picture, scene } from '#engine/scene';
import { Dialog, onAudibleClick, sheet, springUp } from '#level/overlays/dialog';

const parts = scene({
  container: sheet('findEasterEggImage.title', 440, {
    egg: picture('egg', { y: 62 }),
    content: label('发现了一个彩蛋， 前往主界面查看吧！', { y: -112, fontSize: 34, lineHeight: 48, maxWidth: 290 }),
  }),
});

/** Tells the player that an easter egg was found, and where to look for it. */
export class FindEasterEgg extends Dialog.on(parts) {
  override onLoad(): void {
    onAudibleClick(this.close, () => this.onClickButtonClose());
    springUp(this.container);
  }
  /** Handles the close button. */
  onClickButtonClose(): void {
    this.node.destroy();
  }
}
