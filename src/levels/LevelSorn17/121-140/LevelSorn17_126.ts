import { EarlySorn17Level, hide, levelScene, picture, pulse, set, stir, wait, wobble } from '#kit';

/** The prince, as far as his ice cream: the edge of the ice beside it can be rubbed. */
const PRINCE = [
  [-116, 216],
  [94, 216],
  [94, -216],
  [-116, -216],
] as const;

const scene = levelScene('公主被魔法冻住了，谁能帮她解冻？', {
  cave: picture('cave', { y: -40 }),
  puddle: picture('puddle', { x: 80, y: -335, scale: 0 }),
  princess: picture(
    { frozen: 'girl', thawing: 'girlThawing', free: 'girlFree', eating: 'girlEating' },
    { x: 100, y: -130, life: 'shiver' },
  ),
  ice: picture('ice', { x: 100, y: -115 }),
  warmth: picture('warmth', { x: 185, y: 150, active: false, life: 'float' }),
  prince: picture(
    { sure: 'prince', frozen: 'princeFrozen', amazed: 'princeAmazed' },
    { x: -139, y: -205, life: 'breathe', outline: PRINCE, exact: true },
  ),
  princeSays: picture({ boast: 'boast', cold: 'cold' }, { x: -125, y: 70 }),
  princessSays: picture(
    { nothing: null, stillHand: 'stillHand', goOn: 'goOn', again: 'again', thanks: 'thanks', mine: 'mine' },
    { x: 90, y: 175 },
  ),
});

/** How many strokes melt the ice. */
const STROKES = 13;

/**
 * "A spell has frozen the princess. Who can thaw her?" You can: rub the ice. The prince only freezes too, and loses his
 * ice cream.
 */
export class LevelSorn17_126 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { puddle, princess, ice, warmth, prince, princeSays, princessSays } = this;
    const melt = (share: number, wearsOff = false) => {
      ice.opacity = 255 - 170 * share;
      puddle.scale = share;
      warmth.active = share > 0;
      princess.picture = share > 0 ? 'thawing' : 'frozen';
      this.react(princessSays, wearsOff ? 'again' : 'goOn');
    };
    const chillPrince = () => {
      prince.runIfIdle(wobble(5, 4));
      this.react(prince, 'frozen');
      this.react(princeSays, 'cold');
    };

    stir(ice, 6);
    this.rub(ice, STROKES, { progress: melt }, () => {
      this.right(princess, 3);
      for (const thing of [warmth, princeSays]) thing.active = false;
      princess.run('free', set({ life: 'breathe' }), wait(1.2), 'eating', set({ x: 90 }));
      princessSays.run('thanks', wait(1.2), 'mine');
      prince.run('amazed', wait(1.2), 'frozen', set({ x: -100, life: 'shiver' }));
      ice.run(hide(), wait(1.2), set({ active: true, x: -136, y: -205, scaleX: 0.76, opacity: 255, z: 1 }), pulse());
    });
    this.decoy(ice, 'tap', () => this.react(princessSays, 'stillHand'));
    this.drag(prince, { tap: chillPrince, missed: chillPrince });
  }
}
