import { fadeTo, hopTo, levelScene, picture, pulse, SornLevel, scaleTo, show, wait, wobble } from '#kit';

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
    { y: -235, life: 'breathe', emptyCorners: { upper: [80, 165] } },
  ),
  flowers: picture('flowers', { y: -190, active: false, life: 'sway' }),
  rubbishWord: picture('title2', { x: -105, y: 430, springy: false }),
});

/** Two fingers that go apart faster than this in one step don't squeeze the bag. */
const SPREAD = 1.3;

/**
 * "Throw the rubbish out, it stinks!" Drag the word "rubbish" of the question off the screen: the bag itself hops back,
 * and says that it has a name of its own.
 */
export class LevelSorn5_82 extends SornLevel.on(scene) {
  openTouch() {
    const { neighbours, stink, bag, flowers, rubbishWord } = this;
    const isThrownOut = () =>
      Math.abs(rubbishWord.x) > this.node.width / 2 - rubbishWord.width ||
      Math.abs(rubbishWord.y) > this.node.height / 2 - rubbishWord.height;
    const sneeze = () => this.react(neighbours, 'sneezing', 1);

    let refused = false;
    const refuse = () => {
      this.react(bag, refused ? 'offended' : 'stubborn', 3);
      refused = true;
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
    this.touch(bag, 'move', ({ event, spread }) => {
      if (event.fingers.length > 1 && spread <= SPREAD) bag.picture = 'squeezed';
    });
    this.touch([stink, neighbours], { on: 'press', silent: true }, sneeze);
    this.drag(rubbishWord, {
      miss: 'home',
      missed: sneeze,
      moved: () => {
        if (!isThrownOut()) return;
        this.right({ x: 0, y: 0 });
        rubbishWord.run(fadeTo(0, 0.15));
        stink.active = false;
        neighbours.picture = 'relieved';
        bag.run(scaleTo(0, 0.3));
        flowers.run(wait(0.3), show(), pulse());
      },
    });
  }
}
