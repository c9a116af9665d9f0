/** The start scene's panel for players whose saved game the host has deleted: videos bring back some of it. */
import { engine } from '#engine/engine';
import type { Label } from '#engine/label';
import { label, type Place, picture, scene } from '#engine/scene';
import { read, write } from '#engine/storage';
import type { StartScene } from '#game/scenes/startScene';
import { growPanel } from '#grow/eggs/hiding';
import { wifeData } from '#grow/wife/wifeData';
import { captionButton, Dialog, onAudibleClick, sheet, springUp } from '#level/overlays/dialog';
import { AdUtils } from '#services/adUtils';
import { levelCount } from '#shell/byOrder';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { wholeNumber } from '#shell/saved/stored';
import { Toast } from '#shell/toast';

const TOAST_SECONDS = 2.3;

/** How many videos bring something back. */
const videosNeeded = (): number => (ProductConfig.WXEnableDebug ? 2 : 5);

/** One thing that videos bring back, once. */
interface Restoration {
  /** The storage key of the number of videos that were watched for it. */
  readonly key: string;
  readonly showVideo: 'showVideoWivePrefab' | 'showVideoNewLevelOrderLocker';
  readonly restore: () => void;
  readonly texts: { readonly done: string; readonly doneBefore: string; readonly notWatched: string };
}

const skins: Restoration = {
  key: 'UnlockWifeVideoFrequency',
  showVideo: 'showVideoWivePrefab',
  restore: restoreWives,
  texts: {
    done: '已为您解锁历史皮肤',
    doneBefore: '您已解锁了全部历史皮肤',
    notWatched: '中途退出视频\n无法解锁皮肤',
  },
};
const levels: Restoration = {
  key: 'UnlockLevelsVideoFrequency',
  showVideo: 'showVideoNewLevelOrderLocker',
  restore: restoreLevels,
  texts: {
    done: '已为您解锁游戏关卡',
    doneBefore: '您已解锁了游戏关卡',
    notWatched: '中途退出视频\n无法解锁游戏关卡',
  },
};

const onRow = (y: number) => {
  const at = (x: number, up = 0): Place => ({ x, y: y + up });
  return {
    row: picture('row', at(0)),
    name: (text: string) => label(text, { ...at(-32, 24), fontSize: 30 }),
    count: label('', { ...at(-16, -24), fontSize: 30 }),
    film: picture('film', at(-66, -24)),
    button: captionButton('解锁', { ...at(122, 2), colour: 'green', width: 132 }),
    sign: (key: string) => picture(key, at(-148)),
  };
};
const [upper, lower] = [onRow(52), onRow(-112)];

const parts = scene({
  container: sheet('title', 510, {
    explanation: label('进度丢了？看视频就能找回来', { y: 164, fontSize: 28 }),
    rows: [upper.row, lower.row],
    signs: [upper.sign('skins'), lower.sign('levels')],
    films: [upper.film, lower.film],
    names: [upper.name('历史皮肤'), lower.name('游戏关卡')],
    unlockWifeVideoFrequencyLabel: upper.count,
    unlockLevelsVideoFrequencyLabel: lower.count,
    UnlockWifeButton: upper.button,
    UnlockLevelsButton: lower.button,
  }),
});

/** Offers to bring back wives and levels. Each takes some videos, which may be watched on different days. */
export class StartCompensateStorageClearError extends Dialog.on(parts) {
  override onLoad(): void {
    this.onChangedUnlockWifeVideoFrequency();
    this.onChangedUnlockLevelsVideoFrequency();
    onAudibleClick(this.UnlockWifeButton, () => this.onUnlockWifeClickEventHandle());
    onAudibleClick(this.UnlockLevelsButton, () => this.onUnlockLevelsClickEventHandle());
    onAudibleClick(this.close, () => this.onCloseClickEventHandle());
    springUp(this.container);
  }

  /** Shows how many videos were watched for the wives. */
  onChangedUnlockWifeVideoFrequency(): void {
    showCount(this.unlockWifeVideoFrequencyLabel, skins);
  }
  /** Shows how many videos were watched for the levels. */
  onChangedUnlockLevelsVideoFrequency(): void {
    showCount(this.unlockLevelsVideoFrequencyLabel, levels);
  }

  /** Handles the button that brings back wives. */
  onUnlockWifeClickEventHandle(): void {
    watchFor(
      skins,
      this.guard(() => this.onChangedUnlockWifeVideoFrequency()),
    );
  }
  /** Handles the button that brings back levels. */
  onUnlockLevelsClickEventHandle(): void {
    watchFor(
      levels,
      this.guard(() => this.onChangedUnlockLevelsVideoFrequency()),
    );
  }
  /** Handles the close button. */
  onCloseClickEventHandle(): void {
    this.node.destroy();
  }
}

const watched = ({ key }: Restoration): number => wholeNumber(read(key)) ?? 0;

function showCount(label: Label, restoration: Restoration): void {
  label.text = `${watched(restoration)}/${videosNeeded()}`;
}

/** Shows a video, which counts even if the panel has been closed meanwhile. `counted` is called if it was watched. */
function watchFor(restoration: Restoration, counted: () => void): void {
  const { key, showVideo, restore, texts } = restoration;
  AdUtils.instance[showVideo]((earned) => {
    if (!earned) {
      Toast.show(texts.notWatched, TOAST_SECONDS);
      return;
    }
    const count = watched(restoration) + 1;
    write(key, String(count));
    counted();
    if (count < videosNeeded()) return;
    const isDue = count === videosNeeded();
    if (isDue) {
      restore();
      growPanel()?.onReloadData();
    }
    Toast.show(isDue ? texts.done : texts.doneBefore, TOAST_SECONDS);
  });
}

/** Gives the wives 7 to 12, and 13 to 39 as if they had been found. Those whom the player has come once more. */
function restoreWives(): void {
  const { getWifeInfo, setWifeInfo, setEasterEggWifeInfo } = GameConfig.Instance;
  const allowed = (first: number, last: number) =>
    Array.from({ length: last - first + 1 }, (_, i) => first + i).filter(
      (id) => !wifeData.NotAllowCompensateAndShowInWifeSystemList.includes(id),
    );
  for (const id of allowed(7, 12)) setWifeInfo(getWifeInfo().count + 1, id);
  for (const id of allowed(13, 39)) setEasterEggWifeInfo(id);
  growPanel()?.refreshWife();
}

/** Opens the first 100 levels of the main order, and the level orders 2 to 10. */
function restoreLevels(): void {
  const { progress } = GameConfig.Instance;
  progress(1).setLastLevel(100);
  for (let order = 2; order <= 10; order += 1) progress(order).setLastLevel(levelCount(order));
  const startScene = engine.root?.components.find(({ kind }) => kind === 'StartScene') as StartScene | undefined;
  startScene?.updateButtons();
}
