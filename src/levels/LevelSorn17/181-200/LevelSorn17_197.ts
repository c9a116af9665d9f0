import {
  area,
  eased,
  hopTo,
  levelScene,
  type Motion,
  mask,
  moveBy,
  moveTo,
  onSide,
  picture,
  place,
  SornLevel,
  set,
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
      hanging: 'astronautHanging',
    },
    { x: -85, y: -100, life: 'breathe' },
  ),
  postBehindHelmet: area({ x: -131, y: -7, width: 32, height: 92 }),
  inTheCard: mask(
    { y: -40, width: 504, height: 814 },
    {
      rocket: picture(
        { puzzled: 'rocket', flying: 'rocketFlying' },
        { x: 45, y: -305, life: 'breathe' },
        { exhaust: picture('exhaust', { x: -205, active: false, life: 'flicker' }) },
      ),
    },
  ),
  speech: picture(
    {
      none: null,
      welded: 'welded',
      stubborn: 'stubborn',
      underground: 'underground',
      leftBehind: 'leftBehind',
      holdOn: 'holdOn',
    },
    { x: 65, y: 12 },
  ),
});

/** Where the astronaut hangs when he has caught the rocket, and where his bubble then is. */
const AT_THE_FIN = { x: -112, y: -200 };
const ABOVE_HIS_HELMET = { x: -25, y: -94 };
/** How the rocket flies on with him. */
const climb = eased(moveBy({ x: 60 }, 0.7), 'in');

/** Where the tick appears: on the empty sand, clear of the sign and the bubble. */
const TICK = { x: 165, y: -150 };

/** "The rocket is to fly. Set the direction right." Turn the phone onto its left side, and the sign points up. */
export class LevelSorn17_197 extends SornLevel.on(scene) {
  openTouch() {
    const { sign, postBehindHelmet, astronaut, rocket, exhaust, speech } = this;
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
      rocket.picture = 'flying';
      exhaust.active = true;
      rocket.run(eased(moveTo({ x: 110 }, 0.8), 'in'), wait(0.5), climb);
      this.right(TICK, 2.8);
      astronaut.picture = 'tumbling';
      speech.picture = 'leftBehind';
      // He just gets hold of a fin. Held like the phone, he hangs below it.
      astronaut.run(wait(0.8), 'hanging', set({ z: 1 }), hopTo(AT_THE_FIN, 0.4, { height: 60 }), wait(0.1), climb);
      speech.run(wait(1.2), 'holdOn', place(ABOVE_HIS_HELMET), wait(0.1), climb);
    });
  }
}
