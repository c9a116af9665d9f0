/*
 * Runs a puzzle that turns on whether the outlines of the cloud and the sun overlap. Moving a
 * draggable thing refreshes the weather, and letting go with the outlines apart starts the ending.
 * That is a chain: the flower's growth calls freeRabbit, and the end of the rabbit's hops sets off
 * the finale. The shared flag growing shuts out touches and drags once the chain has begun.
 */
import {
  fadeTo,
  hopBy,
  KaLevel,
  levelScene,
  meet,
  middleOf,
  moveBy,
  moveTo,
  outlinesMeet,
  picture,
  scaleTo,
  show,
  stir,
  wait,
  wobble,
} from '#kit';

/**
 * An octagon reaching 85 from the middle of the sun's picture. It is tested against CLOUD, so the
 * empty corners of the picture boxes don't count as cover.
 */
const SUN = [
  [-35, 85],
  [35, 85],
  [85, 35],
  [85, -35],
  [35, -85],
  [-35, -85],
  [-85, -35],
  [-85, 35],
] as const;
const CLOUD = [
  [-45, 62],
  [45, 62],
  [108, -5],
  [95, -62],
  [-95, -62],
  [-108, -5],
] as const;

const scene = levelScene('罩子太重，谁来救救小白兔？', {
  garden: picture('garden', { y: -40 }),
  sunbeam: picture('sunbeam', { x: 15, y: -35, rotation: 20, opacity: 0 }),
  sun: picture({ asleep: 'sun', awake: 'sunAwake' }, { x: 120, y: 255, life: 'breathe', outline: SUN }),
  bed: picture('glass_1', { x: -88, y: -368 }),
  flower: picture(
    { drooping: 'plantThirsty', blooming: 'plant' },
    { x: -112, y: -365, anchorY: 0, scale: 0.42, life: 'sway' },
  ),
  rabbit: picture(
    { trapped: 'rabbit', pushing: 'rabbitPushing', dizzy: 'rabbitDizzy', free: 'rabbitFree' },
    { x: -8, y: -378, anchorY: 0, life: 'breathe' },
  ),
  dome: picture('glass_2', { x: -88, y: -218 }),
  tree: picture('tree', { x: 150, y: -25, life: 'sway' }),
  stone: picture('stone', { x: 190, y: -390 }),
  cloud: picture(
    { smug: 'could', crying: 'cloudCrying' },
    { x: 112, y: 230, life: 'float', outline: CLOUD, emptyCorners: { upper: [70, 60] } },
  ),
  rescue: picture('rescue', { x: -88, y: 145, active: false }),
  clang: picture('clang', { x: -60, y: -60, active: false }),
});

/**
 * "The dome is too heavy. Who will save the rabbit?" Drag the cloud off the sun: the flower beside the rabbit grows in
 * the sunshine and lifts the dome, over the cloud in the end.
 */
export class LevelKa9_92 extends KaLevel.on(scene) {
  openTouch() {
    const { sunbeam, sun, flower, rabbit, dome, tree, stone, cloud, clang, rescue } = this;
    let growing = false;
    const overcast = () => outlinesMeet(cloud, sun);
    // Sets all three looks both ways, so a cloud pulled off and back on before release leaves no
    // sunshine behind.
    const showWeather = () => {
      sun.picture = overcast() ? 'asleep' : 'awake';
      flower.picture = overcast() ? 'drooping' : 'blooming';
      sunbeam.opacity = overcast() ? 0 : 255;
    };
    const ringDome = () => {
      dome.run(wobble(2, 2));
      this.showBriefly(clang, 0.6);
      this.react(rabbit, 'dizzy', 1.2);
    };
    const freeRabbit = () => {
      rabbit.picture = 'free';
      rabbit.z = 1;
      rabbit.run(hopBy({ x: 150 }, 1, { height: 30, hops: 3 }), () => {
        this.right(rabbit, 2.6);
        // The flower grows on, and puts the dome over the cloud.
        flower.run(wait(0.3), scaleTo(1.13, 0.7));
        dome.run(wait(0.3), moveTo({ x: -88, y: 216 }, 0.7), wobble(2, 3));
        // The cloud cries after 0.3 + 0.7 = 1 second, just when the dome has finished its own 0.3
        // + 0.7.
        cloud.run(moveTo({ x: -88, y: 262 }, 0.3), wait(0.7), 'crying');
        rescue.run(wait(1), show());
      });
    };

    stir(dome, 6);
    this.touch(dome, { when: () => !growing }, () => this.react(rabbit, 'pushing', 0.8));
    const uncovering = {
      when: () => !growing,
      moved: showWeather,
      // Looks at the sun and the cloud, whichever thing is dragged: moving the stone or the tree
      // uncovers nothing.
      fits: () => !overcast(),
      hit: () => {
        growing = true;
        stone.run(fadeTo(0, 0.6));
        this.sendHome(sun, 0.6);
        // If the sun was dragged, the cloud still lies over its home and must move too. At x -125
        // and 120 they are 245 apart, more than the 108 + 85 = 193 that their outlines reach.
        this.put(cloud, { x: -125, y: 290 }, 0.6);
        dome.run(moveBy({ y: 150 }, 1));
        flower.run(scaleTo(1, 1), freeRabbit);
      },
    };
    // Who pulls at the sun's rays has the same idea.
    this.drag(sun, { ...uncovering, tap: 'nothing', miss: 'home' });
    this.drag([stone, tree, cloud], {
      ...uncovering,
      missed: (_touch, thing) => (meet(thing, middleOf(dome, 0.8)) ? ringDome() : thing.runIfIdle(wobble(2, 6))),
    });
  }
}
