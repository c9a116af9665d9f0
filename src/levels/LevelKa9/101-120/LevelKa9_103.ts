import { bob, borrowKey, hide, hopTo, KaLevel, levelScene, type Node, picture, set, show, wait, wobble } from '#kit';

const scene = levelScene('王子被猴子关起来了，帮他逃走', {
  village: picture('bg', { y: -40 }),
  captive: picture(
    { dozing: 'role_1', free: 'captiveFree', host: 'captiveHost' },
    { x: -70, y: -140, anchorY: 0.2, life: 'breathe' },
  ),
  bars: picture('bars', { x: -105, y: -20 }),
  snore: picture('snore', { x: 10, y: 150, life: 'float' }),
  jailer: picture(
    { smug: 'role_2', laughing: 'monkeyLaughing', shocked: 'monkeyShocked', treated: 'monkeyTreated' },
    { x: 140, y: -295, life: 'breathe' },
  ),
  demand: picture({ ransom: 'text', more: 'more', painted: 'painted', staying: 'staying' }, { x: 140, y: -90 }),
  bananas: picture('fruit', { x: -90, y: -350, life: 'sway' }),
  insight: picture('insight', { x: 140, y: 105, active: false }),
});

/**
 * "Monkeys have locked the prince up. Help him escape." Wake him with a tap, and he walks round the bars: this jail has
 * only one side.
 */
export class LevelKa9_103 extends KaLevel.on(scene) {
  openTouch() {
    const { captive, bars, snore, jailer, demand, bananas, insight } = this;
    const laugh = (words: typeof demand.picture) => {
      this.react(jailer, 'laughing');
      this.react(demand, words);
      jailer.runIfIdle(bob());
    };
    this.drag(bananas, { missed: () => laugh('more') });
    this.touch(jailer, () => jailer.runIfIdle(wobble()));
    // The snores lead to the sleeper.
    this.touch(snore, 'move', () => captive.runIfIdle(wobble()));
    let barKey: Node | undefined;
    borrowKey(this, (key) => {
      barKey = key;
      this.drag(key, { tap: 'nothing', miss: 'home', missed: () => laugh('painted') });
    });

    this.touch(captive, () => {
      this.right(captive, 3);
      snore.active = false;
      barKey?.run(wait(2.9), hide());
      captive.run('free', hopTo({ x: 163, y: -260 }, 0.7, { height: 40, hops: 3 }));
      insight.run(show(), wait(1.7), hide());
      // In his fright the jailer leaps behind the bars.
      bars.z = 1;
      jailer.run('shocked', hopTo({ x: -105, y: -65 }, 0.7, { height: 220 }), wobble());
      // The prince brings him bananas, and he likes it there.
      captive.run(wait(1.7), 'host');
      jailer.run(wait(1.7), 'treated');
      demand.run(hide(), wait(1.7), 'staying', set({ x: -105, y: 118, z: 1, active: true }));
    });
  }
}
