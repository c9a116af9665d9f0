import { EarlySorn17Level, levelScene, picture, stir, wobble } from '#kit';

const scene = levelScene('公主被魔法冻住了，谁能帮她解冻？', {
  hall: picture('hall', { y: -40 }),
  puddle: picture('puddle', { x: 70, y: -335, scale: 0 }),
  princess: picture({ frozen: 'girl', thawing: 'girlThawing', free: 'girlFree' }, { x: 70, y: -130, life: 'shiver' }),
  ice: picture('ice', { x: 70, y: -115 }),
  warmth: picture('warmth', { x: 185, y: 150, active: false, life: 'float' }),
  prince: picture(
    { sure: 'prince', frozen: 'princeFrozen', amazed: 'princeAmazed' },
    { x: -165, y: -225, life: 'breathe' },
  ),
  princeSays: picture({ boast: 'boast', cold: 'cold' }, { x: -135, y: 20 }),
  princessSays: picture(
    { nothing: null, noKnocking: 'noKnocking', goOn: 'goOn', again: 'again', thanks: 'thanks' },
    { x: 70, y: 175 },
  ),
});

/** How many strokes melt the ice. */
const STROKES = 13;

/** "A spell has frozen the princess. Who can thaw her?" You can: rub the ice warm. The prince only freezes too. */
export class LevelSorn17_126 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { puddle, princess, ice, warmth, prince, princeSays, princessSays } = this;
    const melt = (share: number, wearsOff = false) => {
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
    this.rub(ice, STROKES, { progress: melt }, () => {
      this.right(princess);
      for (const thing of [ice, warmth, princeSays]) thing.active = false;
      princess.picture = 'free';
      princess.life = 'breathe';
      princessSays.picture = 'thanks';
      prince.picture = 'amazed';
    });
    this.decoy(ice, 'tap', () => this.react(princessSays, 'noKnocking'));
    this.drag(prince, { tap: chillPrince, missed: chillPrince });
  }
}
