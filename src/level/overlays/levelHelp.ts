/** The dialog that a level opens with `addLevelHelp`. */
import { label, scene } from '#engine/scene';
import { ShareUtil } from '#services/shareUtil';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { captionButton, Dialog, onAudibleClick, sheet } from './dialog';
import { openHints } from './hints';
import { shareCallbacks } from './shareForHelp';

/** The two ways to pay for the help: with a virtual key, or with a share. */
export const Type = { Key: 'HelpByKey', Share: 'HelpByShare' } as const;
type HelpType = (typeof Type)[keyof typeof Type];

/** The texts of each form, and the keys of its two pictures. */
const forms = {
  HelpByKey: { text: '这关太难了?\n使用钥匙获得一个提示?', call: '使用', bg: 'useKeyBg', close: 'closeKeyBtn' },
  HelpByShare: { text: '这关太难了?\n分享到不同群求助吧!', call: '分享', bg: 'useShareBg', close: 'closeShareBtn' },
} as const;

const help = scene({
  container: sheet('dialog.help', 370, {
    text: label('', { y: 46, fontSize: 34 }),
    call: captionButton('', { colour: 'green', y: -84 }),
  }),
});

/** Offers a hint for a virtual key if the player has one, and for a share if not. */
export class LevelHelp extends Dialog.on(help) {
  /** The number of the dialog's level. */
  levelIndex = 0;
  #helpType: HelpType = Type.Share;

  /** The payment that the dialog asks for. Setting it changes the texts and the pictures. */
  get helpType(): HelpType {
    return this.#helpType;
  }
  set helpType(type: HelpType) {
    this.#helpType = type;
    this.text.text = forms[type].text;
    this.call.text = forms[type].call;
    this.switchLoadContainerNetWorkTexture(type);
  }

  /** Loads and shows the paper and the close button of a payment. */
  switchLoadContainerNetWorkTexture(type: HelpType): void {
    const { bg, close } = forms[type];
    const address = (key: string) => this.addressOf(`levelHelpImage.${key}`);
    this.setNetWorkTexture2DForContainer(type, address(bg), address(close));
  }
  /** Shows these pictures as the paper and the close button, if the dialog asks for this payment. */
  setNetWorkTexture2DForContainer(type: HelpType, bg: string | undefined, close: string | undefined): void {
    if (type !== this.helpType) return;
    this.setNetWorkTexture2D(bg, this.background);
    this.setNetWorkTexture2D(close, this.close);
  }

  /** Writes the texts and connects the buttons. */
  override onLoad(): void {
    this.helpType = this.#helpType;
    onAudibleClick(this.call, () => this.onClickButtonCall());
    onAudibleClick(this.close, () => this.onClickButtonClose());
  }

  /** Handles "使用" and "分享": opens the hints for a virtual key, or for a share. */
  onClickButtonCall(): void {
    if (this.helpType === Type.Key) this.#useKey();
    else ShareUtil.share('default', this.levelIndex, shareCallbacks(openHints));
  }
  /** Handles the close button. */
  onClickButtonClose(): void {
    this.node.destroy();
  }

  /** Stores the level's number and chooses the payment. Called once, right after the dialog is added. */
  setLevelIndex(level: number): void {
    this.levelIndex = level;
    if (ProductConfig.HasVirtualCoinkey && GameConfig.Instance.hasVirtualCoinkey(1)) this.helpType = Type.Key;
  }

  #useKey(): void {
    if (!GameConfig.Instance.useVirtualCoinkey(1)) return;
    openHints();
    if (!GameConfig.Instance.hasVirtualCoinkey(1)) this.helpType = Type.Share;
  }
}
