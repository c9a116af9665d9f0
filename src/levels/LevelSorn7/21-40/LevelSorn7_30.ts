import { area, bob, hide, hopTo, levelScene, type Motion, meet, picture, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('把没用的东西全部扔进垃圾桶', {
  room: picture('room', { y: -40 }),
  doorway: picture('doorBG', { x: -150, y: -35 }),
  door: picture('door', { x: -150, y: -35 }),
  woman: picture({ tidying: 'girl', cross: 'womanCross', happy: 'womanHappy' }, { x: 5, y: -70, life: 'breathe' }),
  order: picture('order', { x: 70, y: 175, life: 'float' }),
  leftOut: picture('leftOut', { x: 147, y: -110, active: false }),
  // Smaller than it looks: the fish bone beside it and what is dropped on the door don't reach it.
  bin: picture('trash', { x: -150, y: -315 }, { opening: area({ y: -5, width: 120, height: 130 }) }),
  fishBone: picture('bone', { x: 20, y: -320 }),
  can: picture('cans', { x: 130, y: -375 }),
  money: picture('money', { x: 0, y: -400 }),
  standee: picture('boy', { x: 150, y: -90 }),
});

/**
 * "Throw everything useless into the bin." The fish bone, the can, and the friend who sweeps so busily: he is made of
 * cardboard. The real one waits with a birthday cake behind the door, which opens in the end, or at a shake. The
 * cardboard one is sure to get a piece.
 */
export class LevelSorn7_30 extends WriteLevel.on(scene) {
  openTouch() {
    const { doorway, door, woman, order, leftOut, bin, opening, fishBone, can, money, standee } = this;
    this.setAccelerometerEnabled(true);
    this.clickTarget({ elementNode: money, limitedRange: 'default' });
    for (const thing of [doorway, woman, bin])
      this.clickError({
        elementNode: thing,
        wrongCallback: () => {
          this.react(woman, 'cross');
          order.runIfIdle(wobble());
        },
      });

    const rubbish = new Set([fishBone, can, standee]);
    const throwAway = (thing: typeof fishBone | typeof can | typeof standee) => {
      thing.isNotMove = true;
      rubbish.delete(thing);
      this.absorbAction({ elementNode: thing, movePos: bin });
      if (rubbish.size > 0) return;
      this.right(bin, 2.6);
      order.active = false;
      woman.picture = 'happy';
      door.run(wait(0.4), hide());
      bin.run(wait(0.8), hopTo({ x: 138, y: -330 }, 0.4, { height: 60 }), wobble(1));
      leftOut.run(wait(1.4), show(), bob(1));
    };
    for (const thing of rubbish)
      this.clickTarget({
        elementNode: thing,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meet(thing, opening),
        endCallback: () => throwAway(thing),
      });
  }

  override onAccelerometerChange(accEvent: Motion) {
    this.onShake({
      accEvent,
      winCallback: () => {
        this.door.active = false;
      },
    });
  }
}
