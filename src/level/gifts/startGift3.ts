/** The tap race: quick taps open a gift, whose keys then cost a video. */
import { forever, inTurn, scaleTo, turnBy } from '#engine/actions';
import type { Point } from '#engine/geometry';
import type { Node } from '#engine/node';
import { button, curtain, label, layer, picture, scene } from '#engine/scene';
import { hosts } from '#hosts/hosts';
import { AdUtils } from '#services/adUtils';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { Toast } from '#shell/toast';
import { captionButton, onAudibleClick, paper, springUp } from '../overlays/dialog';
import { videoToggle, wantsVideo } from '../overlays/videoToggle';
import { startGift3ShowedLevels } from './dueGifts';
import { VideoGift } from './videoGift';

/** The shares of the bar: at the start, for each tap, lost in each second, and from where on the gift opens. */
const race = { start: 0.2, tap: 0.15, lostPerSecond: 0.12, open: 0.88 };

/** Where the two buttons of the reward page lie. */
const upper = { x: 0, y: -150 };
const lower = { x: 0, y: -240 };

const giveUp = (place: Point) => captionButton('毅然放弃〉', { colour: 'white', scale: 0.8, ...place });

const parts = scene({
  container: layer({
    touchEventPropagationStopper: curtain(),
    background: { ...paper(650), place: { y: -15 } },
    light1: picture('gifts.rays', { y: 126 }),
    light2: picture('gifts.rays', { y: 126, rotation: 15, opacity: 130 }),
    showerLayer: layer({
      titleOpen: picture('titleOpen', { y: 302 }),
      gift: button('gifts.pack', { y: 126 }),
      hand: picture('hand', { x: 64, y: 50 }),
      track: picture('track', { y: -38 }),
      progressBar: picture('bar', { y: -38, fill: 'right', share: race.start }),
      tipsLabel: label('点击越快，奖励越多', { y: -86, fontSize: 28 }),
    }),
    receiverLayer: layer(
      {
        titleReceive: picture('titleReceive', { y: 302 }),
        key: picture('gifts.key', { y: 126 }),
        prize: label('', { y: -28, fontSize: 38 }),
        toggleAd: videoToggle({ y: -74 }),
        okNode: captionButton('确定', { colour: 'green', width: 220 }),
      },
      { active: false },
    ),
    closeForNormal: giveUp(upper),
    closeForEasyClickAd: giveUp(lower),
  }),
});

/** Offers keys for quick taps and a video, once in each level that the online setting `startGift3VideoAD` lists. */
export class StartGift3 extends VideoGift.on(parts) {
  /** Whether the gift has been tapped open. */
  isOpen = false;
  /** Where the confirm button lies while `easyClickAd` is off. */
  okPosForNormal = lower;
  /** Where the confirm button lies while `easyClickAd` is on. */
  okPosForEasyClickAd = upper;
  #easyClickAd = false;

  /** Whether the confirm button and the button that gives up change places. Default: false. */
  get easyClickAd(): boolean {
    return this.#easyClickAd;
  }
  set easyClickAd(on: boolean) {
    this.close.active = false;
    this.#easyClickAd = on;
    this.close.active = !this.isOpen;
    this.okNode.position = on ? this.okPosForEasyClickAd : this.okPosForNormal;
  }
  /** The button that gives up: there is one for each value of `easyClickAd`. */
  get close(): Node {
    return this.easyClickAd ? this.closeForEasyClickAd : this.closeForNormal;
  }

  /** Connects the buttons and starts the motions. */
  override onLoad(): void {
    springUp(this.container);
    for (const light of [this.light1, this.light2]) light.run(forever(turnBy(360, 2.2)));
    this.hand.run(forever(inTurn(scaleTo(1, 0.2), scaleTo(1.1, 0.2))));
    this.closeForEasyClickAd.active = false;
    onAudibleClick(this.gift, () => this.onClickOpen());
    onAudibleClick(this.okNode, () => this.onClickReceiver());
    for (const close of [this.closeForNormal, this.closeForEasyClickAd])
      onAudibleClick(close, () => this.onClickClose());
    this.toggleAd.on('toggle', () => this.updateBtnLabelString());
  }
  /** Hides the banner: a quick tap that misses the gift shall not hit an ad. */
  override onEnable(): void {
    AdUtils.instance.hideBanner();
  }
  /** Brings the banner back. */
  override onDisable(): void {
    showBanner();
  }
  /** Remembers that the level has offered the gift, and arranges the buttons. Called right after the gift is added. */
  setLevelIndex(level: number): void {
    startGift3ShowedLevels.push(level);
    this.easyClickAd = level >= OnlineConfig.Instance.startGift3VideoAD.levelStartEasyClickAd;
  }
  /** Lets the bar sink until the gift is open. */
  override update(seconds: number): void {
    if (!this.isOpen) this.progressBar.share = Math.max(0, this.progressBar.share - race.lostPerSecond * seconds);
  }

  /** Counts a tap on the gift. */
  onClickOpen(): void {
    if (this.isOpen) return;
    this.progressBar.share = Math.min(1, this.progressBar.share + race.tap);
    this.gift.runAs('pop', inTurn(scaleTo(1.15, 0.05), scaleTo(1, 0.1)));
    this.isOpen = this.progressBar.share >= race.open;
    if (this.isOpen) this.showReceiverLayer();
  }
  /** Shows the keys and what they cost. */
  showReceiverLayer(): void {
    showBanner();
    this.showerLayer.active = false;
    this.receiverLayer.active = true;
    this.prize.text = `${ProductConfig.PropTipsCardName} x${OnlineConfig.Instance.startGift3VideoAD.rewardTipsCard}`;
    this.closeLater(this.close);
  }
  /** Writes on the confirm button what it does: show the video, or close the dialog. */
  updateBtnLabelString(): void {
    this.okNode.text = wantsVideo(this.toggleAd) ? '确定' : '关闭';
  }
  /** Shows the video for the keys, or closes the dialog if the toggle is unticked. */
  onClickReceiver(): void {
    const { rewardTipsCard, notPlayed } = OnlineConfig.Instance.startGift3VideoAD;
    this.confirm(this.toggleAd, {
      keys: rewardTipsCard,
      show: AdUtils.instance.showVideoStartGift3,
      notWatched: () => Toast.show(notPlayed),
    });
  }
  /** Leaves without the keys. */
  onClickClose(): void {
    this.node.destroy();
  }
}

/** Shows the banner, except on the short-video hosts. */
function showBanner(): void {
  if (!hosts.douyin) AdUtils.instance.showBanner();
}
