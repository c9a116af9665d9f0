import { fadeTo, hopBy, levelScene, picture, stir, WriteLevel, wait } from '#kit';

const scene = levelScene('演出结束了，别让她再顶着花脸', {
  stage: picture('stage', { y: -40 }),
  girl: picture(
    { bored: 'girl', tickled: 'actressTickled', clean: 'actressClean' },
    { y: -451, anchorY: 0, life: 'breathe' },
    { paint: picture('acne', { y: 322 }), nose: picture('nose', { y: 322, springy: false }) },
  ),
  sparkles: picture('sparkles', { x: 170, y: 230, active: false, life: 'flicker' }),
  remark: picture('remark', { x: 60, y: 250, active: false }),
});

/** The scale below which she remarks that shrinking her doesn't help. */
const SMALL = 0.7;

/**
 * "The show is over: rid her of the clown's face." Rub the paint off, and the red nose pops off by itself, onto her bun. Two fingers
 * only make her smaller or larger.
 */
export class LevelSorn5_124 extends WriteLevel.on(scene) {
  openTouch() {
    const { girl, paint, nose, sparkles, remark } = this;
    stir(paint, 10);
    this.rubTarget({
      elementNode: girl,
      axis: 'any',
      progressCallback: (share, wearsOff) => {
        paint.opacity = 255 - 130 * share;
        if (!wearsOff) this.react(girl, 'tickled', 0.5);
      },
      rubCallback: () => {
        this.play('click');
        this.right({ x: 0, y: 0 });
        girl.picture = 'clean';
        sparkles.active = true;
        paint.run(fadeTo(0, 0.2));
        nose.run(wait(0.2), hopBy({ x: -8, y: 245 }, 0.6, { height: 90 }));
      },
    });
    this.scaleTarget({
      elementNode: girl,
      // She may be scaled for ever: no size is a goal.
      scaleCallback: () => {
        this.isScaleOver = false;
      },
      failScaleCallback: () => {
        if (girl.scaleX < SMALL) this.showBriefly(remark);
      },
    });
  }
}
