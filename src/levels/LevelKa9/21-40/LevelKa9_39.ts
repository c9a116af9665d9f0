import {
  answerBox,
  bob,
  hopTo,
  KaLevel,
  levelScene,
  moveTo,
  picture,
  scaleTo,
  show,
  squash,
  together,
  wait,
  wobble,
} from '#kit';

/** Where the comb lies at first, and where it lands when it jumps down to be counted. */
const ON_BASIN = { x: 188, y: 148 };
const ON_FLOOR = { x: 145, y: -112 };

const scene = levelScene('蛋先生梳头前有几根头发？', {
  bathroom: picture('bathroom', { y: 75 }),
  mrEgg: picture(
    { proud: 'role', offended: 'eggOffended', counted: 'eggCounted', robbed: 'eggRobbed' },
    { x: -70, y: 0, life: 'breathe' },
  ),
  comb: picture({ lying: 'comb', counted: 'combCounted', proud: 'combProud' }, { ...ON_BASIN, scale: 0.6 }),
  styled: picture('styled', { x: 168, y: 190, active: false }),
  input: answerBox({ hint: '输入答案...', on: 'press' }),
});

/**
 * "How many hairs did Mr Egg have before he combed them?" Type 8: five are on his head, and three in the comb. After a
 * mistake, the comb jumps down from the washbasin. In the end it is proud of its new hair.
 */
export class LevelKa9_39 extends KaLevel.on(scene) {
  openTouch() {
    const { mrEgg, comb, styled, input } = this;
    const takeOffence = () => {
      this.react(mrEgg, 'offended');
      mrEgg.runIfIdle(wobble());
    };
    this.touch(mrEgg, takeOffence);
    this.answer(input, '8', {
      delay: 2.4,
      solved: () => {
        // Whoever has three hairs has a hairstyle, and isn't going to give it back.
        mrEgg.run('counted', wait(1.2), 'robbed');
        comb.run(
          'counted',
          together(hopTo(ON_FLOOR, 0.5, { height: 60 }), scaleTo(1, 0.5)),
          wait(0.7),
          'proud',
          together(moveTo({ x: 122, y: -80 }, 0.2), scaleTo(1.3, 0.2)),
          bob(),
        );
        styled.run(wait(1.2), show());
      },
      missed: () => {
        takeOffence();
        comb.runIfIdle(together(hopTo(ON_FLOOR, 0.5, { height: 60 }), scaleTo(1, 0.5)), squash());
      },
    });
  }
}
