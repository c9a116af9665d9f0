import { EarlySorn17Level, levelScene, picture, place, pulse, show, wait, wobble } from '#kit';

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
    { wish: 'wish', tooBig: 'tooBig', tooNarrow: 'tooNarrow', blocked: 'blocked', cosy: 'cosy', noDoor: 'noDoor' },
    { x: 10, y: -300, life: 'float' },
  ),
  closeUp: picture({ cosy: 'closeUp', shutIn: 'closeUpShutIn' }, { x: 138, y: 150, active: false, life: 'float' }),
});

/** Where the pulled match comes to rest: its end then closes the square. */
const PULLED_OUT = { x: 120, y: 0 };
/** How far to the right the match may be pulled for that, and how far it may stray up or down, in units. */
const PULL = { least: 17, most: 75, stray: 40 };
/** "Move one match to make a square." Pull the right one out a little: the four ends then enclose a tiny square. */
export class LevelSorn17_150 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { others, wedged, ant, remark, closeUp } = this;
    const pulledBy = (least: number, most: number) => {
      const [x, y] = [wedged.x - wedged.startPos.x, wedged.y - wedged.startPos.y];
      return x >= least && x <= most && Math.abs(y) <= PULL.stray;
    };
    this.touch(ant, { on: 'press', silent: true }, () => this.react(ant, 'doubting'));
    this.drag([...others, wedged], {
      fits: (match) => match === wedged && pulledBy(PULL.least, PULL.most),
      hit: () => {
        this.right({ x: 0, y: 0 }, 2.6);
        this.put(wedged, PULLED_OUT);
        ant.active = false;
        closeUp.run(show(), pulse(), wait(0.9), 'shutIn');
        remark.run('cosy', place({ x: 50, y: 315 }), wait(1.2), 'noDoor');
      },
      miss: 'lose',
      missed: (_touch, match) => {
        this.react(ant, 'doubting');
        ant.run(wobble());
        if (match !== wedged) remark.picture = 'blocked';
        else remark.picture = pulledBy(1, PULL.least) ? 'tooNarrow' : 'tooBig';
      },
    });
  }
}
