import { bob, levelScene, picture, pointsAt, SornLevel, turnTo } from '#kit';

const CENTRE = { x: 0, y: -195 };

/** The place on the ring that the camera faces at this rotation. */
const onRing = (degrees: number) => ({
  x: CENTRE.x + 182 * Math.sin((degrees * Math.PI) / 180),
  y: CENTRE.y + 182 * Math.cos((degrees * Math.PI) / 180),
});

const scene = levelScene('转动摄像机，拍出上面的画面', {
  meadow: picture('meadow', { y: -40 }),
  film: picture('film', { y: 245 }),
  leftHalf: picture({ plain: 'graphic1', smiling: 'graphic1Smiling' }, { x: -85, y: 245 }),
  rightHalf: picture({ plain: 'graphic2', smiling: 'graphic2Smiling' }, { x: 85, y: 245 }),
  photobomber: picture('photobomber', { y: 208, active: false, life: 'breathe' }),
  squeezedIn: picture('squeezedIn', { x: 128, y: 212, active: false, life: 'breathe' }),
  circle: picture('circle', CENTRE),
  video: picture('video', { ...CENTRE, anchorY: 0.22 }),
  extras: [picture('hen', { ...onRing(-19), life: 'breathe' }), picture('duck', { ...onRing(19), life: 'breathe' })],
  doubles: [
    picture({ waiting: 'pig', happy: 'pigHappy' }, { ...onRing(256), life: 'breathe' }),
    picture({ waiting: 'panda', happy: 'pandaHappy' }, { ...onRing(218), life: 'breathe' }),
  ],
  stars: [
    picture({ waiting: 'pig', happy: 'pigHappy' }, { ...onRing(104), life: 'breathe' }),
    picture({ waiting: 'panda', happy: 'pandaHappy' }, { ...onRing(142), life: 'breathe' }),
  ],
  remark: picture({ none: null, mirrored: 'mirrored', nearly: 'nearly', photobombed: 'photobombed' }, { y: 95 }),
});

/** The rotation at which the camera has the pig on its left and the panda on its right. */
const RIGHT_WAY = 123;
/** The rotation at which it has them the other way round. */
const MIRRORED = 237;
/** The degrees by which the camera may be off, and those within which it is at least on the pair. */
const TOLERANCE = 11;
const ROUGHLY = 40;

/**
 * "Turn the camera so that it films the picture above." Aim between the pair at the lower right, and let go: left and
 * right are the camera's, not the player's.
 */
export class LevelSorn17_174 extends SornLevel.on(scene) {
  openTouch() {
    const { circle, video, leftHalf, rightHalf, photobomber, squeezedIn, extras, stars, doubles, remark } = this;
    const say = (words: typeof remark.picture) => this.react(remark, words, 2.2);
    const shoot = () => {
      video.run(turnTo(RIGHT_WAY, 0.15));
      for (const half of [leftHalf, rightHalf]) half.picture = 'smiling';
      for (const star of stars) {
        star.picture = 'happy';
        star.run(bob());
      }
      // The hen wants to be in the film too.
      extras[0]!.active = false;
      photobomber.active = true;
      remark.picture = 'photobombed';
      // And the duck won't be left alone.
      this.after(0.9, () => {
        extras[1]!.active = false;
        squeezedIn.active = true;
      });
      this.right(circle, 2);
    };

    this.turn(video);
    // A finger that goes round the ring takes the camera along.
    const ring = [circle, ...extras, ...doubles, ...stars];
    const bearing = (x: number, y: number) => (Math.atan2(x - CENTRE.x, y - CENTRE.y) * 180) / Math.PI;
    this.touch(ring, 'move', ({ x, y, step }) => {
      const by = bearing(x, y) - bearing(x - step.x, y - step.y);
      video.rotation = (video.rotation + by + 360) % 360;
    });
    this.touch([video, ...ring], { on: 'lift', silent: true }, () => {
      if (pointsAt(video, RIGHT_WAY, TOLERANCE)) shoot();
      else if (pointsAt(video, RIGHT_WAY, ROUGHLY)) say('nearly');
      else if (pointsAt(video, MIRRORED, ROUGHLY)) {
        say('mirrored');
        for (const double of doubles) this.react(double, 'happy', 1);
      } else if (pointsAt(video, 0, ROUGHLY)) for (const extra of extras) extra.runIfIdle(bob());
    });
  }
}
