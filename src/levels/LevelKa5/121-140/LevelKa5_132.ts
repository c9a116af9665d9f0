import { area, KaLevel, levelScene, picture, set, wait } from '#kit';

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
  stand: picture('nightstand', { x: 172, y: -330 }),
  phone: picture(
    { off: 'phone', starting: 'phoneStarting', ringing: 'phoneRinging', sunday: 'phoneSunday' },
    { x: 172, y: -155, scale: 0.8, springy: false },
    { bar: picture('startBar', { y: -62, fill: 'right', share: 0 }) },
  ),
  button: area({ x: 172, y: -155, width: 150, height: 220 }),
});

/** The seconds for which the phone has to be held until it is on, and the steps in which its bar grows. */
const HOLD = 2;
const STEPS = 40;

/** "The elephant has overslept again. Wake it!" Hold the phone that is off for two seconds, and its alarm goes. */
export class LevelKa5_132 extends KaLevel.on(scene) {
  openTouch() {
    const { elephant, zzz, phone, bar, button } = this;
    zzz.flip(['small', 'middle', 'large'], { fps: 1.5, times: Infinity });
    this.decoy(elephant, () => this.react(elephant, 'grumbling'));

    let stop = () => {};
    const turnOff = () => {
      stop();
      bar.share = 0;
      phone.picture = 'off';
    };
    this.touch(button, { when: () => phone.picture === 'off' }, (touch) => {
      phone.picture = 'starting';
      let steps = 0;
      stop = this.every(HOLD / STEPS, () => {
        steps += 1;
        bar.share = steps / STEPS;
        if (steps < STEPS) return;
        stop();
        this.right(touch, 2.6);
        bar.active = false;
        zzz.active = false;
        phone.run('ringing', set({ life: 'shiver' }), wait(1.2), 'sunday', set({ life: undefined }));
        elephant.run('awake', wait(1.2), 'relieved');
      });
    });
    this.touch(button, 'lift', (touch) => {
      turnOff();
      this.wrong(touch);
      this.react(elephant, 'blinking');
    });
    this.touch(button, 'taken', turnOff);
  }
}
