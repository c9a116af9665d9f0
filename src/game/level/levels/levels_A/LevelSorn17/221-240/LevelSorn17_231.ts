import { levelScene, SornLevel } from '#kit';

/** "Tap to skip." Do just that, anywhere. The level stands in no level order, and has neither pictures nor texts. */
export class LevelSorn17_231 extends SornLevel.on(levelScene('点击跳过', {})) {
  openTouch() {
    this.touch(this.node, (touch) => this.right(touch));
  }
}
