import { label, scene } from '#engine/scene';
import { ShareUtil } from '#services/shareUtil';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { captionButton, Dialog, onAudibleClick, sheet } from './dialog';
import { answers } from './friends';
import { openHints } from './hints';

/** What the help costs: a virtual key, or a word to friends. */
export const Type = { Key: 'HelpByKey', Share: 'HelpByShare' } as const;
type HelpType = (typeof Type)[keyof typeof Type];

const forms: Readonly<Record<HelpType, { readonly text: string; readonly call: string }>> = {
  HelpByKey: { text: '这关太难了?\n使用钥匙获得一个提示?', call: '使用' },
  HelpByShare: { text: '这关太难了?\n分享到不同群求助吧!', call: '分享' },
};

const help = scene({
  container: sheet('dialog.help', 370, {
    text: label('', { y: 46, fontSize: 34 }),
    call: captionButton('', { look: 'green', y: -84 }),
  }),
});

/** Offers a hint to players who are stuck. */
export class LevelHelp extends Dialog.on(help) {
  levelIndex = 0;
  #helpType: HelpType = Type.Share;

  get helpType(): HelpType {
    return this.#helpType;
  }
  set helpType(type: HelpType) {
    this.#helpType = type;
    this.text.text = forms[type].text;
    this.call.text = forms[type].call;
  }

  override onLoad(): void {
    this.helpType = this.#helpType;
    onAudibleClick(this.call, () => {
      if (this.helpType === Type.Key) this.#useKey();
      else ShareUtil.share('default', this.levelIndex, answers(openHints));
    });
    onAudibleClick(this.close, () => this.node.destroy());
  }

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
