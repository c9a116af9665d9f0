import { covers, levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('皇帝的新装快被说穿了，怎么办？', {
  road: picture('road', { y: -15 }),
  emperor: picture(['emperor', 'emperor2'], { x: 70, y: 120 }),
  boy: picture('boy', { x: -130, y: -220 }),
  bubble: picture('bubble', { x: -115, y: -90 }),
  crowd: picture(['crowd', 'crowd2'], { x: 106, y: -225 }),
});

/** The passers-by step in front of the boy who tells the truth. */
export class LevelSorn17_257 extends SornLevel.on(scene) {
  openTouch() {
    const { road, emperor, boy, bubble, crowd } = this;
    this.decoy([emperor, boy]);
    this.drag(crowd, {
      axis: 'x',
      within: 'middle',
      fits: () => covers(crowd, boy),
      miss: 'stay',
      hit: () => {
        bubble.active = false;
        crowd.picture = 'crowd2';
        emperor.picture = 'emperor2';
        this.right(road);
      },
    });
  }
}
