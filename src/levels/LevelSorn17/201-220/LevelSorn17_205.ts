import { bob, choices, hopTo, levelScene, meet, moveBy, picture, SornLevel, scaleTo, together, turnTo } from '#kit';

const scene = levelScene('猜猜母鸡身下有几只小鸡？', {
  farm: picture('farm', { y: 5 }),
  grandpa: picture(
    { sly: 'grandpa', smug: 'grandpaSmug', shocked: 'grandpaShocked', laughing: 'grandpaLaughing' },
    { x: -125, y: -20, life: 'breathe' },
  ),
  table: picture('table', { y: -265 }),
  chicks: picture('dices', { x: 95, y: -232 }),
  // It has been under her as well.
  eleventh: picture('eleventh', { x: -128, y: 205, active: false, life: 'breathe' }),
  hen: picture({ brooding: 'cup', indignant: 'henIndignant' }, { x: 95, y: -178, life: 'breathe' }),
  noGuessing: picture('noGuessing', { x: -40, y: 215, active: false }),
  countAgain: picture('countAgain', { x: -90, y: 215, active: false }),
  beaten: picture('beaten', { x: 105, y: 70, active: false }),
  eleventhCheeps: picture('eleventhCheeps', { x: 70, y: 235, active: false }),
  answers: choices('小于等于9', '大于9'),
});

const ON_HIS_HEAD = { x: -140, y: 212 };

/** "How many chicks are there under the hen?" Lift her and count ten, then answer: a blind guess never wins. */
export class LevelSorn17_205 extends SornLevel.on(scene) {
  openTouch() {
    const { grandpa, chicks, hen, noGuessing, countAgain, beaten, answers, eleventh, eleventhCheeps } = this;
    const [, overNine] = answers;
    let uncovered = false;
    const hush = () => {
      noGuessing.active = false;
      countAgain.active = false;
    };

    this.drag(hen, {
      axis: 'y',
      within: ({ y }) => y >= hen.startPos.y && y <= this.node.height / 2,
      drop: () => {
        uncovered = !meet(hen, chicks);
        hen.picture = uncovered ? 'indignant' : 'brooding';
        grandpa.picture = uncovered ? 'shocked' : 'sly';
        hush();
      },
    });
    this.touch(answers, (touch, answer) => {
      hush();
      if (answer === overNine && uncovered) {
        this.right(touch, 2.8);
        hen.run(together(hopTo(ON_HIS_HEAD, 0.5, { height: 90 }), scaleTo(0.6, 0.5), turnTo(-8, 0.5)));
        chicks.run(bob(3, 14));
        grandpa.picture = 'laughing';
        beaten.active = true;
        this.after(1.4, () => {
          beaten.active = false;
          eleventh.active = true;
          eleventhCheeps.active = true;
          grandpa.picture = 'shocked';
          hen.run(moveBy({ y: 85 }, 0.2));
        });
        return;
      }
      this.wrong(touch);
      this.react(grandpa, 'smug');
      this.showBriefly(uncovered ? countAgain : noGuessing);
    });
  }
}
