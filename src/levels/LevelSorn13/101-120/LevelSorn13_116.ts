import { area, levelScene, mask, meet, middleOf, moveTo, picture, place, Sorn13Level, show, wait, wobble } from '#kit';

const scene = levelScene('冰箱脏了，快把它擦干净', {
  kitchen: picture('kitchen', { y: -40 }),
  refrigerator: picture(
    { queasy: 'refrigerator', giggling: 'refrigeratorGiggles', glad: 'refrigeratorHappy' },
    { y: 40, life: 'breathe' },
  ),
  dust: picture('dust', { y: 105, springy: false }),
  sparkles: picture('sparkles', { x: 120, y: 190, active: false, life: 'float' }),
  barrel: picture('barrel', { x: -170, y: -335 }),
  brush: picture('brush', { y: -365 }),
  sponge: picture('sponge', { x: 170, y: -350 }),
  card: mask(
    { width: 506, height: 896 },
    { hand: picture('hand', { x: 110, y: -560, active: false, springy: false }, { arm: picture('arm', { y: -355 }) }) },
  ),
  // The sink that is painted into the kitchen.
  sink: area({ x: 215, y: 10, width: 90, height: 110 }),
  remark: picture({ dirty: 'confession', dry: 'noWater', hands: 'washHands' }, { active: false }),
  goOn: picture('goOn', { y: 300, active: false }),
});

/**
 * "The fridge is dirty. Wipe it clean." Use your finger: the tools are dirtier than the fridge, and so is the finger in
 * the end.
 */
export class LevelSorn13_116 extends Sorn13Level.on(scene) {
  openTouch() {
    const { refrigerator, dust, sparkles, barrel, brush, sponge, hand, sink, remark, goOn } = this;
    const shudder = () => {
      for (const one of [refrigerator, dust]) one.runIfIdle(wobble(1, 3));
    };
    this.decoy([dust, refrigerator], shudder);
    this.drag([barrel, brush, sponge], {
      within: 'middle',
      miss: 'stay',
      moved: (_touch, tool) => {
        const atSink = meet(middleOf(tool, 0.3), sink);
        if (!atSink && !meet(tool, dust)) return;
        if (!atSink) shudder();
        remark.picture = atSink ? 'dry' : 'dirty';
        remark.position = { x: Math.max(-130, Math.min(130, tool.x)), y: tool.y + 125 };
        this.showBriefly(remark);
      },
    });
    const tickle = (share: number) => {
      refrigerator.picture = share > 0.05 ? 'giggling' : 'queasy';
      // The jam gives way from its edges, which is seen sooner than that it pales.
      dust.scale = 1 - 0.35 * share;
      if (share > 0.05) this.showBriefly(goOn);
      shudder();
    };
    this.rubAway(dust, { progress: tickle }, () => {
      this.right(refrigerator, 3);
      refrigerator.picture = 'glad';
      sparkles.active = true;
      // The jam had to go somewhere.
      for (const tool of [brush, sponge]) tool.active = false;
      this.sendHome(barrel);
      hand.run(wait(0.3), show(), moveTo({ y: -325 }, 0.35));
      remark.run(wait(1.4), place({ x: 0, y: 300 }), 'hands', show());
    });
  }
}
