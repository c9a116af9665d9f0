import { bob, KaLevel, levelScene, moveBy, picture, pulse, together, turnTo, wobble } from '#kit';

/** The neck stays nearer than this to upright, in degrees. */
const WIDEST = 100;
/** The net turn, in degrees clockwise, that brings the head down to the hedge. */
const DUCKED = -90;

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
  remark: picture({ counting: 'counting', heard: 'heard', wonder: 'wonder' }, { x: 65, y: -215 }),
});

/** "Hide-and-seek: help the giraffe hide!" Bend its neck down: the hedge is too low for it, but long enough. */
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

    let totalAngle = 0;
    this.turn(neck, {
      within: (angle) => Math.abs(angle) < WIDEST,
      turned: (by, touch) => {
        totalAngle += by;
        neck.picture = totalAngle < DUCKED / 2 ? 'ducking' : 'worried';
        if (totalAngle > DUCKED) return;
        this.right(touch, 2);
        body.run(moveBy({ y: -95 }, 0.3));
        neck.run(together(turnTo(-90, 0.3), moveBy({ x: 80, y: -100 }, 0.3)), () => {
          horns.run(moveBy({ y: 92 }, 0.3));
          seeker.picture = 'puzzled';
          remark.picture = 'wonder';
        });
      },
    });
  }
}
