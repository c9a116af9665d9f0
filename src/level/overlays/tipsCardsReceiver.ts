/** The dialog that hands over keys that the player has found. */
import { forever, turnBy } from '#engine/actions';
import { onClick } from '#engine/button';
import { engine } from '#engine/engine';
import { loadPrefab } from '#engine/loader';
import { label, picture, scene } from '#engine/scene';
import { ProductConfig } from '#shell/productConfig';
import { captionButton, Dialog, sheet } from './dialog';
import { giveKeys } from './tipCards';

/** The z of the dialog, in front of the overlays of a level. */
const Z = 32667;

const receiver = scene({
  container: sheet('title', 480, {
    light: picture('light', { y: 64 }),
    card: picture('key', { y: 64 }),
    tipsCardsReceiveCountLbl: label('', { y: -62, fontSize: 34 }),
    btn_receive: captionButton('领取', { colour: 'green', y: -138 }),
  }),
});

/** Offers found keys. "领取" takes them; the close button leaves them. */
export class TipsCardsReceiver extends Dialog.on(receiver) {
  /** The number of keys on offer. Default: 1. */
  tipsCardsReceiveCount = 1;
  /** Called after the player has taken the keys. */
  onReceived: () => void = () => {};

  /** Shows the dialog over the running scene, with `count` keys (default: 1). */
  static loadPrefab(count = 1, onReceived = () => {}): void {
    loadPrefab('common/TipsCardsReceiver/TipsCardsReceiver', (root) => {
      const popup = root?.get(TipsCardsReceiver);
      if (!root || !popup) return;
      Object.assign(popup, { tipsCardsReceiveCount: count, onReceived });
      engine.root?.add(root, { z: Z });
    });
  }

  /** Shows the number of keys and connects the buttons. */
  override onLoad(): void {
    const { tipsCardsReceiveCount: count, node } = this;
    this.tipsCardsReceiveCountLbl.text = `${ProductConfig.PropTipsCardName} × ${count}`;
    this.light.run(forever(turnBy(360, 2)));
    onClick(this.btn_receive, () => {
      giveKeys(count, 2.3);
      this.onReceived();
      node.destroy();
    });
    onClick(this.close, () => node.destroy());
  }
}
