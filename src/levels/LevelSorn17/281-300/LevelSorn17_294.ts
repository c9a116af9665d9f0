import { bob, counter, levelScene, picture, SornLevel, scaleTo, spinAway } from '#kit';

const COLUMNS = [-184, -92, 0, 92, 184];

const scene = levelScene('他每天吃1个苹果和1个西红柿，2天后还剩几个水果？', {
  shop: picture('icon', { y: 60 }),
  grandpa: picture(
    { waiting: 'grandpa', puzzled: 'grandpaPuzzled', chewing: 'grandpaChewing' },
    { x: -90, y: 50, anchorY: 0, life: 'breathe' },
  ),
  apples: COLUMNS.map((x) => picture('apple', { x, y: -43 })),
  tomatoes: COLUMNS.map((x) =>
    picture({ plain: 'tomato', giggling: 'tomatoGiggling', proud: 'tomatoProud' }, { x, y: -177, life: 'breathe' }),
  ),
  doubt: picture('doubt', { x: 122, y: 205, active: false }),
  relatives: picture('relatives', { x: -138, y: -171, scale: 0 }),
  vegetables: picture('vegetables', { x: -125, y: -55, active: false }),
  fruitCount: counter(),
});

const DAYS = 2;
const FRUITS_LEFT = 3;

/** "He eats an apple and a tomato a day. How many fruits are left after two days?" Answer 3: tomatoes are vegetables. */
export class LevelSorn17_294 extends SornLevel.on(scene) {
  openTouch() {
    const { grandpa, apples, tomatoes, doubt, relatives, vegetables, fruitCount } = this;
    const giggle = () => {
      this.react(grandpa, 'puzzled');
      this.showBriefly(doubt);
      for (const tomato of tomatoes) this.react(tomato, 'giggling');
    };
    const eat = () => {
      grandpa.picture = 'chewing';
      for (const tomato of tomatoes) tomato.picture = 'proud';
      for (const meal of [...apples.slice(0, DAYS), ...tomatoes.slice(0, DAYS)])
        meal.run(spinAway({ x: -90, y: 170 }, 0.45));
      this.after(0.45, () => {
        vegetables.active = true;
        relatives.run(scaleTo(1, 0.2), bob(2, 14));
      });
    };

    this.answer(fruitCount, FRUITS_LEFT, { solved: eat, missed: giggle });
  }
}
