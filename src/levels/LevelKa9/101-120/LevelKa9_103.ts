import { bob, hopTo, KaLevel, levelScene, picture, scaleTo, together, wobble } from '#kit';

const scene = levelScene('王子被猴子关起来了，帮他逃走', {
  village: picture('bg', { y: -40 }),
  captive: picture({ dozing: 'role_1', free: 'captiveFree' }, { x: -105, y: -140, anchorY: 0.2, life: 'breathe' }),
  bars: picture('bars', { x: -105, y: -35 }),
  snore: picture('snore', { x: 10, y: 150, life: 'float' }),
  jailer: picture(
    { smug: 'role_2', laughing: 'monkeyLaughing', shocked: 'monkeyShocked' },
    { x: 140, y: -295, life: 'breathe' },
  ),
  demand: picture({ ransom: 'text', more: 'more' }, { x: 140, y: -90 }),
  bananas: picture('fruit', { x: -90, y: -350, life: 'sway' }),
  insight: picture('insight', { x: 140, y: 105, active: false }),
});

/** "Monkeys have locked the prince up. Help him escape." Wake him with a tap: monkeys build jails with only one side. */
export class LevelKa9_103 extends KaLevel.on(scene) {
  openTouch() {
    const { captive, bars, snore, jailer, demand, bananas, insight } = this;
    this.decoy(bananas, () => {
      this.react(jailer, 'laughing');
      this.react(demand, 'more');
      jailer.runIfIdle(bob());
    });
    this.touch(jailer, () => jailer.runIfIdle(wobble()));
    this.touch(captive, () => {
      this.right(captive, 1.5);
      captive.picture = 'free';
      captive.run(together(hopTo({ x: 128, y: -260 }, 0.7, { height: 40, hops: 3 }), scaleTo(0.88, 0.7)));
      snore.active = false;
      demand.active = false;
      insight.active = true;
      jailer.picture = 'shocked';
      // In his fright the jailer leaps behind the bars.
      bars.z = 1;
      jailer.run(hopTo({ x: -105, y: -85 }, 0.7, { height: 220 }), wobble());
    });
  }
}
