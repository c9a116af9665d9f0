import { bob, fadeTo, levelScene, meet, picture, SornLevel } from '#kit';

const scene = levelScene('哪只小兔个子最小？', {
  stage: picture('stage', { y: -40 }),
  notes: picture('notes', { x: -40, y: 215, life: 'float' }),
  stools: picture('stools', { x: 165, y: -326 }),
  tall: picture({ singing: 'girl1', proud: 'girl1Proud' }, { x: -160, y: -176, life: 'breathe' }),
  middling: picture({ singing: 'girl2', proud: 'girl2Proud' }, { x: 2, y: -191, life: 'breathe' }),
  small: picture({ singing: 'girl3', sly: 'girl3Sly', caught: 'girl3Caught' }, { x: 165, y: -98, life: 'breathe' }),
  banner: picture('streamer', { y: -325 }),
  remark: picture({ none: null, tallest: 'tallest', behind: 'behind' }, { x: 110, y: 105 }),
});

/**
 * "Which rabbit is the smallest?" Pull the banner away, then tap the one on the right: she only looks tall because she
 * stands on stools.
 */
export class LevelSorn5_51 extends SornLevel.on(scene) {
  openTouch() {
    const { stools, tall, middling, small, banner, remark } = this;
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
    // Whoever points at the stools, or pulls her down from them, has seen it too.
    this.touch([small, stools], 'lift', () => {
      if (isCovered) {
        this.react(small, 'sly');
        this.react(remark, meet(banner, stools) ? 'tallest' : 'behind');
        return;
      }
      this.right(small);
      small.picture = 'caught';
      banner.run(fadeTo(0, 0.3));
    });
  }
}
