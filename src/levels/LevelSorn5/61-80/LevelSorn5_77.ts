import { bob, INK, levelScene, markFound, meet, middleOf, picture, SornLevel } from '#kit';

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
    { y: -80, life: 'breathe' },
  ),
  questionMark: picture('questionMark', { x: 130, y: 150, active: false, life: 'float' }),
  greenPotion: picture('pee', { x: -160, y: -310 }),
  purplePotion: picture('poison', { x: 160, y: -310 }),
  twoGlasses: picture('title2', { x: 170, y: 430, tint: INK }),
});

/**
 * "The kitten is thirsty. Quick, give it two glasses of water!" Tap the words 两杯水 in the question: the witch's
 * cave has nothing but potions.
 */
export class LevelSorn5_77 extends SornLevel.on(scene) {
  openTouch() {
    const { cat, questionMark, greenPotion, purplePotion, twoGlasses } = this;
    const potions = [greenPotion, purplePotion];
    const drunk = new Set<(typeof potions)[number]>();
    const isDog = () => cat.picture === 'dog';

    this.decoy(cat);
    this.drag(potions, {
      fits: (potion) => meet(middleOf(potion, 0.5), middleOf(cat, 0.7)),
      within: 'middle',
      hit: (_touch, potion) => {
        drunk.add(potion);
        this.sendHome(potion);
        if (isDog()) return;
        if (drunk.size < potions.length) return this.react(cat, 'sick');
        cat.picture = 'dog';
        questionMark.active = true;
      },
      miss: 'wrong',
      missed: (_touch, potion) => drunk.delete(potion),
    });
    this.touch(twoGlasses, { on: 'lift', orBring: cat }, (touch) => {
      const refreshed = isDog() ? 'dogRefreshed' : 'refreshed';
      this.right(touch);
      markFound(twoGlasses);
      for (const thing of [...potions, questionMark]) thing.active = false;
      cat.picture = refreshed;
      cat.run(bob());
    });
  }
}
