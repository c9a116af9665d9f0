import {
  bob,
  hopTo,
  KaLevel,
  levelScene,
  moveBy,
  moveTo,
  type Point,
  picture,
  pulse,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** The turn of the neck at the start, in degrees clockwise. */
const UPRIGHT = -6;
/** How far the neck must bend to the left to be hidden, in degrees. */
const DUCKED = 80;

/** Where the rabbit licks at the horns, and where it sits once the giraffe has jumped up. */
const AT_THE_HORNS = { x: -110, y: -40 };
const ON_ITS_HEAD = { x: 18, y: 268 };

const scene = levelScene('捉迷藏啦，快帮长颈鹿藏好！', {
  park: picture('park', { y: -40 }),
  sun: picture('sun', { x: 185, y: 300, life: 'breathe' }),
  tree: picture('tree', { x: -145, y: 35, life: 'sway' }),
  shadow: picture('soil_1', { y: -300 }),
  body: picture('bird_2', { x: 135, y: -85, life: 'shiver' }),
  neck: picture(
    { worried: 'bird_1', ducking: 'neckDucking', laughing: 'neckLaughing' },
    { x: 80, y: -80, anchorY: 0.08, rotation: UPRIGHT, life: 'breathe', springy: false },
  ),
  horns: picture('horns', { x: -20, y: -140, life: 'sway' }),
  hedge: picture('soil_2', { y: -190 }),
  stone: picture('stone', { x: 165, y: -375 }),
  seeker: picture(
    {
      counting: 'seeker',
      hearing: 'seekerHearing',
      puzzled: 'seekerPuzzled',
      licking: 'seekerLicking',
      lifted: 'seekerLifted',
    },
    { x: -160, y: -275, life: 'breathe' },
  ),
  remark: picture(
    { counting: 'counting', none: null, heard: 'heard', wonder: 'wonder', flies: 'flies' },
    { x: 65, y: -215 },
  ),
});

/**
 * "Hide-and-seek: help the giraffe hide!" Bend its neck down: the hedge is too low for it, but long enough. Its horns
 * still peep out, and the rabbit takes them for lollipops.
 */
export class LevelKa10_27 extends KaLevel.on(scene) {
  openTouch() {
    const { sun, tree, body, neck, horns, hedge, stone, seeker, remark } = this;
    const prickUpEars = () => {
      this.react(seeker, 'hearing');
      this.react(remark, 'heard');
      seeker.runIfIdle(bob());
    };
    this.decoy([tree, sun, stone, hedge], 'lift', (_touch, thing) => {
      thing.runIfIdle(thing === hedge ? pulse(1, 1.03) : wobble(1));
      prickUpEars();
    });
    this.touch(seeker, prickUpEars);

    /** How far to the left of upright the finger is, in degrees, seen from the foot of the neck. */
    const lean = ({ x, y }: Point) => (Math.atan2(neck.startPos.x - x, y - neck.startPos.y) * 180) / Math.PI;
    let bent = 0;
    let grip = { x: 0, y: 0, bent };
    this.touch(neck, 'press', ({ x, y }) => {
      grip = { x, y, bent };
    });
    this.touch(neck, 'move', (touch) => {
      // Wherever the finger holds it, a pull straight down ducks the neck as well as one round to the left.
      const lowered = (90 * (grip.y - touch.y)) / Math.max(150, grip.y - neck.startPos.y);
      bent = Math.min(90, Math.max(0, grip.bent + Math.max(lowered, lean(touch) - lean(grip))));
      neck.rotation = UPRIGHT - bent;
      neck.picture = bent > DUCKED / 2 ? 'ducking' : 'worried';
      if (bent < DUCKED) return;
      this.right(touch, 3.2);
      body.run(moveBy({ y: -95 }, 0.3));
      neck.run(together(turnTo(-90, 0.3), moveBy({ x: 80, y: -100 }, 0.3)), () => {
        horns.run(moveBy({ y: 92 }, 0.3));
        seeker.picture = 'puzzled';
        remark.picture = 'wonder';
        // A lick is more than the giraffe can bear.
        seeker.run(
          wait(0.6),
          hopTo(AT_THE_HORNS, 0.4, { height: 60 }),
          () => {
            seeker.picture = 'licking';
            remark.picture = 'none';
          },
          wait(0.4),
          () => {
            horns.active = false;
            neck.picture = 'laughing';
            neck.position = { x: 30, y: -270 };
            neck.run(together(turnTo(UPRIGHT, 0.3), moveTo({ x: 50, y: -150 }, 0.3)));
            seeker.picture = 'lifted';
          },
          moveTo(ON_ITS_HEAD, 0.3),
          () => {
            remark.position = { x: -118, y: 335 };
            remark.picture = 'flies';
          },
        );
      });
    });
  }
}
