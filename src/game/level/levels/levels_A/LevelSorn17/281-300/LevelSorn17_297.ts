import { label, levelScene, type Motion, type Pose, picture, SornLevel } from '#kit';

const scene = levelScene('会拍照的人，自拍时怎么拿手机？', {
  street: picture('street', { y: -40 }),
  phone: picture('phone', { y: -40 }),
  man: picture({ glum: 'man1', blinking: 'manBlinking', handsome: 'man2' }, { y: -40 }),
  angle: label('镜头角度 0°', { y: 266, fontSize: 36, tint: 0xffffff }),
  remark: picture({ unhappy: 'unhappy', tooSoon: 'tooSoon', perfect: 'perfect' }, { y: 172, life: 'float' }),
  sparkles: picture('sparkles', { x: 135, y: 40, active: false, life: 'flicker' }),
});

const halfway = (pull: number) => pull >= -0.82 && pull <= -0.5;
/** The pose of a phone that is held up high, with its screen looking down at about 45 degrees. */
const fromAbove: Pose = ({ y, z }) => halfway(y) && halfway(z);

/** "How does somebody who knows about photos hold the phone for a selfie?" Hold your own up high, and tip it down. */
export class LevelSorn17_297 extends SornLevel.on(scene) {
  openTouch() {
    const { phone, man, remark, sparkles } = this;
    this.decoy(phone, () => {
      this.flash(man, { picture: 'blinking' }, 1.3, { restart: true });
      this.flash(remark, { picture: 'tooSoon' }, 1.3, { restart: true });
    });
    this.tilt(fromAbove, () => {
      this.right(phone);
      man.picture = 'handsome';
      remark.picture = 'perfect';
      sparkles.active = true;
    });
  }

  override onAccelerometerChange(reading: Motion) {
    const degreesDown = Math.round((Math.atan2(-reading.z, Math.hypot(reading.x, reading.y)) * 180) / Math.PI);
    const view = degreesDown > 0 ? '俯拍' : degreesDown < 0 ? '仰拍' : '镜头角度';
    this.angle.text = `${view} ${Math.abs(degreesDown)}°`;
    super.onAccelerometerChange(reading);
  }
}
