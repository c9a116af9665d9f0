import {
  area,
  held,
  hopTo,
  isTap,
  levelScene,
  type Motion,
  meetAlone,
  picture,
  set,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('小马被锁住了，快放它出来！', {
  yard: picture('yard', { y: -40 }),
  cageBack: picture('cageBack', { x: -80, y: -50 }),
  pony: picture(
    { locked: 'applejack', hopeful: 'ponyHopeful', free: 'ponyFree', jailer: 'ponyJailer' },
    { x: -80, y: -125, life: 'breathe' },
  ),
  cage: picture({ shut: 'cage1', open: 'cage2' }, { x: -80, y: -50, springy: false }),
  door: area({ x: -105, y: -90, width: 260, height: 330 }),
  bucketBack: picture('bucketBack', { x: 150, y: -270, springy: false }),
  key: picture('key', { x: 150, y: -335, springy: false }),
  bucket: picture(
    { dull: 'bucket', relieved: 'bucketRelieved', jailed: 'bucketJailed' },
    { x: 150, y: -270, springy: false },
  ),
  // It covers the bucket up to its rim, and with it the key that still lies inside.
  inBucket: area({ x: 150, y: -335, width: 215, height: 165 }),
  glint: picture('glint', { x: 150, y: -225, life: 'flicker' }),
  remark: picture(
    { none: null, deep: 'deep', heavy: 'heavy', clatter: 'clatter', tooSlow: 'tooSlow', relief: 'relief' },
    { x: 95, y: -82 },
  ),
});

/** How far the key slides out of the bucket, in units. */
const OUT = 150;
/** How far it slides with each reading of the motion sensor, in units. */
const STEP = 10;

/**
 * "The pony is locked in. Let it out!" Turn the phone upside down, so that the key slides out of the bucket, and carry
 * it to the cage before it slides back. The pony then locks the bucket in.
 */
export class LevelIP2_39 extends WriteLevel.on(scene) {
  openTouch() {
    const { pony, cage, door, key, bucketBack, inBucket, remark } = this;

    this.setAccelerometerEnabled(true);
    // The far side of the bucket is behind the key, so that a touch on the glint is answered too.
    for (const part of [inBucket, bucketBack])
      this.clickError({
        elementNode: part,
        wrongCallback: (event) => {
          this.react(remark, isTap(event) ? 'deep' : 'heavy');
          this.stirBucket();
        },
      });
    for (const thing of [pony, cage])
      this.clickError({
        elementNode: thing,
        wrongCallback: () => {
          this.react(pony, 'hopeful');
          cage.runIfIdle(wobble(2, 2));
        },
      });
    let pickedAt = key.position;
    this.clickTarget({
      elementNode: key,
      limitedRange: 'default',
      endType: 'userCallback',
      startCallback: () => {
        pickedAt = key.position;
      },
      endCallback: (event) => {
        if (isTap(event)) this.wrong(event, 'click');
        else if (meetAlone(key, door)) this.unlock();
        else key.position = pickedAt;
      },
    });
  }

  stirBucket() {
    for (const half of [this.bucket, this.bucketBack]) half.runIfIdle(wobble(1));
  }

  unlock() {
    const { pony, cage, key, bucket, bucketBack, glint, remark } = this;
    this.setAccelerometerEnabled(false);
    this.right(cage, 3);
    for (const stray of [key, glint]) stray.active = false;
    // The pony brings the thief of the key to justice.
    pony.run('free', set({ z: 2 }), hopTo({ x: -85, y: -300 }, 0.6, { height: 60 }));
    pony.run(wait(1.5), hopTo({ x: 100, y: -300 }, 0.5, { height: 50 }), 'jailer');
    cage.run('open', wait(2), 'shut', set({ z: 1 }), wobble(2, 3));
    for (const half of [bucketBack, bucket]) {
      half.stopRuns();
      half.rotation = 0;
      half.run(wait(1.5), hopTo({ x: -80, y: -105 }, 0.5, { height: 150 }));
    }
    bucket.run(wait(0.7), 'relieved', wait(1.3), 'jailed');
    remark.run(wait(0.7), 'relief', wait(0.8), 'none');
  }

  override onAccelerometerChange(accEvent: Motion) {
    const { key, remark, pony } = this;
    const slide = (by: number) => {
      if (held(key)) return;
      const { y } = key.startPos;
      key.y = Math.min(y + OUT, Math.max(y, key.y + by));
      if (by > 0) this.stirBucket();
      const words = by > 0 ? 'clatter' : 'tooSlow';
      if (key.y < y + OUT / 2 || remark.picture === words) return;
      if (by > 0) this.react(pony, 'hopeful');
      this.react(remark, words);
    };
    this.onGravity({ accEvent, type: 'down', winCallback: () => slide(STEP), failCallback: () => slide(-STEP) });
  }
}
