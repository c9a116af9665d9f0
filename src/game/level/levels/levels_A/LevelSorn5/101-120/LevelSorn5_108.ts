import { bob, levelScene, moveBy, moveTo, picture, place, SornLevel, type Touch, wait } from '#kit';

const scene = levelScene('魔法柜子怎么才肯开门？', {
  theatre: picture('theatre', { y: -40 }),
  cabinet: picture(
    { smug: 'cabinet', giggling: 'cabinetGiggling', beaten: 'cabinetBeaten' },
    { y: -55, springy: false },
  ),
  rabbit: picture({ waiting: 'rabbit', free: 'rabbitFree' }, { y: -190, life: 'breathe' }),
  leftDoor: picture({ shut: 'door1', open: 'door2' }, { x: -92, y: -130, springy: false }),
  rightDoor: picture({ shut: 'door1', open: 'door2' }, { x: 92, y: -130, scaleX: -1, springy: false }),
});

/** How far a single finger has to push the left door to the right before it slides, in units. */
const PUSH = 40;
/** The difference between the ways of two fingers that opens the doors, in units. */
const SPREAD = 50;
/** How far a door gives way to one finger, in units. */
const GAP = 24;

/**
 * "How do you get the magic cabinet to open?" Pull its two doors apart with two fingers at once: it never gives in to
 * one alone.
 */
export class LevelSorn5_108 extends SornLevel.on(scene) {
  openTouch() {
    const { cabinet, rabbit, leftDoor, rightDoor } = this;
    // The door gives way a little, and is pulled shut again.
    const tease = ({ x }: Touch) => {
      this.react(cabinet, 'giggling');
      const [door, gap] = x < cabinet.x ? [leftDoor, -GAP] : [rightDoor, GAP];
      door.runIfIdle(moveBy({ x: gap }, 0.15), moveTo(door.startPos, 0.1));
    };
    const slide = () => {
      leftDoor.run(moveBy({ x: 160 }, 0.6), wait(0.2), place(leftDoor.startPos));
      this.react(cabinet, 'giggling');
    };
    const open = () => {
      this.right(cabinet);
      for (const door of [leftDoor, rightDoor]) door.picture = 'open';
      cabinet.picture = 'beaten';
      rabbit.picture = 'free';
      rabbit.run(bob());
    };

    this.touch(cabinet, { on: 'move', when: () => leftDoor.x === leftDoor.startPos.x }, (touch) => {
      const ways = touch.event.fingers.map(({ start, point }) => point.x - start.x);
      const [own, other] = ways;
      if (own === undefined || other === undefined) return;
      const fromLeftHalf = touch.event.start.x <= cabinet.toWorld({ x: 0, y: 0 }).x;
      if (fromLeftHalf && own >= PUSH) {
        slide();
        this.wrong(touch);
      } else if (Math.abs(own - other) > SPREAD) open();
    });
    this.decoy(cabinet, { on: 'lift', afterWin: false }, tease);
  }
}
