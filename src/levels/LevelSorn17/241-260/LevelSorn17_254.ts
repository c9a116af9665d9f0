import {
  answerBox,
  bob,
  hopBy,
  hopTo,
  levelScene,
  moveTo,
  on,
  picture,
  pulse,
  SornLevel,
  scaleTo,
  show,
  together,
  wobble,
} from '#kit';

const scene = levelScene('看图猜一个四字成语', {
  table: picture('table', { y: 75 }),
  ruler: picture({ blank: 'icon', hinting: 'iconHinting', solved: 'iconSolved', gnawed: 'iconGnawed' }, { y: 20 }),
  cheese: picture('cheese', { x: 175, y: 12, life: 'breathe' }),
  mouse: picture(
    { greedy: 'mouse', puzzled: 'mousePuzzled', feasting: 'mouseFeasting' },
    { x: -60, y: 20, life: 'breathe' },
  ),
  crumb: picture('crumb', { x: -158, y: -18 }),
  idiom: picture({ inches: 'idiom', mouthful: 'idiomEaten' }, { y: 270, active: false }),
  stillHungry: picture(
    { asking: 'stillHungry', tasting: 'tasty', eaten: 'allEaten' },
    { x: 15, y: 172, active: false },
  ),
  farSighted: picture('farSighted', { x: 14, y: 172, active: false }),
  greed: picture('greed', { x: 5, y: 172, active: false }),
  guess: answerBox({ hint: '请输入答案' }),
});

/**
 * "Guess the idiom." Type "得寸进尺", given an inch he takes a foot: each flag is read with the mark that it stands on, and
 * the first one tells its word after a wrong guess. The mouse eats the ruler too.
 */
export class LevelSorn17_254 extends SornLevel.on(scene) {
  openTouch() {
    const { ruler, cheese, mouse, crumb, idiom, stillHungry, farSighted, greed, guess } = this;
    this.touch([mouse, crumb, cheese], { on: 'press', silent: true }, () => {
      mouse.runIfIdle(hopBy({ x: 90 }, 0.3, { height: 30 }), hopBy({ x: -90 }, 0.3, { height: 30 }));
      this.react(mouse, 'feasting', 1.5);
      this.showBriefly(greed);
    });
    this.answer(guess, ['得寸进尺', '得寸進尺'], {
      delay: 3.3,
      solved: () => {
        guess.value = '得寸进尺';
        ruler.picture = 'solved';
        mouse.stopRuns();
        crumb.active = false;
        mouse.picture = 'feasting';
        const swell = together(on(cheese, scaleTo(0, 0.3)), scaleTo(1.4, 0.3), moveTo({ x: 15, y: 44 }, 0.3));
        mouse.run(hopTo({ x: 40 }, 0.4, { height: 40, hops: 2 }), swell, on(stillHungry, show()));
        idiom.active = true;
        idiom.run(pulse());
        this.after(1.5, () => {
          ruler.picture = 'gnawed';
          stillHungry.picture = 'tasting';
          mouse.run(bob(2, 12));
        });
        // The foot has gone into its mouth, and so the idiom is out of date.
        this.after(2.4, () => {
          idiom.picture = 'mouthful';
          idiom.run(pulse());
          stillHungry.picture = 'eaten';
        });
      },
      missed: () => {
        ruler.picture = 'hinting';
        if (/[鼠目光]/.test(guess.value)) this.showBriefly(farSighted);
        this.react(mouse, 'puzzled');
        mouse.run(wobble());
      },
    });
  }
}
