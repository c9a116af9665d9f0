/** The panel in which players exchange codes for wives. */
import { onClick } from '#engine/button';
import { label, picture, scene, textBox } from '#engine/scene';
import { captionButton, Dialog, onAudibleClick, sheet, springUp } from '#level/overlays/dialog';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { AudioManager } from '#shell/audioManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { growPanel } from '../eggs/hiding';
import { wiveByEasterEggPrefab } from '../eggs/wiveByEasterEggPrefab';

/** The wives that codes were made for, by id. The panel gives the last three. */
export const LevelExchangeStyle = {
  WifeItem: {
    ID: { Level: 13, StartScene: 30, LevelOrder20_1: 54, LevelOrder20_2: 55, LevelOrder22_1: 56 },
  },
} as const;

const { ID } = LevelExchangeStyle.WifeItem;

/** What each code gives, in the order of the setting `wifesPassword`, and the level order that must be open for it. */
const offers = [
  { wife: ID.LevelOrder20_1, order: 20 },
  { wife: ID.LevelOrder20_2, order: 20 },
  { wife: ID.LevelOrder22_1, order: 22 },
];

const parts = scene({
  container: sheet('levelExchangeImage.title', 440, {
    hint: label('请在下方输入兑换码', { y: 118, fontSize: 34 }),
    box: picture(
      'box',
      { y: 28 },
      { editBox: textBox({ width: 350, height: 84, placeholder: '输入兑换码', maxLength: 20, fontSize: 36 }) },
    ),
    CE: captionButton('取消', { x: -98, y: -108 }),
    OK: captionButton('确定', { colour: 'green', x: 98, y: -108 }),
  }),
});

/** Exchanges codes for wives. The codes are online settings that everybody can read: they guard nothing of value. */
export class LevelExchange extends Dialog.on(parts) {
  /** The bits of `GameConfig.isLevelExchanged`. */
  static readonly Item = {
    TipsCardAdditionalByEasterEgg: 2,
    WifeAdditionalByEasterEgg: 4,
    WifeAdditionalByStartSceneEasterEgg: 8,
  } as const;
  static readonly WifeItem = LevelExchangeStyle.WifeItem;

  /** Whether the start scene has a button for the panel. */
  static shouldShowInStartScene(_onMarket = true): boolean {
    return false;
  }
  /** Whether the levels have a button for the panel. */
  static shouldShowInLevel(): boolean {
    return false;
  }

  override onLoad(): void {
    onClick(this.OK, () => this.onClickButtonOK());
    onClick(this.CE, () => this.onClickButtonCE());
    onAudibleClick(this.close, () => this.onClickButtonClose());
    springUp(this.container);
  }

  /** Handles "确定": offers the wife of the typed code, or says why not. */
  onClickButtonOK(): void {
    const code = this.editBox.text;
    const offer = offers[OnlineConfig.Instance.levelExchangeInStartSceneV2.wifesPassword.indexOf(code)];
    if (!code) Toast.show('请先输入兑换码');
    else if (!offer) Toast.show('兑换码错误或无法识别');
    else if (GameConfig.Instance.progress(offer.order).getLastLevel() <= 0)
      Toast.show(`未达到解锁条件，\n请先解锁${LevelOrderManager.titles[offer.order]}`);
    else if (GameConfig.Instance.isEasterEggWifeInfoIncludesID(offer.wife))
      Toast.show('您已兑换过这一只坐骑了，\n不能重复兑换');
    else wiveByEasterEggPrefab.loadPrefab(offer.wife, { onReceived: this.guard(() => this.#leaveWithWife()) });
  }
  /** Handles "取消": empties the text box, or closes the panel if it is empty. */
  onClickButtonCE(): void {
    AudioManager.Instance.playEffectWX('click');
    if (this.editBox.text) this.editBox.text = '';
    else this.node.destroy();
  }
  /** Handles the close button. */
  onClickButtonClose(): void {
    this.node.destroy();
  }

  #leaveWithWife(): void {
    growPanel()?.refreshWife();
    if (!LevelExchange.shouldShowInStartScene()) this.node.destroy();
  }
}
