import { bob, hopTo, levelScene, picture, pulse, SornLevel } from '#kit';

const scene = levelScene('什么东西掉进水里不会湿？', {
  river: picture('river', { y: -40 }),
  shadow: picture({ still: 'shadow', swimming: 'shadowSwimming' }, { x: -135, y: -112, life: 'sway' }),
  rabbit: picture(
    { puzzled: 'rabbit', splashed: 'rabbitSplashed', proud: 'rabbitProud', shocked: 'rabbitShocked' },
    { x: -135, y: 62, life: 'breathe' },
  ),
  duck: picture({ swimming: 'duck', sneezing: 'duckSneezing' }, { x: 135, y: -95, life: 'float' }),
  ball: picture('ball', { x: -105, y: -325, life: 'float' }),
  cat: picture({ smug: 'cat', soaked: 'catSoaked' }, { x: 112, y: -292, life: 'float' }),
  ring: picture('circle', { x: -135, y: -115, scale: 1.25, opacity: 0 }),
  splash: picture('splash', { active: false }),
  wetFeet: picture('wetFeet', { x: 100, y: 40, active: false }),
  wetBelow: picture('wetBelow', { x: -70, y: -215, active: false }),
  dry: picture('dry', { x: -20, y: 215, active: false }),
  runaway: picture('runaway', { x: -20, y: 215, active: false }),
  ashore: picture('ashore', { x: -20, y: 215, active: false }),
});

/**
 * "What falls into the water and doesn't get wet?" Tap the rabbit's shadow on the river. Once noticed, it swims off.
 */
export class LevelSorn17_210 extends SornLevel.on(scene) {
  openTouch() {
    const { river, shadow, rabbit, duck, ball, cat, ring, splash, wetFeet, wetBelow, dry, runaway, ashore } = this;
    this.decoy(river, () => this.react(rabbit, 'splashed'));
    this.decoy(duck, () => {
      this.react(duck, 'sneezing');
      this.showBriefly(wetFeet);
    });
    this.decoy(cat, () => {
      this.react(cat, 'soaked');
      this.showBriefly(wetBelow);
    });
    this.decoy(ball, () => {
      if (ball.busy) return;
      ball.run(bob(2, 50));
      this.put(splash, { x: ball.x, y: ball.y + 70 }, 0);
      this.showBriefly(splash, 0.6);
      this.react(rabbit, 'splashed');
    });
    this.touch(ring, 'lift', (touch) => {
      this.right(touch, 3.5);
      ring.opacity = 255;
      ring.run(pulse());
      rabbit.picture = 'proud';
      dry.active = true;
      this.after(1.1, () => {
        ring.active = false;
        dry.active = false;
        shadow.picture = 'swimming';
        shadow.life = 'float';
        shadow.run(hopTo({ x: -30, y: -185 }, 1, { height: 30, hops: 2 }));
        rabbit.picture = 'shocked';
        runaway.active = true;
      });
      // It jumps in after its shadow, which takes its dry place.
      this.after(2.3, () => {
        runaway.active = false;
        rabbit.run(hopTo({ x: -110, y: -140 }, 0.4, { height: 70 }), () => {
          rabbit.picture = 'splashed';
          splash.position = { x: -110, y: -205 };
          splash.active = true;
          ashore.active = true;
        });
        shadow.stopRuns();
        shadow.z = 1;
        shadow.run(hopTo(rabbit.startPos, 0.4, { height: 120 }));
      });
    });
  }
}
