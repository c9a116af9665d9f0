import { area, KaLevel, label, levelScene, picture } from '#kit';

const scene = levelScene('什么比乌鸦更招人烦？', {
  sky: picture('sky', { y: 65 }),
  bird: picture(['bird', 'bird_2'], { x: -60, y: 10 }, { beak: area({ y: -8, width: 140, height: 140 }) }),
  words: picture(['words', 'words_2'], { x: 104, y: 270 }),
  circle: picture('circle', { x: -60, y: 18, active: false }),
  btns: ['蚊子', '老鼠', '苍蝇', '小强'].map((name, i) =>
    picture('button', { x: i % 2 ? 128 : -128, y: i < 2 ? -300 : -405 }, { name: label(name, { y: 4, fontSize: 54 }) }),
  ),
});

/** Its beak: who is called 乌鸦嘴, a crow's beak, always foretells the worst. */
export class LevelKa9_56 extends KaLevel.on(scene) {
  openTouch() {
    const { bird, beak, words, circle, btns } = this;
    this.decoy(btns);
    this.touch(beak, (touch) => {
      circle.active = true;
      bird.picture = 'bird_2';
      words.picture = 'words_2';
      this.right(touch, 1.5);
    });
  }
}
