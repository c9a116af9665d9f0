import {
  hopTo,
  label,
  levelScene,
  moveBy,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  show,
  together,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('上秤一看，多了一斤！怎样马上减掉？', {
  gym: picture('gym', { y: -40 }),
  scales: picture({ over: 'scales', pressed: 'scalesPressed', right: 'scalesRight' }, { x: -75, y: -215 }),
  bear: picture(
    {
      worried: 'girl',
      chewing: 'girlChewing',
      tired: 'girlTired',
      startled: 'girlStartled',
      glad: 'girlGlad',
      caught: 'girlCaught',
    },
    { x: -75, y: 20, life: 'breathe' },
  ),
  jacket: picture({ worn: 'clothe', off: 'clotheOff' }, { x: -75, y: -52, springy: false }),
  fingerToo: picture('fingerToo', { x: 105, y: 235, active: false }),
  salad: picture('prop1', { x: -165, y: -365 }),
  barbell: picture('prop2', { y: -365 }),
  skippingRope: picture('prop3', { x: 165, y: -365 }),
  snacks: (['jar', 'cake', 'drumstick'] as const).map((snack, i) =>
    picture(snack, { x: 135 + 30 * i, y: -120, active: false }),
  ),
  difference: label('-1斤', { x: 165, y: -85, fontSize: 60, active: false }),
});

/** The x of the snacks on the floor. */
const FALLEN = [102, 158, 214];

/**
 * "The scales show half a kilo too much! How to lose it at once?" Take the down jacket off: salad and exercise take
 * longer than that, and the scales' own button only adds the finger's weight. Its pockets are full of snacks.
 */
export class LevelSorn5_32 extends SornLevel.on(scene) {
  openTouch() {
    const { scales, bear, jacket, fingerToo, salad, barbell, skippingRope, snacks, difference } = this;

    this.touch(bear, () => this.react(bear, 'startled', 1));
    // A button that promises zero. The finger on it is weighed, too.
    this.touch(scales, 'press', () => {
      this.react(scales, 'pressed', 2.2);
      this.react(bear, 'startled', 2.2);
      this.showBriefly(fingerToo, 2.2);
    });
    this.drag([salad, barbell, skippingRope], {
      missSound: 'click',
      missed: (_touch, prop) => this.react(bear, prop === salad ? 'chewing' : 'tired'),
    });
    this.drag(jacket, {
      from: bear,
      hit: () => {
        this.right(bear, 3);
        scales.picture = 'right';
        difference.run(show(), moveBy({ y: 140 }, 0.5));
        // Upside down, it gives away what it weighed.
        const turnOver = together(moveTo({ x: 158, y: -60 }, 0.3), turnTo(180, 0.3), scaleTo(0.55, 0.3));
        jacket.run('off', turnOver, wait(0.7), moveTo({ y: -190 }, 0.2));
        for (const [i, snack] of snacks.entries())
          snack.run(wait(0.5 + 0.15 * i), show(), hopTo({ x: FALLEN[i]!, y: -258 }, 0.5, { height: 30 }));
        bear.run('glad', wait(1.1), 'caught');
      },
    });
  }
}
