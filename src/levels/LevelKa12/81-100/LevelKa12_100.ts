import { area, levelScene, meetAlone, moveBy, picture, stir, WriteLevel } from '#kit';

const scene = levelScene('小猫躲在箱子后面出不来，怎么办？', {
  bedroom: picture('bedroom', { y: -40 }),
  firstChest: picture('coffin_1', { x: 125, y: 55 }),
  firstHouse: picture('house_1', { x: 125, y: -60 }),
  teddies: picture('hug', { x: 125, y: 10, active: false }),
  kitten: picture('boy', { x: -120, y: -150, active: false, life: 'breathe' }),
  tail: picture('tail', { x: -210, y: -120, life: 'sway' }),
  secondChest: picture('coffin_2', { x: -120, y: -150 }),
  secondHouse: picture('house_2', { x: -120, y: -265 }),
  mew: picture({ calling: 'mew', blocked: 'blocked' }, { x: -20, y: 190, life: 'float' }),
  axe: picture('axe', { x: 165, y: -345 }, { blade: area({ y: 35, width: 110, height: 80 }) }),
});

/**
 * "The kitten can't come out from behind the toy chest. What now?" Knock down the house of blocks in front of that chest with
 * the toy axe. Two teddies live in the other house.
 */
export class LevelKa12_100 extends WriteLevel.on(scene) {
  openTouch() {
    const { firstChest, firstHouse, teddies, kitten, tail, secondChest, secondHouse, mew, axe, blade } = this;

    const complain = () => this.react(mew, 'blocked');
    for (const thing of [firstChest, firstHouse, secondHouse, secondChest]) {
      stir(thing);
      this.clickTarget({ elementNode: thing, endType: 'none', startCallback: complain });
      if (thing !== secondChest) this.clickError({ elementNode: thing });
    }
    this.clickTarget({
      elementNode: axe,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      // No drop counts as right: the axe always goes home.
      crashResultFun: () => {
        if (!teddies.active && meetAlone(blade, teddies)) teddies.active = true;
        else if (meetAlone(blade, secondHouse)) {
          this.win(1.5);
          secondHouse.active = false;
          mew.active = false;
          tail.active = false;
          secondChest.run(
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
