import { bob, counter, eased, levelScene, moveTo, picture, SornLevel, scaleTo, spinAway, wait } from '#kit';

const scene = levelScene('10斤面粉加3斤水，揉在一起是几团面？', {
  kitchen: picture('kitchen', { y: 75 }),
  cook: picture({ ready: 'cook', sneezing: 'cookSneezing', cheering: 'cookCheering' }, { y: 90, life: 'breathe' }),
  table: picture('table', { y: -138 }),
  flour: picture('icon', { x: -160, y: 15 }),
  water: picture('water', { x: 165, y: 0 }),
  dough: picture('dough', { y: -62, anchorY: 0, scale: 0, life: 'breathe' }),
  basin: picture('basin', { y: -40 }),
  flourCloud: picture('flourCloud', { x: -125, y: 150, active: false, life: 'shiver' }),
  atishoo: picture('atishoo', { x: 155, y: 215, active: false }),
  justMe: picture('justMe', { x: 118, y: 190, active: false }),
  lumpCount: counter(),
});

const LUMPS = 1;

/** "Ten jin of flour and three of water are kneaded together. How many lumps of dough?" Answer 1, a large one. */
export class LevelSorn17_251 extends SornLevel.on(scene) {
  openTouch() {
    const { cook, flour, water, dough, basin, flourCloud, atishoo, justMe, lumpCount } = this;
    this.answer(lumpCount, LUMPS, {
      solved: () => {
        cook.picture = 'cheering';
        for (const ingredient of [flour, water]) ingredient.run(spinAway(basin.position, 0.4, { degrees: 180 }));
        // The dough needs half the table: the cook makes room.
        cook.run(moveTo({ x: -125 }, 0.3));
        for (const thing of [dough, basin]) thing.run(moveTo({ x: 75 }, 0.3));
        dough.run(wait(0.3), eased(scaleTo(1, 0.4), 'out'), () => {
          justMe.active = true;
        });
      },
      missed: () => {
        flour.run(bob());
        this.react(cook, 'sneezing');
        this.showBriefly(flourCloud);
        this.showBriefly(atishoo);
      },
    });
  }
}
