import { bob, fadeTo, levelScene, meet, moveBy, picture, place, SornLevel, scaleTo, show, wait } from '#kit';

const scene = levelScene('哪只小兔个子最小？', {
  stage: picture('stage', { y: -40 }),
  notes: picture('notes', { x: -40, y: 215, life: 'float' }),
  stools: picture('stools', { x: 165, y: -326 }),
  carrier: picture('carrier', { x: 165, y: -372, scale: 0, active: false }),
  tall: picture({ singing: 'girl1', proud: 'girl1Proud' }, { x: -160, y: -176, life: 'breathe' }),
  middling: picture({ singing: 'girl2', proud: 'girl2Proud' }, { x: 2, y: -191, life: 'breathe' }),
  small: picture({ singing: 'girl3', sly: 'girl3Sly', caught: 'girl3Caught' }, { x: 165, y: -98, life: 'breathe' }),
  banner: picture('streamer', { y: -325 }),
  remark: picture({ none: null, tallest: 'tallest', itsMe: 'itsMe' }, { x: 110, y: 105 }),
});

/**
 * "Which rabbit is the smallest?" Pull the banner away, then tap the one on the right: she only looks tall because she
 * stands on stools. The mouse that carries them is smaller still.
 */
export class LevelSorn5_51 extends SornLevel.on(scene) {
  openTouch() {
    const { carrier, stools, tall, middling, small, banner, remark } = this;
    let isCovered = true;
    this.drag(banner, {
      axis: 'y',
      within: 'middle',
      miss: 'stay',
      missed: () => {
        isCovered = meet(banner, small);
      },
    });
    this.decoy([tall, middling], (_touch, singer) => {
      this.react(singer, 'proud');
      singer.runIfIdle(bob());
    });
    this.touch(small, (touch) => {
      if (isCovered) {
        this.wrong(touch);
        this.react(small, 'sly');
        this.react(remark, 'tallest');
        return;
      }
      this.right(small, 2.4);
      banner.run(fadeTo(0, 0.3));
      // Below the stools stands somebody smaller still.
      carrier.run(wait(0.7), show(), scaleTo(1, 0.4));
      stools.run(wait(0.7), moveBy({ y: 92 }, 0.4));
      small.run('caught', wait(0.7), moveBy({ y: 92 }, 0.4));
      remark.run(wait(1.2), place({ x: 50, y: -262 }), 'itsMe');
    });
  }
}
