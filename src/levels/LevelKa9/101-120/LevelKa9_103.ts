import { bob, borrowKey, hopTo, KaLevel, levelScene, picture, scaleTo, together, wobble } from '#kit';

const scene = levelScene('王子被猴子关起来了，帮他逃走', {
  village: picture('bg', { y: -40 }),
  captive: picture(
    { dozing: 'role_1', pleading: 'captivePleading', free: 'captiveFree', boss: 'captiveBoss' },
    { x: -105, y: -140, anchorY: 0.2, life: 'breathe' },
  ),
  bars: picture('bars', { x: -105, y: -35 }),
  snore: picture('snore', { x: 10, y: 150, life: 'float' }),
  jailer: picture(
    { smug: 'role_2', laughing: 'monkeyLaughing', shocked: 'monkeyShocked', pleading: 'monkeyPleading' },
    { x: 140, y: -295, life: 'breathe' },
  ),
  demand: picture({ ransom: 'text', more: 'more', painted: 'painted' }, { x: 140, y: -90 }),
  bananas: picture('fruit', { x: -90, y: -350, life: 'sway' }),
  plea: picture('plea', { x: 70, y: 225, active: false }),
  insight: picture('insight', { x: 140, y: 105, active: false }),
});

/** How far the prince must be taken from his place, along either axis. */
const WAY_OUT = 80;

/** "Monkeys have locked the prince up. Help him breakOut." Wake him with a tap, and take him round the bars: this jail has only one side. */
export class LevelKa9_103 extends KaLevel.on(scene) {
  openTouch() {
    const { captive, bars, snore, jailer, demand, bananas, plea, insight } = this;
    this.decoy(bananas, () => {
      this.react(jailer, 'laughing');
      this.react(demand, 'more');
      jailer.runIfIdle(bob());
    });
    this.touch(jailer, () => jailer.runIfIdle(wobble()));
    borrowKey(this, (key) =>
      this.drag(key, {
        tap: 'nothing',
        drop: () => {
          this.sendHome(key);
          if (this.gameOver) return;
          this.react(jailer, 'laughing');
          this.react(demand, 'painted');
          jailer.runIfIdle(bob());
          bars.runIfIdle(wobble(3, 2));
        },
      }),
    );
    const wake = () => {
      captive.picture = 'pleading';
      snore.active = false;
      this.showBriefly(plea);
      this.react(jailer, 'laughing');
      bars.runIfIdle(wobble(3, 2));
    };
    const breakOut = () => {
      this.right(captive, 3);
      // Word for word, he gives back what he was told.
      this.after(1.7, () => {
        captive.picture = 'boss';
        jailer.picture = 'pleading';
        insight.active = false;
        demand.picture = 'ransom';
        demand.position = { x: 130, y: 112 };
        demand.active = true;
      });
      captive.picture = 'free';
      captive.run(together(hopTo({ x: 128, y: -260 }, 0.7, { height: 40, hops: 3 }), scaleTo(0.88, 0.7)));
      snore.active = false;
      demand.active = false;
      insight.active = true;
      jailer.picture = 'shocked';
      // In his fright the jailer leaps behind the bars.
      bars.z = 1;
      jailer.run(hopTo({ x: -105, y: -85 }, 0.7, { height: 220 }), wobble());
    };
    this.drag(captive, {
      tap: () => (captive.picture === 'dozing' ? wake() : breakOut()),
      fits: () =>
        Math.abs(captive.x - captive.startPos.x) > WAY_OUT || Math.abs(captive.y - captive.startPos.y) > WAY_OUT,
      hit: breakOut,
      miss: 'home',
      missed: wake,
    });
  }
}
