import { hopBy, levelScene, type Node, picture, stir, WriteLevel, wait } from '#kit';

const scene = levelScene('演出结束了，别让她再顶着花脸', {
  stage: picture('stage', { y: -40 }),
  girl: picture(
    { bored: 'girl', tickled: 'actressTickled', clean: 'actressClean' },
    { y: -451, anchorY: 0, life: 'breathe' },
    {
      mouthPaint: picture('acne', { y: 322, springy: false }),
      cheekPaint: picture('cheekPaint', { y: 322, springy: false }),
      starPaint: picture('starPaint', { y: 322, springy: false }),
      nose: picture('nose', { y: 322, springy: false }),
    },
  ),
  sparkles: picture('sparkles', { x: 170, y: 230, active: false, life: 'flicker' }),
  remark: picture('remark', { x: 60, y: 250, active: false }),
});

/** The scale below which she remarks that shrinking her doesn't help. */
const SMALL = 0.7;
/** What a stroke takes off the opacity of the paint that is nearest to the finger. */
const STROKE = 130;

/**
 * "The show is over: rid her of the clown's face." Rub the paint off, bit by bit, and the red nose pops off by itself, onto her bun. Two fingers
 * only make her smaller or larger.
 */
export class LevelSorn5_124 extends WriteLevel.on(scene) {
  openTouch() {
    const { girl, mouthPaint, cheekPaint, starPaint, nose, sparkles, remark } = this;
    /** The paint that is left, with its height on her, in units. */
    const paints = new Map<Node, number>([
      [mouthPaint, 246],
      [cheekPaint, 308],
      [starPaint, 432],
    ]);
    for (const paint of paints.keys()) stir(paint, 10);
    let fingerY = 0;
    girl.on('move', ({ point }) => {
      fingerY = girl.fromWorld(point).y;
    });
    const wipe = () => {
      const [paint] = [...paints].sort(([, a], [, b]) => Math.abs(a - fingerY) - Math.abs(b - fingerY))[0] ?? [];
      if (!paint) return;
      paint.opacity = Math.max(0, paint.opacity - STROKE);
      if (paint.opacity === 0) paints.delete(paint);
      if (paints.size === 0) finish();
    };
    const finish = () => {
      this.play('click');
      this.right({ x: 0, y: 0 });
      girl.picture = 'clean';
      sparkles.active = true;
      nose.run(wait(0.2), hopBy({ x: -8, y: 245 }, 0.6, { height: 90 }));
    };
    this.rubTarget({
      elementNode: girl,
      axis: 'any',
      progressCallback: (_share, wearsOff) => {
        if (wearsOff || this.gameOver) return;
        this.react(girl, 'tickled', 0.5);
        wipe();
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
