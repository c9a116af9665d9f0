/** The dialog of the player's keys (tip cards). */
import { fadeTo, moveTo, scaleTo, together, turnTo } from '#engine/actions';
import { onClick } from '#engine/button';
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { label, picture, scene } from '#engine/scene';
import { AdUtils } from '#services/adUtils';
import { AudioManager } from '#shell/audioManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { captionButton, onAudibleClick, sheet, WaitingDialog } from './dialog';
import { hidesKey, offerHiddenKey } from './hiddenKeys';
import { bothHintsOpen, openHints, payHint } from './hints';
import { giveKeys, keysInWords } from './tipCards';

/** The pause that ends a run of quick taps on the title, in milliseconds. */
const TAP_PAUSE_MS = 300;
/** The quick taps on the title that bring out the hidden key. */
const TAPS = 5;

const cards = scene({
  container: sheet('title', 480, {
    tipsCardsEasterEggBehindTitle: picture('key', { y: 240, scale: 0.4, active: false }),
    keys: picture('key', { y: 96 }),
    porpTipsCardCount: label('', { y: -4, fontSize: 26 }),
    tipsCardText: label(`免费获得${ProductConfig.PropTipsCardName}`, { y: -52, fontSize: 32 }),
    getTipsCardByVideoAdButton: captionButton('免费获得', { colour: 'green', x: -98, y: -140 }),
    useTipsCardButton: captionButton('使用', { x: 98, y: -140 }),
  }),
});

/** Shows how many keys the player has, earns more by video and spends them on hints. The game pauses meanwhile. */
export class LevelTipsCards extends WaitingDialog.on(cards) {
  /** Connects the buttons, and keeps the count of keys up to date. */
  override onLoad(): void {
    const { close, getTipsCardByVideoAdButton: video, useTipsCardButton: use } = this;
    onAudibleClick(close, this.shut);
    onAudibleClick(use, () => {
      if (payHint(this.level)) openHints();
      // That may have been the last hint to pay for.
      this.updatePorpTipsCardCount();
    });
    onClick(video, () =>
      AdUtils.instance.showVideoLevelTipscards((watched) => {
        if (watched) giveKeys(OnlineConfig.Instance.addValue, 2, '获得');
        else Toast.show('观看完视频才会有奖励哦', 2);
      }),
    );
    gameEvents.on('GameConfigEventUpdatePropTipsCard', () => this.updatePorpTipsCardCount(), this);
  }

  /** Stores the level's number, hides the dialog and sets up its easter egg. */
  override setLevelIndex(level: number): void {
    super.setLevelIndex(level);
    if (hidesKey('tipsCardsTitle', level)) this.#hideKey();
  }

  /** Pauses the game and shows the count of keys. */
  opened(): void {
    engine.paused = true;
    this.updatePorpTipsCardCount();
  }

  /** Resumes the game. */
  override onDisable(): void {
    engine.paused = false;
  }

  /** Shows how many keys the player has. "使用" is enabled if there is one, or if both hints are open already. */
  updatePorpTipsCardCount(): void {
    const count = GameConfig.Instance.getPropTipsCard();
    this.porpTipsCardCount.text = `(当前有${keysInWords(count)})`;
    this.useTipsCardButton.enabled = count > 0 || bothHintsOpen(this.level);
  }

  /** Quick taps on the title bring out the key behind it. */
  #hideKey(): void {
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
