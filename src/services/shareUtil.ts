import { ResUtils } from '#catalogue/resUtils';
import { engine } from '#engine/engine';
import type { Box } from '#engine/geometry';
import { log } from '#engine/log';
import { hosts } from '#hosts/hosts';
import type { ShareCard } from '#hosts/weChat';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { TextManager } from '#progression/textManager';
import { ProductConfig } from '#shell/productConfig';

/** Where a share went. The game itself only ever hears of new groups. */
export const WXOpenGID = { NoGroupToday: -2, UnknownToday: -1, OldOneToday: 0, NewOneToday: 1 } as const;

interface Answer {
  readonly success?: (group: number) => void;
  readonly fail?: (cancelled: boolean) => void;
}

interface Preset extends ShareCard {
  readonly picture: string;
}

function unheard(): void {
  log.info('该平台未实现分享');
}

/** Sharing through the host. Where it has no way to share, nobody answers. */
export const ShareUtil = {
  /** Without it nobody hears how a share to a chat went. */
  HasJudgeCallback: true,
  cards: [] as readonly ShareCard[],
  shared: 0,
  start(): void {
    Object.assign(ShareUtil, { HasJudgeCallback: true, cards: presets().map(kept), shared: 0 });
  },
  /** Cards take turns. */
  getRes(): ShareCard {
    ShareUtil.shared += 1;
    return { ...ShareUtil.cards[ShareUtil.shared % ShareUtil.cards.length]! };
  },

  /** Offers the level being played in the host's own menu. */
  show(): void {
    const offer = hosts.weChat?.shareFromMenu ?? unheard;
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

  share(_tag: string, _level: number, answer: Answer = {}): void {
    send(ShareUtil.getRes(), answer);
  },

  shareLevelWithScreenshots(_tag: string, level: string | number, picture: Box, answer: Answer = {}): void {
    send({ title: titleOf(level), picture }, answer);
  },

  /** Publishes the last recording. */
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

const presets = (): readonly Preset[] => [
  { title: '老铁，这游戏太让我扎心了', picture: ResUtils.startImage.title },
  { title: '玩了这个游戏，我开始怀疑我的人生了', picture: ResUtils.levelLoseImage.title },
  { title: '真心不会玩 感觉智商受到一万点伤害', picture: ResUtils.levelWinImage.title },
];

/** A card whose picture is, as soon as it can be, a file on the device: a share doesn't wait for the network. */
function kept(preset: Preset, at: number): ShareCard {
  const files = hosts.weChat?.files;
  if (!files || ProductConfig.UseRididezoPartnerSdk) return preset;
  const name = `ShareImage_${at}`;
  const old = files.find(name);
  const card = { ...preset, picture: old ?? preset.picture };
  const take = (path?: string) => {
    if (path) card.picture = path;
    else log.warn(`The picture ${name} could not be kept`);
  };
  if (!old) {
    files.download(preset.picture, (path) => {
      take(path);
      if (path) files.save(path, name, take);
    });
  }
  return card;
}

function send(card: ShareCard, { success, fail }: Answer): void {
  const share = hosts.weChat?.share ?? unheard;
  share(card, (options) => {
    if (!ShareUtil.HasJudgeCallback) return;
    if (options === 'shared') success?.(WXOpenGID.NewOneToday);
    else fail?.(options === 'cancelled');
  });
}
