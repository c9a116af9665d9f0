import {
  answerBox,
  hopBy,
  levelScene,
  meet,
  moveTo,
  picture,
  Sorn13Level,
  scaleTo,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('看图猜一个历史人物', {
  hills: picture('hills', { y: 75 }),
  prison: picture('prison', { x: 105, y: 20 }),
  feather: picture('feather', { x: -135, y: 240, life: 'float' }),
  bars: picture('bars', { x: 105, y: 26, springy: false }),
  warden: picture(
    { standing: 'warden', puzzled: 'wardenPuzzled', saluting: 'wardenSaluting' },
    { x: -130, y: -40, life: 'breathe' },
  ),
  remark: picture(
    { none: null, flownOff: 'flownOff', whoIsIt: 'whoIsIt', fullName: 'fullName', autograph: 'autograph' },
    { x: 45, y: 222 },
  ),
  input: answerBox({ hint: '请输入答案' }),
});

/** Other names by which he goes. */
const OTHER_NAMES = ['关云长', '云长', '关公', '关二爷'];

/** "Guess the historical person." A feather is 羽, and to lock up is 关: 关羽, Guan Yu. */
export class LevelSorn13_59 extends Sorn13Level.on(scene) {
  openTouch() {
    const { prison, feather, warden, remark, input } = this;
    this.touch(warden, { silent: true }, () => this.react(warden, 'puzzled'));
    this.drag(feather, {
      miss: 'home',
      tap: () => feather.runIfIdle(wobble()),
      missed: () => {
        if (!meet(feather, prison)) return;
        this.react(warden, 'puzzled');
        this.react(remark, 'whoIsIt', 2.5);
      },
    });
    this.answer(input, '关羽', {
      delay: 2.6,
      solved: () => {
        feather.run(together(moveTo({ x: prison.x, y: 48 }, 0.6), scaleTo(0.9, 0.6)));
        // He is an admirer.
        warden.run(wait(0.6), 'saluting');
        remark.run(wait(1.2), 'autograph');
      },
      missed: () => {
        this.react(warden, 'puzzled');
        if (OTHER_NAMES.includes(input.value)) this.react(remark, 'fullName', 2.5);
        // The 飞 of 张飞 is "to fly": a good guess, but then nobody is locked up.
        if (!input.value.includes('飞')) return;
        feather.runIfIdle(hopBy({}, 0.8, { height: 60, hops: 2 }));
        this.react(remark, 'flownOff', 2.5);
      },
    });
  }
}
