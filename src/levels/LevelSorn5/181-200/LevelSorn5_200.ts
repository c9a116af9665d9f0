/*
 * Builds a scene of one sliding layer and wires its touches, so that rubbing the nearer mirror
 * wins the level. Progress of that rub thins the dirt bit by bit, and its completion reports the
 * win and starts the closing animation. The other touches only answer with bubbles, wobbles or a
 * ghost, and leave the dirt on the winning mirror as it is.
 */
import { fadeTo, layer, levelScene, picture, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('镜子太脏，狐狸照不见自己', {
  world: layer({
    bathroom: picture('bathroom', { y: -40 }),
    mirror: picture(
      'mirror',
      { x: -40, y: 120 },
      {
        reflection: picture('reflection', { life: 'breathe' }),
        dirt: picture('dirt'),
      },
    ),
    otherMirror: picture(
      'mirror',
      { y: 120 },
      {
        crack: picture('crack', { x: 40, y: 90 }),
        ghost: picture('ghost', { y: -20, opacity: 0, life: 'breathe' }),
        otherDirt: picture('dirt'),
      },
    ),
    fox: picture({ waiting: 'fox', startled: 'foxStartled' }, { x: -40, y: -290, life: 'breathe' }),
    bucket: picture('bucket', { x: 165, y: -355 }),
    candle: picture('fire', { x: -205, y: -375, life: 'flicker' }),
    empty: picture('empty', { x: 90, y: -215, active: false }),
    denial: picture('denial', { x: 80, y: -165, active: false }),
    stranger: picture('stranger', { x: 85, y: -142, active: false }),
    soot: picture('soot', { x: -168, y: -250, active: false }),
  }),
});

/**
 * "The mirror is so dirty that the fox can't see himself." Rub it clean with a finger: the bucket is empty, and the
 * candle only makes soot. It shows a dirty face, which the fox has never seen before. In the mirror to the left of the
 * screen lives a ghost.
 */
export class LevelSorn5_200 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, mirror, dirt, otherMirror, ghost, otherDirt, fox, bucket, candle } = this;
    const { empty, denial, soot, stranger } = this;
    // The scene gives this mirror no x, because its place to the left is set here.
    this.add_outside_the_window_left(otherMirror, mirror.width / 2);
    this.clickMainLayer(world);
    for (const [thing, excuse] of [
      [bucket, empty],
      [candle, soot],
    ] as const)
      this.clickTarget({
        elementNode: thing,
        stopPropagation: true,
        limitedRange: 'default',
        endCallback: () => this.showBriefly(excuse),
      });
    this.clickTarget({
      elementNode: fox,
      endType: 'none',
      startCallback: () => {
        this.showBriefly(denial);
        fox.runIfIdle(wobble());
      },
    });
    this.rubTarget({
      elementNode: otherMirror,
      stopPropagation: true,
      axis: 'any',
      // Nothing here calls `right`, so cleaning this mirror shows the ghost without winning.
      rubCallback: () => {
        otherDirt.run(fadeTo(0, 0.5));
        ghost.run(fadeTo(255, 0.5));
      },
    });
    this.rubTarget({
      elementNode: mirror,
      stopPropagation: true,
      axis: 'any',
      progressCallback: (share) => {
        // Half rubbed, the dirt stands at 255 - 75 = 180. Even a share of 1 leaves 105, which the
        // fade in `rubCallback` takes away.
        dirt.opacity = 255 - 150 * share;
      },
      rubCallback: (event) => {
        this.right(event, 2.4);
        dirt.run(fadeTo(0, 0.5));
        // The wait matches the half second of the dirt's fade, so the fox takes fright once the
        // glass is clear, and speaks 0.3 seconds later.
        fox.run(wait(0.5), 'startled', wobble(3));
        stranger.run(wait(0.8), show());
      },
    });
    for (const glass of [mirror, otherMirror])
      this.clickError({ elementNode: glass, wrongCallback: () => glass.runIfIdle(wobble(1, 2)) });
  }
}
