import { bob, isTap, levelScene, moveBy, moveTo, picture, place, SornLevel, type Touch, wait } from '#kit';

const scene = levelScene('魔法柜子怎么才肯开门？', {
  theatre: picture('theatre', { y: -40 }),
  cabinet: picture(
    { smug: 'cabinet', giggling: 'cabinetGiggling', beaten: 'cabinetBeaten' },
    { y: -55, springy: false },
  ),
  rabbit: picture({ waiting: 'rabbit', caught: 'rabbitFree' }, { y: -190, life: 'breathe' }),
  leftDoor: picture({ shut: 'door1', open: 'door2' }, { x: -92, y: -130, springy: false }),
  rightDoor: picture({ shut: 'door1', open: 'door2' }, { x: 92, y: -130, scaleX: -1, springy: false }),
  occupied: picture('occupied', { y: -225, active: false }),
  notYet: picture('notYet', { x: 60, y: 55, active: false }),
});

/** How far a single finger has to push the left door to the right before it slides, in units. */
const PUSH = 40;
/** The difference between the ways of two fingers that opens the doors, in units. */
const SPREAD = 50;
/** How far the doors give way to one finger, in units. */
const GAP = 24;

/**
 * "How do you get the magic cabinet to open?" Pull its two doors apart with two fingers at once: they cling together,
 * and follow a single finger side by side.
 */
export class LevelSorn5_108 extends SornLevel.on(scene) {
  openTouch() {
    const { cabinet, rabbit, leftDoor, rightDoor, occupied, notYet } = this;
    const doors = [leftDoor, rightDoor];
    let sliding = false;
    const shift = (way: number) => {
      for (const door of doors) door.x = door.startPos.x + way;
    };
    // Both doors give way a little, and swing back.
    const tease = ({ x }: Touch) => {
      this.react(cabinet, 'giggling');
      if (sliding) return;
      const way = x < cabinet.x ? -GAP : GAP;
      for (const door of doors) {
        door.runIfIdle(moveTo({ x: door.startPos.x + way }, 0.15), moveTo(door.startPos, 0.15));
      }
    };
    const slide = () => {
      sliding = true;
      shift(0);
      leftDoor.run(moveBy({ x: 160 }, 0.6), wait(0.2), place(leftDoor.startPos), () => {
        sliding = false;
      });
      this.react(cabinet, 'giggling');
    };
    const open = () => {
      this.right(cabinet);
      shift(0);
      for (const door of doors) door.picture = 'open';
      cabinet.picture = 'beaten';
      rabbit.picture = 'caught';
      rabbit.run(bob());
      occupied.active = false;
      notYet.active = true;
    };

    this.touch(cabinet, { on: 'move', when: () => !sliding }, (touch) => {
      const ways = touch.event.fingers.map(({ start, point }) => point.x - start.x);
      const [own, other] = ways;
      if (own === undefined) return;
      if (other === undefined) return shift(Math.max(-GAP, Math.min(GAP, own / 3)));
      const fromLeftHalf = touch.event.start.x <= cabinet.toWorld({ x: 0, y: 0 }).x;
      if (fromLeftHalf && own >= PUSH) {
        slide();
        this.wrong(touch);
      } else if (Math.abs(own - other) > SPREAD) open();
    });
    this.touch(cabinet, 'lift', (touch) => {
      this.wrong(touch);
      if (isTap(touch.event)) this.showBriefly(occupied);
      tease(touch);
    });
  }
}
