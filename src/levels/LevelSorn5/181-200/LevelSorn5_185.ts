import { bob, levelScene, meet, middleOf, moveBy, moveTo, type Node, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('客人非要住701，怎么安排？', {
  corridor: picture('corridor', { y: -40 }),
  takenRoom: picture('doorBG', { x: -145, y: -20 }),
  bear: picture('bear', { x: -145, y: -55, life: 'breathe' }),
  takenDoor: picture({ shut: 'door1', open: 'door2' }, { x: -145, y: -20, springy: false }),
  freeRoom: picture('doorBG', { x: 145, y: -20 }),
  freeDoor: picture('door1', { x: 145, y: -20 }),
  taken: picture('sign1', { x: -145, y: 50 }),
  free: picture('sign2', { x: 145, y: 50 }),
  spareKey: picture('key', { y: 110 }),
  clock: picture('clock', { y: 110 }),
  snores: picture('snores', { x: -145, y: -60, active: false, life: 'float' }),
  man: picture({ stubborn: 'man', happy: 'manHappy' }, { x: 150, y: -290, life: 'breathe' }),
  refusal: picture('refusal', { x: 55, y: -120, active: false }),
  plate701: picture('num701', { x: -145, y: 200, life: 'sway' }),
  plate702: picture('num702', { x: 145, y: 200, life: 'sway' }),
});

/**
 * "The guest insists on room 701. Where do you put him?" Swap the two number plates: 701 is taken, 702 is free. Five quick
 * taps on the clock bring down a key, which only shows who sleeps in the taken room.
 */
export class LevelSorn5_185 extends WriteLevel.on(scene) {
  openTouch() {
    const { takenDoor, freeDoor, taken, spareKey, clock, snores, man, refusal, plate701, plate702 } = this;
    const swap = (plate: Node, other: Node) => {
      for (const one of [plate, other]) one.stopRuns();
      plate.run(moveTo(other.startPos, 0.4));
      other.run(moveTo(plate.startPos, 0.4));
      this.right(plate701);
      man.picture = 'happy';
      man.run(bob(3));
    };
    const wireKey = () =>
      this.clickTarget({
        elementNode: spareKey,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meet(spareKey, takenDoor),
        endCallback: () => {
          spareKey.active = false;
          taken.active = false;
          takenDoor.picture = 'open';
        },
      });

    this.clickTarget({ elementNode: takenDoor, endType: 'error', startCallback: () => this.showBriefly(snores) });
    this.clickError({ elementNode: freeDoor });
    this.clickTarget({ elementNode: man, endType: 'error', startCallback: () => this.showBriefly(refusal) });
    this.tapMoreTarget({
      elementNode: clock,
      progressCallback: () => clock.runIfIdle(wobble(1)),
      endCallback: () => spareKey.run(moveBy({ y: -420 }, 0.3), wireKey),
    });
    for (const [plate, other] of [
      [plate701, plate702],
      [plate702, plate701],
    ] as const)
      this.clickTarget({
        elementNode: plate,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meet(middleOf(plate, 0.5, 1), other),
        endCallback: () => swap(plate, other),
      });
  }
}
