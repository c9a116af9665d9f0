import { levelScene, markFound, picture, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene(
  { tap: '点', here: '这里', pass: '过关' },
  {
    fair: picture('fair', { y: -40 }),
    woman: picture(
      { inviting: 'girl', teasing: 'womanTeasing', robbed: 'womanRobbed', quits: 'womanQuits' },
      { y: -100, life: 'breathe' },
    ),
    mineIsLarger: picture('mineIsLarger', { x: -58, y: 194, active: false }),
  },
);

/**
 * "Tap here to pass." Tap the word "here" in the question: in the woman's big present, whose tag says "tap me", sits a
 * monkey on a spring. He is after her hat.
 */
export class LevelSorn5_13 extends SornLevel.on(scene) {
  openTouch() {
    const { tap, here, pass, woman, mineIsLarger } = this;
    this.touch([tap, pass], { silent: true }, () => this.react(woman, 'teasing'));
    this.decoy(woman, () => {
      this.react(woman, 'teasing');
      woman.runIfIdle(wobble(2, 2));
    });
    this.touch(here, 'lift', () => {
      this.right(here, 2.8);
      markFound(here);
      // There's another hat to be had.
      woman.run('robbed', wait(1.4), 'quits');
      mineIsLarger.run(wait(1.4), show());
    });
  }
}
