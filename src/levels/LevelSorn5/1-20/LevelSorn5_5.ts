import { area, levelScene, meet, picture, SornLevel, show, wait } from '#kit';

/** What is seen of the woman above the table. */
const ABOVE_TABLE = [
  [-106, -150],
  [-106, 245],
  [106, 245],
  [106, -150],
] as const;

const scene = levelScene(
  { rest: '把筷子放在', clothesWord: '衣服', on: '上' },
  {
    restaurant: picture('restaurant', { y: -40 }),
    woman: picture(
      { hungry: 'girl', upset: 'womanUpset', eating: 'womanEating' },
      { x: 25, y: -70, life: 'breathe', outline: ABOVE_TABLE, exact: true },
    ),
    blouse: area({ x: 25, y: -122, width: 170, height: 176 }),
    table: picture('table', { y: -40 }),
    noodles: picture('noodles', { x: -120, y: -258 }),
    chopsticks: picture('scissors', { x: 110, y: -285 }),
    whyMe: picture('whyMe', { x: 112, y: 322, active: false }),
    objection: picture('box', { x: -120, y: 190, active: false }),
  },
);

/** "Put the chopsticks on the clothes." Drop them on the word "clothes": her blouse is too good for that. */
export class LevelSorn5_5 extends SornLevel.on(scene) {
  openTouch() {
    const { whyMe, clothesWord, woman, blouse, noodles, chopsticks, objection } = this;
    clothesWord.z = 1;
    this.decoy(woman, 'tap', () => this.react(woman, 'upset'));
    this.drag(chopsticks, {
      within: 'middle',
      to: clothesWord,
      orBring: clothesWord,
      fits: () => !meet(chopsticks, blouse),
      hit: () => {
        this.right(clothesWord, 2);
        this.put(chopsticks, clothesWord);
        noodles.active = false;
        // She eats with a fork, and the chopsticks up there mind.
        woman.picture = 'eating';
        whyMe.run(wait(0.7), show());
      },
      tap: 'drop',
      miss: 'wrong',
      missed: () => {
        if (!meet(chopsticks, blouse)) return;
        this.react(woman, 'upset', 1);
        if (!objection.active) this.showBriefly(objection, 1);
      },
    });
  }
}
