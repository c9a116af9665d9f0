import { fadeTo, hopBy, hopTo, levelScene, type Motion, picture, pulse, SornLevel, scaleTo, stir, wobble } from '#kit';

const scene = levelScene('', {
  question: picture('title1', { y: 430 }),
  street: picture('street', { y: -40 }),
  neighbours: picture(
    { disgusted: 'neighbours', sneezing: 'neighboursSneezing', relieved: 'neighboursRelieved' },
    { y: 25, life: 'breathe' },
  ),
  stink: picture('stink', { y: -5, life: 'float' }),
  bag: picture(
    { smug: 'rubbish1', squeezed: 'rubbish2', stubborn: 'rubbishStubborn', offended: 'rubbishOffended' },
    { y: -235, life: 'breathe' },
  ),
  flowers: picture('flowers', { y: -190, active: false, life: 'sway' }),
  rubbishWord: picture('title2', { x: -105, y: 430, springy: false }),
});

/** Two fingers that go apart faster than this in one step don't squeeze the bag. */
const SPREAD = 1.3;

/**
 * "Throw the rubbish out, it stinks!" Drag the word "rubbish" of the question off the screen, or tap it: the bag itself
 * hops back, says that it has a name of its own, and the word twitches.
 */
export class LevelSorn5_82 extends SornLevel.on(scene) {
  openTouch() {
    const { question, neighbours, stink, bag, flowers, rubbishWord } = this;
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

    let refusals = 0;
    const refuse = () => {
      refusals += 1;
      // A squeezed bag puffs up again.
      bag.picture = 'smug';
      if (refusals === 1) return this.react(bag, 'stubborn');
      this.react(bag, 'offended', 3);
      rubbishWord.runIfIdle(wobble(3, 6));
    };
    this.drag(bag, {
      tap: (touch) => {
        this.wrong(touch, 'click');
        refuse();
        bag.runIfIdle(wobble());
      },
      drop: () => {
        // Its second finger lifts while it hops home.
        if (bag.busy) return;
        refuse();
        bag.run(hopTo(bag.startPos, 0.5, { height: 90, hops: 2 }));
      },
    });
    const roll = ({ x }: Motion) => {
      if (Math.abs(x) > 0.5 && !bag.busy && !this.gameOver) {
        refuse();
        bag.run(
          hopTo({ x: 120 * Math.sign(x) }, 0.4, { height: 30 }),
          hopTo(bag.startPos, 0.5, { height: 60, hops: 2 }),
        );
      }
      return false;
    };
    this.tilt(roll, () => {});
    stir(stink);
    // Pulled at another word, only this one is loose.
    this.touch(question, 'move', () => rubbishWord.runIfIdle(wobble(2, 5)));
    this.touch([stink, neighbours], { on: 'lift', silent: true }, () => {
      this.react(neighbours, 'sneezing', 1);
      neighbours.runIfIdle(wobble(2, 2));
    });
    this.touch(bag, 'move', ({ event, spread }) => {
      if (event.fingers.length > 1 && spread <= SPREAD) bag.picture = 'squeezed';
    });
    this.drag(rubbishWord, {
      tap: () => {
        this.play('click');
        this.right({ x: 0, y: 0 });
        rubbishWord.run(hopBy({ x: -260, y: 60 }, 0.4, { height: 60 }), cleanUp);
      },
      miss: 'home',
      missed: () => this.react(neighbours, 'sneezing', 1),
      moved: () => {
        if (!isThrownOut()) return;
        this.right({ x: 0, y: 0 });
        cleanUp();
      },
    });
  }
}
