/*
 * Sets a dusty cave puzzle and answers rubbing and tapping on its two books. Both titles start
 * transparent beneath their dust and fade in once it is rubbed away. The left book then only
 * brings a joke from the panda, while the right one calls `right` and starts the closing sequence,
 * in which an open book replaces both.
 */
import { bob, fadeTo, hide, levelScene, picture, pulse, SornLevel, show, wait, wobble } from '#kit';

/**
 * Each title and its dust are children of their book, so their x of 8 counts from its middle and
 * matches the label, which the book drawing also shifts by 8.
 */
const scene = levelScene('哪一本才是失传的武功秘籍？', {
  cave: picture('cave', { y: -40 }),
  bat: picture({ asleep: 'bat', startled: 'batStartled' }, { x: -150, y: 230, anchorY: 1, life: 'sway' }),
  girl: picture('girl', { x: 40, y: 205, opacity: 0 }),
  panda: picture(
    {
      puzzled: 'panda',
      sneezing: 'pandaSneezing',
      hungry: 'pandaHungry',
      amazed: 'pandaAmazed',
      aghast: 'pandaAghast',
    },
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
  lunch: picture('lunch', { x: 70, y: 125, active: false }),
  lesson: picture({ first: 'lesson', second: 'secondLesson' }, { y: -255, active: false }),
});

/**
 * "Which of them is the lost kung fu manual?" Rub the dust off the right book: the left one, splendid as it looks,
 * teaches cooking. The manual opens at its first lesson, which is wiping off dust.
 */
export class LevelSorn5_3 extends SornLevel.on(scene) {
  openTouch() {
    const { bat, girl, panda, recipes, recipesTitle, recipesDust, manual, manualTitle, manualDust, lunch, lesson } =
      this;
    this.touch(panda, { silent: true }, () => this.react(panda, 'sneezing'));
    this.touch(bat, { silent: true }, () => this.react(bat, 'startled'));
    // A tap counts as wrong on either book, even the manual: only rubbing solves the level.
    this.decoy([recipes, manual], 'tap', (_touch, book) => {
      book.runIfIdle(wobble(1, 4));
      this.react(panda, 'sneezing');
      this.react(bat, 'startled');
    });
    this.rubAway(recipesDust, { where: recipes }, () => {
      recipesTitle.run(fadeTo(255, 0.3));
      this.react(panda, 'hungry');
      this.showBriefly(lunch);
    });
    this.rubAway(manualDust, { where: manual }, () => {
      this.right(manual, 3);
      manualTitle.run(fadeTo(255, 0.3));
      girl.run(fadeTo(255, 0.4));
      bat.picture = 'startled';
      // The title has faded in after 0.3 seconds, so it can be read for 0.4 more before the books
      // vanish and the lesson takes their place.
      for (const book of [recipes, manual]) book.run(wait(0.7), hide());
      lesson.run(wait(0.7), show(), pulse(), wait(0.9), 'second');
      panda.run(wait(0.7), 'amazed', bob(2), wait(0.6), 'aghast');
    });
  }
}
