import { fadeTo, hopTo, levelScene, meet, middleOf, moveBy, moveTo, picture, SornLevel, wait, wobble } from '#kit';

const scene = levelScene('倒个垃圾，门就锁上了！快快快快，帮帮他！', {
  yard: picture('yard', { y: -40 }),
  door: picture({ locked: 'door', open: 'doorOpen' }, { x: 95, y: -30, springy: false }),
  doll: picture('doll', { x: 60, y: -290, opacity: 0 }),
  drops: picture('water2', { x: 60, y: -180, active: false, springy: false }),
  handle: picture(
    { loose: 'handle1', broken: 'handle2' },
    { x: 200, y: -30, anchorX: 0.85, life: 'sway', springy: false },
  ),
  dad: picture({ waiting: 'boy', dizzy: 'boyDizzy', glad: 'boyGlad' }, { x: -172, y: -195, life: 'shiver' }),
  bucket: picture('water1', { x: 30, y: -350 }),
  mirror: picture('mirror', { x: 170, y: -335 }),
});

/** The quick taps that the handle stands. */
const TAPS = 4;
/** The degrees by which a finger can push the handle down. */
const SLACK = 25;
/** The degrees by which the handle hangs down once it has been touched. */
const HANG = 20;

/**
 * "He only took out the rubbish, and now the door is locked! Quick, quick, quick, quick, help him!" Tap the handle
 * quickly until it breaks off: it hangs by one screw.
 */
export class LevelSorn5_99 extends SornLevel.on(scene) {
  openTouch() {
    const { door, doll, drops, handle, dad, bucket, mirror } = this;
    const splash = () => {
      bucket.active = false;
      drops.active = true;
      doll.run(fadeTo(255, 0.5), wait(3), () => {
        doll.active = false;
        drops.active = false;
      });
    };

    this.decoy(door, () => door.runIfIdle(wobble(2, 1)));
    this.drag([dad, bucket, mirror], {
      fits: (thing) => thing === bucket && meet(middleOf(bucket, 0.5), door),
      hit: splash,
      missed: (_touch, thing) => {
        if (thing === dad) this.react(dad, 'dizzy');
      },
    });
    this.touch(handle, 'move', ({ way }) => {
      handle.rotation = Math.max(-SLACK, Math.min(0, way.y));
    });
    this.touch(handle, { on: 'lift', silent: true }, () => {
      handle.rotation = -HANG;
    });
    this.quickTaps(
      handle,
      TAPS,
      {
        progress: (share) => {
          handle.rotation = -HANG - 40 * share;
        },
      },
      () => {
        this.right(handle, 2);
        handle.picture = 'broken';
        handle.z = 1;
        handle.rotation = 0;
        handle.life = undefined;
        handle.run(moveBy({ y: -132 }, 0.3), hopTo({ x: -85, y: -345 }, 0.4, { height: 50 }), () => {
          door.picture = 'open';
          for (const splashed of [doll, drops]) splashed.active = false;
          dad.picture = 'glad';
          dad.life = 'breathe';
          dad.run(moveTo({ x: 108, y: -84 }, 0.4));
        });
      },
    );
  }
}
