/** What the gifts that open after a share have in common: `StartGift` and `StartGift2`. */
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { curtain, label, layer, picture, type SceneParts } from '#engine/scene';
import type { ShareResult } from '#hosts/weChat';
import { ShareUtil, WXOpenGID } from '#services/shareUtil';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Dialog } from '../overlays/dialog';
import { isSharePaused, rewardAnswers, type SharePause, type ShareTips } from '../overlays/rewardedShare';
import { onceSettings } from './dueGifts';

/** What the texts of the gifts call a tip card. */
export const KEY = ProductConfig.PropTipsCardName;

/** The texts and the numbers of a gift, for one value of the online setting `increase`. */
export interface ShareGiftRow extends SharePause, ShareTips {
  /** What the player reads above the share button. */
  readonly content: string;
  /** The caption of the share button. */
  readonly button_title: string;
  /** The number of the first level that offers the gift. */
  readonly delay_show_level: number;
  /** The fewest and the most keys that the gift can hold. */
  readonly reward_tipcard: readonly [least: number, most: number];
}

/** The row that holds in this run, and whether shares are rewarded. */
export type ShareGiftSettings<R extends ShareGiftRow = ShareGiftRow> = R & { readonly status: boolean };

/** The fields that are the same in every row. */
export const everyRow = {
  pause: 0,
  pause_title: '分享功能暂时无法使用',
  reward_tipcard: [2, 3],
} as const;

/** Chooses a gift's row by the online settings. */
export const settingsFrom = <R extends ShareGiftRow>(rows: readonly R[]): ShareGiftSettings<R> => ({
  ...(OnlineConfig.Instance.getObjectByIncreaseIndex(rows) as R),
  status: OnlineConfig.Instance.encourageShare,
});

/** In what one gift differs from the other. */
export interface ShareGiftKind {
  readonly settings: ShareGiftSettings;
  /** The tag of the gift's shares. */
  readonly tag: string;
  /** Sent on `gameEvents` when the gift is shown. */
  readonly event: string;
  /** Whether the player has taken or refused the gift, which then never comes back. */
  readonly isDone: () => boolean;
  readonly setDone: () => void;
  /** How many shares have ended on hosts that tell no more than that. */
  readonly getShares: () => number;
  readonly addShare: () => void;
}

/**
 * A scene part: a hidden sheet of festive paper with rays of light, and the parts `inside`, in front of a dark curtain.
 * @param background The key of the paper's picture.
 * @param title The key of the picture across the upper edge.
 */
export const giftSheet = <const I extends SceneParts>(background: string, title: string, inside: I) =>
  layer(
    {
      touchEventPropagationStopper: curtain(),
      background: picture(background),
      ribbon: picture(title, { y: 302 }),
      rays: picture('gifts.rays', { y: 126 }),
      ...inside,
    },
    { active: false },
  );

/** A scene part: the text between the picture of a gift and its buttons. It is written when the gift is shown. */
export const giftText = (fontSize: number) => label('', { y: -30, fontSize, maxWidth: 390 });

/** The `Place` of a white caption on a gift's green button. */
export const onGreen = (fontSize: number) => ({ y: 4, fontSize, tint: 0xffffff });

/** A gift in the part `container`, a `giftSheet`, which stays hidden until the gift is due. */
export abstract class ShareGift extends Dialog {
  /** In what this gift differs from the other. */
  abstract readonly gift: ShareGiftKind;
  /** The number of the running level in the main order; 0 until `show`. */
  level = 0;
  /** The number of keys in the gift, drawn when it is shown. */
  tipsCards = 0;

  /** Whether this level is far enough for the gift. */
  abstract isFarEnough(): boolean;
  /** Writes the texts, just before the gift is shown. */
  abstract write(): void;
  /** Called when the player has earned the gift. */
  abstract earned(): void;

  /** Whether the settings and the saved game let the gift show. Asked again after each update of the settings. */
  isOpen(): boolean {
    return this.#isRewarded() && !this.gift.isDone();
  }

  /** Shows the gift if it is due in the level of this number, now or after an update of the online settings. */
  show(level: number): void {
    this.level = level;
    if (!this.gift.isDone() && this.isFarEnough())
      onceSettings(
        () => this.isOpen(),
        this,
        () => this.#offer(),
      );
  }
  /** Calls `show`. Called once, right after the dialog is added. */
  setLevelIndex(level: number): void {
    this.show(level);
  }

  /** Lets the player share the game, to earn the gift. */
  protected shareForGift(): void {
    const { settings, tag, getShares, addShare } = this.gift;
    if (isSharePaused(settings)) return;
    const earned = this.guard(() => this.earned());
    const answers = rewardAnswers(settings, earned, { isRewarded: () => this.#isRewarded() });
    // For hosts that tell only that a share has ended. The first one never earns the gift.
    const complete = (result: ShareResult) => {
      if (!this.#isRewarded()) return;
      if (result === 'shared' && getShares() >= 1) answers.success(WXOpenGID.NewOneToday);
      else answers.fail();
      addShare();
    };
    const callbacks = { ...answers, complete };
    ShareUtil.share(tag, this.level, callbacks);
  }

  /** Gives the keys and hides the gift for good. Returns false if the player has taken or refused it already. */
  protected take(): boolean {
    if (this.gift.isDone()) return false;
    GameConfig.Instance.addPropTipsCard(this.tipsCards);
    this.dismiss();
    return true;
  }
  /** Hides the gift for good. */
  protected dismiss(): void {
    this.#setShown(false);
    this.gift.setDone();
  }

  #isRewarded(): boolean {
    return OnlineConfig.isOnMarket && this.gift.settings.status;
  }
  #offer(): void {
    const [least, most] = this.gift.settings.reward_tipcard;
    this.tipsCards = Math.round(least + (most - least) * engine.random());
    this.write();
    this.#setShown(true);
    gameEvents.send(this.gift.event);
  }
  #setShown(shown: boolean): void {
    const container = this.node.child('container');
    if (container) container.active = shown;
  }
}
