import { onClick } from '#engine/button';
import { Component } from '#engine/component';
import { ScenePicture } from '#engine/picture';
import { hosts } from '#hosts/hosts';
import { VideoRecorderManager } from './videoRecorderManager';

/** Begins and ends a recording. Its picture has two looks, the second while it records; unseen where nothing can. */
export class VideoRecorderButton extends Component {
  override onLoad(): void {
    const { node } = this;
    const recorder = VideoRecorderManager.instance;
    node.active = hosts.kuaishou?.recorder !== undefined;
    onClick(node, () => (recorder.isOnRunning() ? recorder.stop() : recorder.start()));
    recorder.changed = this.guard((recording) => {
      if (node instanceof ScenePicture) node.picture = node.looks[recording ? 1 : 0] ?? node.picture;
    });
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
