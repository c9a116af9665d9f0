import { isTap, label, levelScene, type Motion, type Pose, picture, place, SornLevel, upsideDown, WHITE } from '#kit';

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
      handsome: 'man2',
    },
    { y: -40 },
  ),
  angle: label('镜头角度 0°', { y: 266, fontSize: 36, tint: WHITE }),
  remark: picture(
    {
      unhappy: 'unhappy',
      more: 'more',
      tooFar: 'tooFar',
      wrongWay: 'wrongWay',
      sideways: 'sideways',
      headstand: 'headstand',
      perfect: 'perfect',
    },
    { y: 172, life: 'float' },
  ),
  blinking: picture('manBlinking', { y: -40, active: false }),
  realPhone: picture('realPhone', { x: 15, y: -215, active: false }),
  sparkles: picture('sparkles', { x: 126, y: 178, active: false, life: 'flicker' }),
});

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

/** "How does somebody who knows about photos hold the phone for a selfie?" Hold your own up high, and tip it down. */
export class LevelSorn17_297 extends SornLevel.on(scene) {
  openTouch() {
    const { phone, man, blinking, realPhone, remark, sparkles } = this;
    this.decoy(phone, ({ event }) => this.showBriefly(isTap(event) ? blinking : realPhone));
    this.tilt(fromAbove, () => {
      this.right(phone, 2.8);
      man.picture = 'handsome';
      remark.run('perfect', place({ y: 98 }));
      sparkles.active = true;
    });
  }

  /** Shows what the phone's camera sees, from wherever it is held. */
  override onAccelerometerChange(reading: Motion) {
    if (this.gameOver) return;
    const degreesDown = Math.round((Math.atan2(-reading.z, Math.hypot(reading.x, reading.y)) * 180) / Math.PI);
    const view = degreesDown > 0 ? '俯拍' : degreesDown < 0 ? '仰拍' : '镜头角度';
    this.angle.text = `${view} ${Math.abs(degreesDown)}°`;
    const onHisHead = upsideDown(reading);
    const { face, words } = sideways(reading)
      ? ({ face: 'tumbling', words: 'sideways' } as const)
      : onHisHead
        ? ({ face: 'glum', words: 'headstand' } as const)
        : verdict(degreesDown);
    this.man.picture = face;
    this.man.rotation = onHisHead ? 180 : 0;
    this.remark.picture = words;
    super.onAccelerometerChange(reading);
  }
}
