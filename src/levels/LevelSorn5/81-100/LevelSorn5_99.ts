import {
  area,
  bob,
  borrowKey,
  fadeTo,
  hopTo,
  lengthOf,
  levelScene,
  meet,
  middleOf,
  moveBy,
  picture,
  SornLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('倒个垃圾，门就锁上了！快快快快，帮帮他！', {
  yard: picture('yard', { y: -40 }),
  door: picture({ locked: 'door', open: 'doorOpen' }, { x: 95, y: -30, springy: false }),
  cat: picture('doll', { x: 20, y: -285, opacity: 0 }),
  drops: picture('water2', { x: 60, y: -180, active: false, springy: false }),
  // Whoever misses the drooping handle by a little means it all the same.
  grip: area({ x: 165, y: -70, width: 210, height: 230 }),
  mum: picture('mum', { x: 108, y: -72, active: false, life: 'breathe' }),
  handle: picture(
    { loose: 'handle1', unscrewed: 'handleUnscrewed', broken: 'handle2' },
    { x: 200, y: -30, anchorX: 0.85, life: 'sway', springy: false },
  ),
  dad: picture(
    { waiting: 'boy', hoping: 'boyHoping', dizzy: 'boyDizzy', speechless: 'boySpeechless' },
    { x: -172, y: -195, life: 'shiver' },
  ),
  bucket: picture('water1', { x: 30, y: -350 }),
  mirror: picture('mirror', { x: 170, y: -335 }),
  remark: picture({ none: null, harder: 'harder', noKeyhole: 'noKeyhole', music: 'music' }, { x: -122, y: 45 }),
});

/** The taps or pulls, at any pace, that break the handle off. */
const JERKS = 4;
/** The way of a finger on the handle, in units, that counts as one more pull. */
const ONE_PULL = 70;
/** The degrees by which a finger can push the handle down. */
const SLACK = 25;
/** The degrees by which the handle hangs down once it has been touched, and by which each touch lets it hang lower. */
const HANG = 20;
const LOOSER = 14;

/**
 * "He only took out the rubbish, and now the door is locked! Quick, quick, quick, quick, help him!" Tap the handle, or
 * pull, turn or shake it, until it breaks off: it hangs by one screw. Mum was at home all along, with her headphones
 * on.
 */
export class LevelSorn5_99 extends SornLevel.on(scene) {
  openTouch() {
    const { door, cat, drops, grip, mum, handle, dad, bucket, mirror, remark } = this;
    const splash = () => {
      bucket.active = false;
      drops.active = true;
      cat.run(fadeTo(255, 0.5), wait(3), () => {
        cat.active = false;
        drops.active = false;
      });
    };

    this.decoy(door, () => door.runIfIdle(wobble(2, 1)));
    // A shaken door stays shut, but its handle rattles.
    this.touch(door, 'move', () => {
      door.runIfIdle(wobble(2, 1));
      handle.runIfIdle(wobble(2, 22));
    });
    this.drag([dad, bucket, mirror], {
      fits: (thing) => thing === bucket && meet(middleOf(bucket, 0.5), door),
      hit: splash,
      missed: (_touch, thing) => {
        if (thing === dad) this.react(dad, 'dizzy');
      },
    });
    const breakOff = () => {
      this.right(handle, 2.8);
      handle.picture = 'broken';
      handle.z = 1;
      handle.rotation = 0;
      handle.life = undefined;
      handle.run(moveBy({ y: -132 }, 0.3), hopTo({ x: -65, y: -405 }, 0.4, { height: 50 }), () => {
        door.picture = 'open';
        for (const splashed of [cat, drops]) splashed.active = false;
        mum.active = true;
        mum.run(bob(3, 12));
        dad.picture = 'speechless';
        dad.run(moveBy({ x: 34 }, 0.2));
        dad.life = 'breathe';
        remark.picture = 'music';
        remark.position = { x: -95, y: 165 };
      });
    };
    let jerks = 0;
    const loosen = () => {
      jerks += 1;
      if (jerks >= JERKS) return breakOff();
      handle.picture = 'unscrewed';
      this.react(dad, 'hoping', 1);
      this.react(remark, 'harder', 1);
      dad.runIfIdle(bob(1));
    };
    let pulls = 0;
    let travelled = 0;
    this.touch([handle, grip], { on: 'press', silent: true }, () => {
      pulls = 0;
      travelled = 0;
    });
    this.touch([handle, grip], 'move', ({ step, way }) => {
      if (this.gameOver) return;
      handle.rotation = Math.max(-SLACK - LOOSER * jerks, Math.min(0, way.y));
      travelled += lengthOf(step);
      if (travelled <= ONE_PULL * pulls) return;
      pulls += 1;
      loosen();
    });
    this.touch([handle, grip], 'tap', loosen);
    this.touch([handle, grip], { on: 'lift', silent: true }, () => {
      handle.rotation = -HANG - LOOSER * jerks;
    });
    borrowKey(this, (key) =>
      this.drag(key, { miss: 'home', missed: () => meet(key, door) && this.react(remark, 'noKeyhole') }),
    );
  }
}
