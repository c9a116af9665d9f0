import {
  bob,
  counter,
  eased,
  hopBy,
  levelScene,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  set,
  show,
  together,
  turnBy,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('荷叶每天长大一倍，15天盖满池塘，第10天池里有几片荷叶？', {
  pond: picture('pond', { y: 75 }),
  calendar: picture({ firstDay: 'firstDay', tenthDay: 'tenthDay', lastDay: 'lastDay' }, { x: 170, y: 160 }),
  fish: picture({ calm: 'fish', shocked: 'fishShocked' }, { x: 125, y: -75, life: 'float' }),
  stone: picture('stone', { x: -100, y: -62 }),
  leaf: picture({ young: 'leaf', grown: 'leafGrown' }, { x: 30, y: -80, scale: 0.3, life: 'breathe' }),
  frog: picture({ calm: 'icon', dizzy: 'frogDizzy', happy: 'frogHappy' }, { x: -100, y: 10, life: 'breathe' }),
  remark: picture({ none: null, tooHard: 'tooHard', stillOne: 'stillOne' }, { x: -80, y: 135 }),
  dark: picture('dark', { x: 115, y: -35, active: false }),
  leafCount: counter(),
});

const LEAVES = 1;

/**
 * "A lotus leaf doubles in size every day and covers the pond in 15 days. How many leaves are there on day 10?" Answer
 * 1: it only grows.
 */
export class LevelSorn17_209 extends SornLevel.on(scene) {
  openTouch() {
    const { calendar, fish, leaf, frog, remark, dark, leafCount } = this;
    const grow = () => {
      // On the fifteenth day the leaf covers the pond, with all who live there.
      calendar.run('tenthDay', wait(1.4), 'lastDay');
      leaf.run(eased(scaleTo(1, 0.6), 'out'));
      leaf.run(wait(1.4), 'grown', set({ x: 0, y: -65, scale: 0.25 }), eased(scaleTo(1, 0.5), 'out'));
      fish.run('shocked', hopBy({ x: 35 }, 0.5, { height: 70 }), wait(0.9), moveTo({ x: 95, y: -112 }, 0.4));
      frog.run('happy', bob());
      remark.run('stillOne', wait(1.4), 'none');
      dark.run(wait(1.4), show());
    };
    const reel = () => {
      this.react(frog, 'dizzy');
      this.react(remark, 'tooHard');
      frog.run(together(bob(1, 70), turnBy(360, 0.3)));
    };

    this.touch(frog, { silent: true }, () => frog.runIfIdle(bob(1)));
    // A touched leaf stretches: it would rather grow.
    this.touch(leaf, { on: 'lift', silent: true }, () =>
      leaf.runIfIdle(scaleTo(0.5, 0.2), wait(0.3), scaleTo(0.3, 0.2)),
    );
    this.touch([fish, calendar], { on: 'lift', silent: true }, (_touch, thing) => thing.runIfIdle(wobble(2, 5)));
    this.answer(leafCount, LEAVES, { delay: 2.7, solved: grow, missed: reel });
  }
}
