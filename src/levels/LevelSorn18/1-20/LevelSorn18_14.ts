import {
  counter,
  hide,
  hopTo,
  levelScene,
  picture,
  place,
  SornLevel,
  set,
  show,
  together,
  turnBy,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('买了只公鸡，说好每天下3个蛋。一周后一共有几个蛋？', {
  farm: picture('farm', { y: 75 }),
  alarmClock: picture('alarmClock', { active: false }),
  nest: picture('nest', { x: 125, y: -155 }),
  rooster: picture(
    {
      proud: 'icon',
      straining: 'roosterStraining',
      crowing: 'roosterCrowing',
      amazed: 'roosterAmazed',
      alarmed: 'roosterAlarmed',
    },
    { x: -50, y: -15, life: 'breathe' },
  ),
  ringing: picture('ringing', { x: 158, y: -50, active: false }),
  strain: picture('strain', { x: 60, y: 205, active: false }),
  crow: picture({ male: 'crow', alarmed: 'alarmed' }, { x: 48, y: 244, active: false, life: 'float' }),
  input: counter({ unit: '个' }),
});

/** Where the useless nest lands: upside down on the rooster's comb, as a hat. */
const HEAD = { x: -118, y: 152 };
/** Where the rooster's only egg leaves him, and where it lies in the nest. */
const TAIL = { x: 30, y: -70 };
const IN_NEST = { x: 146, y: -86 };
/** Where it lies once the nest is a hat. */
const ON_GROUND = { x: 150, y: -145 };

/**
 * "A rooster was bought to lay three eggs a day. How many after a week?" None: roosters don't lay eggs. All that he can
 * lay is an alarm clock.
 */
export class LevelSorn18_14 extends SornLevel.on(scene) {
  openTouch() {
    const { alarmClock, nest, rooster, ringing, strain, crow, input } = this;
    this.answer(input, 0, {
      delay: 3,
      solved: () => {
        nest.run(set({ z: 1 }), together(hopTo(HEAD, 0.5, { height: 120 }), turnBy(180, 0.5)));
        // No egg, but an alarm clock, which even wakes the rooster.
        rooster.run('crowing', wait(1), 'amazed', wait(1), 'alarmed', wobble(2, 5));
        crow.run(show(), wait(1), hide(), wait(1), 'alarmed', show());
        alarmClock.stopRuns();
        alarmClock.run(place(TAIL), wait(1), show(), hopTo(ON_GROUND, 0.45, { height: 70 }), wait(0.55), wobble(4));
        ringing.run(wait(2), show());
      },
      missed: () => {
        this.react(rooster, 'straining');
        this.showBriefly(strain, 2.4);
        alarmClock.stopRuns();
        alarmClock.position = TAIL;
        this.showBriefly(alarmClock, 2.4);
        alarmClock.run(hopTo(IN_NEST, 0.45, { height: 70 }), wobble(4));
        rooster.runIfIdle(wobble());
      },
    });
  }
}
