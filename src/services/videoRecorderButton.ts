import { onClick } from '#engine/button';
import { Component } from '#engine/component';
import { log } from '#engine/log';
import { ScenePicture } from '#engine/picture';
import { VideoRecorderManager } from './videoRecorderManager';

/** Begins and ends a recording. Its picture has two looks, the second while it records; unseen where nothing can. */
export class VideoRecorderButton extends Component {
  override onLoad(): void {
    const { node } = this;
    const recorder = VideoRecorderManager.instance;
    node.active = recorder.getInstance() !== undefined;
    onClick(node, () => (recorder.isOnRunning() ? recorder.stop() : recorder.start()));
    const follow = this.guard(() => {
      if (node instanceof ScenePicture) node.picture = node.looks[recorder.isOnRecording() ? 1 : 0] ?? node.picture;
    });
    for (const change of ['onStart', 'onPause', 'onResume', 'onStop'] as const) recorder[change](follow);
    recorder.onError((error) => log.error('VideoRecorderManager.onError=>', error));
  }
  override onDestroy(): void {
    if (VideoRecorderManager.instance.isOnRunning()) VideoRecorderManager.instance.stop();
  }

  startRecord(): void {
    VideoRecorderManager.instance.start();
  }
  stopRecord(): void {
    VideoRecorderManager.instance.stop();
  }
}
