import { area, bob, EarlySorn17Level, eased, levelScene, picture, scaleTo, wobble } from '#kit';

const scene = levelScene('怎样把灯神请出来？', {
  cave: picture('cave', { y: -40 }),
  bat: picture('bat', { x: 175, y: 285, life: 'float' }),
  genie: picture('man', { x: 48, y: -112, anchorY: 0, active: false, scale: 0.2, life: 'float' }),
  wisp: picture('wisp', { x: -72, y: -85, scale: 0, life: 'flicker' }),
  lamp: picture('light', { x: 66, y: -175 }, { dust: picture('dust', { x: 20, y: -8 }) }),
  snore: picture('snore', { x: -40, y: -45, life: 'float' }),
  monkey: picture(
    { wondering: 'monkey', startled: 'monkeyStartled', amazed: 'monkeyAmazed', hired: 'monkeyHired' },
    { x: -152, y: -292, life: 'breathe' },
  ),
  lampArea: area({ x: 75, y: -175, width: 350, height: 220 }),
  refusal: picture('refusal', { x: 60, y: 15, active: false }),
  plea: picture('plea', { x: 60, y: 30, active: false }),
  wish: picture('wish', { x: -135, y: 290, active: false }),
});

const STROKES = 6;
/** The share of the strokes from which the genie notices that the rubbing has stopped. */
const ROUSED = 0.2;
/** The seconds for which the genie begs a player who has stopped to go on. */
const PLEA_SECONDS = 2;

/** "How do you get the genie out?" Rub the lamp to and fro: knocking only makes him say that nobody is at
 * home. He comes straight from his bath, and it is he who has a wish. */
export class LevelSorn17_95 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { bat, genie, wisp, lamp, dust, snore, monkey, lampArea, refusal, plea, wish } = this;
    const polish = (share: number, wearsOff = false) => {
      wisp.scale = share;
      if (wearsOff) {
        if (share >= ROUSED) this.showBriefly(plea, PLEA_SECONDS);
        snore.active = share === 0;
        return;
      }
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
    this.decoy(lampArea, 'tap', () => {
      lamp.run(bob(2, 16));
      plea.active = false;
      this.showBriefly(refusal);
      this.react(monkey, 'startled');
    });
    this.rub(lampArea, STROKES, { axis: 'both', progress: polish }, () => {
      wisp.active = false;
      genie.active = true;
      genie.run(eased(scaleTo(1, 0.35), 'out'), () => {
        wish.active = true;
        monkey.picture = 'hired';
        monkey.run(wobble());
      });
      monkey.picture = 'amazed';
      this.right(lamp, 2);
    });
  }
}
