import { bob, isTap, KaLevel, lengthOf, levelScene, meet, moveBy, picture, pulse, show, wait } from '#kit';

/** How near to the middle of the bar a weight can be pushed. */
const INNERMOST = 192;
/** A finger that lifts no farther than this from where it came down has only rubbed, in units. */
const HARDLY_MOVED = 30;
/** How high the mouse lifts a weight, in units. */
const CARRIED = 98;

const scene = levelScene('杠铃太重了，怎样才能举起来？', {
  gym: picture('gym', { y: -40 }),
  confetti: picture('confetti', { y: 160, active: false, life: 'float' }),
  lifter: picture(
    { heaving: 'role_1', purple: 'lifterPurple', burping: 'lifterBurping', champion: 'role_2' },
    { y: -95, life: 'shiver' },
  ),
  porter: picture('porter', { x: -165, y: -305, active: false }),
  leftWeight: picture('role_barbell_1', { x: -194, y: -230 }),
  rightWeight: picture('role_barbell_2', { x: 194, y: -230 }),
  spinach: picture('spinach', { x: 84, y: -398 }),
  scorn: picture('scorn', { x: -150, y: -405, active: false }),
  remark: picture(
    { none: null, grunt: 'grunt', burp: 'burp', heavy: 'heavy', onBar: 'onBar', oneLeft: 'oneLeft', boast: 'boast' },
    { x: 150, y: 250 },
  ),
});

/**
 * "The barbell is too heavy. How can he lift it?" Pull the weights off both ends: the bare bar will do. Strong spinach
 * only makes him burp.
 */
export class LevelKa9_14 extends KaLevel.on(scene) {
  openTouch() {
    const { confetti, spinach, porter, scorn, lifter, leftWeight, rightWeight, remark } = this;
    const weights = [leftWeight, rightWeight];
    this.decoy(lifter, () => {
      this.react(lifter, 'purple');
      this.react(remark, 'grunt');
      lifter.runIfIdle(pulse(2, 1.03));
    });
    this.drag(spinach, {
      miss: 'home',
      missed: () => {
        this.react(lifter, 'burping');
        this.react(remark, 'burp');
        // The blast shows that the weights are loose.
        for (const [weight, by] of [
          [leftWeight, -22],
          [rightWeight, 22],
        ] as const)
          weight.runIfIdle(moveBy({ x: by }, 0.12), moveBy({ x: -by }, 0.5));
      },
    });
    this.drag(weights, {
      axis: 'x',
      within: ({ x }) => Math.abs(x) > INNERMOST,
      fits: () => !weights.some((weight) => meet(weight, lifter)),
      miss: 'stay',
      missed: ({ event, way }, weight) => {
        if (!meet(weight, lifter)) return this.react(remark, 'oneLeft');
        this.react(remark, !isTap(event) && lengthOf(way) < HARDLY_MOVED ? 'heavy' : 'onBar');
      },
      hit: (touch) => {
        this.right(touch, 2.4);
        lifter.picture = 'champion';
        lifter.life = 'breathe';
        lifter.run(bob());
        remark.picture = 'boast';
        confetti.active = true;
        // Somebody tidies up after him.
        for (const weight of weights) this.sendHome(weight);
        leftWeight.run(wait(0.9), moveBy({ y: CARRIED }, 0.25), bob(2, 15));
        porter.run(wait(0.9), show());
        scorn.run(wait(1.3), show());
      },
    });
  }
}
