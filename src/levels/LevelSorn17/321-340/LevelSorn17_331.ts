import { area, levelScene, mask, picture, pointsAt, SornLevel, stir, wobble } from '#kit';

const scene = levelScene('小熊抱着桶不撒手，怎样接满水？', {
  garden: picture('garden', { y: -40 }),
  frog: picture({ showering: 'frog', dry: 'frogDry' }, { x: -178, y: -360, life: 'breathe' }),
  bucket: picture(
    { empty: 'bucket1', growling: 'bearGrowling', hopeful: 'bearHopeful', full: 'bucket2' },
    { x: 151, y: -250, life: 'breathe' },
  ),
  view: mask(
    { y: -40, width: 502, height: 812 },
    {
      tap: picture(
        'tap',
        { x: -180, y: 250, anchorY: 0.82, springy: false },
        { water: picture('water', { y: -380 }), spout: area({ y: -160, width: 60, height: 60 }) },
      ),
    },
  ),
  remark: picture({ none: null, no: 'mine', yes: 'full' }, { x: 110, y: -20 }),
});

/** The angle at which the water falls into the bucket, and the tolerance to either side, in degrees clockwise. */
const INTO_BUCKET = 323.5;
const TOLERANCE = 4.5;

/** From this near, in degrees, the pipe turns to the bucket by itself. */
const PULL = 15;

/** "The little bear won't let go of the bucket. How to fill it?" Turn the pipe until the water falls into it. */
export class LevelSorn17_331 extends SornLevel.on(scene) {
  openTouch() {
    const { frog, bucket, tap, water, remark } = this;
    let aim = tap.rotation;
    const fills = () => pointsAt(tap, INTO_BUCKET, TOLERANCE);
    const grumble = () => {
      this.react(bucket, 'growling');
      this.react(remark, 'no');
      bucket.runIfIdle(wobble(2, 3));
    };

    stir(bucket);
    this.decoy(bucket, grumble);
    // Pulling at the jet of water turns the pipe too.
    this.touch(water, { on: 'press', silent: true, pass: true }, () => {});
    this.turn(tap, {
      turned: (by) => {
        aim += by;
        const offBucket = ((((aim - INTO_BUCKET) % 360) + 540) % 360) - 180;
        tap.rotation = Math.abs(offBucket) <= PULL ? INTO_BUCKET : aim;
        frog.picture = pointsAt(tap, 0, 8) ? 'showering' : 'dry';
        bucket.picture = fills() ? 'hopeful' : 'empty';
      },
    });
    this.touch(tap, 'lift', (touch) => {
      if (!fills()) return this.wrong(touch);
      this.right(tap);
      bucket.picture = 'full';
      remark.picture = 'yes';
    });
  }
}
