/** The treasure box that opens after a share to a chat group, once the player has dealt with the gift pack. */
import { button, label, picture, scene } from '#engine/scene';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { onAudibleClick, springUp } from '../overlays/dialog';
import {
  everyRow,
  giftSheet,
  giftText,
  KEY,
  onGreen,
  ShareGift,
  type ShareGiftKind,
  type ShareGiftSettings,
  settingsFrom,
} from './shareGift';

/** The rows for the values 0 and 1 of the online setting `increase`. The second promises vouchers that no box holds. */
const rows = [
  {
    ...everyRow,
    content: `游戏每天送出海量${KEY}\n等你领取`,
    delay_show_level: 40,
    button_title: '邀请群友打开宝箱',
    reward_tips: `恭喜，获得%d${ProductConfig.PropTipsCardUnitName}${KEY}`,
    failed_tips: '分享失败,您不能拆开宝箱',
    not_qun_tips: '邀请失败,您不能拆开宝箱',
    same_qun_tips: '频繁分享到同一个群，影响不好哦',
  },
  {
    ...everyRow,
    content: `游戏每天送出30张50元话费券\n另有海量${KEY}等你领取`,
    delay_show_level: 10,
    button_title: '分享到群打开宝箱',
    reward_tips: `恭喜，获得%d${ProductConfig.PropTipsCardUnitName}${KEY}`,
    failed_tips: '分享失败,分享到群才能打开宝箱',
    not_qun_tips: '分享失败,分享到群才能打开宝箱',
    same_qun_tips: '同一个群一天限分享一次\n请分享到不同群',
  },
] as const;
type Settings = ShareGiftSettings<(typeof rows)[number]>;

const parts = scene({
  container: giftSheet('startImage.gift2.background', 'title', {
    chest: picture('chest', { y: 126, life: 'breathe' }),
    content: giftText(27),
    button: button('startImage.gift2.button', { y: -130 }, { title: label('', onGreen(34)) }),
    close: button('startImage.gift2.close', { y: -228 }, { closeTitle: label('毅然放弃', { y: 4, fontSize: 32 }) }),
  }),
});

/** Offers a treasure box for a share, and gives its keys at once. */
export class StartGift2 extends ShareGift.on(parts) {
  /** Sent on `gameEvents` when the box is shown. */
  static readonly EventShow = 'StartGift2Show';
  /** The texts and numbers of this run. Undefined until the first box is loaded. */
  static encourageShareGiftOnMarket: Settings | undefined;

  /** Chooses the texts and numbers of this run, unless that is done. */
  static initEncourageShareGiftOnMarket(): Settings {
    StartGift2.encourageShareGiftOnMarket ??= settingsFrom(rows);
    return StartGift2.encourageShareGiftOnMarket;
  }

  readonly gift = {
    settings: StartGift2.initEncourageShareGiftOnMarket(),
    tag: 'start_gift_2',
    event: StartGift2.EventShow,
    isDone: GameConfig.Instance.isStartGift2Showed,
    setDone: GameConfig.Instance.setStartGift2WasShowed,
    getShares: GameConfig.Instance.getStartGift2ShareFrequency,
    addShare: GameConfig.Instance.addStartGift2ShareFrequency,
  } satisfies ShareGiftKind;

  /** Connects the buttons. */
  override onLoad(): void {
    onAudibleClick(this.button, () => this.onClickGift2Share());
    onAudibleClick(this.close, () => this.onClickGift2Close());
  }

  /** Whether the settings and the saved game let the box show: it waits until the gift pack is taken or refused. */
  override isOpen(): boolean {
    return super.isOpen() && GameConfig.Instance.isStartGiftShowed();
  }
  isFarEnough(): boolean {
    return this.level < 1 || this.level >= this.gift.settings.delay_show_level;
  }
  write(): void {
    const { content, button_title } = this.gift.settings;
    this.content.text = content;
    this.title.text = button_title;
    springUp(this.container);
  }
  earned(): void {
    if (this.take()) Toast.show(this.gift.settings.reward_tips.replace('%d', String(this.tipsCards)), 2.3);
  }

  /** Lets the player share the game, to open the box. */
  onClickGift2Share(): void {
    this.shareForGift();
  }
  /** Refuses the box, which never comes back. */
  onClickGift2Close(): void {
    this.dismiss();
  }
}
