import { EarlySorn17Level, inOutline, levelScene, moveTo, type Node, picture, place, set, wait, wobble } from '#kit';

const scene = levelScene('被蜘蛛网粘住了，快帮他脱身', {
  forest: picture('forest', { y: -40 }),
  corners: [
    picture('net1', { y: 250 }),
    picture('net2', { x: 181, y: 99, rotation: 72 }),
    picture('net3', { x: 166, y: -104, rotation: 131 }),
    picture('net4', { x: -166, y: -104, rotation: -131 }),
    picture('net5', { x: -181, y: 99, rotation: -72 }),
  ],
  net: picture('net', { y: 40 }),
  man: picture({ stuck: 'man1', wrapped: 'man2', free: 'manFree', giving: 'manGiving' }, { y: 30, life: 'shiver' }),
  threads: [-160, 160].map((x) => picture('thread', { x, y: 305 })),
  spiders: [-160, 160].map((x) =>
    picture(
      { hungry: 'spider', worried: 'spiderWorried', dizzy: 'spiderDizzy', glad: 'spiderGlad' },
      { x, y: 235, life: 'breathe' },
    ),
  ),
  sticky: picture('sticky', { y: 215, active: false }),
  lament: picture({ none: null, allNight: 'lament', woollen: 'woollen' }, { x: 100, y: -90 }),
});

/** The y at which everybody lands. */
const GROUND_Y = -270;
/** The speed of the fall, in units a second. */
const FALL_SPEED = 350;

/** Gives a corner of the web an outline that narrows towards the knot, as its threads do. */
function trim(corner: Node): void {
  const [x, y] = [corner.width / 2, corner.height / 2];
  corner.outline = [
    [-x, -y],
    [x, -y],
    [x / 2, y],
    [-x / 2, y],
  ];
}

/**
 * "He is stuck in a web. Set him free." Leave the spiders alone, and snap the five corners by which the web hangs, one
 * by one. He gives them wool for a new one.
 */
export class LevelSorn17_141 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { forest, corners, net, man, threads, spiders, sticky, lament } = this;
    const calm = () => !spiders.some(({ busy }) => busy);
    const fall = (faller: Node) => moveTo({ y: GROUND_Y }, Math.abs(faller.y - GROUND_Y) / FALL_SPEED);
    const collapse = () => {
      this.right(man.position, 3);
      for (const thing of [net, ...threads]) thing.active = false;
      man.run('free', set({ life: 'breathe' }), fall(man), wait(1), 'giving');
      for (const spider of spiders) spider.run('dizzy', fall(spider), wait(0.4), 'glad');
      lament.run(wait(0.9), 'allNight', wait(1), 'woollen');
    };

    for (const corner of corners) trim(corner);
    const snap = (corner: Node) => {
      corner.active = false;
      if (!corners.some(({ active }) => active)) return collapse();
      net.run(wobble(1, 4));
      man.run(wobble(1, 6));
      for (const spider of spiders) spider.picture = 'worried';
    };
    this.touch(corners, { on: 'press', silent: true, when: calm }, (touch, corner) => {
      if (!inOutline(corner, touch)) return this.wrong(touch, 'click');
      snap(corner);
    });
    this.touch(forest, { on: 'press', silent: true }, (touch) => {
      if (touch.over(net)) this.showBriefly(sticky);
    });
    this.touch(spiders, { when: calm }, (touch, spider) => {
      spider.run('hungry', moveTo(man.position, 1), () => this.wrong(touch), wait(0.3), place(spider.position));
      man.run(wait(1), 'wrapped', wait(0.3), 'stuck');
    });
  }
}
