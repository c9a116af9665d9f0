import { area, bob, EarlySorn17Level, eased, levelScene, picture, scaleTo, show, stir, wait, wobble } from '#kit';

const scene = levelScene('怎样把灯神请出来？', {
  cave: picture('cave', { y: -40 }),
  bat: picture('bat', { x: 175, y: 285, life: 'float' }),
  curryPot: picture({ full: 'curryPot', pouring: 'curryPours' }, { x: 82, y: -84 }),
  genie: picture('man', { x: 44, y: -342, anchorY: 0, active: false, scale: 0.2, life: 'float' }),
  wisp: picture('wisp', { x: -38, y: -325, scale: 0, life: 'flicker' }),
  lamp: picture(
    { tarnished: 'lampTarnished', gold: 'light' },
    { x: 66, y: -378, scale: 0.72 },
    { dust: picture('dust', { x: 20, y: -8 }) },
  ),
  monkey: picture(
    {
      wondering: 'monkey',
      startled: 'monkeyStartled',
      fed: 'monkeyFed',
      amazed: 'monkeyAmazed',
      hired: 'monkeyHired',
    },
    { x: -152, y: -292, life: 'breathe' },
  ),
  lampArea: area({ x: 66, y: -378, width: 225, height: 125 }),
  curry: picture('curry', { x: -152, y: -105, active: false }),
  fromTheLamp: picture(
    { none: null, snore: 'snore', smell: 'smell', refusal: 'refusal', plea: 'plea' },
    { x: 100, y: -265 },
  ),
  wish: picture('wish', { x: -110, y: 60, active: false }),
});

const STROKES = 13;
/** How large the genie is drawn. */
const GENIE = 0.9;
/** The share of the strokes from which the old lamp shines. */
const SHINES = 0.4;

/**
 * "How do you get the genie out?" The splendid lamp on the slab holds curry. The old one on the floor is his: rub it to
 * and fro. Knocking only makes him say that nobody is at home. He comes straight from his bath, and it is he who has a
 * wish.
 */
export class LevelSorn17_95 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { bat, curryPot, genie, wisp, lamp, dust, fromTheLamp, monkey, lampArea, curry, wish } = this;
    /** The genie says something, and then falls asleep again. */
    const say = (words: 'smell' | 'refusal' | 'plea', later = 0) =>
      fromTheLamp.runAs('talk', 'none', wait(later), words, wait(2), 'snore');
    const polish = (share: number, wearsOff = false) => {
      wisp.scale = share;
      if (wearsOff) {
        say('plea');
        return;
      }
      fromTheLamp.runAs('talk', 'none');
      if (share >= SHINES) lamp.picture = 'gold';
      dust.opacity = Math.min(dust.opacity, 255 * (1 - share));
      lamp.runIfIdle(wobble(1, 3));
    };

    this.touch([monkey, bat], { on: 'press', silent: true }, (_touch, thing) => {
      thing.runIfIdle(wobble());
      this.react(monkey, 'startled');
    });
    // Whatever is done to the splendid lamp pours a plate of curry, which wakes the genie in the other.
    stir(curryPot);
    this.touch(curryPot, { on: 'lift', silent: true }, () => {
      this.react(curryPot, 'pouring', 1.2);
      this.react(monkey, 'fed', 2.5);
      this.showBriefly(curry, 2.5);
      say('smell', 0.8);
    });
    this.decoy(lampArea, 'tap', () => {
      lamp.run(bob(2, 16));
      this.react(monkey, 'startled');
      say('refusal');
    });
    this.rub(lampArea, STROKES, { progress: polish }, () => {
      this.right(lamp, 2);
      wisp.active = curryPot.active = false;
      genie.run(show(), eased(scaleTo(GENIE, 0.35), 'out'));
      wish.run(wait(0.35), show());
      monkey.run('amazed', wait(0.35), 'hired', wobble());
    });
  }
}
