import {
  bob,
  hide,
  hopTo,
  isTap,
  levelScene,
  meet,
  middleOf,
  moveBy,
  moveTo,
  type Node,
  picture,
  place,
  set,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('客人非要住701，怎么安排？', {
  corridor: picture('corridor', { y: -40 }),
  takenRoom: picture('doorBG', { x: -145, y: -20 }),
  bear: picture({ asleep: 'bear', grumpy: 'bearGrumpy', puzzled: 'bearPuzzled' }, { x: -125, y: -65, life: 'breathe' }),
  takenDoor: picture({ shut: 'door1', open: 'door2' }, { x: -145, y: -20, springy: false }),
  freeRoom: picture('doorBG', { x: 145, y: -20 }),
  freeDoor: picture({ shut: 'door1', open: 'door2' }, { x: 145, y: -20, springy: false }),
  taken: picture('sign1', { x: -145, y: 50 }),
  free: picture('sign2', { x: 145, y: 50 }),
  spareKey: picture('key', { y: 205 }),
  clock: picture('clock', { y: 205 }),
  snores: picture('snores', { x: -145, y: -60, active: false, life: 'float' }),
  man: picture({ stubborn: 'man', happy: 'manHappy', aghast: 'manAghast' }, { x: 150, y: -290, life: 'breathe' }),
  remark: picture({ none: null, refusal: 'refusal', only701: 'only701' }, { x: -20, y: -250 }),
  bearSays: picture(
    { none: null, occupied: 'occupied', whoAmI: 'whoAmI', moved: 'moved', meToo: 'meToo' },
    { x: -55, y: 92 },
  ),
  plate701: picture('num701', { x: -145, y: 200 }),
  plate702: picture('num702', { x: 145, y: 200 }),
});

/**
 * "The guest insists on room 701. Where do you put him?" Swap the two number plates: 701 is taken, 702 is free. The
 * bear in the taken room finds that he has moved house in his sleep, and insists on 701 as well. Whoever takes the
 * guest to him wakes him up. Five quick taps on the clock bring down a key, which only shows who sleeps there.
 */
export class LevelSorn5_185 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      bear,
      takenDoor,
      freeDoor,
      taken,
      free,
      spareKey,
      clock,
      snores,
      man,
      remark,
      bearSays,
      plate701,
      plate702,
    } = this;
    const swap = (plate: Node, other: Node) => {
      for (const one of [plate, other]) one.stopRuns();
      plate.run(moveTo(other.startPos, 0.4));
      other.run(moveTo(plate.startPos, 0.4));
      this.right(plate701, 3.5);
      free.active = false;
      freeDoor.picture = 'open';
      man.stopRuns();
      man.position = man.startPos;
      man.run('happy', hopTo({ x: 155, y: -105 }, 0.6, { height: 60 }), bob(2));
      man.run(wait(2.5), 'aghast');
      // It isn't 701 any more where the bear sleeps.
      taken.run(wait(0.6), hide());
      takenDoor.run(wait(0.6), 'open');
      bear.run(
        'asleep',
        wait(0.6),
        'puzzled',
        wait(1.4),
        'grumpy',
        set({ z: 1 }),
        hopTo({ x: 10, y: -150 }, 0.5, { height: 50 }),
      );
      bearSays.run(wait(0.6), 'moved', wait(1.4), 'none', set({ z: 1 }), place({ x: 0, y: 40 }), wait(0.5), 'meToo');
    };
    const wakeBear = (complaint: 'occupied' | 'whoAmI') => {
      const wasShut = takenDoor.picture === 'shut';
      this.react(takenDoor, 'open');
      this.react(bear, 'grumpy');
      this.react(bearSays, complaint);
      if (wasShut) this.flash(taken, { opacity: 0 }, 2);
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
    this.clickTarget({
      elementNode: man,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) {
          this.react(remark, 'refusal');
          return this.wrong(event, 'click');
        }
        if (meet(middleOf(man, 0.3), takenDoor)) wakeBear('occupied');
        else this.react(remark, 'only701');
        this.moveTargetTo(man);
      },
    });
    for (const [sign, otherDoor] of [
      [taken, freeDoor],
      [free, takenDoor],
    ] as const)
      this.clickTarget({
        elementNode: sign,
        limitedRange: 'visible',
        endType: 'userCallback',
        endCallback: (event) => {
          if (isTap(event)) return this.wrong(event, 'click');
          if (meet(middleOf(sign, 0.3), otherDoor)) wakeBear('whoAmI');
          this.moveTargetTo(sign);
        },
      });
    this.tapMoreTarget({
      elementNode: clock,
      progressCallback: () => clock.runIfIdle(wobble(1)),
      endCallback: () => spareKey.run(moveBy({ y: -420 }, 0.3), wireKey),
    });
    for (const [plate, other, otherDoor] of [
      [plate701, plate702, freeDoor],
      [plate702, plate701, takenDoor],
    ] as const)
      this.clickTarget({
        elementNode: plate,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meet(plate, other) || meet(middleOf(plate, 0.5), otherDoor),
        endCallback: () => swap(plate, other),
      });
  }
}
