import { area, hopTo, levelScene, moveBy, picture, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('用这条下划线，在188里找出两个100', {
  number: picture({ whole: 'number', upper: 'numberUpper' }, { y: 90, life: 'breathe' }),
  lower: picture('numberLower', { y: 90, active: false }),
  // Two full marks: that has to be shown at home.
  pupil: picture('pupil', { x: -125, y: -620, active: false, life: 'breathe' }),
  boast: picture('boast', { x: -85, y: -100, active: false }),
  mum: picture('mum', { x: 130, y: -620, active: false, life: 'breathe' }),
  holder: area({ y: -300, width: 480, height: 110 }, { line: picture('line') }),
});

/** How far the line may lie from the middle of the number, in units. */
const TOLERANCE = 10;

/**
 * "With one underline, find two 100s in 188." Lay it across the middle: it cuts 188 into 100 over 100, a pupil's dream.
 */
export class LevelSorn17_336 extends SornLevel.on(scene) {
  openTouch() {
    const { number, lower, pupil, boast, mum, holder } = this;
    this.decoy(number, () => number.runIfIdle(wobble()));
    this.drag(holder, {
      // Only the height of the line counts: it may lie beside the number.
      fits: () => Math.abs(holder.y - number.y) <= TOLERANCE,
      missed: () => number.runIfIdle(wobble(2, 3)),
      hit: () => {
        // All of it moves up, to leave room for the pupil and his mum.
        this.put(holder, { x: number.x, y: number.y + 70 });
        this.right(number, 2.2);
        pupil.run(wait(0.4), show(), hopTo({ x: -125, y: -310 }, 0.4, { height: 60 }), () => {
          boast.active = true;
        });
        mum.run(wait(1.2), show(), hopTo({ x: 130, y: -290 }, 0.4, { height: 30 }));
        number.picture = 'upper';
        lower.active = true;
        number.run(moveBy({ y: 115 }, 0.4));
        lower.run(moveBy({ y: 25 }, 0.4));
      },
    });
  }
}
