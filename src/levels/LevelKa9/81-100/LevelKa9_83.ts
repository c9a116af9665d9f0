import {
  area,
  bob,
  hopTo,
  KaLevel,
  levelScene,
  meet,
  moveTo,
  picture,
  scaleTo,
  set,
  show,
  type Touch,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('带丑小鸭去个能火的地方', {
  pond: picture('bg', { y: -40 }),
  tree: picture('tree', { x: 138, y: 160, life: 'sway' }),
  stage: picture('stage', { x: -125, y: -65 }),
  audience: picture(
    { bored: 'ducksBored', dizzy: 'ducksDizzy', adoring: 'ducksAdoring', begging: 'ducksBegging' },
    { x: 62, y: -92, life: 'float' },
  ),
  confetti: picture('confetti', { y: 225, active: false, life: 'float' }),
  rocket: picture(
    'fire',
    { x: 160, y: -225 },
    {
      flames: picture('flames', { y: -168, active: false, life: 'flicker' }),
      heat: area({ width: 110, height: 260 }),
      tip: area({ y: 128, width: 60, height: 70 }),
      hull: area({ y: -18, width: 110, height: 224 }),
      fins: area({ y: -95, width: 190, height: 110 }),
      porthole: area({ y: 36, width: 70, height: 70 }),
    },
  ),
  duckling: picture(
    { ugly: 'duck_1', startled: 'duckStartled', singing: 'duckSinging', famous: 'duck_2' },
    { x: -145, y: -330, life: 'breathe' },
    { feathers: area({ width: 70, height: 90 }) },
  ),
  squawk: picture('squawk', { x: -60, y: -195, active: false }),
  encore: picture('encore', { x: 95, y: -385, active: false }),
});

/** Where the rocket is when everybody has seen its passenger. */
const OVER_THE_POND = { x: -85, y: 212 };

/** Where the star's song is seen, and where her admirers gather. */
const SONG = { x: 110, y: 270 };
const SHORE = { x: 95, y: -255 };

/**
 * "Take the ugly duckling where it will be a hot star." Drag it to the rocket, not to the microphone: in Chinese, to
 * become famous is to "catch fire", and a rocket is a "fire arrow".
 */
export class LevelKa9_83 extends KaLevel.on(scene) {
  openTouch() {
    const {
      tree,
      stage,
      audience,
      rocket,
      flames,
      heat,
      tip,
      hull,
      fins,
      porthole,
      duckling,
      feathers,
      squawk,
      encore,
      confetti,
    } = this;
    const singOutOfTune = () => {
      this.react(duckling, 'singing', 2);
      this.showBriefly(squawk, 2);
      this.react(audience, 'dizzy', 2);
    };
    const board = (touch: Touch) => {
      this.right(touch, 3.2);
      duckling.picture = 'famous';
      rocket.adopt(duckling);
      this.put(duckling, porthole, 0.15);
      flames.active = true;
      rocket.run(wait(0.15), together(moveTo(OVER_THE_POND, 0.6), turnTo(-18, 0.6), scaleTo(0.9, 0.6)));
      confetti.run(wait(0.75), show());
      audience.run(wait(0.75), 'adoring', bob(), hopTo(SHORE, 0.5, { height: 50, hops: 2 }), 'begging');
      // The same squawk as before, but from a star.
      rocket.run(wait(1.85), wobble(3, 6));
      squawk.run(wait(1.85), set({ ...SONG, scale: 1.3, z: 1, active: true }));
      encore.run(wait(2.35), show());
    };

    for (const thing of [tree, stage, audience])
      this.touch(thing, () => {
        thing.runIfIdle(thing === audience ? bob(1) : wobble());
        if (thing === stage) this.react(audience, 'dizzy', 0.8);
      });
    // Beside its tip, a finger touches the ducks.
    this.decoy([tip, hull, fins], () => {
      this.showBriefly(flames, 0.6);
      rocket.runIfIdle(wobble(2, 3));
      this.react(duckling, 'startled', 0.6);
    });
    this.drag(duckling, {
      to: heat,
      by: feathers,
      hit: board,
      moved: (touch) => meet(feathers, heat) && board(touch),
      missed: () => meet(feathers, stage) && singOutOfTune(),
    });
  }
}
