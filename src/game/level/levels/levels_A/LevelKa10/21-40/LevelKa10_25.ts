import { area, hopBy, KaLevel, levelScene, meet, picture } from '#kit';

const scene = levelScene('请找出大猩猩', {
  jungle: picture('jungle', { y: -20 }),
  orang_utan: picture(['orang_utan', 'found'], { x: -110, y: -180 }, { collider: area({ width: 90, height: 120 }) }),
  cover: picture('monkey', { x: -110, y: -170 }),
  monkeys: [
    [110, -170],
    [-165, 110],
    [0, 130],
    [165, 110],
  ].map(([x = 0, y = 0]) => picture('monkey', { x, y })),
});

/** It sits behind one of the monkeys, which has to be moved out of its way. */
export class LevelKa10_25 extends KaLevel.on(scene) {
  openTouch() {
    const { orang_utan, collider, cover, monkeys } = this;
    const seen = () => !meet(cover, collider);
    this.drag([cover, ...monkeys], { fits: seen });
    this.touch(orang_utan, (touch) => {
      if (!seen()) return this.wrong(touch);
      orang_utan.picture = 'found';
      for (const monkey of monkeys) monkey.run(hopBy({}, 0.6, { height: 30, hops: 2 }));
      this.right(touch, 2);
    });
  }
}
