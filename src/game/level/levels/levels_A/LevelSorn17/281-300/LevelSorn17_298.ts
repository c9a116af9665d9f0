import { area, levelScene, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('下面哪种“瓷”最贵？', {
  stage: picture('stage', { y: -40 }),
  notice: picture('notice', { x: -150, y: 10 }),
  toyCar: picture('toyCar', { x: -20, y: -70 }),
  actress: picture(
    { waiting: 'oldwoman', sly: 'oldwomanSly', acting: 'oldwomanActing' },
    { x: 125, y: 15, life: 'breathe' },
  ),
  showcase: picture('icon', { y: -245 }),
  porcelain: [-160, 0, 160].map((x) => area({ x, y: -290, width: 156, height: 290 })),
  remark: picture({ warning: 'warning', cheap: 'cheap', ouch: 'ouch' }, { x: 10, y: 205, life: 'float' }),
  price: picture('price', { x: 135, y: -135, active: false }),
});

/**
 * "Which 瓷, porcelain, costs most?" Tap the actress behind the glass: she is rehearsing a sketch about 碰瓷, "bumping
 * porcelain", the trick of falling over and asking for damages.
 */
export class LevelSorn17_298 extends SornLevel.on(scene) {
  openTouch() {
    const { actress, porcelain, remark, price } = this;
    this.decoy(porcelain, () => {
      this.flash(actress, { picture: 'sly' }, 1.4, { restart: true });
      this.flash(remark, { picture: 'cheap' }, 1.4, { restart: true });
    });
    this.touch(actress, { afterWin: false }, (touch) => {
      this.right(touch);
      actress.picture = 'acting';
      actress.run(wobble(3));
      remark.picture = 'ouch';
      price.active = true;
    });
  }
}
