import { bob, counter, eased, levelScene, moveTo, picture, SornLevel, scaleTo, spinAway, wait, wobble } from '#kit';

const scene = levelScene('10斤面粉加3斤水，揉在一起是几团面？', {
  kitchen: picture('kitchen', { y: 75 }),
  cook: picture(
    { ready: 'cook', sneezing: 'cookSneezing', overrun: 'cookOverrun', riding: 'cookRiding' },
    { y: 90, life: 'breathe' },
  ),
  table: picture('table', { y: -138 }),
  flour: picture('icon', { x: -160, y: 15 }),
  water: picture('water', { x: 165, y: 0 }),
  basin: picture('basin', { y: -40 }),
  dough: picture('dough', { y: -42, anchorY: 0, scale: 0, life: 'breathe' }),
  thirteen: picture('thirteen', { y: 45, active: false, life: 'hop' }),
  stuckAgain: picture('stuckAgain', { x: 130, y: 250, active: false }),
  flourCloud: picture('flourCloud', { x: -125, y: 150, active: false, life: 'shiver' }),
  atishoo: picture('atishoo', { x: 155, y: 215, active: false }),
  justMe: picture('justMe', { x: 150, y: 165, active: false }),
  risen: picture('risen', { x: 150, y: 185, active: false }),
  lumpCount: counter(),
});

const LUMPS = 1;
/** The jin of flour and water together: what a hasty player answers. */
const JIN = 13;
const RIDES_AT = 226;
/** The seconds after which the small lumps of the ending have become one. */
const TOGETHER = 1.4;

/** "Ten jin of flour and three of water are kneaded together. How many lumps of dough?" Answer 1, a very large one. */
export class LevelSorn17_251 extends SornLevel.on(scene) {
  openTouch() {
    const { cook, flour, water, dough, basin, thirteen, stuckAgain, flourCloud, atishoo, justMe, risen, lumpCount } =
      this;
    const sneeze = () => {
      this.react(cook, 'sneezing');
      this.showBriefly(flourCloud);
      this.showBriefly(atishoo);
    };
    // She kneads only when the number is there, but the flour makes her sneeze.
    this.drag([flour, water], {
      tap: 'nothing',
      miss: 'home',
      missed: (_touch, thing) => {
        if (thing === flour) sneeze();
        else basin.runIfIdle(wobble(2, 6));
      },
    });
    this.answer(lumpCount, LUMPS, {
      delay: 3.8,
      solved: () => {
        for (const ingredient of [flour, water]) ingredient.run(spinAway(basin.position, 0.4, { degrees: 180 }));
        // At first there are thirteen lumps, but they stick together.
        this.after(0.4, () => {
          thirteen.active = true;
          cook.picture = 'overrun';
        });
        // The dough swells out of the basin, and lifts the cook.
        dough.run(wait(TOGETHER), eased(scaleTo(1, 0.6), 'out'), () => {
          justMe.active = true;
          // It isn't done yet: dough rises.
          this.after(0.9, () => {
            justMe.active = false;
            risen.active = true;
            dough.run(scaleTo({ x: 1.32, y: 1.08 }, 0.2));
            cook.run(moveTo({ y: RIDES_AT }, 0.2), bob(2, 8));
          });
        });
        cook.run(wait(TOGETHER), () => {
          thirteen.active = false;
          cook.picture = 'riding';
          cook.z = 1;
          cook.run(moveTo({ y: RIDES_AT }, 0.6));
        });
      },
      missed: () => {
        flour.run(bob());
        if (Number(lumpCount.value) !== JIN) return sneeze();
        this.react(cook, 'overrun');
        this.showBriefly(thirteen);
        this.showBriefly(stuckAgain);
      },
    });
  }
}
