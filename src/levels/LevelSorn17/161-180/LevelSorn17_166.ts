import { inTurn, lengthOf, levelScene, picture, place, SornLevel, scaleTo, type Touch, wait, wobble } from '#kit';

const scene = levelScene('小花想晒太阳，帮帮它', {
  room: picture('room', { y: -40 }),
  windowSpr: picture('windowSpr', { x: 0, y: 170 }),
  // Each half shrinks towards its end of the rail.
  curtains: [
    picture({ drawn: 'curtain1', folded: 'curtainFolded' }, { x: -196, y: 160, anchorX: 0, springy: false }),
    picture({ drawn: 'curtain2', folded: 'curtainFolded' }, { x: 196, y: 160, anchorX: 1, springy: false }),
  ],
  rail: picture('rail', { y: 330 }),
  light: picture('light', { y: -90, active: false, life: 'flicker' }),
  flower: picture(
    { wilting: 'flower', hoping: 'flowerHoping', basking: 'flowerBasking', steaming: 'flowerSteaming' },
    { y: -425, anchorY: 0, life: 'sway' },
  ),
  lamp: picture({ off: 'lamp', on: 'lampOn' }, { x: -168, y: -215 }),
  drawing: picture('drawing', { x: 186, y: -108, rotation: 6, scale: 0.8, life: 'breathe' }),
  heater: picture(
    { smug: 'heater', on: 'heaterOn', sulking: 'heaterSulking', fan: 'heaterAsFan' },
    { x: 152, y: -335, scale: 0.85, life: 'breathe' },
  ),
  gloom: picture('gloom', { y: -40 }),
  remark: picture(
    {
      none: null,
      lamp: 'notLamp',
      drawing: 'notDrawing',
      heater: 'notTea',
      rooted: 'rooted',
      sunscreen: 'sunscreen',
      newJob: 'newJob',
    },
    { y: -50 },
  ),
  sunsWords: picture({ none: null, knock: 'knock', printed: 'printed', noBlind: 'noBlind', stay: 'stay' }, { y: 290 }),
});

/** The units that a finger must travel to either side to open the curtains. */
const SWIPE = 90;
/** The units of a finger's way at which they are wide open, and the width that is left of them, as a share. */
const WIDE_OPEN = { way: 135, width: 0.38 };
/** The units of a way that shows an intention. */
const PULL = 25;
/** The share of the way from which the folds hide the printed sun, so that it doesn't shine beside the real one. */
const FOLDED = 0.2;
/** The width of a curtain, as a share, while somebody peeps out after a knock. */
const AJAR = 0.84;

/**
 * "The flower wants some sun. Help it." Swipe the curtains open. The electric heater calls itself "little sun", as
 * everybody does, and nearly makes flower tea. A lamp, a drawing and the sun that is printed on the curtains won't do
 * either: the real one waits behind them. The heater then finds a new job.
 */
export class LevelSorn17_166 extends SornLevel.on(scene) {
  openTouch() {
    const { windowSpr, curtains, light, flower, lamp, drawing, heater, gloom, remark, sunsWords } = this;
    const say = (words: typeof remark.picture) => this.react(remark, words);
    /** For a moment the flower takes it for the sun. */
    const fool = (words: typeof remark.picture) => {
      this.react(flower, 'hoping', 0.9);
      this.after(0.9, () => say(words));
    };

    this.touch(lamp, { on: 'lift', silent: true }, () => {
      this.react(lamp, 'on', 2);
      fool('lamp');
    });
    const roast = () => {
      this.react(heater, 'on', 3.2);
      this.react(flower, 'hoping', 0.9);
      this.after(0.9, () => {
        this.react(flower, 'steaming', 2.3);
        this.react(remark, 'heater', 2.3);
      });
    };
    this.drag(heater, { tap: roast, miss: 'home', missed: roast });
    this.touch(flower, { on: 'lift', silent: true }, () => say('rooted'));
    this.drag(drawing, { tap: () => fool('drawing'), miss: 'home', missed: () => fool('drawing') });

    const letSunIn = (touch: Touch) => {
      this.right(touch, 3);
      for (const curtain of curtains) {
        curtain.stopRuns();
        curtain.run('folded', scaleTo({ x: WIDE_OPEN.width }, 0.15));
      }
      flower.picture = 'basking';
      light.active = true;
      gloom.active = false;
      heater.run('sulking', wait(1.6), 'fan', wobble(2, 5));
      remark.run(wait(0.6), place({ y: -26 }), 'sunscreen', wait(1), place({ x: 128, y: -186 }), 'newJob');
    };
    const fallShut = () => {
      for (const curtain of curtains) curtain.run('drawn', scaleTo({ x: 1 }, 0.2));
    };
    // The window takes the touches in the gap while somebody peeps out after a knock.
    const drapes = [...curtains, windowSpr];
    this.decoy(drapes, 'tap', () => {
      for (const curtain of curtains) {
        this.react(curtain, 'folded', 1);
        curtain.runIfIdle(inTurn(scaleTo({ x: AJAR }, 0.15), wait(0.7), scaleTo({ x: 1 }, 0.15)));
      }
      this.react(sunsWords, 'knock');
    });
    this.touch(drapes, 'move', ({ way }) => {
      const share = Math.min(1, Math.abs(way.x) / WIDE_OPEN.way);
      for (const curtain of curtains) {
        curtain.picture = share > FOLDED ? 'folded' : 'drawn';
        curtain.scaleX = 1 - share * (1 - WIDE_OPEN.width);
      }
    });
    this.touch(drapes, { on: 'lift', silent: true }, (touch) => {
      const { x, y } = touch.way;
      if (Math.abs(x) >= SWIPE) return letSunIn(touch);
      if (x === 0 && y === 0) return;
      fallShut();
      if (lengthOf(touch.way) <= PULL) return;
      const answer = y > 0 ? 'noBlind' : 'printed';
      this.react(sunsWords, Math.abs(y) > Math.abs(x) ? answer : 'stay');
    });
    this.touch(drapes, 'taken', fallShut);
  }
}
