import { area, bob, hide, hopTo, levelScene, picture, place, pulse, SornLevel, set, wait } from '#kit';

const scene = levelScene('什么东西掉进水里不会湿？', {
  land: picture('river', { y: -40 }),
  river: area({ y: -225, width: 510, height: 390 }),
  shadow: picture({ still: 'shadow', swimming: 'shadowSwimming' }, { x: -135, y: -112, life: 'sway' }),
  rabbit: picture(
    { puzzled: 'rabbit', splashed: 'rabbitSplashed', proud: 'rabbitProud', shocked: 'rabbitShocked', wet: 'rabbitWet' },
    { x: -135, y: 62, life: 'breathe' },
  ),
  duck: picture({ swimming: 'duck', sneezing: 'duckSneezing' }, { x: 135, y: -95, life: 'float' }),
  ball: picture('ball', { x: -105, y: -325, life: 'float' }),
  cat: picture({ smug: 'cat', soaked: 'catSoaked' }, { x: 112, y: -292, life: 'float' }),
  ring: picture('circle', { x: -135, y: -120, scale: 1.1, opacity: 0 }),
  splash: picture('splash', { active: false }),
  wetFeet: picture('wetFeet', { x: 100, y: 40, active: false }),
  wetBelow: picture('wetBelow', { x: -70, y: -215, active: false }),
  remark: picture({ none: null, dry: 'dry', runaway: 'runaway', stillDry: 'stillDry' }, { x: -20, y: 215 }),
});

/** Where the shadow swims, and where the rabbit lands in the river. */
const AWAY = { x: -5, y: -185 };
const IN_THE_RIVER = { x: -140, y: -165 };

/**
 * "What falls into the water and doesn't get wet?" Tap the rabbit's shadow on the river. Once noticed, it swims off.
 */
export class LevelSorn17_210 extends SornLevel.on(scene) {
  openTouch() {
    const { river, shadow, rabbit, duck, ball, cat, ring, splash, wetFeet, wetBelow, remark } = this;
    this.decoy(river, (touch) => {
      if (!touch.over(cat)) return this.react(rabbit, 'splashed');
      this.react(cat, 'soaked');
      this.showBriefly(wetBelow);
    });
    this.touch(rabbit, { silent: true }, () => rabbit.runIfIdle(bob(1, 14)));
    this.decoy(duck, () => {
      this.react(duck, 'sneezing');
      this.showBriefly(wetFeet);
    });
    this.decoy(ball, () => {
      if (ball.busy) return;
      ball.run(bob(2, 50));
      this.put(splash, { x: ball.x, y: ball.y + 70 }, 0);
      this.showBriefly(splash, 0.6);
      this.react(rabbit, 'splashed');
    });
    this.touch(ring, (touch) => {
      this.right(touch, 3.5);
      ring.run(set({ opacity: 255 }), pulse(), wait(0.8), hide());
      rabbit.run('proud', wait(1.1), 'shocked', wait(1), hopTo(IN_THE_RIVER, 0.4, { height: 70 }), 'wet');
      remark.run('dry', wait(1.1), 'runaway', wait(1), 'none', wait(0.4), place({ x: -5, y: 10 }), 'stillDry');
      shadow.run(wait(1.1), 'swimming', set({ life: 'float' }), hopTo(AWAY, 1, { height: 30, hops: 2 }));
      // It jumps in after its shadow, and of the two only the rabbit gets wet.
      splash.run(wait(2.5), set({ x: -152, y: -180, active: true }));
    });
  }
}
