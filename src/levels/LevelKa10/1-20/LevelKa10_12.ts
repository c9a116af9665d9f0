import { area, bob, KaLevel, levelScene, picture, scaleTo, turnTo, wait, wobble } from '#kit';

const scene = levelScene('哪个钟做错了？', {
  shop: picture('shop', { y: -40 }),
  shelves: area({ y: -80, width: 490, height: 600 }),
  clocks: [
    picture('clock_1', { x: -158, y: 48, anchorY: 0, life: 'shiver' }),
    picture('clock_2', { y: 48, anchorY: 0 }),
    picture('clock_3', { x: 158, y: 48, anchorY: 0, life: 'breathe' }),
    picture('clock_4', { x: -158, y: -152, anchorY: 0 }),
    picture('clock_5', { y: -152, anchorY: 0 }),
    picture('clock_6', { x: 158, y: -84 }),
    picture('clock_7', { x: -158, y: -352, anchorY: 0, life: 'breathe' }),
    picture('clock_8', { y: -352, anchorY: 0 }),
    picture('clock_9', { x: 158, y: -352, anchorY: 0, life: 'sway' }),
  ],
  cuckoo: picture('cuckoo', { y: 30, active: false }),
  ashamed: picture('clockAshamed', { x: -152, y: -80, active: false }),
  confession: picture('confession', { x: -60, y: 104, active: false }),
  late: picture('late', { x: 112, y: 30, active: false }),
  nap: picture('nap', { x: 130, y: 40, active: false }),
});

/**
 * "Which clock is made wrongly?" The plainest one: its 3 and 9 have changed places. The others only look odd. One of
 * these believes it, and jumps up from its nap.
 */
export class LevelKa10_12 extends KaLevel.on(scene) {
  openTouch() {
    const { shelves, clocks, cuckoo, ashamed, confession, late, nap } = this;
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
      ashamed.active = confession.active = true;
      ashamed.run(scaleTo(1.4, 0.4));
      fallen.stopRuns();
      for (const clock of clocks) if (clock !== faulty) clock.run(bob(3, 14));
      this.after(1.2, () => {
        late.active = true;
        fallen.life = 'shiver';
        fallen.run(turnTo(-90, 0.2));
      });
    });
  }
}
