/** Sharing the screen recording of a level from its result dialog. */
import { Component } from '#engine/component';
import type { Node } from '#engine/node';
import { ShareUtil } from '#services/shareUtil';
import { VideoRecorderManager } from '#services/videoRecorderManager';
import { Toast } from '#shell/toast';
import { onAudibleClick } from '../overlays/dialog';
import { giveKeys } from '../overlays/tipCards';

/** The seconds to wait for the recorder to stop. */
const STOP_TIMEOUT = 2;
/** The seconds between two checks of the recorder. */
const POLL_SECONDS = 0.1;

/** The button that shares the level's recording. The first two recordings shared since launch earn a key each. */
export class ShareVideo extends Component {
  /** The number of shares that can still earn a key until the game is launched again. */
  static shareVideoRewardRemainingFrequency = 2;
  /** The badge that promises a key. */
  declare key: Node;
  /** Called after the button was shown or hidden. */
  changed = () => {};

  /** Makes the node a button that shares the recording. */
  override onLoad(): void {
    onAudibleClick(this.node, () => this.onClickButtonShareVideo());
  }

  /** Handles "分享录屏": lets the player publish the recording. */
  onClickButtonShareVideo(): void {
    ShareUtil.shareLastVideo({
      success: this.guard(() => this.#published()),
      fail: () => Toast.show('分享失败或被取消\n请重新分享'),
    });
  }

  /** Shows the button if there is something to share, once the recording has ended. */
  offer(): void {
    const recorder = VideoRecorderManager.instance;
    const stop = this.every(
      POLL_SECONDS,
      () => {
        if (recorder.isOnRunning()) return;
        stop();
        this.key.active = this.shareVideoRewardFlag;
        this.#show(recorder.canShareLastVideo());
      },
      { first: 0, times: STOP_TIMEOUT / POLL_SECONDS },
    );
  }

  /** Whether sharing this recording earns a key. */
  get shareVideoRewardFlag(): boolean {
    return ShareVideo.shareVideoRewardRemainingFrequency > 0 && !VideoRecorderManager.instance.isLastVideoShared();
  }
  #published(): void {
    const rewards = ShareVideo.shareVideoRewardRemainingFrequency;
    if (this.shareVideoRewardFlag) {
      giveKeys(1, 3);
      VideoRecorderManager.instance.sharedLastVideo();
      ShareVideo.shareVideoRewardRemainingFrequency -= 1;
    } else Toast.show(rewards > 0 ? '该录屏已分享过，\n换个关卡分享来获得奖励' : '分享成功');
    this.#show(false);
  }
  #show(on: boolean): void {
    this.node.active = on;
    this.changed();
  }
}

/** Shares the recording without a tap, as in the levels of `autoShareVideoLevels`. Its first share earns a key. */
export function autoShareVideo(): void {
  ShareUtil.shareLastVideo({
    success() {
      const recorder = VideoRecorderManager.instance;
      if (recorder.isLastVideoShared()) return;
      giveKeys(1, 3);
      recorder.sharedLastVideo();
    },
  });
}
