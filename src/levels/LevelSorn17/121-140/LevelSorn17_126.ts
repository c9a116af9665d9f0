import { EarlySorn17Level, levelScene, picture, pulse, stir, wobble } from '#kit';

const scene = levelScene('公主被魔法冻住了，谁能帮她解冻？', {
  cave: picture('cave', { y: -40 }),
  puddle: picture('puddle', { x: 70, y: -335, scale: 0 }),
  princess: picture(
    { frozen: 'girl', thawing: 'girlThawing', free: 'girlFree', eating: 'girlEating' },
    { x: 70, y: -130, life: 'shiver' },
  ),
  ice: picture('ice', { x: 70, y: -115 }),
  warmth: picture('warmth', { x: 185, y: 150, active: false, life: 'float' }),
  prince: picture(
    { sure: 'prince', frozen: 'princeFrozen', amazed: 'princeAmazed' },
    { x: -139, y: -205, life: 'breathe' },
  ),
  princeSays: picture({ boast: 'boast', cold: 'cold' }, { x: -125, y: 70 }),
  princessSays: picture(
    { nothing: null, noKnocking: 'noKnocking', goOn: 'goOn', again: 'again', thanks: 'thanks', mine: 'mine' },
    { x: 70, y: 175 },
  ),
});

/** How many strokes melt the ice, or how many seconds under a warm finger. */
const STROKES = 8;
const SECONDS = 3;

/**
 * "A spell has frozen the princess. Who can thaw her?" You can: rub the ice, or keep a warm finger on it. The prince
 * only freezes too, and loses his ice cream.
 */
export class LevelSorn17_126 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { puddle, princess, ice, warmth, prince, princeSays, princessSays } = this;
    const shares = { rubbed: 0, held: 0 };
    const melt = (how: Partial<typeof shares>, wearsOff = false) => {
      if (!ice.active) return;
      Object.assign(shares, how);
      const share = Math.max(shares.rubbed, shares.held);
      ice.opacity = 255 - 170 * share;
      puddle.scale = share;
      warmth.active = share > 0;
      princess.picture = share > 0 ? 'thawing' : 'frozen';
      if (!wearsOff) princessSays.picture = 'goOn';
      else if (princessSays.picture === 'goOn') princessSays.picture = 'again';
    };
    const chillPrince = () => {
      prince.runIfIdle(wobble(5, 4));
      this.react(prince, 'frozen');
      this.react(princeSays, 'cold');
    };

    stir(ice, 6);
    const free = () => {
      this.right(princess, 3);
      this.after(1.2, () => {
        prince.picture = 'frozen';
        prince.life = 'shiver';
        ice.position = { x: -112, y: -190 };
        ice.scale = 0.94;
        ice.opacity = 255;
        ice.z = 1;
        ice.active = true;
        ice.run(pulse());
        princess.picture = 'eating';
        princessSays.picture = 'mine';
      });
      for (const thing of [ice, warmth, princeSays]) thing.active = false;
      princess.picture = 'free';
      princess.life = 'breathe';
      princessSays.picture = 'thanks';
      prince.picture = 'amazed';
    };
    this.rub(ice, STROKES, { progress: (rubbed, wearsOff) => melt({ rubbed }, wearsOff) }, free);
    this.hold(ice, SECONDS, { progress: (held) => melt({ held }, held === 0) }, free);
    this.decoy(ice, 'tap', () => this.react(princessSays, 'noKnocking'));
    this.drag(prince, { tap: chillPrince, missed: chillPrince });
  }
}
