import {
  hide,
  INK,
  levelScene,
  markFound,
  moveBy,
  moveTo,
  picture,
  SornLevel,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('', {
  questionStart: picture('text1', { x: -24, y: 430 }),
  country: picture('country', { y: -40 }),
  sun: picture({ square: 'sun', cross: 'sunCross', round: 'sunRound' }, { x: -158, y: 272, life: 'float' }),
  castle: picture({ square: 'wall', round: 'wallRound' }, { y: -20 }),
  leftDoor: picture('door', { x: -46, y: -84, springy: false }),
  rightDoor: picture('door', { x: 46, y: -84, scaleX: -1, springy: false }),
  queen: picture(
    { puzzled: 'girl', cross: 'queenCross', amazed: 'queenAmazed' },
    // Beside her crown one sees the castle.
    { x: 140, y: -288, life: 'breathe', emptyCorners: { upper: [50, 50] } },
  ),
  wool: picture({ round: 'wool', square: 'woolSquare' }, { x: -150, y: -345 }),
  circle: picture('text2', { x: 182, y: 430, tint: INK }),
});

/** The quick knocks after which the castle opens its doors. */
const KNOCKS = 7;

/**
 * "Find a circle in the land of squares." Tap the word 圆, "circle", in the question: all that looks round turns out to
 * be square.
 */
export class LevelSorn5_64 extends SornLevel.on(scene) {
  openTouch() {
    const { sun, castle, leftDoor, rightDoor, queen, wool, circle } = this;
    let open = false;
    let mayEnter = false;
    const openDoors = () => {
      open = true;
      leftDoor.run(moveBy({ x: -160 }, 0.4), wait(0.8), moveTo(leftDoor.startPos, 0));
      rightDoor.run(moveBy({ x: 160 }, 0.4), wait(0.8), moveTo(rightDoor.startPos, 0), () => {
        open = false;
      });
    };

    this.touch(castle, { when: () => mayEnter }, (touch) => {
      if (open) this.wrong(touch);
      else openDoors();
    });
    this.quickTaps(castle, KNOCKS, { progress: () => queen.runIfIdle(wobble(1, 4)) }, () => {
      mayEnter = true;
      openDoors();
    });
    this.drag(wool, {
      tap: 'drop',
      missSound: 'click',
      missed: () => {
        wool.picture = 'square';
      },
    });
    this.touch(sun, () => this.react(sun, 'cross', 1));
    this.touch(queen, () => this.react(queen, 'cross', 1));
    this.touch(circle, (touch) => {
      this.right(touch, 2.4);
      markFound(circle);
      sun.picture = 'round';
      queen.picture = 'amazed';
      // One round thing leads to another.
      for (const door of [leftDoor, rightDoor]) door.run(wait(0.7), hide());
      castle.run(wait(0.7), 'round', wait(0.3), together(moveBy({ x: -50 }, 0.7), turnTo(-28, 0.7)));
    });
  }
}
