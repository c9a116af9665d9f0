import {
  bob,
  hide,
  hopTo,
  levelScene,
  mask,
  moveBy,
  moveTo,
  picture,
  place,
  SornLevel,
  scaleTo,
  set,
  show,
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
    { worried: 'monk', pushing: 'monkPushing', amazed: 'monkAmazed', relieved: 'monkRelieved' },
    { x: -172, y: -298, life: 'breathe' },
  ),
  monkey: picture(
    { pinned: 'monkey1', straining: 'monkeyStraining', crying: 'monkeyCrying', free: 'monkey2' },
    { x: 55, y: -405, anchorY: 0.03, life: 'breathe' },
  ),
  charm: picture('paper', { x: 55, y: 112, life: 'sway' }),
  staff: picture({ straight: 'staff', bent: 'staffBent' }, { x: -228, y: -285 }),
  stuck: picture('stuck', { x: -130, y: -110, active: false }),
  remark: picture({ none: null, ouch: 'ouch', noodle: 'noodle', free: 'free', myTurn: 'myTurn' }, { x: 80, y: -150 }),
});

/** The seconds in which the mountain flies off. */
const FLIGHT = 0.5;
/** The height at which the monkey stands when he is free. */
const STANDING = -340;
/** Where the staff is put in as a lever. */
const UNDER_THE_MOUNTAIN = { x: -75, y: -335 };
/** Where the paper charm ends, above the monk's eyes. */
const FOREHEAD = { x: -172, y: -172 };

/**
 * "Free the Great Sage from under Five-Finger Mountain." Pull the paper charm off: it is all that holds the mountain
 * down. The staff is no lever.
 */
export class LevelSorn17_250 extends SornLevel.on(scene) {
  openTouch() {
    const { mountain, monk, monkey, charm, staff, stuck, remark } = this;
    const struggle = () => {
      this.react(monk, 'pushing');
      this.react(monkey, 'straining');
      this.react(remark, 'ouch');
      mountain.runIfIdle(wobble(2, 1));
    };
    this.decoy([mountain, monkey], struggle);
    this.drag(staff, {
      tap: 'offer',
      miss: 'stay',
      missed: () => {
        this.react(monkey, 'crying');
        this.react(remark, 'noodle');
        const back = hopTo(staff.startPos, 0.3, { height: 60 });
        // Until it is back, a tap there touches the mountain.
        staff.runUntouched(moveTo(UNDER_THE_MOUNTAIN, 0.2), 'bent', wobble(3, 8), wait(0.6), 'straight', back);
      },
    });
    this.touch(monk, { silent: true }, struggle);
    this.drag(charm, {
      from: mountain,
      missed: struggle,
      hit: () => {
        this.right({ x: monkey.x, y: STANDING }, 3);
        staff.active = false;
        const up = moveBy({ y: (this.node.height + mountain.height) / 2 }, FLIGHT);
        mountain.run(together(up, turnTo(1800, FLIGHT)), hide());
        monkey.run(wait(FLIGHT), 'free', set({ anchorY: 0.5, y: STANDING }), bob(2, 70));
        // The charm holds the monk down instead, until his pupil frees him.
        charm.run(together(hopTo(FOREHEAD, 0.6, { height: 60 }), scaleTo(0.5, 0.6)), wait(1.2), hide());
        monk.run('amazed', wait(1.8), 'relieved');
        stuck.run(wait(FLIGHT), show(), wait(1.3), hide());
        remark.run(wait(FLIGHT), place({ y: 0 }), 'free', wait(1.3), 'myTurn');
      },
    });
  }
}
