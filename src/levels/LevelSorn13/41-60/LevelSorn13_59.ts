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
  feather: picture({ quiet: 'feather', free: 'featherFree' }, { x: -135, y: 240, life: 'float' }),
  bars: picture('bars', { x: 105, y: 26, springy: false }),
  warden: picture(
    { standing: 'warden', puzzled: 'wardenPuzzled', saluting: 'wardenSaluting', fooled: 'wardenFooled' },
    { x: -130, y: -40, life: 'breathe' },
  ),
  flownOff: picture('flownOff', { x: 45, y: 222, active: false }),
  renamed: picture('renamed', { x: -48, y: 172, active: false }),
  whoIsIt: picture('whoIsIt', { x: 45, y: 222, active: false }),
  input: answerBox({ hint: '请输入答案' }),
});

/** The names by which he goes. */
const NAMES = ['关羽', '关云长', '云长', '关公'];

/** "Guess the historical person." A feather is 羽, and to lock up is 关: 关羽, Guan Yu. */
export class LevelSorn13_59 extends Sorn13Level.on(scene) {
  openTouch() {
    const { prison, feather, warden, flownOff, whoIsIt, renamed, input } = this;
    this.drag(feather, {
      miss: 'home',
      tap: () => feather.runIfIdle(wobble()),
      missed: () => {
        if (!meet(feather, prison)) return;
        this.react(warden, 'puzzled');
        this.showBriefly(whoIsIt, 2.5);
      },
    });
    this.answer(input, NAMES, {
      delay: 3.2,
      solved: () => {
        warden.picture = 'saluting';
        feather.run(together(moveTo({ x: prison.x, y: 26 }, 0.6), scaleTo(0.9, 0.6)), wait(0.7), () => {
          // A feather that flies is 张飞, Zhang Fei, his sworn brother.
          feather.picture = 'free';
          feather.z = 1;
          feather.run(moveTo({ x: 130, y: 262 }, 0.5), () => {
            warden.picture = 'fooled';
            renamed.active = true;
          });
        });
      },
      missed: () => {
        this.react(warden, 'puzzled');
        // The 飞 of 张飞 is "to fly": a good guess, but then nobody is locked up.
        if (!input.value.includes('飞')) return;
        feather.runIfIdle(hopBy({}, 0.8, { height: 60, hops: 2 }));
        this.showBriefly(flownOff, 2.5);
      },
    });
  }
}
