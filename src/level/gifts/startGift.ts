/** The gift pack that opens after a share to a chat group. */
import { button, label, layer, picture, scene } from '#engine/scene';
import { GameConfig } from '#shell/saved/gameConfig';
import { captionButton, onAudibleClick, springUp } from '../overlays/dialog';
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

/** The rows for the values 0 and 1 of the online setting `increase`. The second promises money that no gift holds. */
const rows = [
  {
    ...everyRow,
    content: `恭喜你获得一次拆开${KEY}礼包的机会`,
    delay_show_level: 5,
    button_title: '邀请群友\n打开礼包',
    failed_tips: '分享失败,您不能拆开礼包',
    not_qun_tips: '邀请失败,您不能拆开礼包',
    same_qun_tips: '频繁分享到同一个群，影响不好哦',
  },
  {
    ...everyRow,
    content: `随机抽取100元现金、30元话费或${KEY},每天送出3000元奖金`,
    delay_show_level: 5,
    button_title: '分享到群\n打开礼包',
    failed_tips: '分享失败,分享到群才能打开礼包',
    not_qun_tips: '分享失败,分享到群才能打开礼包',
    same_qun_tips: '同一个群一天限分享一次\n请分享到不同群',
  },
] as const;

const parts = scene({
  container: giftSheet('startImage.gift.background', 'startImage.gift.congratulate', {
    shower: layer({
      pack: picture('gifts.pack', { y: 126, life: 'breathe' }),
      showContent: giftText(27),
      share: button('startImage.gift.button', { y: -136 }, { title: label('', onGreen(32)) }),
      giveUp: captionButton('毅然放弃', { colour: 'white', y: -240, scale: 0.8 }),
    }),
    receiver: layer(
      {
        key: picture('gifts.key', { y: 126 }),
        receiveContent: giftText(42),
        receive: button('startImage.gift.button', { y: -150 }, { receiveTitle: label('领取', onGreen(46)) }),
      },
      { active: false },
    ),
  }),
});

/** Offers a gift pack for a share. The page `shower` makes the offer; the page `receiver` hands over the keys. */
export class StartGift extends ShareGift.on(parts) {
  /** Sent on `gameEvents` when the gift is shown. */
  static readonly EventShow = 'StartGiftShow';
  /** The texts and numbers of this run. Undefined until the first gift is loaded. */
  static encourageShareGiftOnMarket: ShareGiftSettings | undefined;

  /** Chooses the texts and numbers of this run, unless that is done. */
  static initEncourageShareGiftOnMarket(): ShareGiftSettings {
    StartGift.encourageShareGiftOnMarket ??= settingsFrom(rows);
    return StartGift.encourageShareGiftOnMarket;
  }

  readonly gift: ShareGiftKind = {
    settings: StartGift.initEncourageShareGiftOnMarket(),
    tag: 'start_gift',
    event: StartGift.EventShow,
    isDone: GameConfig.Instance.isStartGiftShowed,
    setDone: GameConfig.Instance.setStartGiftWasShowed,
    getShares: GameConfig.Instance.getStartGiftShareFrequency,
    addShare: GameConfig.Instance.addStartGiftShareFrequency,
  };

  /** Connects the buttons. */
  override onLoad(): void {
    onAudibleClick(this.share, () => this.onClickGiftShare());
    onAudibleClick(this.receive, () => this.onClickGiftReceive());
    onAudibleClick(this.giveUp, () => this.onClickGiftClose());
  }

  isFarEnough(): boolean {
    return this.level >= this.gift.settings.delay_show_level;
  }
  write(): void {
    const { content, button_title } = this.gift.settings;
    this.showContent.text = content;
    this.title.text = button_title;
    this.receiveContent.text = `${KEY} X${this.tipsCards}`;
    springUp(this.container);
  }
  earned(): void {
    this.shower.active = false;
    this.receiver.active = true;
  }

  /** Lets the player share the game, to open the pack. */
  onClickGiftShare(): void {
    this.shareForGift();
  }
  /** Takes the keys out of the pack. */
  onClickGiftReceive(): void {
    this.take();
  }
  /** Refuses the pack, which never comes back. */
  onClickGiftClose(): void {
    this.dismiss();
  }
}
