import { area, label, levelScene, markFound, meet, picture, Sorn13Level, scaleTo, tile } from '#kit';

const scene = levelScene('树下面的数字是多少？', {
  garden: picture('garden', { y: -40 }),
  digital: picture('digital', { y: -225 }),
  number: label('88', { x: 60, y: -225, fontSize: 56 }),
  answers: ['3', '6', '12', '16'].map((text, i) => tile('bt', text, { x: 122 * i - 183, y: -375 })),
  tree: picture(
    'tree',
    { x: 60, y: -75, life: 'sway' },
    {
      tub: area({ y: -75, width: 150, height: 190 }),
      crown: area({ y: 150, width: 220, height: 220 }),
      bird: picture({ resting: 'bird', laughing: 'birdLaughing' }, { x: 60, y: 235, life: 'breathe' }),
    },
  ),
  sunglasses: picture('sunglasses', { x: 60, y: -196, active: false }),
  complaint: picture('complaint', { x: 70, y: -112, active: false }),
});

/** How high the tree can be lifted: the bird on it stays in the picture. */
const HIGHEST = 50;

/**
 * "Which number is under the tree?" Push the tree aside and read it: 3, 6, … 24 was only a trap. The number wants its
 * shade back.
 */
export class LevelSorn13_111 extends Sorn13Level.on(scene) {
  openTouch() {
    const { number, answers, tree, tub, crown, bird, sunglasses, complaint } = this;
    this.decoy(answers, () => this.react(bird, 'laughing'));
    this.drag(tree, {
      tap: 'offer',
      within: ({ y }) => y <= HIGHEST,
      miss: 'stay',
      fits: () => !meet(tub, number) && !meet(crown, number),
      hit: () => {
        this.right(number, 1.8);
        markFound(number);
        bird.picture = 'laughing';
        this.after(0.6, () => {
          number.run(scaleTo(1.35, 0.2));
          sunglasses.active = true;
          complaint.active = true;
        });
      },
    });
  }
}
