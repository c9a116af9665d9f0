import { fadeTo, levelScene, picture, pulse, SornLevel, scaleTo, stir, wobble } from '#kit';

const scene = levelScene('', {
  question: picture('title1', { y: 430 }),
  street: picture('street', { y: -40 }),
  neighbours: picture({ disgusted: 'neighbours', relieved: 'neighboursRelieved' }, { y: 25, life: 'breathe' }),
  stink: picture('stink', { y: -5, life: 'float' }),
  bag: picture({ smug: 'rubbish1', squeezed: 'rubbish2', stubborn: 'rubbishStubborn' }, { y: -235, life: 'breathe' }),
  flowers: picture('flowers', { y: -270, active: false, life: 'sway' }),
  rubbishWord: picture('title2', { x: -105, y: 430, springy: false }),
});

/** Two fingers that go apart faster than this in one step don't squeeze the bag. */
const SPREAD = 1.3;

/**
 * "Throw the rubbish out, it stinks!" Drag the word "rubbish" of the question off the screen: the bag itself won't
 * budge.
 */
export class LevelSorn5_82 extends SornLevel.on(scene) {
  openTouch() {
    const { neighbours, stink, bag, flowers, rubbishWord } = this;
    const isThrownOut = () =>
      Math.abs(rubbishWord.x) > this.node.width / 2 - rubbishWord.width ||
      Math.abs(rubbishWord.y) > this.node.height / 2 - rubbishWord.height;
    const cleanUp = () => {
      rubbishWord.run(fadeTo(0, 0.15));
      stink.active = false;
      bag.run(scaleTo(0, 0.3), () => {
        flowers.active = true;
        flowers.run(pulse());
      });
      neighbours.picture = 'relieved';
    };

    stir(bag);
    this.decoy(bag, 'tap');
    this.touch(bag, { on: 'lift', silent: true }, () => {
      // A squeezed bag puffs up again.
      bag.picture = 'smug';
      this.react(bag, 'stubborn');
      bag.runIfIdle(wobble());
    });
    this.touch(bag, 'move', ({ event, spread }) => {
      if (event.fingers.length > 1 && spread <= SPREAD) bag.picture = 'squeezed';
    });
    this.drag(rubbishWord, {
      miss: 'home',
      moved: () => {
        if (!isThrownOut()) return;
        this.right({ x: 0, y: 0 });
        cleanUp();
      },
    });
  }
}
