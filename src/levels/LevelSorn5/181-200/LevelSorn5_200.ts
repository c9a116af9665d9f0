import { fadeTo, layer, levelScene, picture, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('狐狸要照镜子，把它弄干净', {
  world: layer({
    bathroom: picture('bathroom', { y: -40 }),
    mirror: picture(
      'mirror',
      { x: -40, y: 120 },
      {
        reflection: picture({ sooty: 'reflectionSooty', clean: 'reflection' }, { life: 'breathe' }),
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
    fox: picture({ waiting: 'fox', ashamed: 'foxAshamed', posing: 'foxPosing' }, { x: -40, y: -290, life: 'breathe' }),
    bucket: picture('bucket', { x: 165, y: -355 }),
    candle: picture('fire', { x: -205, y: -375, life: 'flicker' }),
    empty: picture('empty', { x: 90, y: -215, active: false }),
    denial: picture('denial', { x: 80, y: -165, active: false }),
    soot: picture('soot', { x: -168, y: -250, active: false }),
  }),
});

/** The strokes that clean the mirror. */
const STROKES = 5;

/**
 * "The fox wants to see himself. Clean the mirror." Rub it with a finger: the bucket is empty, and the candle only makes
 * soot. Only then does he see how dirty he is himself. In the mirror to the left of the screen lives a ghost.
 */
export class LevelSorn5_200 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, mirror, reflection, dirt, otherMirror, ghost, otherDirt, fox, bucket, candle, empty, denial, soot } =
      this;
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
    this.rubTarget({
      elementNode: otherMirror,
      stopPropagation: true,
      rubCallback: () => {
        otherDirt.run(fadeTo(0, 0.5));
        ghost.run(fadeTo(255, 0.5));
      },
    });
    this.clickTarget({
      elementNode: fox,
      stopPropagation: true,
      limitedRange: 'callback',
      endType: 'userCallback',
      endCallback: () => this.showBriefly(denial),
    });
    this.rubTargetCrash({
      elementNode: mirror,
      stopPropagation: true,
      needMovePostion: false,
      maxMoveCount: STROKES,
      axis: 'any',
      progressCallback: (share) => {
        dirt.opacity = 255 - 150 * share;
      },
      rubCallback: (event) => {
        dirt.run(fadeTo(0, 0.5));
        this.right(event, 2.2);
        fox.picture = 'ashamed';
        fox.run(wait(0.4), wobble(3), () => {
          fox.picture = 'posing';
          reflection.picture = 'clean';
        });
      },
    });
    for (const one of [mirror, otherMirror]) this.clickError({ elementNode: one });
  }
}
