/** The offer on the sheet of a win: a key for a video on the way to the next level. */
import { Toggle } from '#engine/button';
import { scene } from '#engine/scene';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { AdUtils } from '#services/adUtils';
import { hostToast } from '#shell/hostToast';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { Toast } from '#shell/toast';
import { Dialog } from '../overlays/dialog';
import { giveKeys } from '../overlays/tipCards';
import { videoToggle, wantsVideo } from '../overlays/videoToggle';

/** The seconds in which the player reads of the key before the next level opens. */
const READING = 1;

/** The toggle with which the player takes or declines the offer. It is made only where `isDue`. */
export class KeyOffer extends Dialog.on(scene({ toggleAd: videoToggle() })) {
  /** Whether a win of level number `level` comes with the offer. The online settings list levels of the main order. */
  static isDue(level: number): boolean {
    const { levelWinUseAddTipsCardAD } = OnlineConfig.Instance;
    const isMainOrder = LevelOrderManager.getCurrentStartType() === 1;
    return !ProductConfig.HideToggleAd && isMainOrder && levelWinUseAddTipsCardAD.includes(level);
  }

  /** Calls `goOn` at once if the player has declined, and otherwise once the video has been watched to its end. */
  settle(goOn: () => void): void {
    if (!wantsVideo(this.toggleAd)) {
      goOn();
      return;
    }
    AdUtils.instance.showVideoLevelPlayedResultWin((watched) => {
      if (!watched) {
        Toast.show('观看完视频才会有奖励哦', 2.3);
        return;
      }
      giveKeys(1, 4, undefined, hostToast);
      // Taken once. A further press leads on without a video.
      Object.assign(this.toggleAd.get(Toggle) as Toggle, { checked: false });
      this.after(READING, goOn);
    });
  }
}
