import { bob, fadeTo, hopBy, layer, levelScene, type Node, picture, pulse, show, WriteLevel, wait, wobble } from '#kit';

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
    fox: picture(
      { waiting: 'fox', startled: 'foxStartled', posing: 'foxPosing', kissing: 'foxKissing' },
      { x: -40, y: -290, life: 'breathe' },
    ),
    bucket: picture('bucket', { x: 165, y: -355 }),
    candle: picture('fire', { x: -205, y: -375, life: 'flicker' }),
    kisses: picture('kisses', { x: -40, y: 120, active: false, springy: false }),
    empty: picture('empty', { x: 90, y: -215, active: false }),
    denial: picture('denial', { x: 80, y: -165, active: false }),
    stranger: picture('stranger', { x: 85, y: -165, active: false }),
    soot: picture('soot', { x: -168, y: -250, active: false }),
  }),
});

/** The strokes that clean the mirror, and those that clean the fox. */
const MIRROR_STROKES = 5;
const FOX_STROKES = 3;

/**
 * "The fox wants to see himself in the mirror. Clean it up." Rub the mirror with a finger: the bucket is empty, and the
 * candle only makes soot. In the clean glass he sees a dirty stranger. So rub the fox, too; the order doesn't matter.
 * Then he kisses his image until the mirror is dirty again. In the mirror to the left of the screen lives a ghost.
 */
export class LevelSorn5_200 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, mirror, reflection, dirt, otherMirror, ghost, otherDirt, fox, bucket, candle } = this;
    const { kisses, empty, denial, soot, stranger } = this;
    let mirrorIsClean = false;
    let foxIsClean = false;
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
    const finish = (cleaned: Node) => {
      this.right(cleaned, 3);
      stranger.active = false;
      fox.run(bob(2), () => {
        fox.picture = 'kissing';
      });
      // He likes what he sees so much that the mirror isn't clean for long.
      fox.run(wait(1.1), hopBy({}, 1.2, { height: 120, hops: 3 }));
      kisses.run(wait(1.3), show(), pulse());
    };
    const washFox = () => {
      if (foxIsClean) return;
      foxIsClean = true;
      fox.picture = 'posing';
      reflection.picture = 'clean';
      if (mirrorIsClean) finish(fox);
    };
    this.rubTargetCrash({
      elementNode: fox,
      stopPropagation: true,
      needMovePostion: false,
      maxMoveCount: FOX_STROKES,
      axis: 'any',
      rubCallback: washFox,
      endCallback: () => {
        if (mirrorIsClean) washFox();
        else this.showBriefly(denial);
      },
    });
    this.rubTargetCrash({
      elementNode: mirror,
      stopPropagation: true,
      needMovePostion: false,
      maxMoveCount: MIRROR_STROKES,
      axis: 'any',
      progressCallback: (share) => {
        if (!mirrorIsClean) dirt.opacity = 255 - 150 * share;
      },
      rubCallback: () => {
        mirrorIsClean = true;
        dirt.run(fadeTo(0, 0.5));
        if (foxIsClean) return finish(mirror);
        fox.picture = 'startled';
        fox.run(wobble(3));
        denial.active = false;
        stranger.active = true;
      },
    });
    this.clickError({ elementNode: otherMirror });
    this.clickCallBack({
      elementNode: mirror,
      endCallback: () => {
        if (mirrorIsClean) {
          fox.runIfIdle(wobble(3));
          return;
        }
        // A finger does take some of the dust off.
        this.flash(dirt, { opacity: 170 }, 0.5);
      },
    });
  }
}
