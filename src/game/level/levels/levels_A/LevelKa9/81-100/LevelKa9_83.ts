import { area, hopBy, KaLevel, levelScene, meet, picture } from '#kit';

const scene = levelScene('怎样让丑小鸭火起来？', {
  bg: picture('bg', { y: -20 }),
  swans: picture(['swans', 'fans'], { x: -88, y: 40 }),
  tree: picture('tree', { x: 155, y: 120 }),
  hearts: picture('hearts', { x: -88, y: 175, active: false }),
  fire: picture('fire', { x: 145, y: -215 }, { heat: area({ width: 190, height: 190 }) }),
  duck: picture(['duck_1', 'duck_2'], { x: -130, y: -205 }, { feathers: area({ width: 100, height: 130 }) }),
});

/** 火 is fire, and fame: it only has to come to the fire. */
export class LevelKa9_83 extends KaLevel.on(scene) {
  openTouch() {
    const { swans, hearts, fire, heat, duck, feathers } = this;
    this.decoy(fire);
    this.drag(duck, {
      moved: (touch) => {
        if (!meet(feathers, heat)) return;
        duck.picture = 'duck_2';
        swans.picture = 'fans';
        swans.run(hopBy({}, 0.8, { height: 20, hops: 3 }));
        hearts.active = true;
        duck.run(hopBy({}, 0.8, { height: 40, hops: 2 }));
        this.right(touch, 1.5);
      },
    });
  }
}
