import { bob, counter, fadeTo, KaLevel, levelScene, picture, pulse, set, show, wait, wobble } from '#kit';

const scene = levelScene('猫咪算术，问号是多少？', {
  examples: picture('examples', { y: 160 }),
  equation: picture('equation', { y: -110 }),
  mum: picture({ delighted: 'mum', suspicious: 'mumSuspicious' }, { x: 130, y: 140, active: false }),
  pupil: picture('report', { x: -95, y: 128, active: false }),
  remark: picture({ boast: 'boast', doubt: 'doubt' }, { x: -60, y: 312, active: false }),
  acrobat: picture({ calm: 'acrobat', dizzy: 'acrobatDizzy', proud: 'acrobatProud' }, { x: 65, y: -115 }),
  nine: picture('nine', { x: 65, y: -115, active: false }),
  result: picture({ unknown: 'unknown', known: 'seventeen' }, { x: 202, y: -120, life: 'float' }),
  input: counter({ start: 10 }),
});

/**
 * "Cat sums: what is the question mark?" 4 + 4 + 9 = 17: a cat is a 6, and the last one stands on its head. A boy
 * learns from it, and shows his mum the 6 in his test the same way up. But so is his name.
 */
export class LevelKa9_13 extends KaLevel.on(scene) {
  openTouch() {
    const { examples, equation, mum, pupil, remark, acrobat, nine, result, input } = this;
    this.touch([examples, equation], (_touch, cats) => cats.runIfIdle(wobble(1, 2)));
    const stagger = () => {
      this.react(acrobat, 'dizzy', 1.5);
      acrobat.runIfIdle(wobble(3, 12));
    };
    this.touch(acrobat, stagger);
    this.answer(input, 17, {
      delay: 3.2,
      solved: () => {
        acrobat.picture = 'proud';
        nine.active = true;
        nine.run(pulse(2));
        result.picture = 'known';
        result.run(bob());
        examples.run(wait(0.7), fadeTo(0, 0.2));
        for (const part of [mum, pupil, remark]) part.run(wait(0.7), show(), bob());
        mum.run(wait(1.6), 'suspicious');
        remark.run(wait(1.6), set({ x: 60 }), 'doubt');
      },
      missed: stagger,
    });
  }
}
