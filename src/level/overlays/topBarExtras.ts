/** The top bar's extra buttons: those that appear after losses, in some levels or only in a host. */
import { onClick } from '#engine/button';
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { findPrefab } from '#engine/loader';
import { log } from '#engine/log';
import { hosts } from '#hosts/hosts';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { AdUtils } from '#services/adUtils';
import { VideoRecorderButton } from '#services/videoRecorderButton';
import { offerMoreGames } from '#services/widgets/moreGames';
import { ActionScale } from '#shell/actionScale';
import { AudioManager } from '#shell/audioManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { CaptionButton } from '../scene/buttons';
import { Dialog, onAudibleClick } from './dialog';
import { openHints } from './hints';
import { clickShare } from './shareForHelp';
import { giveKeys } from './tipCards';
import { bar } from './topBarParts';

/** The top bar with its extra buttons at work. `LevelTopBar` adds all others. */
export abstract class TopBarExtras extends Dialog.on(bar) {
  #virtualKeys = 0;

  /** The number of virtual keys on the badge of the hints button, which shows where the game has such keys. */
  get virtualCoinkeyCount(): number {
    return this.#virtualKeys;
  }
  set virtualCoinkeyCount(count: number) {
    this.#virtualKeys = count;
    this.tipsVirtualCoinkeyLabel.text = `x${count}`;
  }

  /** Connects the extra buttons, and hides those that need a host where there is none. */
  override onLoad(): void {
    const { addTipsCardButton, addTipsCardButton2, shareButton } = this;
    // The level starts the recording, once its pictures are there.
    this.recorder.attach(VideoRecorderButton, { kind: 'VideoRecorderButton', recordOnLoad: false });
    addTipsCardButton.attach(ActionScale, { kind: 'ActionScale' });
    shareButton.active = hosts.weChat?.share !== undefined;

    onAudibleClick(shareButton, () => this.onClickSharcForResult());
    onClick(this.tipsButton, () => this.onClickTips());
    for (const button of [addTipsCardButton, addTipsCardButton2])
      onClick(button, () => this.onClickAddTipsCardFromVideo());
    onAudibleClick(this.exchange, () => this.onClickExchange());
    onAudibleClick(this.exchangeInStartScene, () => this.onClickExchangeInStartScene());
    if (ProductConfig.WXEnableDebug) this.#addTestButton();
    if (ProductConfig.HasVirtualCoinkey) this.#countVirtualKeys();
  }

  /** Handles "提示": opens the hints for a virtual key, or for a video where the player has none. */
  onClickTips(): void {
    if (ProductConfig.HasVirtualCoinkey && GameConfig.Instance.useVirtualCoinkey(1)) {
      AudioManager.Instance.playEffectWX('click');
      openHints();
      return;
    }
    AdUtils.instance.showVideoLevelTopbarTips(
      this.guard((watched) => {
        if (!watched) {
          Toast.show('观看完视频才会有提示哦', 2.3);
          return;
        }
        openHints();
        this.scheduleTipsButtonWaitForUse();
      }),
    );
  }
  /** Writes on "提示" how long its next video has to be waited for: not at all. */
  scheduleTipsButtonWaitForUse(): void {
    this.tipsVideoADUsePeriodLabel.text = '';
  }
  /** Handles "加提示卡": gives a key for a video. */
  onClickAddTipsCardFromVideo(): void {
    AdUtils.instance.showVideoLevelTipscards((watched) => {
      if (!watched) {
        Toast.show('观看完视频才会有奖励哦', 2);
        return;
      }
      giveKeys(1, 2, '获得');
      const cards = findPrefab('levels/LevelTipsCards');
      cards?.canShowVideoAdWhenClickGetTipsCard(true);
      cards?.scheduleGetTipsCardVideoAdButtonWaitForUse();
    });
  }
  /** Handles "群友助攻": asks friends for help with a screenshot of the level. */
  onClickSharcForResult(): void {
    clickShare('level_topbar_share', this);
  }
  /** Does nothing: codes are exchanged on the start scene. */
  onClickExchange(): void {}
  /** Does nothing: the start scene has a button of its own. */
  onClickExchangeInStartScene(): void {}
  /** Handles the developers' button: gives a virtual key, or opens the hints where there are no such keys. */
  test_onClickAddVirtualCoinkey_(): void {
    if (ProductConfig.HasVirtualCoinkey) GameConfig.Instance.addVirtualCoinkey(1);
    else openHints();
  }

  /** Shows the extra buttons that the online settings want in level number `level`. */
  protected offerExtras(level: number): void {
    const { moreGameAfterLevel } = OnlineConfig.Instance.leveltopbarButtonShow;
    if (moreGameAfterLevel !== 0 && level >= moreGameAfterLevel) offerMoreGames(this.moreGameButton);
    this.#offerKey(level);
  }
  /** Shows a button that earns a key, in the levels that the online setting `addTipsCardInGame` lists. */
  #offerKey(level: number): void {
    const order = LevelOrderManager.getCurrentStartType();
    const { addTipsCardInGame } = OnlineConfig.Instance.order(order).leveltopbarButtonShow;
    if (!OnlineConfig.isOnMarket || !addTipsCardInGame.includes(level)) return;
    const variant = Math.floor(4 * engine.random());
    this.addTipsCardButton2.show(this.addressOf(`levelTopbarImage.addTipsCardInGameArr.${variant}`));
    this.addTipsCardButton2.active = true;
  }

  #addTestButton(): void {
    log.info('测试模式:开启', this.node.name);
    const button = new CaptionButton(this, '测试 加提示', { colour: 'white' });
    this.extras.add(Object.assign(button, { x: -190, y: 80, scale: 0.6 }));
    onClick(button, () => this.test_onClickAddVirtualCoinkey_());
  }
  #countVirtualKeys(): void {
    this.tipsButtonKeySuperscript.active = true;
    this.virtualCoinkeyCount = GameConfig.Instance.getVirtualCoinkey();
    const count = (keys: number) => {
      this.virtualCoinkeyCount = keys;
    };
    gameEvents.on('GameConfigEventUpdateVirtualcoinkey', count, this);
  }
}
