import { bob, hide, levelScene, meet, moveTo, picture, place, SornLevel, scaleTo, stir, wait, wobble } from '#kit';

const scene = levelScene('早起的鸟儿有虫吃，早起的虫儿呢？', {
  garden: picture('garden', { y: -40 }),
  sun: picture({ yawning: 'sun', awake: 'sunAwake' }, { x: -170, y: 295, life: 'breathe' }),
  bird: picture(
    {
      waiting: 'bird1',
      singing: 'birdSinging',
      winking: 'birdWinking',
      flying: 'bird2',
      hungry: 'birdHungry',
      baited: 'birdBaited',
    },
    { x: 115, y: 23, anchorY: 0.2, life: 'breathe' },
  ),
  nest: picture('nest', { x: 115, y: -14 }),
  apple: picture('apple', { x: -165, y: -215 }),
  leaf: picture('leaf', { x: 155, y: -235, life: 'sway' }),
  worm: picture({ yawning: 'worm', puzzled: 'wormPuzzled' }, { x: -15, y: -360, life: 'breathe' }),
  doubt: picture('doubt', { x: -30, y: -95, active: false }),
  notThis: picture('notThis', { x: -5, y: -245, active: false }),
  cheer: picture({ none: null, delivery: 'delivery', breakfast: 'breakfast', giddyUp: 'giddyUp' }, { x: -105, y: 190 }),
});

/** Where the worm sits before the bird's open beak. */
const AT_BEAK = { x: 0, y: 50 };
/** Where the bird flies with its passenger. */
const TAKE_OFF = { x: 105, y: 5 };

/** "The early bird gets the worm. And the early worm?" Drag it to the bird: the early worm gets the first flight. */
export class LevelSorn17_223 extends SornLevel.on(scene) {
  openTouch() {
    const { sun, bird, apple, leaf, worm, doubt, notThis, cheer } = this;
    const shakeHead = () => {
      this.react(bird, 'winking');
      bird.run(wobble(2, 4));
    };

    stir(bird);
    this.touch(bird, 'move', () => this.react(cheer, 'delivery'));
    this.decoy([apple, leaf], 'tap', (_touch, food) => food.run(wobble()));
    // Breakfast and a blanket are kindly meant, but the worm hopes for more.
    this.drag([apple, leaf], {
      tap: 'nothing',
      miss: 'home',
      missed: (_touch, thing) => {
        if (meet(thing, bird)) shakeHead();
        if (!meet(thing, worm)) return;
        this.react(worm, 'puzzled');
        this.showBriefly(notThis);
      },
    });
    this.decoy(bird, 'tap', () => this.react(bird, 'singing', 0.8));
    this.drag(worm, {
      to: bird,
      tap: (touch) => {
        this.wrong(touch, 'click');
        this.react(worm, 'puzzled');
        worm.runIfIdle(bob(1, 30));
      },
      missed: () => {
        this.react(worm, 'puzzled');
        this.showBriefly(doubt);
        shakeHead();
      },
      hit: () => {
        this.right(bird, 3.3);
        // For a moment the open beak looks like breakfast. But the passenger has thought of everything.
        this.put(worm, AT_BEAK, 0.15);
        worm.run('puzzled', wait(0.5), hide());
        bird.run(
          'singing',
          wait(0.5),
          'flying',
          moveTo(TAKE_OFF, 0.5),
          scaleTo(0.8, 0.2),
          'hungry',
          wait(0.9),
          'baited',
          bob(3, 12),
        );
        sun.run(wait(0.5), 'awake');
        cheer.run(wait(1.2), 'breakfast', wait(0.9), 'giddyUp', place({ x: 53, y: 319 }));
        apple.run(wait(2.1), hide());
      },
    });
  }
}
