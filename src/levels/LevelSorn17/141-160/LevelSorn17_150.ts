import { bob, EarlySorn17Level, lengthOf, levelScene, picture, pulse, wobble } from '#kit';

const scene = levelScene('只动一根火柴，变出一个正方形', {
  others: [
    picture('match', { y: 120, rotation: -90 }),
    picture('match', { x: -120, rotation: 180 }),
    picture('match', { y: -120, rotation: 90 }),
  ],
  // The only match whose end reaches into the middle of the cross.
  wedged: picture('match', { x: 86 }),
  ant: picture({ hoping: 'ant', doubting: 'antDoubting' }, { x: 165, y: -395, life: 'breathe' }),
  remark: picture(
    {
      wish: 'wish',
      tooBig: 'tooBig',
      another: 'another',
      otherWay: 'otherWay',
      cosy: 'cosy',
      noDoor: 'noDoor',
      tasty: 'tasty',
    },
    { x: 10, y: -300, life: 'float' },
  ),
  closeUp: picture(
    { cosy: 'closeUp', shutIn: 'closeUpShutIn', gnawed: 'closeUpGnawed' },
    { x: 138, y: 150, active: false, life: 'float' },
  ),
});

/** Where the pulled match comes to rest: its end then closes the square. */
const PULLED_OUT = { x: 120, y: 0 };
/** How far to the right the match may be pulled for that, and how far it may stray up or down, in units. */
const PULL = { least: 8, most: 120, stray: 45 };
/** A drag shorter than this, in units, shows that the player has the idea. */
const NUDGE = 90;

/** "Move one match to make a square." Pull the right one out a little: the four ends then enclose a tiny square. */
export class LevelSorn17_150 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { others, wedged, ant, remark, closeUp } = this;
    const pulledOut = () => {
      const [x, y] = [wedged.x - wedged.startPos.x, wedged.y - wedged.startPos.y];
      return x >= PULL.least && x <= PULL.most && Math.abs(y) <= PULL.stray;
    };
    this.touch(ant, { on: 'press', silent: true }, () => ant.runIfIdle(bob(2)));
    this.drag([...others, wedged], {
      fits: (match) => match === wedged && pulledOut(),
      hit: () => {
        this.put(wedged, PULLED_OUT);
        for (const match of others) this.sendHome(match);
        ant.active = false;
        closeUp.active = true;
        closeUp.run(pulse());
        remark.picture = 'cosy';
        remark.position = { x: 50, y: 315 };
        this.right({ x: 0, y: 0 }, 3.4);
        this.after(1.1, () => {
          closeUp.picture = 'shutIn';
          remark.picture = 'noDoor';
        });
        // An ant has its tools with it.
        this.after(2.2, () => {
          closeUp.picture = 'gnawed';
          closeUp.position = { x: 120, y: 190 };
          closeUp.scale = 1.2;
          closeUp.run(pulse());
          remark.picture = 'tasty';
          remark.y = 352;
        });
      },
      miss: 'home',
      missed: (touch, match) => {
        if (lengthOf(touch.way) < NUDGE) {
          remark.picture = match === wedged ? 'otherWay' : 'another';
          ant.run(bob(2));
          wedged.runIfIdle(wobble(1, 3));
          return;
        }
        this.wrong(touch);
        this.react(ant, 'doubting');
        ant.run(wobble());
        remark.picture = 'tooBig';
      },
    });
  }
}
