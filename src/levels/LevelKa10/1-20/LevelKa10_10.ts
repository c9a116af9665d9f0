import {
  area,
  bob,
  hide,
  KaLevel,
  levelScene,
  mask,
  meet,
  moveBy,
  moveTo,
  picture,
  show,
  snapshot,
  together,
  turnBy,
  wait,
  wobble,
} from '#kit';

/** How far the pig falls, and the seconds that it takes. */
const FALL = { way: 400, seconds: 2 };
/** The y above which the pig can be caught: here its feet reach the pit. */
const LAST_CATCH_Y = -80;
/** The scale to which a touch shrinks the pit. */
const SHRUNK = 0.8;
/** How high the hand lifts the pig out of the frog's way. */
const LIFTED_Y = 40;

const scene = levelScene('开始后小猪会掉下来，快救它', {
  yard: picture('yard', { y: -40 }),
  rope: picture({ taut: 'line', snapped: 'lineSnapped' }, { y: 62, springy: false }),
  pit: area(
    { y: -205, width: 330, height: 165 },
    {
      pitBack: picture('hold_1'),
      frog: picture({ happy: 'frog', glum: 'frogGlum' }, { y: -2, scale: 1.15, active: false }),
      pitFront: picture('hold_2'),
    },
  ),
  frogSays: picture({ none: null, taunt: 'taunt', notHere: 'notHere', forNothing: 'forNothing' }, { x: 85, y: -65 }),
  hand: picture('hand', { active: false }),
  aboveGround: mask(
    { width: 510, height: 1200, y: 385, anchorY: 0.5 },
    {
      pig: picture(
        { balancing: 'role', hit: 'pigHit', falling: 'pigFalling', muddy: 'pigMuddy', saved: 'pigSaved' },
        { y: -197, life: 'sway' },
      ),
    },
  ),
  notYet: picture('notYet', { x: 152, y: 318, active: false }),
  pillow: picture('pillow', { x: -185, y: -375 }),
  startButton: picture('button', { y: -375 }),
});

/**
 * "Once it starts, save the falling pig." Touch it in mid-air: the pit shrinks, but never enough, and the frog that
 * lives there throws out the pillow. It had made the bed for its guest.
 */
export class LevelKa10_10 extends KaLevel.on(scene) {
  openTouch() {
    const { rope, pit, frog, frogSays, hand, pig, notYet, startButton, pillow } = this;
    const climbBack = snapshot(pig, rope);
    const pigPlace = () => pig.placeIn(this.node);
    let falling = false;
    const comeUp = (remark: 'taunt' | 'notHere') => {
      if (falling) return;
      this.showBriefly(frog);
      this.react(frogSays, remark);
      frog.runIfIdle(bob());
    };
    this.touch(pit, () => {
      pit.scale = pit.scaleX === 1 ? SHRUNK : 1;
      comeUp('taunt');
    });
    this.drag(pillow, {
      when: () => !pillow.busy,
      tap: () => pillow.runIfIdle(wobble()),
      drop: () => {
        if (!meet(pillow, pit)) return this.sendHome(pillow);
        comeUp('notHere');
        pillow.runUntouched(
          wait(0.5),
          together(moveTo(pigPlace(), 0.35), turnBy(360, 0.35)),
          () => {
            if (pig.picture !== 'balancing') return;
            this.react(pig, 'hit', 1.2);
            rope.runIfIdle(wobble(2, 2));
          },
          together(moveTo(pillow.startPos, 0.5), turnBy(360, 0.5)),
        );
      },
    });
    this.touch(startButton, { when: () => !falling }, () => {
      falling = true;
      frog.active = notYet.active = false;
      frogSays.picture = 'none';
      rope.picture = 'snapped';
      pig.picture = 'falling';
      pig.run(moveBy({ y: -FALL.way }, FALL.seconds), () => {
        falling = false;
        climbBack();
        this.wrong(pigPlace());
        this.react(pig, 'muddy');
      });
    });
    this.touch(pig, { when: () => pigPlace().y > LAST_CATCH_Y }, (touch) => {
      if (!falling) {
        rope.runIfIdle(wobble(2, 2));
        this.react(pig, 'falling', 0.5);
        return this.showBriefly(notYet, 0.5);
      }
      falling = false;
      pig.stopRuns();
      this.right(touch, 2.8);
      pit.scale = 1;
      hand.position = { x: -70, y: pigPlace().y - 135 };
      const up = moveBy({ y: Math.max(0, LIFTED_Y - hand.y) }, 0.4);
      hand.run(show(), wait(0.7), up);
      pig.run('saved', wait(0.7), up);
      pillow.run(wait(1.1), hide());
      frog.run(wait(1.1), 'glum', show(), bob());
      frogSays.run(wait(1.1), 'forNothing');
    });
  }
}
