import {
  bob,
  fadeTo,
  hopTo,
  levelScene,
  meet,
  middleOf,
  moveBy,
  moveTo,
  picture,
  SornLevel,
  Strokes,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('倒个垃圾，门就锁上了！快快快快，帮帮他！', {
  yard: picture('yard', { y: -40 }),
  door: picture({ locked: 'door', open: 'doorOpen' }, { x: 95, y: -30, springy: false }),
  cat: picture('doll', { x: 20, y: -285, opacity: 0 }),
  drops: picture('water2', { x: 60, y: -180, active: false, springy: false }),
  handle: picture(
    { loose: 'handle1', unscrewed: 'handleUnscrewed', broken: 'handle2' },
    { x: 200, y: -30, anchorX: 0.85, life: 'sway', springy: false },
  ),
  dad: picture(
    { waiting: 'boy', hoping: 'boyHoping', dizzy: 'boyDizzy', glad: 'boyGlad' },
    { x: -172, y: -195, life: 'shiver' },
  ),
  bucket: picture('water1', { x: 30, y: -350 }),
  mirror: picture('mirror', { x: 170, y: -335 }),
});

/** The taps or pulls, at any pace, that break the handle off. */
const JERKS = 4;
/** The degrees by which a finger can push the handle down. */
const SLACK = 25;
/** The degrees by which the handle hangs down once it has been touched, and by which each touch lets it hang lower. */
const HANG = 20;
const LOOSER = 14;

/**
 * "He only took out the rubbish, and now the door is locked! Quick, quick, quick, quick, help him!" Tap the handle, or
 * pull it down, again and again until it breaks off: it hangs by one screw.
 */
export class LevelSorn5_99 extends SornLevel.on(scene) {
  openTouch() {
    const { door, cat, drops, handle, dad, bucket, mirror } = this;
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
      this.right(handle, 2);
      handle.picture = 'broken';
      handle.z = 1;
      handle.rotation = 0;
      handle.life = undefined;
      for (const tool of [bucket, mirror]) tool.active = false;
      handle.run(moveBy({ y: -132 }, 0.3), hopTo({ x: -85, y: -345 }, 0.4, { height: 50 }), () => {
        door.picture = 'open';
        for (const splashed of [cat, drops]) splashed.active = false;
        dad.picture = 'glad';
        dad.life = 'breathe';
        dad.run(moveTo({ x: 108, y: -84 }, 0.4));
      });
    };
    let jerks = 0;
    const loosen = () => {
      jerks += 1;
      if (jerks >= JERKS) return breakOff();
      handle.picture = 'unscrewed';
      this.react(dad, 'hoping', 1);
      dad.runIfIdle(bob(1));
    };
    const strokes = new Strokes('both', 2);
    this.touch(handle, { on: 'press', silent: true }, () => strokes.reset());
    this.touch(handle, 'move', ({ event, way }) => {
      handle.rotation = Math.max(-SLACK - LOOSER * jerks, Math.min(0, way.y));
      // Of a finger that goes to and fro, each second stroke is a new pull.
      if (strokes.add(event) && strokes.count % 2 === 1) loosen();
    });
    this.touch(handle, 'tap', loosen);
    this.touch(handle, { on: 'lift', silent: true }, () => {
      handle.rotation = -HANG - LOOSER * jerks;
    });
  }
}
