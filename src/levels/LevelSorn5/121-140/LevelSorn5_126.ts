import { area, bob, levelScene, meet, picture, type ScenePicture, stir, WriteLevel } from '#kit';

const scene = levelScene('长颈鹿脖子冷，快给它戴上长围脖', {
  snowyPark: picture('snowyPark', { y: -40 }),
  hearts: picture('hearts', { x: -185, y: 205, active: false, life: 'float' }),
  penguin: picture({ waiting: 'penguin', glad: 'penguinGlad' }, { x: -165, y: -365, life: 'breathe' }),
  giraffe: picture(
    { freezing: 'girl', shocked: 'giraffeShocked', sceptical: 'giraffeSceptical', cosy: 'giraffeCosy' },
    { x: 52, y: -60 },
  ),
  boots: picture('foot', { x: 88, y: -376 }),
  collar: picture(
    { short: 'skirt2', rolledUp: 'skirt1', longer: 'skirt3', long: 'skirt4', gone: null },
    { x: 24, y: -72 },
  ),
  figure: area({ x: 52, y: -60, width: 280, height: 640 }),
  bowTie: picture('clothe1', { x: -165, y: 75, life: 'sway' }),
  bib: picture('clothe2', { x: -165, y: -100, life: 'sway' }),
});

/** The units that a stroke on the giraffe must reach, up or down. */
const PULL = 50;

/**
 * "The giraffe has a cold neck. Give it a long neck warmer." Pull down the one that it wears: it is rolled up, like a
 * blind. What hangs on the rail is even shorter, and an upward stroke rolls the warmer up until it is gone.
 */
export class LevelSorn5_126 extends WriteLevel.on(scene) {
  openTouch() {
    const { hearts, penguin, giraffe, collar, figure, bowTie, bib } = this;
    const tryOn = (garment: ScenePicture) =>
      this.clickTarget({
        elementNode: garment,
        limitedRange: 'default',
        wrongCallback: () => {
          if (meet(garment, figure)) this.react(giraffe, 'sceptical');
        },
      });
    tryOn(bowTie);
    tryOn(bib);

    stir(collar, 40);
    this.slideTarget({
      elementNode: figure,
      direction: 'bottomY',
      winDis: PULL,
      endCallback: () => {
        const fromTheTop = collar.picture === 'gone';
        this.right({ x: 0, y: 0 }, 2.2);
        collar.flip([...(fromTheTop ? (['rolledUp'] as const) : []), 'short', 'longer', 'long'], { seconds: 1.2 });
        giraffe.picture = 'cosy';
        penguin.picture = 'glad';
        hearts.active = true;
        penguin.run(bob(3));
      },
    });
    this.slideTarget({
      elementNode: figure,
      direction: 'topY',
      winDis: PULL,
      showLose: false,
      endCallback: () => {
        collar.picture = collar.picture === 'short' ? 'rolledUp' : 'gone';
        this.react(giraffe, 'shocked');
        this.wrong({ x: 0, y: 0 });
      },
    });
  }
}
