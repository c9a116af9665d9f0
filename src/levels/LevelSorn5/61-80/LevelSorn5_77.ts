import {
  bob,
  hide,
  hopBy,
  hopTo,
  INK,
  levelScene,
  markFound,
  middleOf,
  moveTo,
  picture,
  SornLevel,
  show,
  squash,
  type Touch,
  wait,
} from '#kit';

const scene = levelScene('', {
  questionStart: picture('title1', { x: -55, y: 430 }),
  cave: picture('cave', { y: -40 }),
  shelf: picture('shelf', { y: -396 }),
  cat: picture(
    {
      thirsty: 'girl',
      sick: 'catSick',
      refreshed: 'catRefreshed',
      dog: 'boy',
      dogRefreshed: 'dogRefreshed',
    },
    { y: -68, life: 'breathe' },
  ),
  questionMark: picture('questionMark', { x: 130, y: 150, active: false, life: 'float' }),
  greenPotion: picture('pee', { x: -186, y: -335, scale: 0.75 }),
  purplePotion: picture('poison', { x: 186, y: -335, scale: 0.75 }),
  mouse: picture({ thirsty: 'mouse', kitten: 'kitten' }, { x: -20, y: -342, life: 'breathe' }),
  meow: picture('questionMark', { x: 185, y: -245, active: false, life: 'float' }),
  twoGlasses: picture('title2', { x: 170, y: 430, tint: INK }),
});

/** Where the mouse drinks the purple potion. */
const AT_POTION = { x: 130, y: -342 };

/**
 * "The kitten is thirsty. Quick, give it two glasses of water!" Tap the words 两杯水 in the question: the witch's cave has
 * nothing but potions. A thirsty mouse drinks one at the end, and becomes a kitten.
 */
export class LevelSorn5_77 extends SornLevel.on(scene) {
  openTouch() {
    const { cat, questionMark, greenPotion, purplePotion, mouse, meow, twoGlasses } = this;
    const potions = [greenPotion, purplePotion];
    const drunk = new Set<(typeof potions)[number]>();
    const isDog = () => cat.picture === 'dog';

    this.decoy(cat, () => cat.runIfIdle(squash()));
    this.drag(potions, {
      to: cat,
      by: (potion) => middleOf(potion, 0.3, 1),
      within: 'middle',
      hit: (_touch, potion) => {
        drunk.add(potion);
        if (isDog()) return;
        if (drunk.size < potions.length) return this.react(cat, 'sick');
        cat.picture = 'dog';
        questionMark.active = true;
      },
      miss: 'wrong',
      missed: (_touch, potion) => drunk.delete(potion),
    });
    const give = (touch: Touch) => {
      this.play('click');
      this.right(touch, 2.6);
      twoGlasses.run(moveTo(twoGlasses.startPos, 0.2));
      markFound(twoGlasses);
      questionMark.active = false;
      cat.run(isDog() ? 'dogRefreshed' : 'refreshed', bob());
      for (const potion of potions) this.put(potion, potion.startPos, 0.3);
      // The mouse is thirsty, too, and takes what is left.
      mouse.stopRuns();
      mouse.run(wait(0.3), hopTo(AT_POTION, 0.4, { height: 60 }), wait(0.3), 'kitten', squash());
      purplePotion.run(wait(1), hide());
      meow.run(wait(1), show());
    };
    this.touch(mouse, () => mouse.runIfIdle(hopBy({}, 0.3, { height: 30 })));
    // The words travel with the finger, and help wherever they are let go.
    twoGlasses.z = 1;
    this.drag(twoGlasses, { tap: 'drop', drop: give });
  }
}
