import { area, bob, inTurn, KaLevel, levelScene, moveBy, picture, type Touch, wobble } from '#kit';

const scene = levelScene('马上考试了，怎样最快削好铅笔？', {
  classroom: picture('classroom', { y: -40 }),
  pupil: picture(
    { worried: 'pupil', crying: 'pupilCrying', amazed: 'pupilAmazed', stunned: 'pupilStunned' },
    { x: -115, y: 26, life: 'breathe' },
  ),
  deskTop: picture('deskTop', { y: -272 }),
  knife: picture('knife', { x: -110, y: -335 }),
  sharpener: picture('pencil_sharpener', { x: 135, y: -335 }),
  pencil: picture(
    'pen_1',
    { x: -25, y: -190 },
    { tip: area({ x: 95, width: 40, height: 20 }), cap: picture('pen_2', { x: 145 }) },
  ),
  glint: picture('glint', { x: 185, y: -165, active: false, life: 'flicker' }),
  paper: picture('paper', { y: -355, active: false }),
  remark: picture({ none: null, tooSlow: 'tooSlow', relief: 'relief' }, { x: -105, y: 245 }),
});

/** How far to the left the pencil has to be pulled out of its cap, in units. */
const PULL_OUT = 50;

/** "The exam is about to start. What sharpens the pencil fastest?" Pull off its blunt end: that is only a cap. */
export class LevelKa8_148 extends KaLevel.on(scene) {
  openTouch() {
    const { pupil, knife, sharpener, pencil, tip, cap, glint, paper, remark } = this;
    const despair = () => {
      this.react(pupil, 'crying');
      this.react(remark, 'tooSlow');
      pupil.runIfIdle(wobble(2, 4));
      cap.runIfIdle(wobble(1, 4));
    };
    const uncap = (touch: Touch) => {
      this.right(touch, 2.6);
      // Onto the desk, below the pencil.
      this.put(cap, { x: 10, y: -74 }, 0.3);
      glint.active = true;
      pupil.picture = 'amazed';
      pupil.run(bob(1, 16));
      remark.picture = 'relief';
      this.after(1.2, () => {
        for (const tool of [knife, sharpener]) tool.active = false;
        paper.active = true;
        paper.run(bob(1, 20));
        pupil.picture = 'stunned';
        remark.picture = 'none';
      });
    };
    this.drag([knife, sharpener], { missed: despair });
    // Pulled out to the left, the pencil leaves its cap behind.
    this.drag(pencil, {
      drop: (touch) => {
        const { x, y } = touch.way;
        if (x <= -PULL_OUT && Math.abs(y) < -x / 2) {
          this.put(pencil, pencil.startPos, 0.3);
          return uncap(touch);
        }
        despair();
        this.reject(touch, pencil);
      },
    });
    // It sits loosely, and slips a little at each touch.
    const slip = () => cap.runIfIdle(inTurn(moveBy({ x: 16 }, 0.12), moveBy({ x: -16 }, 0.25)));
    this.drag(cap, {
      from: tip,
      tap: slip,
      miss: 'home',
      hit: uncap,
    });
  }
}
