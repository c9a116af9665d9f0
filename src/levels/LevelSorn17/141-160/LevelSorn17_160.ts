import {
  bob,
  counter,
  EarlySorn17Level,
  engine,
  hide,
  hopTo,
  label,
  levelScene,
  moveTo,
  picture,
  place,
  pulse,
  scaleTo,
  set,
  show,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('小熊刚睡醒，告诉它现在几月了', {
  cave: picture('cave', { y: 60 }),
  calendar: picture(
    'icon',
    { x: 135, y: 110, rotation: 4, life: 'breathe' },
    {
      page: label('', { y: -28, fontSize: 76 }),
      sleepingFace: picture('sleepingFace', { y: 27, active: false }),
      cobweb: picture('cobweb', { x: 72, y: -88 }),
    },
  ),
  alarmClock: picture('alarmClock', { x: 110, y: -175, active: false }),
  pillow: picture('pillow', { x: 110, y: -175 }),
  bear: picture(
    { yawning: 'bear', puzzled: 'bearPuzzled', asleep: 'bearAsleep', alarmed: 'bearAlarmed' },
    { x: -110, y: -45, life: 'breathe' },
  ),
  snore: picture('snore', { x: -10, y: 110, active: false, life: 'float' }),
  remark: picture(
    {
      howLong: 'howLong',
      oldPage: 'oldPage',
      doubt: 'doubt',
      stillEarly: 'stillEarly',
      alarm: 'alarm',
      whoWakes: 'whoWakes',
      hush: 'hush',
    },
    { x: -95, y: 215, life: 'float' },
  ),
  month: counter(),
});

/** The month in which bears wake up. */
const SPRING = 3;
/** How many months ago the bear last tore a page off its calendar. */
const MONTHS_ASLEEP = 5;
/** Where the calendar lies down. */
const ON_PILLOW = { x: 96, y: -90 };

/**
 * "The bear has just woken up. Tell it what month it is." Answer with the real month: its calendar has slept too, like
 * the alarm clock under the pillow, and goes back to sleep when it was to wake the bear in time.
 */
export class LevelSorn17_160 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { alarmClock, pillow, calendar, page, sleepingFace, cobweb, bear, snore, remark, month } = this;
    const thisMonth = engine.date().getMonth() + 1;
    const oldMonth = ((thisMonth + 11 - MONTHS_ASLEEP) % 12) + 1;
    page.text = `${oldMonth}月`;
    this.touch(calendar, { on: 'press', silent: true }, () => {
      calendar.runIfIdle(wobble(2, 3));
      remark.picture = 'oldPage';
    });
    this.touch(bear, { on: 'press', silent: true }, () => {
      this.react(bear, 'asleep', 1.5);
      this.showBriefly(snore, 1.5);
    });
    const peek = () => {
      alarmClock.active = true;
      remark.picture = 'hush';
    };
    this.drag(pillow, {
      miss: 'home',
      picked: peek,
      tap: () => {
        peek();
        pillow.runIfIdle(hopTo(pillow.startPos, 0.9, { height: 110 }));
      },
    });
    this.answer(month, thisMonth, {
      delay: 3,
      solved: () => {
        page.text = `${thisMonth}月`;
        cobweb.active = false;
        calendar.run(pulse());
        // The calendar was to wake the bear, and lies down itself.
        const lieDown = together(moveTo(ON_PILLOW, 0.5), turnTo(64, 0.5), scaleTo(0.86, 0.5));
        calendar.run(wait(1), set({ z: 1 }), lieDown);
        page.run(wait(1), hide());
        sleepingFace.run(wait(1), show());
        snore.run(show(), wait(1), place({ x: 110, y: 70 }));
        bear.run('asleep', wait(1.8), 'alarmed', bob(1, 20));
        remark.run('stillEarly', wait(1.8), 'whoWakes');
      },
      missed: () => {
        this.react(bear, 'puzzled');
        bear.run(wobble(2, 5));
        const told = Number(month.value);
        remark.picture = told === oldMonth ? 'oldPage' : told === SPRING ? 'alarm' : 'doubt';
      },
    });
  }
}
