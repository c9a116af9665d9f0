import { hopBy, KaLevel, levelScene, meet, moveBy, picture, scaleTo } from '#kit';

const scene = levelScene('小白兔好可爱，救救它', {
  meadow: picture('meadow', { y: -20 }),
  sun: picture('sun', { x: 135, y: 215 }),
  tree: picture('tree', { x: 172, y: 40 }),
  could: picture('could', { x: 122, y: 205 }),
  glass_1: picture('glass_1', { x: -75, y: -265 }),
  plant: picture('plant', { x: -150, y: -255, anchorY: 0, scale: 0.38 }),
  rabbit: picture(['rabbit', 'free'], { x: -55, y: -175 }),
  glass_2: picture('glass_2', { x: -75, y: -125 }),
  stone: picture('stone', { x: 192, y: -290 }),
});

/** With the cloud gone the plant grows and lifts the lid. */
export class LevelKa9_92 extends KaLevel.on(scene) {
  openTouch() {
    const { sun, plant, rabbit, glass_2, tree, stone, could } = this;
    let shines = false;
    this.drag([stone, tree, could], {
      when: () => !shines,
      drop: (touch, thing) => {
        if (meet(could, sun)) return this.reject(touch, thing);
        shines = true;
        glass_2.run(moveBy({ y: 150 }, 1));
        plant.run(scaleTo(1, 1), () => {
          rabbit.picture = 'free';
          rabbit.z = 1;
          rabbit.run(hopBy({ x: 150 }, 1, { height: 30, hops: 3 }), () => this.right(rabbit, 1.5));
        });
      },
    });
  }
}
