/** The button that starts and stops a screen recording. */
import { onClick } from '#engine/button';
import { Component } from '#engine/component';
import { log } from '#engine/log';
import { ScenePicture } from '#engine/picture';
import { hosts } from '#hosts/hosts';
import { VideoRecorderManager } from './videoRecorderManager';

/**
 * Makes its node start and stop the screen recording, and hides it where the host cannot record. A running recording
 * stops when the node is destroyed.
 */
export class VideoRecorderButton extends Component {
  /** Whether a recording starts when the button loads. Default: true. */
  recordOnLoad = true;
  /** The look of the node's picture while nothing is recorded. Default: its first. */
  normalSprite: string | undefined;
  /** The look of the node's picture during a recording. Default: its second, if there is one. */
  recordSprite: string | undefined;

  override onLoad(): void {
    const { node } = this;
    const recorder = VideoRecorderManager.instance;
    node.active = recorder.getInstance() !== undefined;
    onClick(node, () => (recorder.isOnRunning() ? recorder.stop() : recorder.start()));
    if (node instanceof ScenePicture) {
      this.normalSprite ??= node.looks[0];
      this.recordSprite ??= node.looks[1];
    }
    const updateLook = this.guard(() =>
      this.setButtonSprite(recorder.isOnRecording() ? this.recordSprite : this.normalSprite),
    );
    for (const change of ['onStart', 'onPause', 'onResume'] as const) recorder[change](updateLook);
    // Also heard for the recording that ends with the button.
    recorder.onStop(() => {
      updateLook();
      this.onStopRecord();
    });
    recorder.onError((error) => log.error('VideoRecorderManager.onError=>', error));
    if (this.recordOnLoad) this.startRecord();
  }
  override onDestroy(): void {
    const recorder = VideoRecorderManager.instance;
    if (recorder.isOnRunning()) recorder.stop();
    // The host may still have to answer the start.
    else recorder.onStart(() => recorder.stop());
  }

  /**
   * Whether a toast tells the player that a recording was too short to publish. All buttons share it. Default: true.
   */
  get toastCanNotShareRecord(): boolean {
    return VideoRecorderManager.instance.toastCanNotShareRecord;
  }
  set toastCanNotShareRecord(on: boolean) {
    VideoRecorderManager.instance.toastCanNotShareRecord = on;
  }

  /** Shows a look of the node's picture. Without a look, or without a picture, nothing changes. */
  setButtonSprite(look: string | undefined): void {
    if (look !== undefined && this.node instanceof ScenePicture) this.node.picture = look;
  }

  /** Starts a recording, as a click would. */
  startRecord(): void {
    VideoRecorderManager.instance.start();
  }

  /** Stops the recording, as a click would. */
  stopRecord(): void {
    VideoRecorderManager.instance.stop();
  }

  /** Tells the player if the recording that has just ended is too short to publish, on hosts with a toast for it. */
  onStopRecord(): void {
    if (this.toastCanNotShareRecord && !VideoRecorderManager.instance.canShareLastVideo())
      hosts.douyin?.toast?.('录制时间太短，请重新录制');
  }
}
