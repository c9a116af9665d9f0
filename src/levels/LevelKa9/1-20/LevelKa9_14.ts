import { bob, isTap, KaLevel, levelScene, meet, moveBy, picture, pulse } from '#kit';

/** How near to the middle of the bar a weight can be pushed. */
const INNERMOST = 192;
/**
 * The units by which a weight must be moved up or down to come off the bar, and the x at which it is then put down
 * beside it.
 */
const LIFTED = 60;
/** How far down a weight can be pulled: to the floor, in units. */
const FLOOR = 90;
const ASIDE = 255;
/** A weight that has moved by less than this was only rubbed, in units. */
const RUBBED = 30;

/** How high the mouse lifts a weight, in units. */
const CARRIED = 110;

const scene = levelScene('杠铃太重了，怎样才能举起来？', {
  gym: picture('gym', { y: -40 }),
  confetti: picture('confetti', { y: 160, active: false, life: 'float' }),
  lifter: picture(
    { heaving: 'role_1', purple: 'lifterPurple', burping: 'lifterBurping', champion: 'role_2' },
    { y: -95, life: 'shiver' },
  ),
  porter: picture('porter', { x: -194, y: -305, active: false }),
  leftWeight: picture('role_barbell_1', { x: -194, y: -230 }),
  rightWeight: picture('role_barbell_2', { x: 194, y: -230 }),
  spinach: picture('spinach', { x: 84, y: -398 }),
  scorn: picture('scorn', { x: -150, y: -405, active: false }),
  remark: picture(
    { none: null, grunt: 'grunt', burp: 'burp', stillHeavy: 'stillHeavy', boast: 'boast' },
    { x: 150, y: 250 },
  ),
});

/**
 * "The barbell is too heavy. How can he lift it?" Pull or tap the weights off both ends: the bare bar will do. Strong
 * spinach only makes him burp.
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
      within: ({ x, y }) => Math.abs(x) > INNERMOST && y >= leftWeight.startPos.y - FLOOR,
      drop: (touch, weight) => {
        const { x, startPos } = weight;
        const lifted = isTap(touch.event) || Math.abs(weight.y - startPos.y) > LIFTED;
        this.put(weight, { x: lifted ? Math.sign(x) * Math.max(ASIDE, Math.abs(x)) : x, y: startPos.y });
        if (weights.some((one) => meet(one, lifter))) {
          // Whoever rubs at the writing on a weight leaves that where it was.
          if (!lifted && Math.abs(x - startPos.x) < RUBBED) this.react(remark, 'stillHeavy');
          return;
        }
        this.right(touch, 2.4);
        for (const weight of weights) this.sendHome(weight);
        lifter.picture = 'champion';
        lifter.life = 'breathe';
        lifter.run(bob());
        remark.picture = 'boast';
        confetti.active = true;
        // Somebody tidies up after him.
        this.after(0.9, () => {
          porter.active = true;
          leftWeight.run(moveBy({ y: CARRIED }, 0.25), bob(2, 15));
          this.after(0.4, () => {
            scorn.active = true;
          });
        });
      },
    });
  }
}
