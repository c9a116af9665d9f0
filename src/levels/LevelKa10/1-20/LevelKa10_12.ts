import {
  area,
  bob,
  KaLevel,
  levelScene,
  moveTo,
  picture,
  scaleTo,
  set,
  show,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('哪个钟做错了？', {
  shop: picture('shop', { y: -40 }),
  shelves: area({ y: -80, width: 490, height: 600 }),
  clocks: [
    picture('clock_1', { x: -158, y: 48, anchorY: 0, life: 'shiver' }),
    picture('clock_2', { y: 48, anchorY: 0 }),
    picture('clock_3', { x: 158, y: 48, anchorY: 0, life: 'breathe' }),
    picture('clock_4', { x: -158, y: -352, anchorY: 0 }),
    picture('clock_5', { y: -152, anchorY: 0 }),
    picture('clock_6', { x: 158, y: -84 }),
    picture('clock_7', { x: -158, y: -152, anchorY: 0, life: 'breathe' }),
    picture('clock_8', { y: -352, anchorY: 0 }),
    picture('clock_9', { x: 158, y: -352, anchorY: 0, life: 'sway' }),
  ],
  ashamed: picture('clockAshamed', { x: -157, y: -280, active: false }),
  cuckoo: picture('cuckoo', { y: 30, active: false }),
  excuse: picture('excuse', { x: -110, y: 108, active: false }),
  nap: picture('nap', { x: 130, y: 40, active: false }),
});

/**
 * "Which clock is made wrongly?" The plainest one: its 3 and 9 have changed places, as it learned them from a mirror.
 * The others only look odd.
 */
export class LevelKa10_12 extends KaLevel.on(scene) {
  openTouch() {
    const { shelves, clocks, cuckoo, ashamed, excuse, nap } = this;
    const faulty = clocks[3]!;
    const fallen = clocks[5]!;
    this.decoy(shelves, (touch) => {
      const clock = clocks.find((one) => touch.over(one));
      if (clock === fallen) {
        // It was only having a nap: it gets up, and lies down again.
        clock.runIfIdle(turnTo(-90, 0.3), wait(1.4), turnTo(0, 0.3));
        this.showBriefly(nap);
        return;
      }
      clock?.runIfIdle(wobble());
      this.showBriefly(cuckoo);
      cuckoo.runIfIdle(bob(3));
    });
    this.touch(faulty, (touch) => {
      this.right(touch, 3);
      fallen.stopRuns();
      faulty.active = false;
      for (const clock of clocks) if (clock !== faulty) clock.run(bob(3, 14));
      ashamed.run(show(), together(moveTo({ x: -115, y: -60 }, 0.5), scaleTo(1.7, 0.5)));
      fallen.run(wait(1.2), set({ life: 'shiver' }), turnTo(-90, 0.2));
      excuse.run(wait(0.8), show());
    });
  }
}
