import {
  area,
  bob,
  levelScene,
  outlinesMeet,
  picture,
  type ScenePicture,
  show,
  WriteLevel,
  wait,
  wobbleAtTouch,
} from '#kit';

/** The giraffe with its tail, from the left ear on. */
const GIRAFFE = [
  [-140, 225],
  [-50, 290],
  [75, 290],
  [155, 220],
  [100, 110],
  [100, -120],
  [240, -170],
  [205, -410],
  [-40, -410],
  [-45, 20],
  [-140, 190],
] as const;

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
    {
      short: 'skirt2',
      gone: null,
      rolledUp: 'skirt1',
      rows3: 'collar3',
      rows4: 'collar4',
      rows5: 'skirt3',
      rows6: 'collar6',
      rows7: 'collar7',
      long: 'skirt4',
    },
    { x: 24, y: -72, springy: false },
  ),
  sharedEnd: picture('sharedEnd', { x: -72, y: -272, active: false }),
  figure: area({ width: 490, height: 820, outline: GIRAFFE, exact: true }),
  bowTie: picture('clothe1', { x: -165, y: 75, life: 'sway' }),
  bib: picture('clothe2', { x: -165, y: -100, life: 'sway' }),
});

/** The units that a stroke on the giraffe must reach, up or down. */
const PULL = 50;
/** The neck warmer's looks by the rows of knitting that are unrolled, from none to all. */
const UNROLLED = ['gone', 'rolledUp', 'short', 'rows3', 'rows4', 'rows5', 'rows6', 'rows7', 'long'] as const;
/** The height of a row, in units. */
const ROW = 23;

/**
 * "The giraffe has a cold neck. Give it a long neck warmer." Pull down the one that it wears: it is rolled up, like a
 * blind. What hangs on the rail is even shorter, and an upward stroke rolls the warmer up until it is gone.
 */
export class LevelSorn5_126 extends WriteLevel.on(scene) {
  openTouch() {
    const { hearts, penguin, giraffe, collar, sharedEnd, figure, bowTie, bib } = this;
    const tryOn = (garment: ScenePicture) =>
      this.clickTarget({
        elementNode: garment,
        limitedRange: 'default',
        wrongCallback: () => {
          if (outlinesMeet(garment, figure)) this.react(giraffe, 'sceptical');
        },
      });
    wobbleAtTouch(penguin);
    tryOn(bowTie);
    tryOn(bib);

    let rows = UNROLLED.indexOf('short');
    /** The rows that show while a finger pulls. */
    let pulled = rows;
    const unrollTo = (count: number) => {
      collar.picture = UNROLLED[count] ?? 'long';
    };
    figure.on('move', ({ start, point }) => {
      if (this.gameOver) return;
      const further = Math.round((start.y - point.y) / ROW);
      pulled = Math.min(Math.max(rows + further, rows - 1, 0), UNROLLED.length - 1);
      unrollTo(pulled);
    });
    figure.on(['end', 'cancel'], () => !this.gameOver && unrollTo(rows));
    this.slideTarget({
      elementNode: figure,
      direction: 'bottomY',
      winDis: PULL,
      endCallback: () => {
        this.right({ x: 0, y: 0 }, 2.8);
        collar.flip(UNROLLED.slice(pulled), { fps: 8 });
        giraffe.run('cosy');
        // There is enough left for the penguin.
        sharedEnd.run(wait(1.3), show());
        penguin.run(bob(3), wait(0.5), 'glad', bob(2));
        hearts.run(wait(1.3), show());
      },
      // A tapped warmer lets out one row, and rolls up again.
      wrongCallback: () => collar.flip([UNROLLED[rows + 1] ?? 'long', UNROLLED[rows] ?? 'long'], { fps: 3 }),
    });
    for (const direction of ['leftX', 'rightX'] as const)
      this.slideTarget({
        elementNode: figure,
        direction,
        winDis: PULL,
        showLose: false,
        endCallback: () => this.react(giraffe, 'sceptical', 1),
      });
    this.slideTarget({
      elementNode: figure,
      direction: 'topY',
      winDis: PULL,
      showLose: false,
      endCallback: () => {
        rows = Math.max(rows - 1, 0);
        unrollTo(rows);
        this.react(giraffe, 'shocked');
        this.wrong({ x: 0, y: 0 });
      },
    });
  }
}
