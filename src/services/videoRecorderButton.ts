/** The button that starts and stops a screen recording. */
import { onClick } from '#engine/button';
import { Component } from '#engine/component';
import { log } from '#engine/log';
import { ScenePicture } from '#engine/picture';
import { VideoRecorderManager } from './videoRecorderManager';

/**
 * Makes its node start and stop the screen recording, and hides it where the host cannot record. A picture with two
 * looks shows the second while recording. A running recording stops when the node is destroyed.
 */
export class VideoRecorderButton extends Component {
  override onLoad(): void {
    const { node } = this;
    const recorder = VideoRecorderManager.instance;
    node.active = recorder.getInstance() !== undefined;
    onClick(node, () => (recorder.isOnRunning() ? recorder.stop() : recorder.start()));
    const updateLook = this.guard(() => {
      if (node instanceof ScenePicture) node.picture = node.looks[recorder.isOnRecording() ? 1 : 0] ?? node.picture;
    });
    for (const change of ['onStart', 'onPause', 'onResume', 'onStop'] as const) recorder[change](updateLook);
    recorder.onError((error) => log.error('VideoRecorderManager.onError=>', error));
  }
  override onDestroy(): void {
    if (VideoRecorderManager.instance.isOnRunning()) VideoRecorderManager.instance.stop();
  }

  /** Starts a recording, as a click would. */
  startRecord(): void {
    VideoRecorderManager.instance.start();
  }

  /** Stops the recording, as a click would. */
  stopRecord(): void {
    VideoRecorderManager.instance.stop();
  }
}
