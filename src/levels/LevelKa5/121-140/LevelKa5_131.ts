import {
  KaLevel,
  levelScene,
  type Motion,
  moveTo,
  picture,
  pointsAt,
  scaleTo,
  together,
  turnBy,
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
/** The board counts as turned over when it is within this many degrees of upside down. */
const NEARLY = 60;
/** The height of the equation's middle. */
const MIDDLE = 30;
const digit = (x: number, ...segments: Segment[]) =>
  segments.map((segment) => {
    const [across, up, rotation] = SEGMENTS[segment];
    return { x: x + across * HALF_WIDTH, y: MIDDLE + up * HALF_WIDTH, rotation };
  });

/** 1 − 6 = 8, which reads 8 = 9 − 1 upside down. No single match makes it true. */
const EQUATION = [
  ...digit(-250, 'upperRight', 'lowerRight'),
  ...digit(-144, 'middle'),
  ...digit(-38, 'top', 'upperLeft', 'middle', 'lowerLeft', 'lowerRight', 'bottom'),
  { x: 69, y: 43, rotation: 90 },
  { x: 69, y: 17, rotation: 90 },
  ...digit(175, 'top', 'upperLeft', 'upperRight', 'middle', 'lowerLeft', 'lowerRight', 'bottom'),
];

/** The pull to either side from which a tilted phone is answered, in g. */
const SIDEWAYS = 0.5;

const scene = levelScene('最多移动一根火柴，让等式成立', {
  forest: picture('forest', { y: -40 }),
  board: picture('board', { y: MIDDLE }),
  bat: picture({ calm: 'bat', delighted: 'batDelighted' }, { x: -125, y: 372, anchorY: 1, life: 'sway' }),
  agreed: picture('agreed', { x: 80, y: 262, life: 'float' }),
  owl: picture(
    { puzzled: 'owl', cross: 'owlCross', upended: 'owlUpended', ashamed: 'owlAshamed' },
    { x: 120, y: -285, life: 'breathe' },
  ),
  exam: picture('exam', { x: -140, y: -325, life: 'sway' }),
  doubt: picture('doubt', { x: -95, y: -180, life: 'float' }),
  better: picture('better', { x: 75, y: 262, active: false }),
  matches: EQUATION.map((place) => picture('match', place)),
});

/**
 * "Move at most one match to make the equation true." Move none, and turn the phone or the board upside down: the bat
 * has been reading it that way all along. Its exam, which the owl has marked with 66, is a 99 as well.
 */
export class LevelKa5_131 extends KaLevel.on(scene) {
  openTouch() {
    const { board, matches, bat, owl, agreed, exam, doubt, better } = this;
    this.drag(matches, {
      missed: () => {
        this.react(owl, 'cross');
        bat.runIfIdle(wobble(2, 5));
      },
    });
    this.touch(exam, () => exam.runIfIdle(wobble()));
    /**
     * Ends the quarrel. The bat's exam, which the owl has marked with 66, is turned `later`, in seconds: it is a 99.
     */
    const agree = (later: number) => {
      this.right({ x: 0, y: 0 }, 2.4);
      exam.run(wait(later), together(moveTo({ x: -110, y: -285 }, 0.5), turnBy(180, 0.5), scaleTo(1.35, 0.5)), () => {
        better.active = true;
        owl.picture = 'ashamed';
      });
      owl.picture = 'upended';
      bat.picture = 'delighted';
      agreed.active = false;
      doubt.active = false;
    };
    /** Shows the matches as they lie on the board, turned with it by `angle` degrees clockwise. */
    const turnMatches = (angle: number) => {
      const [sin, cos] = [Math.sin((angle * Math.PI) / 180), Math.cos((angle * Math.PI) / 180)];
      for (const [i, match] of matches.entries()) {
        const { x, y } = match.startPos;
        match.position = { x: x * cos + (y - MIDDLE) * sin, y: MIDDLE + (y - MIDDLE) * cos - x * sin };
        match.rotation = EQUATION[i]!.rotation + angle;
      }
    };
    // A finger can turn the board as well, and nobody has to stand on his head.
    this.turn(board, {
      when: () => !this.gameOver,
      turned: () => {
        turnMatches(board.rotation);
        if (!pointsAt(board, 180, NEARLY)) return;
        agree(0.5);
        owl.rotation = 180;
        board.rotation = 0;
        turnMatches(180);
      },
    });
    this.touch(board, { on: 'lift', silent: true }, () => {
      board.rotation = 0;
      turnMatches(0);
    });
    this.tilt(upsideDown, { silent: true }, () => {
      agree(2);
      // Once the phone is upright again, the photo shows what the owl has read: 8 = 9 - 1.
      for (const match of matches) {
        const { x, y } = match.startPos;
        match.run(wait(2), together(moveTo({ x: -x, y: 2 * MIDDLE - y }, 0.5), turnBy(180, 0.5)));
      }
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
