import { area, levelScene, mask, meet, middleOf, moveTo, type Point, picture, Sorn13Level, wait, wobble } from '#kit';

const scene = levelScene('冰箱脏了，快把它擦干净', {
  kitchen: picture('kitchen', { y: -40 }),
  refrigerator: picture(
    {
      queasy: 'refrigerator',
      giggling: 'refrigeratorGiggles',
      glad: 'refrigeratorHappy',
      touched: 'refrigeratorTouched',
    },
    { y: 40, life: 'breathe' },
  ),
  dust: picture('dust', { y: 105, springy: false }),
  sparkles: picture('sparkles', { x: 120, y: 190, active: false, life: 'float' }),
  print: picture('print', { x: -15, y: 130, rotation: -12, active: false }),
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
});

/**
 * "The fridge is dirty. Wipe it clean." Use your finger: the tools are dirtier than the fridge, and so is the finger in
 * the end.
 */
export class LevelSorn13_116 extends Sorn13Level.on(scene) {
  openTouch() {
    const { refrigerator, dust, sparkles, barrel, brush, sponge, hand, sink, remark, print } = this;
    const shudder = () => {
      for (const one of [refrigerator, dust]) one.runIfIdle(wobble(1, 3));
    };
    this.decoy([dust, refrigerator], shudder);
    const speechOf = ({ x, y }: Point) => ({ x: Math.max(-130, Math.min(130, x)), y: y + 125 });
    this.drag([barrel, brush, sponge], {
      within: 'middle',
      miss: 'home',
      missed: (_touch, tool) => remark.run(moveTo(speechOf(tool.startPos), 0.3)),
      moved: (_touch, tool) => {
        const atSink = meet(middleOf(tool, 0.3), sink);
        if (remark.active) remark.position = speechOf(tool);
        if (remark.active || !(atSink || meet(tool, dust))) return;
        if (!atSink) shudder();
        remark.picture = atSink ? 'dry' : 'dirty';
        remark.position = speechOf(tool);
        this.showBriefly(remark);
      },
    });
    const tickle = (share: number) => {
      refrigerator.picture = share > 0.3 ? 'giggling' : 'queasy';
      shudder();
    };
    this.rubAway(dust, { progress: tickle }, () => {
      this.right(refrigerator, 3);
      refrigerator.picture = 'glad';
      sparkles.active = true;
      // The jam had to go somewhere.
      for (const tool of [brush, sponge]) tool.active = false;
      hand.active = true;
      // And it can't leave the clean door alone.
      const leavePrint = () => {
        print.active = true;
        refrigerator.picture = 'touched';
        for (const one of [refrigerator, print]) one.run(wobble(2, 3));
        sparkles.active = false;
        remark.picture = 'hands';
        remark.position = { x: 0, y: 300 };
        remark.active = true;
      };
      hand.run(
        moveTo({ y: -325 }, 0.35),
        wait(0.8),
        moveTo({ x: -5, y: 100 }, 0.25),
        leavePrint,
        moveTo({ x: 130, y: -325 }, 0.4),
      );
    });
  }
}
