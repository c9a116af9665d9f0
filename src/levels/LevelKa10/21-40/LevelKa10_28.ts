import {
  bob,
  eased,
  inOutline,
  isTap,
  KaLevel,
  levelScene,
  picture,
  place,
  scaleTo,
  turnBy,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** The wheel, without the corners, where the kitchen is seen. */
const WHEEL = [
  [-95, -230],
  [-230, -95],
  [-230, 95],
  [-95, 230],
  [95, 230],
  [230, 95],
  [230, -95],
  [95, -230],
] as const;

/** The net turns of the pointer, in degrees clockwise, at which it enters the day off from either side. */
const DAY_OFF_EDGE = { anticlockwise: -10, clockwise: 320 };
/** The rotation at which the pointer shows the middle of the day off. */
const DAY_OFF_MIDDLE = 335;

/** The pointer, without the corners beside its tip, where the wheel is seen. */
const POINTER = [
  [-20, -42],
  [-42, -20],
  [-40, 20],
  [-8, 130],
  [8, 130],
  [40, 20],
  [42, -20],
  [20, -42],
] as const;

const scene = levelScene('家务转盘转起来，怎样才能转到休息？', {
  kitchen: picture('kitchen', { y: -40 }),
  wheel: picture({ chores: 'draw_prize_2', foxes: 'wheelOfFoxes' }, { y: 115, outline: WHEEL, exact: true }),
  pointer: picture('draw_prize_1', { y: 115, anchorY: 0.2, life: 'sway', outline: POINTER }),
  startButton: picture('start', { x: -110, y: -365, life: 'breathe' }),
  fox: picture(
    { sly: 'fox', laughing: 'foxLaughing', caught: 'foxAtWork', shocked: 'foxShocked' },
    { x: 138, y: -295, life: 'breathe' },
  ),
  rest: picture('rest', { x: -125, y: -318, scale: 0 }),
  remark: picture({ none: null, jeer: 'jeer', mine: 'mine', wail: 'wail', fair: 'fair' }, { x: 100, y: -125 }),
});

/**
 * "The wheel of chores is turning. How do you get the day off?" Turn the pointer to it: the wheel always stops at the
 * dishes, where it began.
 */
export class LevelKa10_28 extends KaLevel.on(scene) {
  openTouch() {
    const { wheel, pointer, startButton, fox, rest, remark } = this;
    const laugh = () => {
      this.react(fox, 'laughing');
      fox.runIfIdle(bob());
    };
    this.touch(startButton, () => {
      if (wheel.busy) return laugh();
      wheel.run(eased(turnBy(1080, 3), 'out'), () => {
        this.wrong(wheel);
        this.react(remark, 'jeer');
        laugh();
      });
    });
    this.touch(fox, laugh);
    this.decoy(wheel, () => {
      this.react(remark, 'mine');
      laugh();
    });

    // Let go, the pointer always shows some chore.
    this.touch(pointer, { on: 'lift', silent: true, when: () => !wheel.busy }, (touch) => {
      if (isTap(touch.event) && !inOutline(pointer, touch)) this.wrong(touch);
      laugh();
    });
    let totalAngle = 0;
    this.turn(pointer, {
      when: () => !wheel.busy,
      turned: (by, touch) => {
        totalAngle += by;
        if (totalAngle > DAY_OFF_EDGE.anticlockwise && totalAngle < DAY_OFF_EDGE.clockwise) return;
        this.right(touch, 2.8);
        pointer.run(turnTo(DAY_OFF_MIDDLE, 0.2));
        startButton.active = false;
        rest.run(scaleTo(1, 0.4));
        fox.run(wobble());
        // Two can play that game.
        wheel.run(wait(1.1), 'foxes', eased(turnBy(360, 0.8), 'out'));
        fox.run('caught', wait(1.1), 'shocked');
        remark.run('wail', wait(1.1), place({ x: -85, y: -160 }), 'fair');
      },
    });
  }
}
