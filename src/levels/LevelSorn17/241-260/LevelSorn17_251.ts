import {
  bob,
  counter,
  eased,
  hide,
  levelScene,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  set,
  show,
  spinAway,
  wait,
  wobble,
} from '#kit';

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
  remark: picture({ none: null, justMe: 'justMe', risen: 'risen' }, { x: 150, y: 185 }),
  lumpCount: counter(),
});

const LUMPS = 1;
/** The jin of flour and water together: what a hasty player answers. */
const JIN = 13;

/** "Ten jin of flour and three of water are kneaded together. How many lumps of dough?" Answer 1, a very large one. */
export class LevelSorn17_251 extends SornLevel.on(scene) {
  openTouch() {
    const { cook, flour, water, dough, basin, thirteen, stuckAgain, flourCloud, atishoo, remark, lumpCount } = this;
    const sneeze = () => {
      this.react(cook, 'sneezing');
      this.showBriefly(flourCloud);
      this.showBriefly(atishoo);
    };
    // She kneads only when the number is there, but the flour makes her sneeze.
    this.touch(cook, { silent: true }, sneeze);
    this.drag(flour, { tap: 'nothing', miss: 'home', missed: sneeze });
    this.drag(water, { tap: 'nothing', miss: 'home', missed: () => basin.runIfIdle(wobble(2, 6)) });
    this.answer(lumpCount, LUMPS, {
      delay: 3.5,
      solved: () => {
        for (const ingredient of [flour, water]) ingredient.run(spinAway(basin.position, 0.4, { degrees: 180 }));
        // At first there are thirteen lumps, but they stick together.
        thirteen.run(wait(0.4), show(), wait(1), hide());
        // The dough swells out of the basin, lifts the cook, and rises once more.
        dough.run(wait(1.4), eased(scaleTo(1, 0.6), 'out'), wait(0.7), scaleTo({ x: 1.32, y: 1.08 }, 0.2));
        cook.run(wait(0.4), 'overrun', wait(1), 'riding', set({ z: 1 }), moveTo({ y: 226 }, 0.6), wait(0.9), bob(2, 8));
        remark.run(wait(2), 'justMe', wait(0.7), set({ x: 163, y: 205 }), 'risen');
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
