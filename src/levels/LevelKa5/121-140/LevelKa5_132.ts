import { area, fingersOn, held, KaLevel, levelScene, picture } from '#kit';

const scene = levelScene('大象又睡过头了，快叫醒它！', {
  room: picture('room', { y: -40 }),
  elephant: picture(
    {
      asleep: 'elephant_1',
      blinking: 'elephantBlinking',
      grumbling: 'elephantGrumbling',
      awake: 'elephant_2',
      relieved: 'elephantRelieved',
    },
    { x: -6, y: -130, life: 'breathe' },
  ),
  zzz: picture({ small: 'sleep_1', middle: 'sleep_2', large: 'sleep_3' }, { x: -120, y: 105 }),
  stand: picture('nightstand', { x: 165, y: -330 }),
  phone: picture(
    { off: 'phone', starting: 'phoneStarting', ringing: 'phoneRinging', sunday: 'phoneSunday' },
    { x: 165, y: -128, springy: false },
    {
      bar: picture('startBar', { y: -62, fill: 'right', share: 0 }),
    },
  ),
  button: area({ x: 165, y: -128, width: 175, height: 260 }),
});

/** The seconds for which the phone has to be held until it is on. */
const HOLD = 2;

/** "The elephant has overslept again. Wake it!" Hold the phone that is off for two seconds, and its alarm goes. */
export class LevelKa5_132 extends KaLevel.on(scene) {
  openTouch() {
    const { elephant, zzz, phone, bar, button } = this;
    zzz.flip(['small', 'middle', 'large'], { fps: 1.5, times: Infinity });
    this.decoy(elephant, () => this.react(elephant, 'grumbling'));

    // Another finger that lifts from the phone stops its start. Only a new press begins again.
    let disturbed = false;
    this.touch(button, { on: 'press', silent: true }, () => {
      if (fingersOn(button) === 1) disturbed = false;
    });
    const start = (share: number) => {
      if (disturbed) return;
      bar.share = share;
      phone.picture = share > 0 ? 'starting' : 'off';
      // Let go too early, it glows a little longer, and goes out.
      if (share === 0) this.react(phone, 'starting', 0.8);
    };
    this.hold(button, HOLD, { silent: true, progress: start }, (touch) => {
      if (disturbed) return;
      this.right(touch, 2.6);
      phone.picture = 'ringing';
      phone.life = 'shiver';
      bar.active = false;
      zzz.active = false;
      elephant.picture = 'awake';
      this.after(1.2, () => {
        phone.picture = 'sunday';
        phone.life = undefined;
        elephant.picture = 'relieved';
      });
    });
    let triedBefore = false;
    this.touch(button, 'lift', (touch) => {
      // The first short press is on the right way, and costs nothing.
      if (triedBefore) this.wrong(touch);
      this.react(elephant, 'blinking', 1.2);
      triedBefore = true;
      start(0);
      disturbed = held(button);
    });
  }
}
