/** The dialog that unlocks certain levels for a video. */
import { onClick } from '#engine/button';
import { label, picture, scene } from '#engine/scene';
import { AdUtils } from '#services/adUtils';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { loadDialog } from '#shell/waitingSign';
import { captionButton, Dialog, sheet, springUp } from './dialog';
import { type PopupPlace, placePopup } from './popup';

/** A level, by the number of its level order (`lockType`) and its number in that order (`lockIndex`). */
interface Lock {
  readonly lockType: number;
  readonly lockIndex: number;
}

/** The seconds until the close button appears. */
const CLOSE_AFTER = 2;

const locker = scene({
  container: sheet('title', 450, {
    lock: picture('lock', { y: 84 }),
    description: label('通关前面的关卡 即可解锁', { y: -30, fontSize: 32 }),
    ok: captionButton('确定', { colour: 'green', width: 220, y: -124 }),
  }),
});

/** Unlocks a level for a video. The online setting `unlockAgainLevels` lists the levels that need one. */
export class NewLevelLocker extends Dialog.on(locker) {
  /** The number of the locked level's order. */
  lockType = 0;
  /** The locked level's number in its order. */
  lockIndex = 0;

  /** Whether the level needs a video: it is the furthest one reached, is listed, and has not been unlocked yet. */
  static isNeedUnlockAgain({ lockType, lockIndex }: Lock): boolean {
    const progress = GameConfig.Instance.progress(lockType);
    return (
      lockIndex === progress.getLastLevel() &&
      OnlineConfig.Instance.order(lockType).unlockAgainLevels.includes(lockIndex) &&
      !progress.isUnlockAgainLevelsIncludes(lockIndex)
    );
  }

  /**
   * Shows the dialog, by default over the running scene. Unlocking does not enter the level: the player chooses it
   * again.
   */
  static loadPrefab(lock: Lock, place: PopupPlace = {}): void {
    loadDialog('common/NewLevelLocker/NewLevelLocker', (root) => {
      if (!root) return;
      Object.assign(root.components[0], lock);
      placePopup(root, { zIndex: Infinity, ...place });
    });
  }

  /** Connects the buttons and delays the close button. */
  override onLoad(): void {
    springUp(this.container);
    this.close.active = false;
    this.after(CLOSE_AFTER, () => {
      this.close.active = true;
    });
    onClick(this.close, () => this.onClickBtnClose());
    onClick(this.ok, () => this.onClickBtnOK());
  }

  /** Handles the close button. */
  onClickBtnClose(): void {
    this.node.destroy();
  }
  /** Handles "确定": unlocks the level for a video. */
  onClickBtnOK(): void {
    AdUtils.instance.showVideoNewLevelOrderLocker((watched) => this.#unlock(watched));
  }
  #unlock(watched: boolean): void {
    if (!watched) {
      Toast.show('未观看完视频，无法解锁');
      return;
    }
    GameConfig.Instance.progress(this.lockType).setUnlockAgainLevel(this.lockIndex);
    Toast.show('关卡已解锁');
    this.node.destroy();
  }
}
