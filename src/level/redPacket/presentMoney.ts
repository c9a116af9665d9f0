/** The dialog of the cash red packet. */
import { Button } from '#engine/button';
import { engine } from '#engine/engine';
import { row } from '#engine/layout';
import { loadPrefab } from '#engine/loader';
import { label, picture, scene } from '#engine/scene';
import { hosts } from '#hosts/hosts';
import {
  getLastAutoShowInfoAccordingToGameConfig,
  getProgressNextTimeShowAccordingToGameConfig,
  getSumWithPresentMoneyReceivedAccordingToGameConfig,
  getWithdrawCashDateTimeRemainNowAccordingToGameConfig,
  lastQuantity,
  nextQuantity,
} from '#services/presentMoney';
import { Modal } from '#shell/modal';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import type { PresentMoney as SavedPackets } from '#shell/saved/presentMoney';
import { captionButton, onAudibleClick, sheet, springUp, WaitingDialog } from '../overlays/dialog';
import { startGiftNodeLocalZOrder } from '../overlays/loadOverlays';
import { earnPacket } from './earnPacket';
import { expires, updateWithdrawCashDateTimeRemain } from './expiry';
import { PresentMoneyButton } from './presentMoneyButton';
import { withdraw } from './withdraw';

/** The z of the button in its level: a tenth of the dialog's, so that it lies behind all dialogs. */
const BUTTON_Z = Math.floor(startGiftNodeLocalZOrder / 10);
/** The distance between the middles of two of the top bar's extra buttons, in units. */
const BUTTON_GAP = 87;
const RED = 0xe02a2a;

const parts = scene({
  container: sheet('title', 720, {
    packet: picture('packet', { y: 132 }),
    achieveTitle: label('', { y: 228, fontSize: 30 }),
    achieve_quantity: label('', { y: 170, fontSize: 72, tint: RED }),
    yuan: label('元', { y: 162, fontSize: 34, tint: RED }),
    achieveWay: label('', { y: -48, fontSize: 25 }),
    balance: picture('balance', { y: -124 }),
    remaining: label('', { x: -84, y: -107, fontSize: 31 }),
    accumulateWithdrawCash: label('', { x: -84, y: -143, fontSize: 23 }),
    withdraw: captionButton('去提现 >', { x: 108, y: -124, width: 180, scale: 0.84 }),
    withdrawCashDateTimeRemain: label('', { y: -196, fontSize: 21 }),
    /** The button that receives the packet or, under the balance, closes the dialog. */
    closeTitle: captionButton('领取', { colour: 'green', width: 220, y: -268 }),
  }),
});

/**
 * Offers a packet of cash at some levels of the main order, or shows the player's balance. The game only counts the
 * money and never pays it: whoever switches the red packet on must.
 */
export class PresentMoney extends WaitingDialog.on(parts) {
  /** Whether the dialog offers a packet; if false, it shows the balance. */
  isAutoShow = true;
  /** Whether a packet was offered and not yet received. */
  #isOffered = false;
  #stopCountdown = () => {};

  /** Connects the buttons. */
  override onLoad(): void {
    onAudibleClick(this.closeTitle, () => this.onClickReceived());
    onAudibleClick(this.withdraw, () => this.onClickWithdrawCash());
    onAudibleClick(this.close, () => this.onClickClose());
  }

  /**
   * Stores the level's number, offers a packet if this is the level's first play, and counts the play. Adds the button
   * that opens the balance in the levels that the online settings list.
   */
  override setLevelIndex(level: number): void {
    super.setLevelIndex(level);
    const { getRecordLevelStateByIndex, addRecordLevelStateForPlay } = GameConfig.Instance;
    if (!getRecordLevelStateByIndex(level)?.playFrequency) this.attemptShowAccordingToGameConfig(true);
    addRecordLevelStateForPlay(level);
    if (hasBalance() && OnlineConfig.Instance.presentMoney.showInEachBigLevel.includes(level)) this.#addButton();
  }

  /** Lets the dialog spring up. */
  opened(): void {
    springUp(this.container);
  }
  /** Ends the countdown. */
  override onDisable(): void {
    this.#stopCountdown();
  }

