import {
  area,
  bob,
  fadeTo,
  hide,
  hopTo,
  levelScene,
  meet,
  middleOf,
  moveBy,
  picture,
  SornLevel,
  set,
  show,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('倒个垃圾，门就锁上了！快快快快，帮帮他！', {
  yard: picture('yard', { y: -40 }),
  door: picture({ locked: 'door', open: 'doorOpen' }, { x: 95, y: -30, springy: false }),
  cat: picture('doll', { x: 20, y: -285, opacity: 0 }),
  drops: picture('water2', { x: 60, y: -180, active: false, springy: false }),
  mum: picture('mum', { x: 108, y: -72, active: false, life: 'breathe' }),
  handle: picture(
    { loose: 'handle1', unscrewed: 'handleUnscrewed', broken: 'handle2' },
    { x: 200, y: -30, anchorX: 0.85, life: 'sway', springy: false },
  ),
  // A finger that taps on finds the handle where it was, though it sinks.
  grip: area({ x: 158, y: -30, width: 125, height: 130 }),
  dad: picture(
    { waiting: 'boy', hoping: 'boyHoping', dizzy: 'boyDizzy', speechless: 'boySpeechless' },
    { x: -172, y: -195, life: 'shiver' },
  ),
  bucket: picture('water1', { x: 30, y: -364, scale: 0.85 }),
  mirror: picture('mirror', { x: 170, y: -335 }),
  music: picture('music', { x: -95, y: 165, active: false }),
});

/** The quick taps that break the handle off. */
const TAPS = 4;
/** The degrees by which the handle hangs down after all of them. */
const HANG = 60;

/**
 * "He only took out the rubbish, and now the door is locked! Quick, quick, quick, quick, help him!" Tap the handle four
 * times in a row, until it breaks off: it hangs by one screw. Mum was at home all along, with her headphones on.
 */
export class LevelSorn5_99 extends SornLevel.on(scene) {
  openTouch() {
    const { door, cat, drops, mum, handle, grip, dad, bucket, mirror, music } = this;
    this.decoy(door, () => {
      door.runIfIdle(wobble(2, 1));
      handle.runIfIdle(wobble(2, 22));
    });
    this.drag([dad, bucket, mirror], {
      fits: (thing) => thing === bucket && meet(middleOf(bucket, 1, 0.5), door),
      hit: () => {
        bucket.active = false;
        drops.run(show(), wait(3.5), hide());
        cat.run(fadeTo(255, 0.5), wait(3), hide());
      },
      missed: () => this.react(dad, 'dizzy'),
    });
    const loosen = (share: number) => {
      handle.picture = share ? 'unscrewed' : 'loose';
      handle.rotation = -HANG * share;
      if (share) this.react(dad, 'hoping', 1);
    };
    this.quickTaps(grip, TAPS, { progress: loosen }, () => {
      this.right(handle, 2.8);
      for (const splashed of [cat, drops]) splashed.active = false;
      handle.run(
        'broken',
        set({ z: 1, rotation: 0, life: undefined }),
        moveBy({ y: -132 }, 0.3),
        hopTo({ x: -65, y: -405 }, 0.4, { height: 50 }),
      );
      door.run(wait(0.7), 'open');
      mum.run(wait(0.7), show(), bob(3, 12));
      dad.run(wait(0.7), 'speechless', set({ life: 'breathe' }), moveBy({ x: 34 }, 0.2));
      music.run(wait(0.7), show());
    });
  }
}
