import { bob, fadeTo, levelScene, moveBy, picture, SornLevel, together, wait, wobble } from '#kit';

const scene = levelScene('上学快迟到了，怎么办？', {
  home: picture('home', { y: -40 }),
  saturday: picture('calaendar2', { x: -110, y: 175 }),
  friday: picture('calaendar1', { x: -118, y: 170, rotation: -5, springy: false }),
  wallClock: picture(
    { asleep: 'wallClock', cross: 'wallClockCross', tuckedUp: 'wallClockTuckedUp' },
    { x: 165, y: 252, life: 'breathe' },
  ),
  dayOff: picture('dayOff', { x: 138, y: 138, active: false }),
  chair1: picture('chair', { x: -165, y: -185 }),
  chair2: picture('chair', { x: 165, y: -185, scaleX: -1 }),
  table: picture('table', { y: -215 }),
  breakfast: picture('breakfast', { y: -115 }),
  boy: picture(
    { late: 'boy', crying: 'boyCrying', glad: 'boyGlad', snoring: 'boySnoring' },
    { x: 40, y: -310, life: 'breathe' },
  ),
  speech: picture({ late: 'late', weekend: 'weekend', none: null }, { x: 110, y: 30, life: 'float' }),
});

/**
 * "He'll be late for school. What now?" Tear yesterday's page off the calendar: today is Saturday. The clock can't be
 * turned back: it has its day off.
 */
export class LevelSorn18_20 extends SornLevel.on(scene) {
  openTouch() {
    const { home, saturday, friday, wallClock, dayOff, boy, speech } = this;
    this.decoy(home, () => this.react(boy, 'crying'));
    // Who would turn back the clock wakes it.
    this.decoy(wallClock, 'lift', () => {
      wallClock.runIfIdle(wobble(3));
      this.react(wallClock, 'cross');
      this.showBriefly(dayOff);
    });
    const calendar = [saturday, friday];
    this.touch(calendar, 'move', () => friday.runIfIdle(wobble(1, 3)));
    // A page can be tapped or torn off, and then the finger lifts anywhere.
    this.touch(calendar, 'lift', (touch) => {
      this.right(touch, 2.2);
      friday.run(together(moveBy({ y: -100 }, 0.5), fadeTo(0, 0.3)));
      // The bed is too far away.
      boy.run('glad', bob(2), wait(0.2), 'snoring');
      speech.run('weekend', wait(0.8), 'none');
      wallClock.run(wait(0.8), 'tuckedUp');
    });
  }
}
