import { area, hopBy, levelScene, moveBy, picture, SornLevel } from '#kit';

const scene = levelScene('下面哪种“瓷”最贵？', {
  stage: picture('stage', { y: -40 }),
  notice: picture('notice', { x: -168, y: 34 }),
  toyCar: picture('toyCar', { x: -65, y: -26 }),
  actress: picture(
    { waiting: 'oldwoman', sly: 'oldwomanSly', acting: 'oldwomanActing' },
    { x: 88, y: 72, life: 'breathe' },
  ),
  stand: picture('icon', { y: -300 }),
  porcelain: [-160, 0, 160].map((x) => area({ x, y: -300, width: 156, height: 270 })),
  remark: picture({ warning: 'warning', cheap: 'cheap', ouch: 'ouch' }, { x: -60, y: 245, life: 'float' }),
  price: picture('price', { x: 100, y: -108, active: false }),
});

/**
 * "Which 瓷, porcelain, costs most?" Tap the actress on the stage: she is rehearsing a sketch about 碰瓷, "bumping
 * porcelain", the trick of falling over and asking for damages.
 */
export class LevelSorn17_298 extends SornLevel.on(scene) {
  openTouch() {
    const { actress, toyCar, porcelain, remark, price } = this;
    this.decoy(porcelain, () => {
      this.react(actress, 'sly');
      this.react(remark, 'cheap');
    });
    this.touch(actress, { orBring: toyCar }, (touch) => {
      this.right(touch);
      actress.picture = 'acting';
      actress.run(hopBy({ y: -14 }, 0.5, { height: 50, hops: 2 }));
      toyCar.run(moveBy({ x: -30 }, 0.3));
      remark.picture = 'ouch';
      remark.y = 285;
      price.active = true;
    });
  }
}
