import { ResUtils } from '#catalogue/resUtils';
import { engine } from '#engine/engine';
import type { Box } from '#engine/geometry';
import { log } from '#engine/log';
import { hosts } from '#hosts/hosts';
import type { ShareCard } from '#hosts/weChat';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { TextManager } from '#progression/textManager';

/** Where a share went. The game itself only ever hears of new groups. */
export const WXOpenGID = { NoGroupToday: -2, UnknownToday: -1, OldOneToday: 0, NewOneToday: 1 } as const;

interface Answer {
  readonly success?: (group: number) => void;
  readonly fail?: (cancelled: boolean) => void;
}

function unheard(): void {
  log.info('该平台未实现分享');
}

/** Sharing through the host. Where it has no way to share, nobody answers. */
export const ShareUtil = {
  /** Cards take turns. */
  shared: 0,
  start(): void {
    ShareUtil.shared = 0;
  },

  /** Offers the level being played in the host's own menu. */
  show(): void {
    const offer = hosts.weChat?.shareFromMenu ?? unheard;
    offer(() => {
      const { width, height } = engine.stage;
      const top = height - 100;
      const picture = { x: 0, y: top - width * 1.25, width, height: width * 1.25 };
      return { title: titleOf(LevelOrderManager.getCurrentGameCurrentLevel()), picture };
    });
  },

  share(_tag: string, _level: number, answer: Answer = {}): void {
    const cards = presets();
    ShareUtil.shared += 1;
    send(cards[ShareUtil.shared % cards.length]!, answer);
  },

  shareLevelWithScreenshots(_tag: string, level: string | number, picture: Box, answer: Answer = {}): void {
    send({ title: titleOf(level), picture }, answer);
  },

  /** Publishes the last recording. */
  shareLastVideo({ success, fail }: { readonly success?: () => void; readonly fail?: (error: Error) => void }): void {
    hosts.kuaishou?.recorder?.publish((error) => {
      if (error) fail?.(error);
      else success?.();
    });
  },
};

const titleOf = (level: string | number): string =>
  TextManager.instance.shareText(level) || '同样小学毕业，为何你如此优秀';

const presets = (): readonly ShareCard[] => [
  { title: '老铁，这游戏太让我扎心了', picture: ResUtils.startImage.title },
  { title: '玩了这个游戏，我开始怀疑我的人生了', picture: ResUtils.levelLoseImage.title },
  { title: '真心不会玩 感觉智商受到一万点伤害', picture: ResUtils.levelWinImage.title },
];

function send(card: ShareCard, { success, fail }: Answer): void {
  const share = hosts.weChat?.share ?? unheard;
  share(card, (how) => {
    if (how === 'shared') success?.(WXOpenGID.NewOneToday);
    else fail?.(how === 'cancelled');
  });
}
