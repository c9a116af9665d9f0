import { area, bob, hide, levelScene, picture, place, SornLevel, show, type Touch, wait, wobble } from '#kit';

const scene = levelScene('大熊冬眠睡过了头，戳哪儿才能叫醒它？', {
  den: picture('den', { y: -40 }),
  bed: picture('bed', { x: 0, y: -30 }),
  bear: picture(
    { asleep: 'girl1', giggling: 'bearGiggling', cosy: 'bearCosy', awake: 'girl2', replaced: 'rabbitInBed' },
    { y: -15, life: 'breathe' },
  ),
  feet: picture('feet', { y: -205 }),
  soles: area({ y: -205, width: 190, height: 110 }),
  zzz: picture('zzz', { x: 150, y: 215, life: 'float' }),
  rabbit: picture(
    { waiting: 'rabbit', calling: 'rabbitCalling', cheering: 'rabbitCheering' },
    { x: -156, y: -280, life: 'breathe' },
  ),
  alarmClock: picture('alarmClock', { x: 184, y: -348 }),
  riser: picture('riser', { x: -130, y: -255, active: false, life: 'breathe' }),
  murmur: picture(
    {
      none: null,
      snooze: 'snooze',
      lower: 'lower',
      massage: 'massage',
      giggle: 'giggle',
      awake: 'awake',
      spring: 'spring',
    },
    { y: 310 },
  ),
});

/** The quick taps that wake him. */
const TICKLES = 3;

/** "The big bear has overslept the spring. Where does a poke wake him?" Tickle his soles, with three quick taps. */
export class LevelSorn17_225 extends SornLevel.on(scene) {
  openTouch() {
    const { bed, bear, feet, soles, zzz, rabbit, alarmClock, riser, murmur } = this;
    // What stands in front of the bed is judged as the bed.
    const sleepOn = (touch: Touch) => {
      const { start, point } = touch.event;
      if (bed.covers(start) && bed.covers(point)) this.wrong(touch);
    };
    const tickle = (share: number) => {
      if (share === 0 || murmur.picture === 'massage') return;
      feet.run(wobble(1));
      this.react(bear, 'giggling');
      this.react(murmur, 'giggle');
    };

    // Scratched anywhere else, he only sleeps better, and asks for more.
    this.touch([bed, bear], 'lift', (touch) => {
      sleepOn(touch);
      this.react(bear, 'cosy');
      this.react(murmur, 'lower');
      zzz.runIfIdle(bob(2, 24));
    });
    this.touch(alarmClock, 'lift', (touch) => {
      alarmClock.run(wobble(4, 5));
      sleepOn(touch);
      this.react(murmur, 'snooze');
    });
    this.touch(rabbit, 'lift', (touch) => {
      this.react(rabbit, 'calling', 0.8);
      sleepOn(touch);
      this.react(murmur, 'snooze');
    });
    const wake = (touch: Touch) => {
      this.right(touch, 2.5);
      feet.active = false;
      // Whoever waits so long gets tired, and now the bed is free.
      bear.run('awake', bob(2, 16), wait(0.6), 'replaced');
      rabbit.run('cheering', bob(), wait(0.6), hide());
      zzz.run(hide(), wait(1.2), show());
      riser.run(wait(1.2), show());
      murmur.run('awake', wait(1.2), 'spring', place({ x: -125, y: -35 }));
    };
    // A rub is a massage, and he orders more of it.
    this.touch(soles, 'move', () => {
      this.react(bear, 'cosy');
      this.react(murmur, 'massage');
    });
    this.quickTaps(soles, TICKLES, { progress: tickle }, wake);
  }
}