  /**
   * Opens the dialog, or hides it if there is nothing to show.
   * @param isAutoShow True to offer a packet, if the highest open level brings one; false to show the balance.
   */
  attemptShowAccordingToGameConfig(isAutoShow: boolean): void {
    this.isAutoShow = isAutoShow;
    const record = GameConfig.Instance.getPresentMoney();
    const scheduled = getLastAutoShowInfoAccordingToGameConfig(!isAutoShow);
    const isDue = scheduled?.nextShow === 0 && nextQuantity() !== undefined;
    this.node.active = hasBalance() && (!isAutoShow || isDue);
    if (!this.node.active || !record || !scheduled) return;
    this.#isOffered ||= isAutoShow;
    this.#write(record, scheduled.nextShow);
    this.#showExpiry(record);
  }

  /** Handles the green button: lets the player earn the packet on offer, or closes the balance. */
  onClickReceived(): void {
    if (!this.isAutoShow) this.shut();
    else earnPacket(this.guard((source) => this.#receive(source)));
  }

  /** Handles the close button. Where the host can ask, it does so before the player leaves a packet behind. */
  onClickClose(): void {
    if (this.isAutoShow && hosts.weChat?.confirm)
      Modal.showPrimordial('', '退出无法领取现金哦', { click: this.guard(this.shut) }, { show: true });
    else this.shut();
  }

  /** Handles "去提现". */
  onClickWithdrawCash(): void {
    withdraw();
  }

  #addButton(): void {
    loadPrefab(
      'common/PresentMoney/PresentMoneyButton',
      this.guard((root) => {
        const button = root?.get(PresentMoneyButton);
        if (!root || !button) return;
        // In some levels the top bar has a button for a key in this place.
        if (OnlineConfig.Instance.leveltopbarButtonShow.addTipsCardInGame.includes(this.level)) root.x = -BUTTON_GAP;
        this.node.parent?.add(root, { z: BUTTON_Z });
        const progress = getProgressNextTimeShowAccordingToGameConfig();
        if (progress) button.showProgress(progress);
        onAudibleClick(button.face, () => {
          this.attemptShowAccordingToGameConfig(false);
          // The balance may have expired in this level.
          root.active = this.node.active;
        });
      }),
    );
  }

  /** Adds the packet on offer to the balance, once, and shows that. */
  #receive(source?: 'adVideo' | 'share'): void {
    if (!this.#isOffered) return;
    this.#isOffered = false;
    if (source) GameConfig.Instance.addTodayRewardGetFrequency(source, 'presentMoney');
    GameConfig.Instance.addPresentMoneyQuantityReceivedIndex();
    this.attemptShowAccordingToGameConfig(false);
    // The second tap of a double tap would close the balance unseen.
    const button = this.closeTitle.get(Button) as Button;
    button.enabled = false;
    const enable = () => {
      button.enabled = true;
    };
    // `after` would stand still while the dialog of the keys pauses the game.
    engine.later(0.4, this.guard(enable));
  }

  #write({ minWithdrawCash }: SavedPackets, levelsToNext: number): void {
    const { isAutoShow, achieve_quantity, yuan } = this;
    const next = nextQuantity();
    const promise = next === undefined ? '' : OnlineConfig.Instance.presentMoney.achieveWay;
    this.achieveTitle.text = isAutoShow ? '恭喜获得' : '最近获赠';
    achieve_quantity.text = String(isAutoShow ? next : lastQuantity());
    row([achieve_quantity, yuan], 6);
    this.achieveWay.text = isAutoShow ? '' : promise.replace('%d', String(levelsToNext));
    this.remaining.text = `余额${getSumWithPresentMoneyReceivedAccordingToGameConfig().toFixed(2)}元`;
    this.accumulateWithdrawCash.text = `累计${minWithdrawCash}元可提现`;
    this.closeTitle.text = isAutoShow ? '领取' : '知道了';
  }

  #showExpiry(record: SavedPackets): void {
    const line = this.withdrawCashDateTimeRemain;
    line.active = expires(record) && GameConfig.Instance.getLastLevel() >= record.withdrawCashDurationShowSmallLevel;
    if (!expires(record)) return;
    getWithdrawCashDateTimeRemainNowAccordingToGameConfig(
      this.guard((left, isFinal) => {
        this.#stopCountdown();
        if (this.node.active) this.#stopCountdown = updateWithdrawCashDateTimeRemain(this, line, left, isFinal);
      }),
    );
  }
}

/** Whether the dialog can show the player's balance: there is a record with packets, and it has not expired. */
function hasBalance(): boolean {
  const record = GameConfig.Instance.getPresentMoney();
  const isOver = record && expires(record) && record.changedEnergy;
  return !isOver && getLastAutoShowInfoAccordingToGameConfig() !== undefined;
}
