/** Sharing the game, a level or a recording through the host. */
import { ResUtils } from '#catalogue/resUtils';
import { engine } from '#engine/engine';
import type { Box } from '#engine/geometry';
import { fileOfPicture } from '#engine/loader';
import { log } from '#engine/log';
import { hosts } from '#hosts/hosts';
import type { ShareCard, ShareResult } from '#hosts/weChat';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { TextManager } from '#progression/textManager';
import { ProductConfig } from '#shell/productConfig';

/** The result codes of a share, by the chat group that it reached. `ShareUtil` only ever reports `NewOneToday`. */
export const WXOpenGID = {
  /** The share reached no group. */
  NoGroupToday: -2,
  /** Where the share went cannot be told. */
  UnknownToday: -1,
  /** The share went to a group that was already shared to today. */
  OldOneToday: 0,
  /** The share went to a group for the first time today. */
  NewOneToday: 1,
} as const;

/** The callbacks of a share. `success` or `fail` is called, where the host can share. */
export interface ShareCallbacks {
  /** Called with a `WXOpenGID` code when the share was sent. */
  readonly success?: (group: number) => void;
  /** Called when the share was not sent; `cancelled` if the player chose so. */
  readonly fail?: (cancelled: boolean) => void;
  /** For hosts that tell only that a share has ended: see `ShareUtil_1`. */
  readonly complete?: (result: ShareResult) => void;
}

/** The titles of the preset cards. Their pictures are `ResUtils.shareImage.card`. */
const titles = ['老铁，这游戏太让我扎心了', '玩了这个游戏，我开始怀疑我的人生了', '真心不会玩 感觉智商受到一万点伤害'];

function logUnsupported(): void {
  log.info('该平台未实现分享');
}

/** Shares through the host. Where the host cannot share, as in a plain browser, no callback is ever called. */
export const ShareUtil = {
  /** Whether shares to a chat call their callbacks. Default: true. */
  HasJudgeCallback: true,
  /** The preset cards that `share` sends in turn. */
  cards: [] as readonly ShareCard[],
  /** How many preset cards have been handed out in this run. */
  shareCount: 0,
  /** Resets sharing for a new run, and begins to cache the cards' pictures on the device. */
  start(): void {
    Object.assign(ShareUtil, { HasJudgeCallback: true, cards: titles.map(cachedCard), shareCount: 0 });
  },

  /** Returns a copy of the next preset card. */
  getRes(): ShareCard {
    ShareUtil.shareCount += 1;
    return { ...ShareUtil.cards[ShareUtil.shareCount % ShareUtil.cards.length]! };
  },

  /** Offers sharing in the host's own menu, with the current level's title and a screenshot. */
  show(): void {
    const offer = hosts.weChat?.shareFromMenu ?? logUnsupported;
    offer(() => {
      const { width, height } = engine.stage;
      const top = height - 100;
      const picture = { x: 0, y: top - width * 1.25, width, height: width * 1.25 };
      const title = titleOf(LevelOrderManager.getCurrentGameCurrentLevel());
      return {
        title,
        picture,
        size: { width: 400, height: 500 },
        topics: [ProductConfig.GameName, '抖音小游戏', '小游戏'],
      };
    });
  },

  /** Lets the player send the next preset card to a chat. The tag and the level are not used. */
  share(_tag: string, _level?: number, callbacks: ShareCallbacks = {}): void {
    send(ShareUtil.getRes(), callbacks);
  },

  /**
   * Lets the player send a level's share title to a chat, with a screenshot of the box `picture` of the stage, in
   * design units. `level` is a scene name or a level number; the tag is not used.
   */
  shareLevelWithScreenshots(_tag: string, level: string | number, picture: Box, callbacks: ShareCallbacks = {}): void {
    send({ title: titleOf(level), picture }, callbacks);
  },

  /** Calls the callback for a share that was sent. `_answer` is the host's, which isn't used. */
  onShareSuccess({ success }: ShareCallbacks = {}, _answer?: unknown): void {
    if (ShareUtil.HasJudgeCallback) success?.(WXOpenGID.NewOneToday);
  },
  /** Calls the callback for a share that was not sent. */
  onShareFail({ fail }: ShareCallbacks = {}, cancelled = true): void {
    if (ShareUtil.HasJudgeCallback) fail?.(cancelled);
  },

  /** Lets the player publish the last screen recording. */
  shareLastVideo({ success, fail }: { readonly success?: () => void; readonly fail?: (error: Error) => void }): void {
    hosts.kuaishou?.recorder?.publish((error) => {
      if (error) {
        log.warn('分享录屏失败: ', error);
        fail?.(error);
      } else success?.();
    });
  },
};

const titleOf = (level: string | number): string =>
  TextManager.instance.shareText(level) || '同样小学毕业，为何你如此优秀';

/**
 * Makes a preset card. Its picture becomes a file on the device once downloaded, so that no share waits for the
 * network.
 */
function cachedCard(title: string, index: number): ShareCard {
  const url = engine.platform.wholeAddress(fileOfPicture(ResUtils.shareImage.card[index]!));
  const files = hosts.weChat?.files;
  if (!files || ProductConfig.UseRididezoPartnerSdk) return { title, picture: url };
  const name = `ShareImage_${index}`;
  const cached = files.find(name);
  const card = { title, picture: cached ?? url };
  const usePath = (path?: string) => {
    if (path) card.picture = path;
    else log.warn(`The picture ${name} could not be kept`);
  };
  if (!cached) {
    files.download(url, (path) => {
      usePath(path);
      if (path) files.save(path, name, usePath);
    });
  }
  return card;
}

function send(card: ShareCard, callbacks: ShareCallbacks): void {
  const share = hosts.weChat?.share ?? logUnsupported;
  share(card, (result) => {
    if (result === 'shared') ShareUtil.onShareSuccess(callbacks);
    else ShareUtil.onShareFail(callbacks, result === 'cancelled');
  });
}
