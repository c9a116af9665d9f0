import { answerBox, hopTo, levelScene, picture, pulse, SornLevel, wobble } from '#kit';

const scene = levelScene('看图猜一个四字成语', {
  table: picture('table', { y: 75 }),
  ruler: picture('icon', { y: 20 }),
  cheese: picture('cheese', { x: 175, y: 12, life: 'breathe' }),
  mouse: picture(
    { greedy: 'mouse', puzzled: 'mousePuzzled', feasting: 'mouseFeasting' },
    { x: -60, y: 20, life: 'breathe' },
  ),
  crumb: picture('crumb', { x: -158, y: -25 }),
  idiom: picture('idiom', { y: 270, active: false }),
  guess: answerBox(),
});

/** "Guess the idiom." Type "得寸进尺", given an inch he takes a foot: each flag is read with the mark that it stands on. */
export class LevelSorn17_254 extends SornLevel.on(scene) {
  openTouch() {
    const { mouse, crumb, idiom, guess } = this;
    this.answer(guess, '得寸进尺', {
      solved: () => {
        crumb.active = false;
        mouse.picture = 'feasting';
        mouse.run(hopTo({ x: 60 }, 0.7, { height: 40, hops: 3 }));
        idiom.active = true;
        idiom.run(pulse());
      },
      missed: () => {
        this.react(mouse, 'puzzled');
        mouse.run(wobble());
      },
    });
  }
}
