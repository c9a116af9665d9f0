import { bob, fadeTo, levelScene, meet, picture, SornLevel } from '#kit';

const scene = levelScene('哪只小兔个子最小？', {
  stage: picture('stage', { y: -40 }),
  notes: picture('notes', { x: -40, y: 215, life: 'float' }),
  stools: picture('stools', { x: 165, y: -326 }),
  girl1: picture({ singing: 'girl1', proud: 'girl1Proud' }, { x: -160, y: -192, life: 'breathe' }),
  girl2: picture({ singing: 'girl2', proud: 'girl2Proud' }, { x: 2, y: -208, life: 'breathe' }),
  girl3: picture({ singing: 'girl3', sly: 'girl3Sly', caught: 'girl3Caught' }, { x: 165, y: -106, life: 'breathe' }),
  streamer: picture('streamer', { y: -325 }),
  remark: picture('tallest', { x: 110, y: 105, active: false }),
});

/**
 * "Which rabbit is the smallest?" Pull the banner away, then tap the one on the right: she only looks tall because she
 * stands on stools.
 */
export class LevelSorn5_51 extends SornLevel.on(scene) {
  openTouch() {
    const { girl1, girl2, girl3, streamer, remark } = this;
    let isCovered = true;
    this.drag(streamer, {
      axis: 'y',
      within: 'middle',
      afterWin: false,
      miss: () => {
        isCovered = meet(streamer, girl3);
      },
    });
    this.decoy([girl1, girl2], (_touch, singer) => {
      this.react(singer, 'proud');
      singer.runIfIdle(bob());
    });
    this.touch(girl3, { afterWin: false }, (touch) => {
      if (isCovered) {
        this.wrong(touch);
        this.react(girl3, 'sly');
        this.showBriefly(remark);
        return;
      }
      this.right(girl3);
      girl3.picture = 'caught';
      streamer.run(fadeTo(0, 0.3));
    });
  }
}
