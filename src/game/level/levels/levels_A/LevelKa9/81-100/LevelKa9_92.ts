import { hopBy, KaLevel, levelScene, meet, moveBy, picture, scaleTo } from '#kit';

const scene = levelScene('小白兔好可爱，救救它', {
  meadow: picture('meadow', { y: -20 }),
  sun: picture('sun', { x: 135, y: 215 }),
  tree: picture('tree', { x: 172, y: 40 }),
  cloud: picture('could', { x: 122, y: 205 }),
  tray: picture('glass_1', { x: -75, y: -265 }),
  flower: picture('plant', { x: -150, y: -255, anchorY: 0, scale: 0.38 }),
  rabbit: picture({ trapped: 'rabbit', free: 'rabbitFree' }, { x: -55, y: -175 }),
  dome: picture('glass_2', { x: -75, y: -125 }),
  stone: picture('stone', { x: 192, y: -290 }),
});

/**
 * "The little rabbit is so cute. Save it!" Drag the cloud off the sun: the flower beside the rabbit grows in the
 * sunshine and lifts the glass dome.
 */
export class LevelKa9_92 extends KaLevel.on(scene) {
  openTouch() {
    const { sun, cloud, tree, stone, flower, rabbit, dome } = this;
    let sunShines = false;
    const freeRabbit = () => {
      rabbit.picture = 'free';
      rabbit.z = 1;
      rabbit.run(hopBy({ x: 150 }, 1, { height: 30, hops: 3 }), () => this.right(rabbit, 1.5));
    };
    this.drag([stone, tree, cloud], {
      when: () => !sunShines,
      drop: (touch, thing) => {
        if (meet(cloud, sun)) return this.reject(touch, thing);
        sunShines = true;
        dome.run(moveBy({ y: 150 }, 1));
        flower.run(scaleTo(1, 1), freeRabbit);
      },
    });
  }
}
