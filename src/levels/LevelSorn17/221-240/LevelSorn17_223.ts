import { bob, levelScene, picture, SornLevel, stir, wobble } from '#kit';

const scene = levelScene('早起的鸟儿有虫吃，早起的虫儿呢？', {
  garden: picture('garden', { y: -40 }),
  sun: picture('sun', { x: -170, y: 295, life: 'breathe' }),
  bird: picture(
    { waiting: 'bird1', singing: 'birdSinging', peckish: 'birdPeckish', served: 'bird2' },
    { x: 115, y: 25, anchorY: 0.2, life: 'breathe' },
  ),
  apple: picture('apple', { x: -165, y: -215 }),
  leaf: picture('leaf', { x: 155, y: -235, life: 'sway' }),
  worm: picture({ yawning: 'worm', puzzled: 'wormPuzzled' }, { x: -15, y: -360, life: 'breathe' }),
  doubt: picture('doubt', { x: -30, y: -95, active: false }),
  regret: picture('regret', { x: -88, y: 215, active: false }),
});

/**
 * "The early bird gets the worm. And the early worm?" Drag it to the bird: the early worm is the one that the early
 * bird gets.
 */
export class LevelSorn17_223 extends SornLevel.on(scene) {
  openTouch() {
    const { bird, apple, leaf, worm, doubt, regret } = this;
    for (const thing of [bird, apple, leaf]) stir(thing);
    this.decoy([apple, leaf], 'tap', (_touch, food) => food.run(wobble()));
    this.decoy(bird, 'tap', () => this.react(bird, 'singing', 0.8));
    this.drag(worm, {
      to: bird,
      orBring: bird,
      missed: () => {
        this.react(worm, 'puzzled');
        this.react(bird, 'peckish');
        this.showBriefly(doubt);
        bird.run(wobble(2, 4));
      },
      hit: () => {
        worm.active = false;
        regret.active = true;
        bird.picture = 'served';
        this.right(bird);
        bird.run(bob(2, 12));
      },
    });
  }
}
