import { fadeTo, levelScene, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('哪一本才是失传的武功秘籍？', {
  cave: picture('cave', { y: -40 }),
  bat: picture({ asleep: 'bat', startled: 'batStartled' }, { x: -150, y: 230, anchorY: 1, life: 'sway' }),
  girl: picture('girl', { x: 40, y: 190, opacity: 0 }),
  panda: picture(
    { puzzled: 'panda', sneezing: 'pandaSneezing', yawning: 'pandaYawning', amazed: 'pandaAmazed' },
    { y: -40, life: 'breathe' },
  ),
  recipes: picture(
    'book1',
    { x: -122, y: -250 },
    {
      recipesTitle: picture('cooking', { x: 8, opacity: 0 }),
      recipesDust: picture('line', { x: 8 }),
    },
  ),
  manual: picture(
    'book2',
    { x: 122, y: -250 },
    {
      manualTitle: picture('kungFu', { x: 8, opacity: 0 }),
      manualDust: picture('line', { x: 8 }),
    },
  ),
});

/**
 * "Which of them is the lost kung fu manual?" Rub the dust off the right book: the left one, splendid as it looks,
 * teaches cooking. A title shows only when its dust is gone, so that nobody picks a book that is still half covered.
 */
export class LevelSorn5_3 extends SornLevel.on(scene) {
  openTouch() {
    const { bat, girl, panda, recipes, recipesTitle, recipesDust, manual, manualTitle, manualDust } = this;
    this.decoy([recipes, manual], 'tap', (_touch, book) => {
      book.runIfIdle(wobble(1, 4));
      this.react(panda, 'sneezing');
      this.react(bat, 'startled');
    });
    this.rubAway(recipesDust, { where: recipes }, () => {
      recipesTitle.run(fadeTo(255, 0.3));
      this.react(panda, 'yawning');
    });
    this.rubAway(manualDust, { where: manual }, () => {
      this.right(manual);
      manualTitle.run(fadeTo(255, 0.3));
      girl.run(fadeTo(255, 1));
      bat.picture = 'startled';
      panda.picture = 'amazed';
    });
  }
}
