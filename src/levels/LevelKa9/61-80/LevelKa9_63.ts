import { area, counter, KaLevel, levelScene, meet, moveBy, picture, wobble } from '#kit';

const scene = levelScene('羊毛剪完了，小羊身上还剩几根毛？', {
  farm: picture('farm', { y: 75 }),
  farmer: picture(
    { proud: 'role', puzzled: 'farmerPuzzled', sorry: 'farmerSorry' },
    { x: 62, y: 212, life: 'breathe' },
  ),
  sheep: picture(
    { snug: 'sheep_1', blushing: 'sheepBlushing', offended: 'sheepOffended', counted: 'sheepCounted' },
    { x: -50, y: -35, springy: false },
  ),
  flank: area({ x: 15, y: -70, width: 160, height: 110 }),
  fleece: picture('sheep_2', { x: 28, y: -55, life: 'breathe' }, { lining: area({ width: 190, height: 140 }) }),
  remark: picture('remark', { x: -105, y: 205, active: false }),
  hairCount: counter(),
});

const HAIRS = 3;

/**
 * "The shearing is done: how many hairs has the sheep left?" Answer 3: one on its head, and two under the shorn fleece
 * that it wears as a blanket. The fleece can be dragged off, at the price of a cross: the sheep blushes, and asks for
 * the number.
 */
export class LevelKa9_63 extends KaLevel.on(scene) {
  openTouch() {
    const { farmer, sheep, flank, fleece, lining, remark, hairCount } = this;
    let uncovered = false;

    this.drag(fleece, {
      drop: (touch) => {
        uncovered = !meet(flank, lining);
        sheep.picture = uncovered ? 'blushing' : 'snug';
        sheep.life = uncovered ? 'shiver' : undefined;
        this.wrong(touch);
        if (uncovered) this.showBriefly(remark);
      },
    });
    this.answer(hairCount, HAIRS, {
      delay: 1.55,
      solved: () => {
        if (!uncovered) fleece.run(moveBy({ x: 50, y: 50 }, 0.5));
        sheep.picture = 'counted';
        farmer.picture = 'sorry';
      },
      missed: () => {
        this.react(sheep, 'offended');
        this.react(farmer, 'puzzled');
        fleece.runIfIdle(wobble(2, 4));
      },
    });
  }
}
