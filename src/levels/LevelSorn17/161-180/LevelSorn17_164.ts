import {
  bob,
  engine,
  label,
  layer,
  levelScene,
  on,
  picture,
  SornLevel,
  stir,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('我想看看一年后的世界', {
  space: picture('space', { y: -40 }),
  circle: picture('circle', { y: -165 }),
  confetti: picture('confetti', { y: -150, active: false, life: 'float' }),
  sun: picture({ calm: 'sun', giggling: 'sunGiggling' }, { y: -165, life: 'breathe' }),
  calendar: picture('calendar', { x: -135, y: 250 }, { year: label('', { y: 2 }), month: label('', { y: -48 }) }),
  astronaut: picture(
    { waiting: 'astronaut', shocked: 'astronautShocked', cheering: 'astronautCheering', fed: 'astronautFed' },
    { x: 155, y: 185, life: 'float' },
  ),
  orbit: layer(
    {
      earth: picture({ resting: 'earth', running: 'earthRunning', older: 'earthOlder' }, { y: -185, life: 'breathe' }),
    },
    { y: -165 },
  ),
  remark: picture(
    {
      none: null,
      paper: 'paper',
      centre: 'centre',
      backwards: 'backwards',
      goOn: 'goOn',
      threeMinutes: 'threeMinutes',
      newYear: 'newYear',
      plenty: 'plenty',
    },
    { x: -35, y: 105 },
  ),
});

/** The turn of one year, in degrees clockwise. */
const YEAR = -360;
/** The most degrees that one step of the finger counts for. */
const LONGEST_STEP = 20;
/** The share of the finger's turn that the earth is drawn at, so that the year is full before the earth looks home. */
const TRAILING = 0.96;
/** The degrees that may be lost by rounding while the steps of a turn are added up. */
const ROUNDING = 1e-6;
/** The seconds in which the earth slides back when it is let go. */
const SLIDE_BACK = 0.5;

/**
 * "I want to see the world a year from now." Lead the earth once round the sun, anticlockwise: that is what a year is.
 * It also makes a mountain of a cup of instant noodles.
 */
export class LevelSorn17_164 extends SornLevel.on(scene) {
  openTouch() {
    const { sun, calendar, year, month, astronaut, confetti, orbit, earth, remark } = this;
    let totalAngle = 0;
    /** The finger that leads the earth. All others are ignored. */
    let finger: { readonly down: boolean } | undefined;
    const travel = (angle: number) => {
      // Backwards it is never earlier than last year.
      const months = Math.max(-12, Math.floor((12 * angle) / YEAR));
      const date = new Date(engine.date().getFullYear(), months);
      totalAngle = angle;
      orbit.rotation = angle === YEAR ? angle : angle * TRAILING;
      earth.rotation = -orbit.rotation;
      year.text = `${date.getFullYear()}年`;
      month.text = `${date.getMonth() + 1}月`;
    };
    const say = (words: typeof remark.picture) => this.react(remark, words);
    const celebrate = () => {
      travel(YEAR);
      earth.picture = 'older';
      sun.picture = 'giggling';
      confetti.active = true;
      astronaut.run('cheering', wait(1.1), 'fed', bob(1, 20));
      remark.run('newYear', wait(1.1), 'plenty');
      this.right(sun, 2.8);
    };
    const slideBack = () => {
      const start = orbit.rotation - (orbit.rotation % 360);
      orbit.run(together(turnTo(start, SLIDE_BACK), on(earth, turnTo(-start, SLIDE_BACK))), () => {
        travel(0);
        earth.picture = 'resting';
        this.wrong(sun);
      });
    };

    this.touch(astronaut, { on: 'lift', silent: true }, () => say('threeMinutes'));
    const free = () => !this.gameOver && !finger?.down && !orbit.busy;
    travel(0);
    sun.z = 1; // in front of the orbit, whose middle listens too
    for (const thing of [calendar, sun]) stir(thing);
    this.touch([calendar, sun], { on: 'lift', silent: true }, (_touch, thing) => {
      thing.run(wobble());
      say(thing === sun ? 'centre' : 'paper');
      if (thing !== calendar || !free()) return;
      // The calendar leafs a year on, but the world doesn't.
      year.text = `${engine.date().getFullYear() + 1}年`;
      this.after(1.2, () => free() && travel(0));
    });

    this.touch(earth, { on: 'press', when: free, pass: true }, ({ event }) => {
      finger = event.finger;
    });
    this.touch(earth, { on: 'lift', silent: true, pass: true }, ({ event }) => {
      if (event.finger !== finger) return;
      slideBack();
    });
    this.touch(earth, 'taken', ({ event }) => {
      if (event.finger !== finger) return;
      travel(0);
      earth.picture = 'resting';
    });
    this.turn(orbit, {
      when: () => finger?.down === true,
      turned: (by) => {
        travel(totalAngle + Math.max(-LONGEST_STEP, Math.min(LONGEST_STEP, by)));
        earth.picture = 'running';
        if (totalAngle <= YEAR + ROUNDING) celebrate();
        else if (totalAngle < YEAR / 2) say('goOn');
        else if (totalAngle > LONGEST_STEP) {
          say('backwards');
          this.react(astronaut, 'shocked', 1);
        }
      },
    });
  }
}
