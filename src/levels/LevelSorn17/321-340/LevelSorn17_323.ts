import { answerBox, bob, label, levelScene, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('它比3大，比5小，它是什么？（一个字）', {
  farm: picture('farm', { y: 75 }),
  five: picture('five', { x: 150, y: -24 }),
  three: picture('three', { x: -180, y: -105 }),
  pig: picture({ waiting: 'icon', miffed: 'pigMiffed', thrilled: 'pigThrilled' }, { x: -35, y: -50, life: 'breathe' }),
  remark: picture({ none: null, no: 'notMe', yes: 'thatsMe' }, { x: -60, y: 165 }),
  itIs: label('它是', { x: -200, y: -330, fontSize: 44 }),
  name: answerBox({ x: 55, scale: 0.85, hint: '请输入答案' }),
});

/** "It is more than 3 and less than 5. What is it?" Answer "猪": the pig stands between a small 3 and a tall 5. */
export class LevelSorn17_323 extends SornLevel.on(scene) {
  openTouch() {
    const { three, five, pig, remark, name } = this;
    this.touch([three, five, pig], { silent: true }, (_touch, thing) => thing.runIfIdle(wobble(1, 4)));
    this.answer(name, '猪', {
      solved: () => {
        pig.picture = 'thrilled';
        pig.run(bob());
        remark.picture = 'yes';
      },
      missed: () => {
        this.react(pig, 'miffed');
        this.react(remark, 'no');
        pig.runIfIdle(wobble());
      },
    });
  }
}
