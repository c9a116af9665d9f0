import { area, bob, levelScene, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('睡美人睡了一千年，戳哪儿才能弄醒她？', {
  chamber: picture('chamber', { y: -40 }),
  bed: picture('bed', { x: 0, y: -30 }),
  girl: picture({ asleep: 'girl1', giggling: 'girlGiggling', awake: 'girl2' }, { y: -15, life: 'breathe' }),
  feet: picture('feet', { y: -205 }),
  soles: area({ y: -205, width: 190, height: 150 }),
  zzz: picture('zzz', { x: 130, y: 200, life: 'float' }),
  prince: picture(
    { waiting: 'prince', calling: 'princeCalling', cheering: 'princeCheering' },
    { x: -156, y: -280, life: 'breathe' },
  ),
  alarmClock: picture('alarmClock', { x: 184, y: -348 }),
  murmur: picture({ none: null, snooze: 'snooze', giggle: 'giggle', awake: 'awake' }, { y: 226 }),
});

const POKES = 3;

/** "Sleeping Beauty has slept a thousand years. Where does a poke wake her?" Poke her soles three times quickly: she is ticklish. */
export class LevelSorn17_225 extends SornLevel.on(scene) {
  openTouch() {
    const { bed, girl, feet, soles, zzz, prince, alarmClock, murmur } = this;
    const sleepOn = () => this.react(murmur, 'snooze');
    const tickle = (share: number) => {
      if (share === 0) return;
      feet.run(wobble(1));
      this.react(girl, 'giggling');
      this.react(murmur, 'giggle');
    };

    this.decoy(bed, sleepOn);
    this.touch(alarmClock, 'lift', () => {
      alarmClock.run(wobble(4, 5));
      sleepOn();
    });
    this.touch(prince, 'lift', () => {
      this.react(prince, 'calling', 0.8);
      sleepOn();
    });
    this.quickTaps(soles, POKES, { progress: tickle }, (touch) => {
      girl.picture = 'awake';
      murmur.picture = 'awake';
      prince.picture = 'cheering';
      zzz.active = false;
      feet.run(wobble(4));
      girl.run(bob(3, 16));
      prince.run(bob());
      this.right(touch);
    });
  }
}
