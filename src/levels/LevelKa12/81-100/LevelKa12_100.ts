import { area, levelScene, meetAlone, moveBy, picture, stir, WriteLevel } from '#kit';

const scene = levelScene('小猫躲在箱子后面出不来，怎么办？', {
  bedroom: picture('bedroom', { y: -40 }),
  firstBox: picture('coffin_1', { x: -125, y: 70 }),
  firstHouse: picture('house_1', { x: 90, y: 35 }),
  teddies: picture('hug', { x: 90, y: 40, active: false }),
  kitten: picture('boy', { x: -115, y: -190, active: false, life: 'breathe' }),
  tail: picture('tail', { x: -206, y: -170, life: 'sway' }),
  secondBox: picture('coffin_2', { x: -100, y: -170 }),
  secondHouse: picture('house_2', { x: 105, y: -205 }),
  mew: picture({ calling: 'mew', blocked: 'blocked' }, { x: -20, y: 220, life: 'float' }),
  tractor: picture('axe', { x: 165, y: -362 }, { bonnet: area({ y: 10, width: 120, height: 90 }) }),
});

/**
 * "The kitten can't come out from behind the box. What now?" Knock down the house of blocks beside that box with the toy
 * tractor: it keeps the box from sliding away. Two teddies live in the other house.
 */
export class LevelKa12_100 extends WriteLevel.on(scene) {
  openTouch() {
    const { firstBox, firstHouse, teddies, kitten, tail, secondBox, secondHouse, mew, tractor, bonnet } = this;

    const complain = () => this.react(mew, 'blocked');
    for (const thing of [firstBox, firstHouse, secondHouse, secondBox]) {
      stir(thing);
      this.clickTarget({ elementNode: thing, endType: 'none', startCallback: complain });
      if (thing !== secondBox) this.clickError({ elementNode: thing });
    }
    this.clickTarget({
      elementNode: tractor,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      // No drop counts as right: the tractor always goes home.
      crashResultFun: () => {
        if (!teddies.active && meetAlone(bonnet, teddies)) teddies.active = true;
        else if (meetAlone(bonnet, secondHouse)) {
          this.win(1.5);
          secondHouse.active = false;
          mew.active = false;
          tail.active = false;
          secondBox.run(
            () => {
              kitten.active = true;
            },
            moveBy({ x: 150 }, 0.5),
            () => this.showTick(kitten),
          );
        }
        return false;
      },
    });
  }
}
