import {
  bob,
  hopTo,
  levelScene,
  mask,
  moveBy,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  stir,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('救出压在五指山下的孙大圣', {
  hills: picture('hills', { y: -40 }),
  // The card, beyond whose edge the mountain flies out of sight.
  sky: mask({ y: -40, width: 500, height: 810 }, { mountain: picture('hand', { x: 55, y: -82 }) }),
  monk: picture(
    { worried: 'monk', pushing: 'monkPushing', amazed: 'monkAmazed', crying: 'monkCrying' },
    { x: -172, y: -298, life: 'breathe' },
  ),
  monkey: picture(
    { pinned: 'monkey1', straining: 'monkeyStraining', crying: 'monkeyCrying', free: 'monkey2' },
    { x: 55, y: -405, anchorY: 0.03, life: 'breathe' },
  ),
  charm: picture('paper', { x: 55, y: 112, life: 'sway' }),
  staff: picture({ straight: 'staff', bent: 'staffBent' }, { x: 212, y: -285, rotation: 8 }),
  stuck: picture('stuck', { x: -130, y: -110, active: false }),
  remark: picture({ none: null, ouch: 'ouch', noodle: 'noodle', free: 'free', seeYou: 'seeYou' }, { x: 80, y: -150 }),
});

/** The seconds in which the mountain flies off. */
const FLIGHT = 0.5;
/** Where the staff is put in as a lever. */
const UNDER_THE_MOUNTAIN = { x: 182, y: -335 };
/** Where the paper charm ends, on the monk. */
const FOREHEAD = { x: -172, y: -200 };

/**
 * "Free the Great Sage from under Five-Finger Mountain." Pull the paper charm off: it is all that holds the mountain
 * down. The staff is no lever.
 */
export class LevelSorn17_250 extends SornLevel.on(scene) {
  openTouch() {
    const { mountain, monk, monkey, charm, staff, stuck, remark } = this;
    stir(mountain, 6);
    stir(monkey);
    const struggle = () => {
      this.react(monk, 'pushing');
      this.react(monkey, 'straining');
      this.react(remark, 'ouch');
      mountain.runIfIdle(wobble(2, 1));
    };
    this.decoy([mountain, monkey], struggle);
    this.touch([mountain, monkey], 'move', struggle);
    // Used as a lever, the magic staff bends like a noodle, and the gust stirs the charm.
    const pry = () => {
      staff.run(
        together(moveTo(UNDER_THE_MOUNTAIN, 0.2), turnTo(0, 0.2)),
        () => {
          staff.picture = 'bent';
          this.react(monkey, 'crying');
          this.react(remark, 'noodle');
          charm.runIfIdle(wobble(3, 14));
        },
        wobble(3, 8),
        wait(0.6),
        () => {
          staff.picture = 'straight';
        },
        together(hopTo(staff.startPos, 0.3, { height: 60 }), turnTo(8, 0.3)),
      );
    };
    this.drag(staff, { when: () => !staff.busy, tap: pry, miss: 'stay', missed: pry });
    const pullOff = () => {
      this.right(monkey, 3);
      staff.active = false;
      remark.picture = 'none';
      monk.picture = 'amazed';
      // Now it holds the monk down.
      charm.run(together(hopTo(FOREHEAD, 0.6, { height: 60 }), scaleTo(0.5, 0.6)));
      const up = moveBy({ y: (this.node.height + mountain.height) / 2 }, FLIGHT);
      mountain.run(together(up, turnTo(1800, FLIGHT)), () => {
        mountain.active = false;
        monkey.picture = 'free';
        monkey.anchorY = 0.5;
        monkey.y = -340;
        monkey.run(bob(2, 70));
        remark.picture = 'free';
        remark.y = 0;
        stuck.active = true;
        this.after(1.3, () => {
          stuck.active = false;
          remark.picture = 'seeYou';
          monk.picture = 'crying';
          monkey.run(bob(2, 50));
        });
      });
    };
    // The monk may go up and take it off himself.
    stir(monk, 40);
    this.touch(monk, { on: 'lift', silent: true }, (touch) => (touch.over(charm) ? pullOff() : struggle()));
    // It comes off in any direction and however short the pull, and a tap does it as well.
    this.drag(charm, { tap: pullOff, drop: pullOff });
  }
}
