import { label, levelScene, type Motion, type Pose, picture, SornLevel, upsideDown, WHITE } from '#kit';

const scene = levelScene('会拍照的人，自拍时怎么拿手机？', {
  street: picture('street', { y: -40 }),
  phone: picture('phone', { y: -40 }),
  man: picture(
    {
      glum: 'man1',
      hopeful: 'manHopeful',
      squashed: 'manSquashed',
      chin: 'manChin',
      tumbling: 'manTumbling',
      blinking: 'manBlinking',
      handsome: 'man2',
    },
    { y: -40 },
  ),
  yawning: picture('manYawning', { y: -128, active: false, springy: false }),
  angle: label('镜头角度 0°', { y: 266, fontSize: 36, tint: WHITE }),
  remark: picture(
    {
      unhappy: 'unhappy',
      more: 'more',
      tooFar: 'tooFar',
      wrongWay: 'wrongWay',
      sideways: 'sideways',
      headstand: 'headstand',
      tooSoon: 'tooSoon',
      perfect: 'perfect',
      again: 'again',
    },
    { y: 172, life: 'float' },
  ),
  sparkles: picture('sparkles', { x: 135, y: 40, active: false, life: 'flicker' }),
});

/** The units by which a finger moves the drawn phone. */
const MOVED = 60;
/** The degrees by which the drawn phone is tipped for each unit that a finger lifts it, and those that are enough. */
const TIPPED = { perUnit: 0.3, enough: 45 };
/** How long such a try is answered, in seconds. The readings of the motion sensor wait for that. */
const ANSWER_SECONDS = 2;

const halfway = (pull: number) => pull >= -0.82 && pull <= -0.5;
/** The pose of a phone that is held up high, with its screen looking down at about 45 degrees. */
const fromAbove: Pose = ({ y, z }) => halfway(y) && halfway(z);

/** Whether the phone is held sideways, as for a picture of a group. */
const sideways: Pose = ({ x }) => Math.abs(x) > 0.7;

/** The man's face and remark at a camera angle that hasn't won, in degrees downwards. */
function verdict(degreesDown: number) {
  if (degreesDown > 55) return { face: 'squashed', words: 'tooFar' } as const;
  if (degreesDown > 10) return { face: 'hopeful', words: 'more' } as const;
  // A phone that is simply being read leans back, so only a steep angle from below counts as a try.
  return degreesDown < -70
    ? ({ face: 'chin', words: 'wrongWay' } as const)
    : ({ face: 'glum', words: 'unhappy' } as const);
}

/**
 * "How does somebody who knows about photos hold the phone for a selfie?" Hold your own up high, and tip it down, or
 * push the drawn one up.
 */
export class LevelSorn17_297 extends SornLevel.on(scene) {
  /** Ends the answer to a finger, while one is shown. */
  #endAnswer: (() => void) | undefined;

  #showAngle(degreesDown: number) {
    const view = degreesDown > 0 ? '俯拍' : degreesDown < 0 ? '仰拍' : '镜头角度';
    this.angle.text = `${view} ${Math.abs(degreesDown)}°`;
  }

  openTouch() {
    const { phone, man, yawning, remark, sparkles } = this;
    /** How far fingers have tipped the drawn phone, in degrees, and how far it was at the latest press. */
    let tipped = 0;
    let tippedBefore = 0;
    const answer = (face: typeof man.picture, words: typeof remark.picture) => {
      this.react(man, face, ANSWER_SECONDS);
      this.react(remark, words, ANSWER_SECONDS);
      this.#endAnswer?.();
      this.#endAnswer = this.after(ANSWER_SECONDS, () => {
        this.#endAnswer = undefined;
        tipped = 0;
        this.#showAngle(0);
      });
    };
    this.decoy(phone, 'tap', () => answer('blinking', 'tooSoon'));
    const takePhoto = () => {
      this.#endAnswer?.();
      this.right(phone, 2.8);
      this.#showAngle(TIPPED.enough);
      man.picture = 'handsome';
      man.rotation = 0;
      remark.picture = 'perfect';
      sparkles.active = true;
      this.after(1.4, () => {
        yawning.active = true;
        remark.picture = 'again';
        sparkles.active = false;
      });
    };
    this.touch(phone, { on: 'press', silent: true }, () => {
      tippedBefore = tipped;
    });
    // Who lifts the drawn phone tips it: a camera that is higher sees more.
    this.touch(phone, { on: 'move', silent: true }, ({ way }) => {
      tipped = Math.min(TIPPED.enough, Math.round(tippedBefore + way.y * TIPPED.perUnit));
      if (tipped >= TIPPED.enough) return takePhoto();
      this.#showAngle(tipped);
      if (way.y >= MOVED) answer('hopeful', 'more');
      else if (way.y <= -MOVED) answer('chin', 'wrongWay');
      else if (Math.abs(way.x) >= MOVED) answer('tumbling', 'sideways');
    });
    this.tilt(fromAbove, takePhoto);
  }

  override onAccelerometerChange(reading: Motion) {
    if (this.gameOver) return;
    const degreesDown = Math.round((Math.atan2(-reading.z, Math.hypot(reading.x, reading.y)) * 180) / Math.PI);
    if (!this.#endAnswer) {
      this.#showAngle(degreesDown);
      const { face, words } = sideways(reading)
        ? ({ face: 'tumbling', words: 'sideways' } as const)
        : upsideDown(reading)
          ? ({ face: 'glum', words: 'headstand' } as const)
          : verdict(degreesDown);
      this.man.picture = face;
      this.man.rotation = words === 'headstand' ? 180 : 0;
      this.remark.picture = words;
    }
    super.onAccelerometerChange(reading);
  }
}
