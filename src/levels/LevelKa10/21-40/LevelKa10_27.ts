import { bob, KaLevel, levelScene, moveBy, picture, pulse, together, turnTo, wait, wobble } from '#kit';

/** The turn of the neck that hides it, in degrees: a quarter to the left. */
const DUCKED = -90;
/** The neck bends by less than this from upright to either side, in degrees. */
const STIFF = 100;

const scene = levelScene('捉迷藏啦，快帮长颈鹿藏好！', {
  park: picture('park', { y: -40 }),
  sun: picture('sun', { x: 185, y: 300, life: 'breathe' }),
  tree: picture('tree', { x: -145, y: 35, life: 'sway' }),
  shadow: picture('soil_1', { y: -300 }),
  body: picture('bird_2', { x: 135, y: -85, life: 'shiver' }),
  neck: picture(
    { worried: 'bird_1', ducking: 'neckDucking' },
    { x: 80, y: -80, anchorY: 0.08, rotation: -6, life: 'breathe', springy: false },
  ),
  horns: picture('horns', { x: -20, y: -140, life: 'sway' }),
  hedge: picture('soil_2', { y: -190 }),
  stone: picture('stone', { x: 165, y: -375 }),
  seeker: picture(
    { counting: 'seeker', hearing: 'seekerHearing', puzzled: 'seekerPuzzled' },
    { x: -160, y: -275, life: 'breathe' },
  ),
  remark: picture(
    { counting: 'counting', none: null, heard: 'heard', wonder: 'wonder', gone: 'gone' },
    { x: 65, y: -215 },
  ),
});

/**
 * "Hide-and-seek: help the giraffe hide!" Bend its neck down: the hedge is too low for it, but long enough. Its horns
 * peep out for a moment, and the rabbit takes them for lollipops.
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
    // The rabbit stands before the hedge. Only its legs are clear of it.
    this.touch(seeker, (touch) => {
      if (touch.over(hedge)) this.wrong(touch);
      prickUpEars();
    });

    // It can only pull a face at a tap.
    this.touch(neck, 'tap', () => this.react(neck, 'ducking', 0.8));
    let bent = 0;
    this.turn(neck, {
      within: (angle) => Math.abs(angle) < STIFF,
      turned: (by, touch) => {
        bent += by;
        neck.picture = bent < DUCKED / 2 ? 'ducking' : 'worried';
        if (bent > DUCKED) return;
        this.right(touch, 3);
        body.run(moveBy({ y: -95 }, 0.3));
        neck.run(together(turnTo(270, 0.3), moveBy({ x: 80, y: -100 }, 0.3)));
        horns.run(wait(0.3), moveBy({ y: 92 }, 0.3), wait(0.9), moveBy({ y: -92 }, 0.2));
        seeker.run(wait(0.3), 'puzzled', wait(1.5), bob(2));
        remark.run('none', wait(0.3), 'wonder', wait(1.5), 'gone');
      },
    });
  }
}
