import {
  hopTo,
  label,
  levelScene,
  moveBy,
  moveTo,
  picture,
  pulse,
  SornLevel,
  scaleTo,
  show,
  stir,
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
      nibbling: 'girlNibbling',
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
  difference: label('-1斤', { x: 165, y: -85, fontSize: 60, opacity: 0 }),
});

/** The x of the snacks on the floor. */
const FALLEN = [102, 158, 214];
/** How far the jacket has to be pulled to come off, in units. */
const OFF = 90;

/**
 * "The scales show half a kilo too much! How to lose it at once?" Take the down jacket off: salad and exercise take
 * longer than that, and the scales' own button only adds the finger's weight. Its pockets are full of snacks, and the
 * first of them goes where it weighs as much as before.
 */
export class LevelSorn5_32 extends SornLevel.on(scene) {
  openTouch() {
    const { scales, bear, jacket, fingerToo, salad, barbell, skippingRope, snacks, difference } = this;

    stir(bear);
    // A button that promises zero. The finger on it is weighed, too.
    this.decoy(scales, 'press', () => {
      this.react(scales, 'pressed', 2.2);
      this.react(bear, 'startled', 2.2);
      this.showBriefly(fingerToo, 2.2);
    });
    this.drag([salad, barbell, skippingRope], {
      missSound: 'click',
      missed: (_touch, prop) => this.react(bear, prop === salad ? 'chewing' : 'tired'),
    });
    const takeOff = () => {
      this.right(bear, 4);
      jacket.picture = 'off';
      // Upside down, it gives away what else it weighed.
      jacket.run(
        together(moveTo({ x: 158, y: -60 }, 0.3), turnTo(180, 0.3), scaleTo(0.55, 0.3)),
        wait(0.7),
        moveTo({ y: -190 }, 0.2),
      );
      for (const [i, snack] of snacks.entries())
        snack.run(wait(0.5 + 0.15 * i), show(), hopTo({ x: FALLEN[i]!, y: -258 }, 0.5, { height: 30 }));
      this.after(1.1, () => {
        bear.picture = 'caught';
      });
      // One bite can't do any harm.
      this.after(2.2, () => {
        snacks[2]!.active = false;
        bear.picture = 'nibbling';
      });
      this.after(2.9, () => {
        scales.picture = 'over';
        difference.text = '+1斤';
        difference.run(pulse(2));
      });
      difference.opacity = 255;
      difference.run(moveBy({ y: 140 }, 0.5));
      scales.picture = 'right';
      bear.picture = 'glad';
    };
    this.drag(jacket, {
      fits: () => Math.hypot(jacket.x - jacket.startPos.x, jacket.y - jacket.startPos.y) >= OFF,
      tap: takeOff,
      hit: takeOff,
    });
  }
}
