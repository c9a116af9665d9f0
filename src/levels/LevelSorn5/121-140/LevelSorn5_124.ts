import { distance, hide, hopBy, levelScene, picture, show, squash, stir, WriteLevel, wait } from '#kit';

const scene = levelScene('演出结束了，别让她再顶着花脸', {
  stage: picture('stage', { y: -40 }),
  ears: picture('ears', { y: 152, active: false }),
  girl: picture(
    { bored: 'girl', tickled: 'actressTickled', clean: 'actressClean' },
    { y: -451, anchorY: 0, life: 'breathe' },
    {
      mouthPaint: picture('acne', { y: 322, springy: false }),
      stripes: picture('stripes', { y: 322, active: false, springy: false }),
      cheekPaint: picture('cheekPaint', { y: 322, springy: false }),
      starPaint: picture('starPaint', { y: 322, springy: false }),
      nose: picture('nose', { y: 322, springy: false }),
    },
  ),
  slip: picture('slip', { x: 130, y: 275, active: false }),
  sparkles: picture('sparkles', { x: -175, y: 270, active: false, life: 'flicker' }),
  squeak: picture('squeak', { x: 150, y: -25, active: false }),
  remark: picture('remark', { x: 60, y: 250, active: false }),
  wig: picture('wig', { y: -451, anchorY: 0, active: false }),
  born: picture('born', { x: 130, y: 275, active: false }),
});

/** The scale below which she remarks that shrinking her doesn't help. */
const SMALL = 0.7;
/** How far the red nose has to be pulled for it to come off, in units. */
const ELASTIC = 110;

/**
 * "The show is over: rid her of the clown's face." Rub the paint off in one go: nose and wig fly off, and she is a cat,
 * who was born with a colourful face. Two fingers only make her smaller or larger.
 */
export class LevelSorn5_124 extends WriteLevel.on(scene) {
  openTouch() {
    const { girl, mouthPaint, cheekPaint, starPaint, stripes, nose, sparkles, squeak, remark, wig, born, ears, slip } =
      this;
    const paints = [mouthPaint, cheekPaint, starPaint];
    for (const paint of paints) stir(paint, 10);
    const tickle = () => this.react(girl, 'tickled', 0.5);
    const wipe = (share: number, wearsOff?: boolean) => {
      if (!wearsOff) tickle();
      // One after the other. Given up halfway, they run together again.
      for (const [i, paint] of paints.entries()) paint.opacity = 255 * Math.min(1, Math.max(0, i + 1 - 3 * share));
      // What is that under the rouge, and in her hair, and what did she say?
      stripes.active = share >= 0.4;
      if (share > 0.6 && !ears.active) this.showBriefly(slip, 1.6);
      ears.active = share > 0.6;
    };
    const loseNose = () => nose.run(hopBy({ x: 330, y: -700 }, 0.9, { height: 300 }), hide());
    // It is held by an elastic, and squeaks.
    this.clickTarget({
      elementNode: nose,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        if (nose.busy) return;
        this.react(girl, 'tickled', 0.8);
        this.showBriefly(squeak, 0.8);
        if (distance(nose, nose.startPos) >= ELASTIC) loseNose();
        else {
          this.moveTargetTo(nose);
          nose.run(squash());
        }
      },
    });
    girl.on('start', tickle);
    this.rubTarget({
      elementNode: girl,
      axis: 'any',
      progressCallback: wipe,
      rubCallback: () => {
        this.play('click');
        this.right({ x: 0, y: 0 }, 2.8);
        girl.run('clean');
        for (const part of [stripes, ears]) part.active = false;
        sparkles.run(show());
        loseNose();
        wig.run(show(), hopBy({ x: -520, y: -200 }, 0.9, { height: 320 }), hide());
        born.run(wait(0.9), show());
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
