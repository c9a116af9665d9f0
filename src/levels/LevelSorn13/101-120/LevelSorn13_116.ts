import { levelScene, meet, moveTo, picture, Sorn13Level, wobble } from '#kit';

const scene = levelScene('冰箱脏了，快把它擦干净', {
  kitchen: picture('kitchen', { y: -40 }),
  refrigerator: picture(
    { queasy: 'refrigerator', giggling: 'refrigeratorGiggles', glad: 'refrigeratorHappy' },
    { y: 40, life: 'breathe' },
  ),
  dust: picture('dust', { y: 35, springy: false }),
  sparkles: picture('sparkles', { x: 120, y: 190, active: false, life: 'float' }),
  barrel: picture('barrel', { x: -170, y: -335 }),
  brush: picture('brush', { y: -365 }),
  sponge: picture('sponge', { x: 170, y: -350 }),
  hand: picture('hand', { x: 110, y: -560, active: false, springy: false }),
  confession: picture('confession', { y: -215, active: false }),
});

/** "The fridge is dirty. Wipe it clean." Use your finger: the tools are dirtier than the fridge, and so is the finger in the end. */
export class LevelSorn13_116 extends Sorn13Level.on(scene) {
  openTouch() {
    const { refrigerator, dust, sparkles, barrel, brush, sponge, hand, confession } = this;
    const shudder = () => {
      for (const one of [refrigerator, dust]) one.runIfIdle(wobble(1, 3));
    };
    this.decoy([dust, refrigerator], shudder);
    this.drag([barrel, brush, sponge], {
      within: 'middle',
      miss: 'stay',
      moved: (_touch, tool) => {
        if (!meet(tool, dust) || confession.active) return;
        shudder();
        this.showBriefly(confession);
      },
    });
    const tickle = (share: number) => {
      refrigerator.picture = share > 0.3 ? 'giggling' : 'queasy';
      shudder();
    };
    this.rubAway(dust, { by: 4, progress: tickle }, () => {
      this.right(refrigerator, 1.6);
      refrigerator.picture = 'glad';
      sparkles.active = true;
      // The jam had to go somewhere.
      for (const tool of [brush, sponge]) tool.active = false;
      hand.active = true;
      hand.run(moveTo({ y: -325 }, 0.35));
    });
  }
}
