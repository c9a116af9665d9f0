import { answerBox, bob, KaLevel, levelScene, picture, wobble } from '#kit';

const scene = levelScene('蛋先生梳头前有几根头发？', {
  bathroom: picture('bathroom', { y: 75 }),
  mrEgg: picture({ proud: 'role', offended: 'eggOffended', counted: 'eggCounted' }, { x: -70, y: 0, life: 'breathe' }),
  comb: picture({ lying: 'comb', counted: 'combCounted' }, { x: 145, y: -165 }),
  input: answerBox({ hint: '输入答案...', on: 'press' }),
});

/** "How many hairs did Mr Egg have before he combed them?" Type 8: five are on his head, and three in the comb. */
export class LevelKa9_39 extends KaLevel.on(scene) {
  openTouch() {
    const { mrEgg, comb, input } = this;
    this.answer(input, ['8', '8根', '八', '八根'], {
      delay: 1.5,
      solved: () => {
        mrEgg.picture = 'counted';
        comb.picture = 'counted';
        comb.run(bob());
      },
      missed: () => {
        this.react(mrEgg, 'offended');
        mrEgg.runIfIdle(wobble());
      },
    });
  }
}
