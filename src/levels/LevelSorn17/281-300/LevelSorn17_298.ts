/*
 * Asks which of several kinds costs most, with three priced exhibits as decoys and the grandmother
 * as the answer. Tapping the exhibits, the shards or the grandson brings reactions from the
 * family. Tapping her wins and starts several animations side by side, which keep in step through
 * equal waits and not by calling each other.
 */
import { area, bob, hide, hopTo, levelScene, picture, SornLevel, show, wait, wobble } from '#kit';

/**
 * The touch areas of the porcelain are separate from the picture of the stand and share the x of
 * its exhibits. Being 156 wide and 160 apart, they leave a gap of 4 between neighbours.
 */
const scene = levelScene('下面哪种“瓷”最贵？', {
  shop: picture('shop', { y: -40 }),
  grandma: picture(
    { kind: 'oldwoman', amused: 'oldwomanAmused', hugging: 'oldwomanHugging', shocked: 'oldwomanShocked' },
    { x: 110, y: 40, life: 'breathe' },
  ),
  grandson: picture({ sorry: 'grandson', sheepish: 'grandsonSheepish' }, { x: -150, y: 2, life: 'breathe' }),
  shards: picture('shards', { x: -75, y: -108 }),
  stand: picture({ whole: 'icon', broken: 'standBroken' }, { y: -300 }),
  porcelain: [
    area({ x: -160, y: -320, width: 156, height: 230 }),
    area({ x: 0, y: -298, width: 156, height: 275, emptyCorners: { upper: [50, 120] } }),
    area({ x: 160, y: -310, width: 156, height: 250, emptyCorners: { upper: [60, 60] } }),
  ],
  remark: picture(
    { none: null, sorry: 'sorry', cheap: 'cheap', worthless: 'worthless', peace: 'peace' },
    { x: -86, y: 225, life: 'float' },
  ),
  another: picture('another', { x: -120, y: 115, active: false }),
  price: picture('price', { x: 168, y: -98, active: false }),
});

/**
 * "Which 瓷 costs most?" Tap the grandmother: her 慈, kindness, sounds the same and is priceless. Her grandson has just
 * broken a bowl, and she says what one says: may the pieces bring peace.
 */
export class LevelSorn17_298 extends SornLevel.on(scene) {
  openTouch() {
    const { grandma, grandson, shards, porcelain, stand, remark, another, price } = this;
    this.decoy(porcelain, () => {
      this.react(grandma, 'amused');
      this.react(grandson, 'sheepish');
      this.react(remark, 'cheap');
    });
    this.touch(shards, () => {
      shards.runIfIdle(wobble());
      this.react(grandma, 'amused');
      this.react(grandson, 'sheepish');
      this.react(remark, 'worthless');
    });
    this.touch(grandson, { silent: true }, () => {
      grandson.runIfIdle(wobble());
      this.react(grandson, 'sheepish');
      this.react(grandma, 'amused');
    });
    this.touch(grandma, (touch) => {
      this.right(touch, 2.8);
      price.active = true;
      // He hides after the hop because the hugging picture, which appears after the same 0.35
      // seconds, already contains him.
      grandson.run(hopTo({ x: 58, y: 0 }, 0.35, { height: 30 }), hide());
      // So much kindness loosens his tongue.
      grandma.run(wait(0.35), 'hugging', bob(1, 14), wait(0.85), 'shocked', wobble(2, 3));
      // The remark clears, the confession appears and the vase breaks together at 1.5 seconds, so
      // these three waits must change together.
      remark.run('peace', wait(1.5), 'none');
      another.run(wait(1.5), show());
      stand.run(wait(1.5), 'broken');
    });
  }
}
