import { area, hide, hopTo, levelScene, mask, picture, pointsAt, SornLevel, stir, wait, wobble } from '#kit';

const scene = levelScene('小熊抱着桶不撒手，怎样接满水？', {
  garden: picture('garden', { y: -40 }),
  bear: picture(
    { sad: 'bucket1', growling: 'bearGrowling', hopeful: 'bearHopeful', full: 'bucket2', shared: 'bearShares' },
    { x: 151, y: -250, life: 'breathe' },
    { bucket: area({ x: -35, y: -60, width: 150, height: 200 }) },
  ),
  view: mask(
    { y: -40, width: 502, height: 812 },
    {
      tap: picture(
        'tap',
        { x: -180, y: 250, anchorY: 0.82, springy: false },
        { jet: Array.from({ length: 16 }, () => picture('water')), spout: area({ y: -160, width: 60, height: 60 }) },
      ),
    },
  ),
  frog: picture({ showering: 'frog', dry: 'frogDry' }, { x: -178, y: -360, life: 'breathe' }),
  remark: picture(
    { none: null, no: 'mine', missed: 'missed', soaked: 'soaked', yes: 'full', bathtub: 'bathtub' },
    { x: 110, y: -20 },
  ),
  frogSays: picture('bathing', { x: -105, y: -245, active: false }),
});

/** Where the frog dives into the bucket. */
const IN_BUCKET = { x: 125, y: -215 };

/** The angles at which the water falls into the bucket, and over the bear behind it, in degrees clockwise. */
const INTO_BUCKET = { angle: 323.5, tolerance: 4.5 };
const OVER_BEAR = { angle: 305, tolerance: 14 };

/** The jet leaves the pipe this far from the wheel, with this speed, and falls: in units and seconds. */
const JET = { pipe: 225, speed: 262, gravity: 274 };
/** Where the jet ends, as heights in the level. */
const [GROUND, FROG, BUCKET] = [-385, -270, -222];

/** "The little bear won't let go of the bucket. How to fill it?" Turn the pipe until the water falls into it. */
export class LevelSorn17_331 extends SornLevel.on(scene) {
  openTouch() {
    const { frog, bear, bucket, tap, jet, remark, frogSays } = this;
    const fills = () => pointsAt(tap, INTO_BUCKET.angle, INTO_BUCKET.tolerance);
    const soaks = () => !fills() && pointsAt(tap, OVER_BEAR.angle, OVER_BEAR.tolerance);
    const showers = () => pointsAt(tap, 0, 8);
    const pour = () => {
      const angle = (tap.rotation * Math.PI) / 180;
      const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
      const drop = tap.y - JET.pipe * cos - (fills() ? BUCKET : showers() ? FROG : GROUND);
      const [speed, gravity] = [JET.speed * cos, JET.gravity];
      const lasts = (Math.sqrt(speed ** 2 + 2 * gravity * Math.max(0, drop)) - speed) / gravity;
      for (const [i, piece] of jet.entries()) {
        const time = (lasts * i) / (jet.length - 1);
        const fall = (gravity * time ** 2) / 2;
        // The pieces lie in the tap, which is turned.
        piece.x = fall * sin;
        piece.y = -JET.pipe - JET.speed * time - fall * cos;
        piece.rotation = (Math.atan2(gravity * time * sin, JET.speed + gravity * time * cos) * -180) / Math.PI;
      }
    };
    const grumble = () => {
      this.react(bear, 'growling');
      this.react(remark, 'no');
      bear.runIfIdle(wobble(2, 3));
    };

    pour();
    stir(frog);
    this.touch(frog, { on: 'lift', silent: true }, () => this.showBriefly(frogSays));
    stir(bear);
    this.touch(bear, { on: 'lift', silent: true }, grumble);
    this.decoy(bucket, grumble);
    this.turn(tap, {
      turned: () => {
        pour();
        frog.picture = showers() ? 'showering' : 'dry';
        bear.picture = fills() ? 'hopeful' : soaks() ? 'growling' : 'sad';
        remark.picture = soaks() ? 'soaked' : 'none';
      },
    });
    this.touch(tap, 'lift', (touch) => {
      if (!fills()) {
        this.wrong(touch);
        if (!soaks()) this.react(remark, 'missed');
        return;
      }
      this.right(tap, 2.2);
      for (const piece of jet) piece.run(wait(0.7), hide());
      // The shower is over, so the frog takes a bath.
      frog.z = 1;
      frog.run('showering', wait(0.7), hopTo(IN_BUCKET, 0.5, { height: 130 }), hide());
      bear.run('full', wait(1.2), 'shared', wobble(2, 3));
      remark.run('yes', wait(1.2), 'bathtub');
    });
  }
}
