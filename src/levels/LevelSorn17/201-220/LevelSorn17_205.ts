import { choices, hopTo, levelScene, meet, picture, SornLevel, scaleTo, together, turnTo } from '#kit';

const scene = levelScene('猜猜骰子一共几点，猜对有糖吃', {
  room: picture('room', { y: 5 }),
  grandpa: picture(
    { sly: 'grandpa', smug: 'grandpaSmug', shocked: 'grandpaShocked', laughing: 'grandpaLaughing' },
    { x: -125, y: -20, life: 'breathe' },
  ),
  table: picture('table', { y: -265 }),
  sweets: picture('sweets', { x: -150, y: -245, life: 'breathe' }),
  dice: picture('dices', { x: 110, y: -255 }),
  cup: picture('cup', { x: 110, y: -178 }),
  noGuessing: picture('noGuessing', { x: -40, y: 215, active: false }),
  countAgain: picture('countAgain', { x: -90, y: 215, active: false }),
  beaten: picture('beaten', { x: 105, y: 70, active: false }),
  answers: choices('小于等于9', '大于9'),
});

const ON_HIS_HEAD = { x: -140, y: 185 };

/** "Guess the total of the dice, and win the sweets." Lift the cup and count ten, then answer: a blind guess never wins. */
export class LevelSorn17_205 extends SornLevel.on(scene) {
  openTouch() {
    const { grandpa, sweets, dice, cup, noGuessing, countAgain, beaten, answers } = this;
    const [, overNine] = answers;
    let uncovered = false;
    const hush = () => {
      noGuessing.active = false;
      countAgain.active = false;
    };

    this.drag(cup, {
      axis: 'y',
      within: ({ y }) => y >= cup.startPos.y && y <= this.node.height / 2,
      drop: () => {
        uncovered = !meet(cup, dice);
        grandpa.picture = uncovered ? 'shocked' : 'sly';
        hush();
      },
    });
    this.touch(answers, (touch, answer) => {
      hush();
      if (answer === overNine && uncovered) {
        this.right(touch);
        cup.run(together(hopTo(ON_HIS_HEAD, 0.5, { height: 90 }), scaleTo(0.6, 0.5), turnTo(-12, 0.5)));
        grandpa.picture = 'laughing';
        beaten.active = true;
        sweets.run(hopTo({ x: -80, y: -265 }, 0.5, { height: 80 }));
        return;
      }
      this.wrong(touch);
      this.react(grandpa, 'smug');
      this.showBriefly(uncovered ? countAgain : noGuessing);
    });
  }
}
