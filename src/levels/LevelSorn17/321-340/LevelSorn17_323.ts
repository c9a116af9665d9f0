import { answerBox, bob, label, levelScene, moveBy, picture, SornLevel, wait, wobble } from '#kit';

const scene = levelScene('我比3大，比5小，我是什么？（一个字）', {
  farm: picture('farm', { y: 75 }),
  five: picture({ calm: 'five', giggling: 'fiveGiggling' }, { x: 150, y: -24 }),
  three: picture({ small: 'three', envious: 'threeOnTiptoe' }, { x: -180, y: -105 }),
  pig: picture({ waiting: 'icon', miffed: 'pigMiffed', thrilled: 'pigThrilled' }, { x: -35, y: -50, life: 'breathe' }),
  remark: picture({ none: null, no: 'notMe', four: 'fourIsAway', yes: 'thatsMe' }, { x: -60, y: 165 }),
  iAm: label('我是', { x: -200, y: -330, fontSize: 44 }),
  name: answerBox({ x: 55, scale: 0.85, hint: '请输入答案' }),
});

/** "I am more than 3 and less than 5. What am I?" Answer "猪": the pig stands between a small 3 and a tall 5. */
export class LevelSorn17_323 extends SornLevel.on(scene) {
  openTouch() {
    const { three, five, pig, remark, name } = this;
    this.touch([three, five, pig], { silent: true }, (_touch, thing) => thing.runIfIdle(wobble(1, 4)));
    this.answer(name, '猪', {
      delay: 2.2,
      solved: () => {
        pig.picture = 'thrilled';
        pig.run(bob());
        remark.picture = 'yes';
        // The 3 would like to be taller than the pig, too.
        three.run(wait(0.5), 'envious', moveBy({ y: 8 }, 0.12), wobble(4, 5));
        five.run(wait(0.5), 'giggling', wobble(3, 3));
      },
      missed: () => {
        this.react(pig, 'miffed');
        this.react(remark, name.value === '4' || name.value === '四' ? 'four' : 'no');
        pig.runIfIdle(wobble());
      },
    });
  }
}
