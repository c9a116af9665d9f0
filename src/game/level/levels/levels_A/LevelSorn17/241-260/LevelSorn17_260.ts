import { levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('要约会了，帮他去掉牙上的污渍', {
  role: picture(['worried', 'proud'], { y: -20 }),
  mouth: picture(['mouth1', 'mouth2'], { y: -190 }),
});

/** A finger is a toothbrush too. */
export class LevelSorn17_260 extends SornLevel.on(scene) {
  openTouch() {
    const { role, mouth } = this;
    this.decoy(mouth, 'tap');
    this.rub(mouth, 13, () => {
      mouth.picture = 'mouth2';
      role.picture = 'proud';
      this.right(mouth);
    });
  }
}
