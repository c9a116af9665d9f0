import {
  area,
  bob,
  borrowKey,
  fadeTo,
  hopTo,
  KaLevel,
  levelScene,
  picture,
  scaleTo,
  type Touch,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('王子被猴子关起来了，帮他逃走', {
  village: picture('bg', { y: -40 }),
  /** Where the jail can be gripped beside the prince. */
  grip: area({ x: -105, y: -35, width: 310, height: 430 }),
  captive: picture(
    { dozing: 'role_1', pleading: 'captivePleading', free: 'captiveFree', boss: 'captiveBoss' },
    { x: -105, y: -140, anchorY: 0.2, life: 'breathe' },
  ),
  bars: picture('bars', { x: -105, y: -35 }, { lock: picture('lock', { y: -85, springy: false }) }),
  snore: picture('snore', { x: 10, y: 150, life: 'float' }),
  jailer: picture(
    { smug: 'role_2', laughing: 'monkeyLaughing', shocked: 'monkeyShocked', pleading: 'monkeyPleading' },
    { x: 140, y: -295, life: 'breathe' },
  ),
  demand: picture(
    { ransom: 'text', more: 'more', painted: 'painted', again: 'again', rubber: 'rubber' },
    { x: 140, y: -90 },
  ),
  bananas: picture('fruit', { x: -90, y: -350, life: 'sway' }),
  plea: picture('plea', { x: 70, y: 225, active: false }),
  insight: picture('insight', { x: 140, y: 105, active: false }),
});

/** How far the prince must be taken from his place, along either axis. */
const WAY_OUT = 80;
/** The strokes that rub the painted lock off. */
const STROKES = 3;
/** The factor to which two fingers can spread the bars. */
const WIDEST = 1.4;

/**
 * "Monkeys have locked the prince up. Help him breakOut." Wake him with a tap, and take him round the bars, or the bars
 * off him: this jail has only one side.
 */
export class LevelKa9_103 extends KaLevel.on(scene) {
  openTouch() {
    const { grip, captive, bars, lock, snore, jailer, demand, bananas, plea, insight } = this;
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
      this.put(bars, bars.startPos, 0.3);
      lock.opacity = 255;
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
    // Whoever takes the jail off the prince has seen through it as well.
    let spreading = false;
    const isOff = (touch: Touch) => !spreading && (Math.abs(touch.way.x) > WAY_OUT || Math.abs(touch.way.y) > WAY_OUT);
    const shove = (touch: Touch) => {
      if (!this.gameOver && !spreading)
        bars.position = { x: bars.startPos.x + touch.way.x, y: bars.startPos.y + touch.way.y };
    };
    const letGo = (touch: Touch) => {
      if (this.gameOver) return;
      if (isOff(touch)) return breakOut();
      this.put(bars, bars.startPos, 0.15);
    };
    this.touch([grip, lock, captive], 'lift', () => {
      if (!spreading || this.gameOver) return;
      bars.run(scaleTo(1, 0.12), wobble(3, 3), () => {
        spreading = false;
      });
      this.react(jailer, 'laughing');
      this.react(demand, 'rubber');
    });
    this.touch(grip, 'move', shove);
    this.touch(grip, 'lift', letGo);
    // The lock is only painted on, and so it is again.
    this.touch(lock, 'lift', (touch) => {
      if (this.gameOver || lock.busy) return;
      if (isOff(touch)) breakOut();
    });
    this.touch(lock, 'tap', () => (captive.picture === 'dozing' ? wake() : breakOut()));
    this.rub(lock, STROKES, () => {
      if (lock.busy) return;
      lock.run(fadeTo(0, 0.2), wait(1.2), fadeTo(255, 0.4));
      this.react(jailer, 'shocked', 1.2);
      this.react(demand, 'again', 2.4);
      jailer.runIfIdle(bob(2));
    });
    // The bars are as genuine as the lock: they spring back.
    for (const where of [grip, lock, captive])
      this.pinch(bars, {
        where,
        axis: 'x',
        min: 1,
        max: WIDEST,
        scaled: () => {
          spreading = true;
        },
      });
    this.drag(captive, {
      oneFinger: true,
      tap: () => (captive.picture === 'dozing' ? wake() : breakOut()),
      fits: () =>
        !spreading &&
        (Math.abs(captive.x - captive.startPos.x) > WAY_OUT || Math.abs(captive.y - captive.startPos.y) > WAY_OUT),
      hit: breakOut,
      miss: 'home',
      missed: wake,
    });
  }
}
