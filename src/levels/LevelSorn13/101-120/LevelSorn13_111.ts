import {
  area,
  distance,
  label,
  levelScene,
  markFound,
  meet,
  picture,
  Sorn13Level,
  scaleTo,
  show,
  tile,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('树下面的数字是多少？', {
  garden: picture('garden', { y: -40 }),
  digital: picture('digital', { y: -225 }),
  number: label('88', { x: 60, y: -225, fontSize: 56 }),
  answers: ['3', '6', '12', '16'].map((text, i) => tile('bt', text, { x: 122 * i - 183, y: -375 })),
  tree: picture(
    'tree',
    { x: 60, y: -75, life: 'sway' },
    {
      tub: area({ y: -100, width: 150, height: 240 }),
      crown: area({ y: 150, width: 220, height: 220 }),
      bird: picture({ resting: 'bird', laughing: 'birdLaughing' }, { x: 60, y: 235, life: 'breathe' }),
    },
  ),
  parasol: picture('parasol', { x: 60, y: -135, active: false }),
  complaint: picture('complaint', { x: 70, y: -35, active: false }),
});

/** How high the tree can be lifted: the bird on it stays in the picture. */
const HIGHEST = 50;
/** The tree is heavy: only steps of the finger that are longer than this move it, in units. */
const TUG = 3;

/**
 * "Which number is under the tree?" Push the tree aside and read it: 3, 6, … 24 was only a trap. The number wants its
 * shade back.
 */
export class LevelSorn13_111 extends Sorn13Level.on(scene) {
  openTouch() {
    const { number, answers, tree, tub, crown, bird, parasol, complaint } = this;
    this.decoy(answers, () => this.react(bird, 'laughing'));
    this.drag(tree, {
      tap: 'drop',
      within: (place) => place.y <= HIGHEST && distance(place, tree.position) > TUG,
      blocked: () => tree.runIfIdle(wobble(1, 2)),
      miss: 'stay',
      fits: () => !meet(tub, number) && !meet(crown, number),
      hit: () => {
        this.right(number, 1.8);
        markFound(number);
        number.run(wait(0.6), scaleTo(1.35, 0.2));
        bird.picture = 'laughing';
        parasol.run(wait(0.6), show());
        complaint.run(wait(0.6), show());
      },
    });
  }
}
