/*
 * Lays out two rooms side by side and wires up what can be tapped or dragged. Dropping one number
 * plate on the other runs `swap`, which marks the level as solved and plays the ending. The clock
 * leads to a key that opens the taken room without solving anything. The ending is several
 * parallel runs kept in step only by their matching waits.
 */
import {
  bob,
  hide,
  hopTo,
  levelScene,
  meet,
  middleOf,
  moveBy,
  moveTo,
  type Node,
  picture,
  place,
  show,
  stir,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/**
 * Door, sign and plate of a room share one x, -145 or 145, so trading the plates' places is enough
 * to renumber both rooms.
 */
const scene = levelScene('客人非要住701，怎么安排？', {
  corridor: picture('corridor', { y: -40 }),
  takenRoom: picture('doorBG', { x: -145, y: -20, springy: false }),
  bear: picture({ asleep: 'bear', puzzled: 'bearPuzzled' }, { x: -130, y: -72, life: 'breathe' }),
  takenDoor: picture({ shut: 'door1', open: 'door2' }, { x: -145, y: -20, springy: false }),
  freeRoom: picture('doorBG', { x: 145, y: -20, springy: false }),
  freeDoor: picture({ shut: 'door1', open: 'door2' }, { x: 145, y: -20, springy: false }),
  taken: picture('sign1', { x: -145, y: 50 }),
  free: picture('sign2', { x: 145, y: 50 }),
  spareKey: picture('key', { y: 205 }),
  clock: picture('clock', { y: 205 }),
  snores: picture('snores', { x: -145, y: -60, active: false, life: 'float' }),
  man: picture(
    { stubborn: 'man', happy: 'manHappy' },
    { x: 150, y: -290, life: 'breathe', emptyCorners: { upperLeft: [85, 170] } },
  ),
  remark: picture({ none: null, refusal: 'refusal', only701: 'only701' }, { x: -20, y: -250 }),
  moved: picture('moved', { x: -55, y: 92, active: false }),
  plate701: picture('num701', { x: -145, y: 200 }),
  plate702: picture('num702', { x: 145, y: 200 }),
});

/** Where the bear's snores rise when his door is open. */
const OVER_HIS_HEAD = { x: -115, y: 90 };

/**
 * "The guest insists on room 701. Where do you put him?" Swap the two number plates: 701 is taken, 702 is free. The
 * bear in the taken room wonders how he moved house in his sleep, and sleeps on. Five quick taps on the clock bring
 * down a key, which only shows who sleeps there.
 */
export class LevelSorn5_185 extends WriteLevel.on(scene) {
  openTouch() {
    const { bear, takenDoor, freeDoor, taken, free, spareKey, clock, snores, man, remark, moved, plate701, plate702 } =
      this;
    const { takenRoom, freeRoom } = this;
    const swap = (plate: Node, other: Node) => {
      // Stops whatever either plate is still doing, so that nothing competes with the two moves
      // below.
      for (const one of [plate, other]) one.stopRuns();
      // Aims at start positions, not current ones: wherever the drag ended, 701 lands at x 145 and
      // 702 at -145.
      plate.run(moveTo(other.startPos, 0.4));
      other.run(moveTo(plate.startPos, 0.4));
      this.right(plate701, 3.5);
      free.active = false;
      freeDoor.picture = 'open';
      man.stopRuns();
      // The hop takes 0.6, and the waits of 0.6 below hold back the other room until he has
      // landed. Change them together.
      man.run('happy', hopTo({ x: 160, y: -58 }, 0.6, { height: 60 }), bob(2));
      // It isn't 701 any more where the bear sleeps.
      taken.run(wait(0.6), hide());
      takenDoor.run(wait(0.6), 'open');
      bear.run('asleep', wait(0.6), 'puzzled', wait(1.6), 'asleep');
      moved.run(wait(0.6), show(), wait(1.6), hide());
      // Hidden first, as a tap on the room may have left them showing. They return at 2.2, when
      // the bear (0.6 + 1.6) falls asleep again.
      snores.run(hide(), wait(2.2), place(OVER_HIS_HEAD), show());
    };
    // Runs as the last step of the key's fall, so the key can be dragged only once it has dropped
    // from y 205 to -215.
    const wireKey = () =>
      this.clickTarget({
        elementNode: spareKey,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meet(middleOf(spareKey, 0.4), takenDoor),
        endCallback: () => {
          spareKey.active = false;
          taken.active = false;
          takenDoor.picture = 'open';
        },
      });

    this.clickTarget({ elementNode: takenRoom, endType: 'error', startCallback: () => this.showBriefly(snores) });
    this.clickError({ elementNode: freeRoom });
    this.clickError({ elementNode: man, wrongCallback: () => this.react(remark, 'refusal') });
    stir(man);
    // Dragging him gets a different answer from tapping him.
    man.on('move', () => this.react(remark, 'only701'));
    this.tapMoreTarget({
      elementNode: clock,
      progressCallback: () => clock.runIfIdle(wobble(1)),
      endCallback: () => spareKey.run(moveBy({ y: -420 }, 0.3), wireKey),
    });
    // Wired in both directions, so either plate may be the one dragged.
    for (const [plate, other] of [
      [plate701, plate702],
      [plate702, plate701],
    ] as const)
      this.clickTarget({
        elementNode: plate,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meet(plate, other),
        endCallback: () => swap(plate, other),
      });
  }
}
