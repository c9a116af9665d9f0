import {
  KaLevel,
  levelScene,
  type Motion,
  moveTo,
  picture,
  scaleTo,
  together,
  turnBy,
  turnTo,
  upsideDown,
  wait,
  wobble,
} from '#kit';

/** The places of the matches of a digit, in half widths of the digit: x, y and the rotation of the match. */
const SEGMENTS = {
  top: [0, 2, 90],
  upperLeft: [-1, 1, 0],
  upperRight: [1, 1, 0],
  middle: [0, 0, 90],
  lowerLeft: [-1, -1, 0],
  lowerRight: [1, -1, 0],
  bottom: [0, -2, 90],
} as const;
type Segment = keyof typeof SEGMENTS;

const HALF_WIDTH = 38;
const digit = (x: number, ...segments: Segment[]) =>
  segments.map((segment) => {
    const [across, up, rotation] = SEGMENTS[segment];
    return { x: x + across * HALF_WIDTH, y: up * HALF_WIDTH, rotation };
  });

/** 1 − 6 = 8, which reads 8 = 9 − 1 upside down. No single match makes it true. */
const EQUATION = [
  ...digit(-250, 'upperRight', 'lowerRight'),
  ...digit(-144, 'middle'),
  ...digit(-38, 'top', 'upperLeft', 'middle', 'lowerLeft', 'lowerRight', 'bottom'),
  { x: 69, y: 13, rotation: 90 },
  { x: 69, y: -13, rotation: 90 },
  ...digit(175, 'top', 'upperLeft', 'upperRight', 'middle', 'lowerLeft', 'lowerRight', 'bottom'),
];

/** The pull to either side from which a tilted phone is answered, in g. */
const SIDEWAYS = 0.5;

const scene = levelScene('最多移动一根火柴，让等式成立', {
  forest: picture('forest', { y: -40 }),
  board: picture('board', { y: 30 }, { matches: EQUATION.map((place) => picture('match', place)) }),
  bat: picture({ calm: 'bat', delighted: 'batDelighted' }, { x: -125, y: 372, anchorY: 1, life: 'sway' }),
  remark: picture({ agreed: 'agreed', better: 'better' }, { x: 80, y: 262, life: 'float' }),
  owl: picture(
    { puzzled: 'owl', cross: 'owlCross', convinced: 'owlConvinced', ashamed: 'owlAshamed' },
    { x: 120, y: -285, life: 'breathe' },
  ),
  exam: picture('exam', { x: -140, y: -325, life: 'sway' }),
  doubt: picture('doubt', { x: -95, y: -180, life: 'float' }),
});

/**
 * "Move at most one match to make the equation true." Move none, and turn the phone upside down: the bat has been
 * reading it that way all along. Its exam, which the owl has marked with 66, is a 99 as well.
 */
export class LevelKa5_131 extends KaLevel.on(scene) {
  openTouch() {
    const { board, matches, bat, remark, owl, exam, doubt } = this;
    this.drag(matches, {
      missed: () => {
        this.react(owl, 'cross');
        bat.runIfIdle(wobble(2, 5));
      },
    });
    this.tilt(upsideDown, { silent: true }, () => {
      this.right({ x: 0, y: 0 }, 3.2);
      // Turned for the photo, which then shows them as the bat does.
      board.run(wait(1.2), turnTo(180, 0.3));
      exam.run(wait(1.5), together(moveTo({ x: -110, y: -285 }, 0.5), turnBy(180, 0.5), scaleTo(1.35, 0.5)));
      bat.picture = 'delighted';
      remark.run(wait(2), 'better');
      owl.run('convinced', wait(2), 'ashamed');
      doubt.active = false;
    });
  }

  /** Turned only sideways, the phone annoys the owl, and the bat swings. */
  override onAccelerometerChange(reading: Motion) {
    super.onAccelerometerChange(reading);
    if (this.gameOver || Math.abs(reading.x) < SIDEWAYS) return;
    this.react(this.owl, 'cross');
    this.bat.runIfIdle(wobble(2, 10));
  }
}
