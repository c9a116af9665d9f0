import {
  area,
  bob,
  hopTo,
  KaLevel,
  lengthOf,
  levelScene,
  moveTo,
  picture,
  pulse,
  scaleTo,
  set,
  show,
  type Touch,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** The scale of the umbrella's button once it is pressed. */
const PRESSED_SCALE = 0.78;
/** The units that a finger must pull at the furled canopy to open it. */
const OPENING_PULL = 70;

/** The scale of the cloud when it has rained itself empty, and its place under the umbrella. */
const SHRUNK = 0.36;
const SHELTER = { x: 142, y: -150 };
/** The angle at which she holds the open umbrella. */
const UPRIGHT = -14;
/** The angle at which the umbrella springs open: from further right, the screen's edge would cut it off. */
const SPRINGS_OPEN = -4;

const scene = levelScene('这雨一时停不了，怎么办？', {
  village: picture('village', { y: -40 }),
  rain: picture({ soaking: 'rain_1', parted: 'rain_2' }, { y: -90, life: 'shiver' }),
  girl: picture(
    { wet: 'role', sneezing: 'girlSneezing', dry: 'girlDry' },
    {
      x: -60,
      y: -235,
      life: 'shiver',
    },
  ),
  frog: picture({ sitting: 'frog', leaping: 'frogLeaping' }, { x: 185, y: -370, life: 'breathe' }),
  cloud: picture(
    { raining: 'could', pouring: 'cloudPouring', beaten: 'cloudBeaten', sneezing: 'cloudSneezing' },
    { y: 255, life: 'float' },
  ),
  umbrella: picture(
    { furled: 'umbrella_1', insideOut: 'umbrellaInsideOut', open: 'umbrella_2' },
    { x: 58, y: -285, rotation: 10 },
    {
      canopy: area({ y: 230, width: 100, height: 216 }),
      latch: picture(
        'switch_1',
        { y: 50, emptyCorners: { upperLeft: [30, 60], lowerLeft: [33, 30] } },
        { knob: picture('switch_2') },
      ),
    },
  ),
  achoo: picture('achoo', { x: 158, y: -232, z: 1, active: false }),
});

/**
 * "This rain won't stop soon. What now?" Press the button on her umbrella, or pull it open: nobody can chase the cloud
 * away. It blows the umbrella inside out for a moment, and in the end comes under it too.
 */
export class LevelKa9_26 extends KaLevel.on(scene) {
  openTouch() {
    const { girl, frog, rain, cloud, umbrella, canopy, latch, knob, achoo } = this;
    this.decoy(girl, () => this.react(girl, 'sneezing'));
    this.touch(frog, () => frog.runIfIdle(bob()));
    this.touch(canopy, () => umbrella.runIfIdle(wobble(2, 3)));
    this.drag(cloud, {
      miss: 'home',
      missed: () => {
        this.react(cloud, 'pouring');
        this.react(girl, 'sneezing');
        rain.runIfIdle(pulse(3, 1.05));
      },
    });
    const open = (touch: Touch) => {
      this.right(touch, 3);
      knob.scale = PRESSED_SCALE;
      umbrella.stopRuns();
      umbrella.rotation = SPRINGS_OPEN;
      umbrella.run('insideOut', turnTo(UPRIGHT, 0.15), wobble(2, 5), 'open');
      rain.run(wait(0.6), 'parted');
      girl.run('sneezing', wait(0.6), 'dry', set({ life: 'breathe' }));
      frog.run(wait(0.6), 'leaping', hopTo({ x: 145, y: -370 }, 0.5, { height: 50 }));
      // The cloud has rained itself small and cold.
      cloud.run(
        'pouring',
        moveTo({ x: 0, y: 255 }, 0.6),
        'beaten',
        scaleTo(0.72, 0.25),
        scaleTo(SHRUNK, 0.3),
        hopTo(SHELTER, 0.7, { height: 60 }),
        set({ z: 1 }),
        'sneezing',
        wobble(2, 6),
      );
      achoo.run(wait(1.85), show());
    };
    this.touch(latch, open);
    this.touch(canopy, 'move', (touch) => lengthOf(touch.way) >= OPENING_PULL && open(touch));
  }
}
