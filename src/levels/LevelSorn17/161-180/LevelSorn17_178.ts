import { area, bob, levelScene, picture, SornLevel, show, wait, wobble } from '#kit';

/** The y of the middle of the sum. */
const ROW = 160;

const upright = (x: number, y: number) => picture('match', { x, y: ROW + y });
const level = (x: number, y: number) => picture('match', { x, y: ROW + y, rotation: 90 });

const onePlusOne = [
  upright(-215, 48),
  upright(-215, -48),
  level(-135, 0),
  upright(-135, 0),
  upright(-55, 48),
  upright(-55, -48),
];
const equalsTwo = [
  level(35, 24),
  level(35, -24),
  level(168, 98),
  upright(216, 49),
  level(168, 0),
  upright(120, -49),
  level(168, -98),
];

const scene = levelScene('想办法让它变成正确的等式', {
  paper: picture('paper', { y: ROW }),
  matches: [...onePlusOne, ...equalsTwo],
  slash: picture('stick', { x: 35, y: ROW }),
  smudge: area({ x: 35, y: ROW, width: 120, height: 220 }),
  doodle: picture('doodle', { x: 168, y: ROW, active: false }),
  monkey: picture(
    {
      innocent: 'monkey',
      nervous: 'monkeyNervous',
      laughing: 'monkeyLaughing',
      caught: 'monkeyCaught',
    },
    { x: 105, y: -250, life: 'breathe' },
  ),
  remark: picture(
    { notMe: 'notMe', matches: 'notMatches', stop: 'stop', caught: 'caught', duck: 'duck' },
    { x: -115, y: -120, life: 'float' },
  ),
});

/** How many strokes rub the slash out. */
const STROKES = 5;

/** "Find a way to make this a true equation." Rub the slash off the sign: it is only crayon. */
export class LevelSorn17_178 extends SornLevel.on(scene) {
  openTouch() {
    const { matches, slash, smudge, doodle, monkey, remark } = this;
    const wear = (share: number) => {
      slash.opacity = 255 * (1 - share);
      monkey.picture = share > 0 ? 'nervous' : 'innocent';
      remark.picture = share > 0 ? 'stop' : 'notMe';
    };

    this.drag(matches, {
      miss: 'home',
      missed: () => {
        monkey.runIfIdle(wobble(3, 5));
        this.react(monkey, 'laughing');
        this.react(remark, 'matches');
      },
    });
    // A nudge, and the crayon peeps out from behind his back.
    this.touch(monkey, { silent: true }, () => {
      this.react(monkey, 'nervous', 1.5);
      monkey.runIfIdle(wobble(2, 5));
    });
    this.decoy(smudge, 'tap', () => this.react(monkey, 'nervous'));
    this.rub(smudge, STROKES, { progress: wear }, () => {
      slash.active = false;
      this.right(undefined, 3);
      // He can't leave it alone.
      monkey.run('caught', bob(1), wait(1), bob(2));
      doodle.run(wait(1.3), show());
      remark.run('caught', wait(1.3), 'duck');
    });
  }
}
