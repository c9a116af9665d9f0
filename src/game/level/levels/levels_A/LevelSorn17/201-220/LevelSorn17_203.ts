import { bob, counter, hopBy, levelScene, moveBy, picture, SornLevel, show, wait } from '#kit';

const scene = levelScene('这只小猪有多重？', {
  farm: picture('farm', { y: 75 }),
  beam: picture('stick', { y: -50 }),
  balance: picture('balance', { y: -142 }),
  pig: picture(
    { calm: 'pig', sly: 'pigSly', shocked: 'pigShocked', proud: 'pigProud' },
    { x: -130, y: 95, life: 'breathe' },
  ),
  hiddenWeight: picture('weights2', { x: 146, y: 61 }),
  frontWeight: picture('weights1', { x: 153, y: 62 }),
  tooLight: picture('tooLight', { x: 10, y: 240, active: false }),
  tooHeavy: picture('tooHeavy', { x: -10, y: 240, active: false }),
  sum: picture('sum', { x: -10, y: 265, active: false }),
  weight: counter({ unit: '(kg)' }),
});

const KILOGRAMS = 15;

/** "How heavy is this piglet?" Answer 15: behind the weight of 8 kg stands one of 7 kg. */
export class LevelSorn17_203 extends SornLevel.on(scene) {
  openTouch() {
    const { pig, hiddenWeight, frontWeight, tooLight, tooHeavy, sum, weight } = this;
    const showBothWeights = () => {
      frontWeight.stopRuns();
      this.sendHome(frontWeight, 0);
      frontWeight.run(moveBy({ x: 25 }, 0.2));
      hiddenWeight.run(wait(0.2), hopBy({ x: -78 }, 0.4, { height: 70, hops: 1 }));
      sum.run(wait(0.7), show());
      tooLight.active = false;
      tooHeavy.active = false;
      pig.picture = 'proud';
      pig.run(wait(0.7), bob());
    };
    const protest = () => {
      const [said, unsaid] = Number(weight.value) < KILOGRAMS ? [tooLight, tooHeavy] : [tooHeavy, tooLight];
      unsaid.active = false;
      this.flash(said, { active: true }, 1.5, { restart: true });
      this.flash(pig, { picture: 'shocked' }, 1.5, { restart: true });
    };

    this.drag(frontWeight, { tap: 'nothing', miss: 'home', afterWin: false });
    this.touch(pig, { silent: true, afterWin: false }, () => this.flash(pig, { picture: 'sly' }, 0.8));
    this.answer(weight, KILOGRAMS, { delay: 2.5, solved: showBothWeights, missed: protest });
  }
}
