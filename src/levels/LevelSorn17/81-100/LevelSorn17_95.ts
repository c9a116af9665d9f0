import { area, bob, EarlySorn17Level, eased, levelScene, picture, scaleTo, stir, wobble } from '#kit';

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
  snore: picture('snore', { x: -12, y: -290, active: false, life: 'float' }),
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
  lampArea: area({ x: 70, y: -378, width: 280, height: 160 }),
  curry: picture('curry', { x: -152, y: -105, active: false }),
  smell: picture('smell', { x: 110, y: -262, active: false }),
  refusal: picture('refusal', { x: 100, y: -280, active: false }),
  plea: picture('plea', { x: 100, y: -262, active: false }),
  wish: picture('wish', { x: -110, y: 60, active: false }),
});

const STROKES = 6;
/** The share of the strokes from which the genie notices that the rubbing has stopped. */
const ROUSED = 0.2;
/** The seconds for which the genie begs a player who has stopped to go on. */
const PLEA_SECONDS = 2;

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
    const { bat, curryPot, genie, wisp, lamp, dust, snore, monkey, lampArea, curry, smell, refusal, plea, wish } = this;
    const polish = (share: number, wearsOff = false) => {
      wisp.scale = share;
      if (wearsOff) {
        if (share >= ROUSED) this.showBriefly(plea, PLEA_SECONDS);
        snore.active = share === 0;
        return;
      }
      if (share >= SHINES) lamp.picture = 'gold';
      smell.active = false;
      dust.opacity = Math.min(dust.opacity, 255 * (1 - share));
      snore.active = false;
      refusal.active = false;
      plea.active = false;
      lamp.runIfIdle(wobble(1, 3));
    };

    this.touch([monkey, bat], { on: 'press', silent: true }, (_touch, thing) => {
      thing.runIfIdle(wobble());
      this.react(monkey, 'startled');
    });
    // Whatever is done to the splendid lamp pours a plate of curry, which wakes the genie in the other.
    const serve = () => {
      this.react(curryPot, 'pouring', 1.2);
      this.react(monkey, 'fed', 2.5);
      this.showBriefly(curry, 2.5);
      refusal.active = false;
      this.after(0.8, () => this.showBriefly(smell, 2.5));
      this.after(3.4, () => {
        snore.active = !this.gameOver && wisp.scale === 0;
      });
    };
    stir(curryPot);
    this.touch(curryPot, { on: 'lift', silent: true }, serve);
    this.decoy(lampArea, 'tap', () => {
      smell.active = false;
      lamp.run(bob(2, 16));
      plea.active = false;
      this.showBriefly(refusal);
      this.react(monkey, 'startled');
    });
    this.rub(lampArea, STROKES, { axis: 'both', progress: polish }, () => {
      wisp.active = false;
      genie.active = true;
      curryPot.active = false;
      curry.active = false;
      genie.run(eased(scaleTo(GENIE, 0.35), 'out'), () => {
        wish.active = true;
        monkey.picture = 'hired';
        monkey.run(wobble());
      });
      monkey.picture = 'amazed';
      this.right(lamp, 2);
    });
  }
}
