import { bob, counter, KaLevel, levelScene, picture, pulse, wobble } from '#kit';

const scene = levelScene('猫咪算术，问号是多少？', {
  equation: picture('equation', { y: 70 }),
  acrobat: picture({ calm: 'acrobat', dizzy: 'acrobatDizzy', proud: 'acrobatProud' }, { x: 65, y: -115 }),
  nine: picture('nine', { x: 65, y: -115, active: false }),
  result: picture({ unknown: 'unknown', known: 'seventeen' }, { x: 202, y: -120, life: 'float' }),
  input: counter({ start: 10 }),
});

/** "Cat sums: what is the question mark?" 4 + 4 + 9 = 17: a cat is a 6, and the last one stands on its head. */
export class LevelKa9_13 extends KaLevel.on(scene) {
  openTouch() {
    const { acrobat, nine, result, input } = this;
    this.touch(acrobat, () => {
      this.react(acrobat, 'dizzy', 1);
      acrobat.runIfIdle(wobble(2, 8));
    });
    this.answer(input, 17, {
      delay: 1.55,
      solved: () => {
        acrobat.picture = 'proud';
        nine.active = true;
        nine.run(pulse(2));
        result.picture = 'known';
        result.run(bob());
      },
      missed: () => {
        this.react(acrobat, 'dizzy');
        result.runIfIdle(wobble(2, 20));
      },
    });
  }
}
