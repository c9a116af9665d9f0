import {
  area,
  eased,
  hide,
  hopTo,
  levelScene,
  type Motion,
  moveTo,
  onSide,
  picture,
  SornLevel,
  set,
  show,
  upsideDown,
  wait,
  wobble,
} from '#kit';

/** The board with its posts, without the desert beside and between them. */
const SIGN = [
  [-204, 184],
  [204, 184],
  [204, -50],
  [146, -184],
  [115, -184],
  [75, -50],
  [-75, -50],
  [-115, -184],
  [-146, -184],
  [-204, -50],
] as const;

const scene = levelScene('火箭要上天，快把方向摆正', {
  desert: picture('desert', { y: -40 }),
  sign: picture('icon', { y: 130, springy: false, outline: SIGN, exact: true }),
  astronaut: picture(
    {
      worried: 'astronaut',
      shrugging: 'astronautShrugging',
      tumbling: 'astronautTumbling',
    },
    { x: -85, y: -100, life: 'breathe' },
  ),
  postBehindHelmet: area({ x: -131, y: -7, width: 32, height: 92 }),
  space: picture('space', { y: -40, active: false }),
  rocket: picture(
    { puzzled: 'rocket', manned: 'rocketManned' },
    { x: 45, y: -305, life: 'breathe' },
    { exhaust: picture('exhaust', { x: -205, active: false, life: 'flicker' }) },
  ),
  speech: picture(
    {
      none: null,
      welded: 'welded',
      stubborn: 'stubborn',
      underground: 'underground',
      leftBehind: 'leftBehind',
    },
    { x: 65, y: 12 },
  ),
});

/** Where the astronaut jumps aboard, and where he calls, for somebody who has turned the phone. */
const SEAT = { x: 110, y: -305 };
const BESIDE_HIM = { x: 60, y: -110, rotation: 90 };

/** Where the tick appears: on the empty sand, clear of the sign and the bubble. */
const TICK = { x: 165, y: -150 };

/** "The rocket is to fly. Set the direction right." Turn the phone onto its left side, and the sign points up. */
export class LevelSorn17_197 extends SornLevel.on(scene) {
  openTouch() {
    const { sign, postBehindHelmet, astronaut, rocket, exhaust, speech, space } = this;
    const shrug = (words: 'welded' | 'stubborn' | 'underground') => {
      this.react(astronaut, 'shrugging');
      this.react(speech, words);
    };
    this.decoy([sign, postBehindHelmet], 'tap', () => shrug('welded'));
    this.touch(rocket, { on: 'press', silent: true }, () => rocket.run(wobble(2, 4)));
    this.touch(astronaut, { silent: true }, () => this.react(astronaut, 'shrugging', 0.8));
    this.touch(sign, 'move', () => shrug('welded'));
    this.touch(rocket, 'move', () => shrug('stubborn'));
    const pointsDown = onSide('right');
    const protest = (motion: Motion) => {
      if (pointsDown(motion) && speech.picture !== 'underground') shrug('underground');
      if (upsideDown(motion) && speech.picture !== 'stubborn') shrug('stubborn');
      return false;
    };
    this.tilt(protest, () => {});
    this.tilt(onSide('left'), () => {
      this.right(TICK, 2.8);
      astronaut.picture = 'tumbling';
      speech.picture = 'leftBehind';
      astronaut.run(wait(0.8), hopTo(SEAT, 0.4, { height: 60 }), hide());
      speech.run(set(BESIDE_HIM), wait(1.2), 'none');
      exhaust.run(wait(1.2), show());
      space.run(wait(2), show());
      // Aslant, it rises however the phone is held.
      rocket.run(wait(1.2), 'manned', eased(moveTo({ x: 85 }, 0.8), 'in'), set({ x: 50, y: 30, rotation: -45 }));
    });
  }
}
