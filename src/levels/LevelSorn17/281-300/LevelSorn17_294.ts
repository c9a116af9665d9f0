import { bob, counter, hide, levelScene, picture, SornLevel, scaleTo, show, spinAway, wait, wobble } from '#kit';

const COLUMNS = [-184, -92, 0, 92, 184];

const scene = levelScene('他每天吃1个苹果和1个西红柿，2天后还剩几个水果？', {
  shop: picture('icon', { y: 60 }),
  shopSign: picture({ fruit: 'fruitShop', both: 'fruitAndVegetables' }, { x: 122, y: 300, rotation: 3 }),
  grandpa: picture(
    { waiting: 'grandpa', puzzled: 'grandpaPuzzled', chewing: 'grandpaChewing', cooking: 'grandpaCooking' },
    { x: -90, y: 50, anchorY: 0, life: 'breathe' },
  ),
  apples: COLUMNS.map((x) => picture('apple', { x, y: -43 })),
  tomatoes: COLUMNS.map((x) =>
    picture(
      { plain: 'tomato', giggling: 'tomatoGiggling', shy: 'tomatoShy', aghast: 'tomatoAghast' },
      { x, y: -177, life: 'breathe' },
    ),
  ),
  doubt: picture('doubt', { x: 122, y: 205, active: false }),
  egg: picture({ inLove: 'egg', aghast: 'eggAghast' }, { x: -118, y: -166, scale: 0 }),
  proposal: picture('proposal', { x: -138, y: -45, active: false }),
  atOnce: picture('atOnce', { x: 132, y: 212, active: false }),
  fruitCount: counter(),
});

const DAYS = 2;
const FRUITS_LEFT = 3;

/**
 * "He eats an apple and a tomato a day. How many fruits are left after two days?" Answer 3: tomatoes are vegetables,
 * and an egg knows the dish. The sign says that it is a fruit shop, until a mistake shakes it: it sells vegetables too.
 */
export class LevelSorn17_294 extends SornLevel.on(scene) {
  openTouch() {
    const { shopSign, grandpa, apples, tomatoes, doubt, egg, proposal, atOnce, fruitCount } = this;
    this.touch(grandpa, { silent: true }, () => this.react(grandpa, 'puzzled'));
    this.answer(fruitCount, FRUITS_LEFT, {
      delay: 3,
      missed: () => {
        this.react(grandpa, 'puzzled');
        this.showBriefly(doubt);
        shopSign.runIfIdle('both', wobble(3, 8));
        for (const tomato of tomatoes) this.react(tomato, 'giggling');
      },
      solved: () => {
        shopSign.picture = 'both';
        for (const meal of [...apples.slice(0, DAYS), ...tomatoes.slice(0, DAYS)])
          meal.run(spinAway({ x: -90, y: 170 }, 0.45));
        egg.run(wait(0.45), scaleTo(1, 0.2), bob(2, 14), wait(0.5), 'aghast');
        proposal.run(wait(0.45), show(), wait(1.3), hide());
        for (const tomato of tomatoes) tomato.run('shy', wait(1.8), 'aghast');
        // Somebody has heard them.
        grandpa.run('chewing', wait(1.8), 'cooking');
        atOnce.run(wait(1.8), show());
      },
    });
  }
}
