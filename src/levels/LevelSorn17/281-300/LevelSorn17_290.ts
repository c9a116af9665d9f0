/*
 * Places the animals and decides what a tap does. Tapping one of the four others makes it hop back
 * and return, and counts as a wrong answer. Tapping the kangaroo wins: the others step back for
 * good while she lands before the tiger, and he retreats in turn.
 */
import { hopTo, levelScene, type Node, picture, place, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('老虎发话了，谁会留在它嘴边？', {
  hills: picture('hills', { y: -40 }),
  tiger: picture({ hungry: 'tiger', scared: 'tigerScared' }, { x: -105, y: 125, life: 'breathe' }),
  words: picture({ order: 'order', none: null, retreats: 'retreats' }, { x: 115, y: 205 }),
  deer: picture('deer', { x: -162, y: -98, life: 'shiver' }),
  dog: picture('dog', { x: -30, y: -150, life: 'breathe' }),
  goat: picture('goat', { x: -95, y: -302, life: 'breathe' }),
  cat: picture({ asleep: 'cat', awake: 'catAwake' }, { x: 120, y: -325, life: 'breathe' }),
  kangaroo: picture({ calm: 'kangaroo', boxing: 'kangarooBoxing' }, { x: 150, y: -50, life: 'breathe' }),
  cannot: picture('cannot', { x: 138, y: 212, active: false }),
});

/** The length of a step back, in units. */
const STEP = 36;

/**
 * "The tiger has spoken. Who will be left at his mouth?" Tap the kangaroo: he spares those who step back, and she can
 * only hop forwards.
 */
export class LevelSorn17_290 extends SornLevel.on(scene) {
  openTouch() {
    const { tiger, words, deer, dog, goat, cat, kangaroo, cannot } = this;
    const others = [cat, deer, dog, goat];
    // Heights are read once, before anything hops. Hops aim at these fixed heights, so repeated
    // taps can't add up: the dog goes from -150 to -186 and back to -150.
    const ranks = new Map<Node, number>(others.map((animal) => [animal, animal.y]));
    const hop = (animal: Node, back: number) => hopTo({ y: ranks.get(animal)! - back }, 0.25, { height: 25 });

    this.decoy(others, (_touch, animal) => {
      if (animal === cat) this.react(cat, 'awake');
      animal.runAs('step', hop(animal, STEP), wait(0.7), hop(animal, 0));
    });
    this.touch(tiger, { silent: true }, () => tiger.runIfIdle(wobble()));
    this.touch(kangaroo, (touch) => {
      this.right(touch, 2);
      // Set directly, not as a passing reaction, so that the cat stays awake.
      cat.picture = 'awake';
      for (const animal of others) animal.runAs('step', hop(animal, STEP));
      kangaroo.run(hopTo({ x: 95, y: 45 }, 0.4, { height: 70 }), 'boxing');
      // The bubble waits out her hop of 0.4 seconds.
      cannot.run(wait(0.4), show());
      tiger.run(wait(0.9), 'scared', hopTo({ x: -130, y: 150 }, 0.25, { height: 25 }));
      // The order goes as she lands, and his new words come at 0.9 seconds, together with his
      // fright.
      words.run(wait(0.4), 'none', wait(0.5), 'retreats', place({ x: -85, y: 315 }));
    });
  }
}
