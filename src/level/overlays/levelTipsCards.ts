/** The dialog of the player's keys (tip cards). */
import { fadeTo, moveTo, scaleTo, together, turnTo } from '#engine/actions';
import { onClick } from '#engine/button';
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { label, picture, scene } from '#engine/scene';
import { AdUtils } from '#services/adUtils';
import { AudioManager } from '#shell/audioManager';
import { hostToast } from '#shell/hostToast';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { captionButton, onAudibleClick, sheet, WaitingDialog } from './dialog';
import { hidesKey, offerHiddenKey } from './hiddenKeys';
import { askForKey, bothHintsOpen, openHints, payHint } from './hints';
import { giveKeys, keysInWords } from './tipCards';

/** The pause that ends a run of quick taps on the title, in milliseconds. */
const TAP_PAUSE_MS = 300;
/** The seconds until a video that can't earn a key yet is asked for again. */
const ASK_AGAIN = 1;
/** The quick taps on the title that bring out the hidden key. */
const TAPS = 5;

const cards = scene({
  container: sheet('title', 480, {
    tipsCardsEasterEggBehindTitle: picture('key', { y: 240, scale: 0.4, active: false }),
    keys: picture('key', { y: 96 }),
    porpTipsCardCount: label('', { y: -4, fontSize: 26 }),
    tipsCardText: label(`免费获得${ProductConfig.PropTipsCardName}`, { y: -52, fontSize: 32 }),
    getTipsCardByVideoAdButton: captionButton('免费获得', { colour: 'green', x: -98, y: -140 }),
    getTipsCardByShareButton: captionButton('邀请群友', { x: -98, y: -140, active: false }),
    useTipsCardButton: captionButton('使用', { x: 98, y: -140 }),
  }),
});

/** The seconds from a share until a friend accepts: the least, and how many may be added. */
const ACCEPTED_AFTER = { least: 3, more: 4 };

/** Shows how many keys the player has, earns more by video and spends them on hints. The game pauses meanwhile. */
export class LevelTipsCards extends WaitingDialog.on(cards) {
  /** Returns whether a video can earn a key now. It is told when one just has. Default: always. */
  canShowVideoAdWhenClickGetTipsCard = (_hasEarned = false): boolean => true;

  /** Connects the buttons, and keeps the count of keys up to date. */
  override onLoad(): void {
    onAudibleClick(this.close, () => this.onClickButtonClose());
    onAudibleClick(this.useTipsCardButton, () => this.onClickButtonUseCard());
    onClick(this.getTipsCardByVideoAdButton, () => this.onClickButtonGetCardByVideoAD());
    onAudibleClick(this.getTipsCardByShareButton, () => this.onClickButtonGetCardByShare());
    gameEvents.on('GameConfigEventUpdatePropTipsCard', () => this.updatePorpTipsCardCount(), this);
  }

  /** Stores the level's number, hides the dialog and sets it up for a level. */
  override setLevelIndex(level: number): void {
    super.setLevelIndex(level);
    this.setShowScene('levelScene');
  }

  /** Sets the dialog up for the screen that it lies in: keys are used, and one may be hidden, in levels only. */
  setShowScene(screen?: 'levelScene' | 'startScene'): void {
    const inLevel = screen === 'levelScene';
    const { useTipsCardButton: use, getTipsCardByVideoAdButton: video } = this;
    use.active = inLevel;
    video.x = inLevel ? video.startPos.x : 0;
    if (inLevel) this.onContinuouslyTouchTitleToGetTipsCards();
  }

  /** Pauses the game and shows the count of keys. */
  opened(): void {
    engine.paused = true;
    this.updatePorpTipsCardCount();
    this.showNode();
  }
  /** Offers a key for a video, and not for a share. */
  showNode(): void {
    this.scheduleGetTipsCardVideoAdButtonWaitForUse();
    this.getTipsCardByShareButton.active = false;
  }

  /** Shows the button that earns a key for a video, or hides it until that is possible. */
  readonly scheduleGetTipsCardVideoAdButtonWaitForUse = this.guard(() => {
    const isReady = this.canShowVideoAdWhenClickGetTipsCard();
    this.getTipsCardByVideoAdButton.active = isReady;
    if (!isReady) engine.later(ASK_AGAIN, this.scheduleGetTipsCardVideoAdButtonWaitForUse);
  });

  /** Resumes the game. */
  override onDisable(): void {
    engine.paused = false;
  }

  /** Handles the close button. */
  onClickButtonClose(): void {
    this.shut();
  }
  /** Handles "使用": opens the hints for a key, or for free if both hints are open already. */
  onClickButtonUseCard(): void {
    if (payHint(this.level)) openHints();
    // That may have been the last hint to pay for.
    this.updatePorpTipsCardCount();
  }
  /** Handles "免费获得": gives keys for a video. */
  onClickButtonGetCardByVideoAD(): void {
    AdUtils.instance.showVideoLevelTipscards((watched) => {
      if (!watched) {
        hostToast('观看完视频才会有奖励哦', 2);
        return;
      }
      giveKeys(OnlineConfig.Instance.addValue, 2, '获得', hostToast);
      this.canShowVideoAdWhenClickGetTipsCard(true);
      this.scheduleGetTipsCardVideoAdButtonWaitForUse();
    });
  }
  /** Handles the button "邀请群友", which stays hidden: shares the level for a key, which comes when a friend accepts. */
  onClickButtonGetCardByShare(): void {
    askForKey('level_tips_cards', this.level, () => {
      hostToast('分享成功，耐心等待群友接受邀请', 2.3);
      engine.later(ACCEPTED_AFTER.least + ACCEPTED_AFTER.more * engine.random(), () =>
        giveKeys(1, 2.3, '恭喜，成功邀请一名好友\n获得', hostToast),
      );
    });
  }

  /** Shows how many keys the player has. */
  updatePorpTipsCardCount(): void {
    const count = GameConfig.Instance.getPropTipsCard();
    this.porpTipsCardCount.text = `(当前有${keysInWords(count)})`;
    this.updateUseCardButtonInteractable();
  }
  /** Enables "使用" if the player has a key, or if both hints are open already. */
  updateUseCardButtonInteractable(): void {
    this.useTipsCardButton.enabled = GameConfig.Instance.hasPropTipsCard(1) || bothHintsOpen(this.level);
  }

  /** In some levels hides a key behind the title, which quick taps bring out. */
  onContinuouslyTouchTitleToGetTipsCards(): void {
    if (!hidesKey('tipsCardsTitle', this.level)) return;
    const hidden = this.tipsCardsEasterEggBehindTitle;
    hidden.active = true;
    let taps: number[] = [];
    const stop = this.title.on('start', () => {
      AudioManager.Instance.playEffectWX('clickOut');
      const now = engine.date().getTime();
      taps = now - (taps.at(-1) ?? now) < TAP_PAUSE_MS ? [...taps, now] : [now];
      if (taps.length < TAPS) return;
      stop();
      engine.paused = false;
      hidden.run(together(moveTo({ x: 0, y: 96 }, 2.4), turnTo(1440, 2.4)), scaleTo(1, 1.2), fadeTo(0, 0.2), () =>
        offerHiddenKey('tipsCardsTitle'),
      );
    });
  }
}
