/** The dialog that hands over keys that the player has found. */
import { forever, turnBy } from '#engine/actions';
import { onClick } from '#engine/button';
import { label, picture, scene } from '#engine/scene';
import { ProductConfig } from '#shell/productConfig';
import { loadDialog } from '#shell/waitingSign';
import { captionButton, Dialog, sheet } from './dialog';
import { type PopupPlace, placePopup } from './popup';
import { giveKeys } from './tipCards';

const receiver = scene({
  container: sheet('title', 480, {
    light: picture('light', { y: 64 }),
    card: picture('key', { y: 64 }),
    tipsCardsReceiveCountLbl: label(`${ProductConfig.PropTipsCardName} × 1`, { y: -62, fontSize: 34 }),
    btn_receive: captionButton('领取', { colour: 'green', y: -138 }),
  }),
});

/** Where the dialog opens, and what follows from it. Everything may be left out. */
export interface ReceiverOptions extends PopupPlace {
  /** Called after the player has taken the keys. */
  readonly onReceived?: (receiver: TipsCardsReceiver) => void;
  /** Called once the dialog is in the scene. */
  readonly onAddToScene?: (receiver: TipsCardsReceiver) => void;
}

/** Offers found keys. "领取" takes them; the close button leaves them. */
export class TipsCardsReceiver extends Dialog.on(receiver) {
  /** The text that tells the number of keys, which stands for `%d`. Default: "钥匙 × %d". */
  tipsCardsReceiveCountFmt = `${ProductConfig.PropTipsCardName} × %d`;
  #count = 1;
  /** Called after the player has taken the keys. */
  onReceived: ReceiverOptions['onReceived'];

  /** The number of keys on offer. Default: 1. */
  get tipsCardsReceiveCount(): number {
    return this.#count;
  }
  set tipsCardsReceiveCount(count: number) {
    this.#count = count;
    this.tipsCardsReceiveCountLbl.text = this.tipsCardsReceiveCountFmt.replace('%d', String(count));
  }

  /** Shows the dialog, by default with one key and over the running scene. */
  static loadPrefab(options?: ReceiverOptions): void;
  static loadPrefab(count?: number, options?: ReceiverOptions): void;
  static loadPrefab(first: number | ReceiverOptions = 1, second: ReceiverOptions = {}): void {
    const [count, options] = typeof first === 'number' ? [first, second] : [1, first];
    loadDialog('common/TipsCardsReceiver/TipsCardsReceiver', (root) => {
      const popup = root?.get(TipsCardsReceiver);
      if (!root || !popup) return;
      Object.assign(popup, { tipsCardsReceiveCount: count, onReceived: options.onReceived });
      if (placePopup(root, options)) options.onAddToScene?.(popup);
    });
  }

  /** Turns the light behind the key, and connects the buttons. */
  override onLoad(): void {
    this.light.run(forever(turnBy(360, 2)));
    onClick(this.btn_receive, () => this.onClickReceive());
    onClick(this.close, () => this.onClickClose());
  }

  /** Handles "领取": gives the keys. */
  onClickReceive(): void {
    giveKeys(this.tipsCardsReceiveCount, 2.3);
    this.onReceived?.(this);
    this.node.destroy();
  }
  /** Handles the close button, which leaves the keys. */
  onClickClose(): void {
    this.node.destroy();
  }
}
