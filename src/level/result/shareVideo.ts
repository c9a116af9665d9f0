import { Component } from '#engine/component';
import type { Node } from '#engine/node';
import { ShareUtil } from '#services/shareUtil';
import { VideoRecorderManager } from '#services/videoRecorderManager';
import { Toast } from '#shell/toast';
import { onAudibleClick } from '../overlays/dialog';
import { giveKeys } from '../overlays/tipCards';

/** The recorder may take a moment to end. */
const PATIENCE = 2;
const LOOK_AGAIN = 0.1;

/** The button that publishes the recording of the level. The first two in a run bring a key each. */
export class ShareVideo extends Component {
  static shareVideoRewardRemainingFrequency = 2;
  /** The mark that promises one. */
  declare key: Node;
  /** Tells that the button has come or gone. */
  changed = () => {};

  override onLoad(): void {
    onAudibleClick(this.node, () =>
      ShareUtil.shareLastVideo({
        success: this.guard(() => this.#published()),
        fail: () => Toast.show('分享失败或被取消\n请重新分享'),
      }),
    );
  }

  /** Shows the button if there is something to share, once the recording has ended. */
  offer(): void {
    const recorder = VideoRecorderManager.instance;
    const stop = this.every(
      LOOK_AGAIN,
      () => {
        if (recorder.isOnRunning()) return;
        stop();
        this.key.active = this.#isRewarded;
        this.#show(recorder.canShareLastVideo());
      },
      { first: 0, times: PATIENCE / LOOK_AGAIN },
    );
  }

  get #isRewarded(): boolean {
    return ShareVideo.shareVideoRewardRemainingFrequency > 0 && !VideoRecorderManager.instance.isLastVideoShared();
  }
  #published(): void {
    const rewards = ShareVideo.shareVideoRewardRemainingFrequency;
    if (this.#isRewarded) {
      giveKeys(1, 3);
      VideoRecorderManager.instance.sharedLastVideo();
      ShareVideo.shareVideoRewardRemainingFrequency -= 1;
    } else Toast.show(rewards > 0 ? '该录频已分享过，\n换个关卡分享来获得奖励' : '分享成功');
    this.#show(false);
  }
  #show(on: boolean): void {
    this.node.active = on;
    this.changed();
  }
}

/** Publishes the recording without being asked, where the game's operators want it. */
export function shareByItself(): void {
  ShareUtil.shareLastVideo({
    success() {
      const recorder = VideoRecorderManager.instance;
      if (recorder.isLastVideoShared()) return;
      giveKeys(1, 3);
      recorder.sharedLastVideo();
    },
  });
}
