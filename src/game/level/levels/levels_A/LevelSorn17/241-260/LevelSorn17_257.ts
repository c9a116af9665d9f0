import { covers, forever, hopBy, levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('皇帝的新装快被说穿了，怎么办？', {
  road: picture('road', { y: -15 }),
  emperor: picture(['emperor', 'emperor2'], { x: 70, y: 134 }),
  boy: picture('boy', { x: -133, y: -220 }),
  bubble: picture('bubble', { x: -115, y: -90 }),
  muffled: picture('muffled', { x: -72, y: -32, active: false }),
  crowd: picture(['crowd', 'crowd2'], { x: 74, y: -220 }, { hush: picture('hush', { x: -22, y: 138 }) }),
});

/** The passers-by step in front of the boy who tells the truth. */
export class LevelSorn17_257 extends SornLevel.on(scene) {
  openTouch() {
    const { road, emperor, boy, bubble, muffled, crowd, hush } = this;
    this.decoy([emperor, boy]);
    this.drag(crowd, {
      axis: 'x',
      within: 'middle',
      fits: () => covers(crowd, boy),
      miss: 'stay',
      hit: () => {
        bubble.active = false;
        muffled.active = true;
        // Now and then his tuft shows behind them.
        boy.y += 50;
        boy.run(forever(hopBy({}, 0.5, { height: 30, hops: 1 })));
        this.put(crowd, { x: -92 });
        hush.active = false;
        crowd.picture = 'crowd2';
        emperor.picture = 'emperor2';
        this.right(road);
      },
    });
  }
}
