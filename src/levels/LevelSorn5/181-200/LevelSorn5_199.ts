import {
  hide,
  isTap,
  label,
  layer,
  levelScene,
  meetAlone,
  middleOf,
  picture,
  show,
  squash,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

/** The x of door 1 on the screen once the parcel is handed over. */
const DOORSTEP = -80;
/** Where a door hangs in its frame, and its number above it. */
const LEAF = { y: -38, springy: false };
const NUMBER = { y: 188 };
/** A frame's picture is wider than the number above the door. */
const FRAME = { y: 45 } as const;

const scene = levelScene('包裹要送到1号门', {
  world: layer({
    corridor: picture('corridor', { y: -40 }),
    frame1: picture('doorBG', FRAME, {
      neighbour: picture('neighbour', { x: 16, y: -60, life: 'breathe' }),
      door1: picture({ shut: 'door1', open: 'door2' }, LEAF),
      number1: label('1', NUMBER),
    }),
    frame2: picture(
      'doorBG',
      { ...FRAME, x: -125 },
      {
        sleeper: picture('sleeper', { y: -70, life: 'breathe' }),
        door2: picture({ shut: 'door1', open: 'door2' }, LEAF),
        number2: label('2', NUMBER),
        mineToo: picture('mineToo', { y: 100, active: false }),
      },
    ),
    frame3: picture(
      'doorBG',
      { ...FRAME, x: 125 },
      {
        ghost: picture('ghost', { y: -60, life: 'breathe' }),
        door3: picture({ shut: 'door1', open: 'door2' }, LEAF),
        number3: label('3', NUMBER),
      },
    ),
    nextDoor: picture('nextDoor', { x: -105, y: 160, active: false }),
  }),
  courier: picture(
    {
      searching: 'courier',
      scared: 'courierScared',
      done: 'courierDone',
      loaded: 'courierLoaded',
      buried: 'courierBuried',
    },
    { y: -305, life: 'breathe' },
  ),
  remark: picture({ none: null, knockFirst: 'knockFirst', letGo: 'letGo' }, { x: 95, y: -115 }),
  errand: picture('errand', { x: 70, y: 85, active: false }),
});

/**
 * "The parcel is for door 1." Doors 2 and 3 are in view, so slide the corridor to the right, and touch the door that
 * comes before them. Five quick taps on door 3 wake a ghost.
 */
export class LevelSorn5_199 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, frame1, door1, frame2, door2, frame3, door3, nextDoor, courier, errand, mineToo, remark } = this;
    this.add_outside_the_window_left(frame1);
    this.clickMainLayer(world);
    // The corridor slides by its walls alone.
    const pullAtDoor = { limitedRange: 'callback', moveCallback: () => this.react(remark, 'letGo') } as const;
    this.clickTarget({
      elementNode: frame2,
      stopPropagation: true,
      ...pullAtDoor,
      endType: 'error',
      wrongCallback: () => {
        this.react(door2, 'open');
        this.showBriefly(nextDoor);
      },
    });
    this.clickTarget({
      elementNode: frame3,
      stopPropagation: true,
      ...pullAtDoor,
      endType: 'none',
      startCallback: () => door3.runIfIdle(wobble(2, 2)),
    });
    this.tapMoreTarget({
      elementNode: frame3,
      endCallback: () => {
        door3.picture = 'open';
        this.react(courier, 'scared');
      },
    });
    const deliver = () => {
      this.right(frame1, 3);
      this.moveTargetTo(world, { x: DOORSTEP - frame1.x, y: 0 });
      this.moveTargetTo(courier, { x: DOORSTEP + 165, y: -215 });
      door1.picture = 'open';
      // The whole corridor has waited for somebody who collects parcels.
      courier.run('done', wait(0.9), 'loaded', squash());
      courier.run(wait(1.9), 'buried', squash());
      errand.run(wait(0.9), show(), wait(1), hide());
      door2.run(wait(1.9), 'open');
      mineToo.run(wait(1.9), show());
    };
    this.clickTarget({
      elementNode: frame1,
      stopPropagation: true,
      endType: 'userCallback',
      endCallback: deliver,
    });
    // He may also be brought there, parcel and all.
    wobbleAtTouch(courier);
    // His hair reaches in front of the doors, which take the touches there.
    courier.touchShape = { width: courier.width, height: 255, silhouette: undefined };
    this.clickTarget({
      elementNode: courier,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) return;
        if (meetAlone(middleOf(courier, 0.3, 1), door1)) return deliver();
        this.moveTargetTo(courier);
        this.react(remark, 'knockFirst');
      },
    });
  }
}
