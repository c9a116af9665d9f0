import {
  area,
  beyondEdge,
  borrowKey,
  hide,
  hopTo,
  layer,
  levelScene,
  meet,
  middleOf,
  type Node,
  picture,
  place,
  SornLevel,
  set,
  show,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('三扇门，钥匙打不开哪一扇？', {
  mainLayer: layer({
    farm: picture('farm', { x: -250, y: -40 }),
    leftFrame: picture(
      'doorBG',
      { x: -166, y: 25 },
      { leftDoor: picture({ shut: 'door1', open: 'door2' }, { springy: false }) },
    ),
    middleFrame: picture(
      'doorBG',
      { y: 25 },
      { middleDoor: picture({ shut: 'door1', open: 'door2' }, { springy: false }) },
    ),
    rightFrame: picture(
      'doorBG',
      { x: 166, y: 25 },
      {
        hen: picture({ puzzled: 'hen', robbing: 'henRobbing' }, { x: 8, y: -106, active: false }),
        /** The dark doorway beside the open leaf. */
        doorway: area({ y: -6, width: 126, height: 312 }),
        rightDoor: picture('door2', { springy: false }),
      },
    ),
    occupied: picture('occupied', { y: 225, active: false }),
    henSays: picture(
      {
        none: null,
        alreadyOpen: 'alreadyOpen',
        tryShut: 'tryShut',
        myDiary: 'myDiary',
        hangsOutside: 'hangsOutside',
      },
      { x: 120, y: 225 },
    ),
    outraged: picture('outraged', { x: 120, y: 225, active: false }),
    stuckSign: picture({ doubtful: 'stuckOrNot', certain: 'stuckSign' }, { active: false }),
    bone: picture('bone', { active: false, life: 'float' }),
    latchkey: picture('key', { y: -330 }),
  }),
  dog: picture(
    { curious: 'dog', disappointed: 'dogDisappointed', happy: 'dogHappy', fed: 'dogFed', robbed: 'dogRobbed' },
    { x: 110, y: -310, life: 'breathe' },
  ),
});

/** How far the farm can be panned: the key then lies in sight, with both shut doors. */
const PAN = 200;

/**
 * "Three doors: which one won't the key open?" Fetch the key from beyond the left edge and try both shut doors: it is
 * the one that the key fails first. A pig is bathing there. Out of the open door looks a hen, who sends whoever tries
 * it on to the shut ones. The bone is a leg of her bed, and she fetches it back.
 */
export class LevelSorn5_110 extends SornLevel.on(scene) {
  override onLoad() {
    super.onLoad();
    beyondEdge(this.latchkey, 'left');
  }

  openTouch() {
    const { mainLayer, leftFrame, leftDoor, middleFrame, middleDoor, rightFrame, rightDoor } = this;
    const { doorway, hen, henSays, outraged, occupied, stuckSign, bone, latchkey, dog } = this;
    const shutDoors = [
      { frame: leftFrame, leaf: leftDoor },
      { frame: middleFrame, leaf: middleDoor },
    ];
    type Door = (typeof shutDoors)[number];
    let stuck: Door | undefined;
    let barKey: Node | undefined;
    const doorUnder = (thing: Node) => shutDoors.find(({ leaf }) => meet(middleOf(thing, 1, 0.7), leaf));
    const rattle = (leaf?: Node) => {
      leaf?.runIfIdle(wobble(2, 3));
      this.react(dog, 'disappointed');
    };
    const lookOut = (first: 'alreadyOpen' | 'myDiary', then: 'tryShut' | 'hangsOutside') => {
      this.showBriefly(hen, 3);
      hen.runIfIdle(hopTo({ x: 8, y: -106 }, 0.5, { height: 40, hops: 2 }));
      this.react(henSays, first, 1.3);
      this.after(1.3, () => this.react(henSays, then, 1.7));
    };
    const unlock = ({ frame, leaf }: Door, { frame: stuckFrame }: Door) => {
      this.put(mainLayer, { x: 0 }, 0);
      this.right({ x: stuckFrame.x, y: stuckFrame.y }, 3.4);
      stuckSign.run('certain');
      leaf.run('open');
      latchkey.run(hide());
      bone.run(place({ x: frame.x, y: frame.y - 20 }), show(), wait(0.6), hide());
      const atBone = { x: Math.max(frame.x, -120), y: -290 };
      dog.run('happy', hopTo(atBone, 0.6, { height: 60 }), 'fed', wait(1.1), 'robbed');
      // The hen fetches it back, over his head.
      const overHisHead = { x: atBone.x - rightFrame.x, y: -165 };
      hen.run(
        wait(0.6),
        show(),
        wait(0.8),
        hopTo(overHisHead, 0.3, { height: 60 }),
        'robbing',
        set({ z: 1 }),
        hopTo({ x: hen.x, y: hen.y + 12 }, 0.4, { height: 60 }),
      );
      outraged.run(wait(0.6), show(), wait(1.5), hide());
      // The stuck door is locked from the inside.
      occupied.run(place({ x: stuckFrame.x + 55, y: occupied.y }), wait(2.1), show());
      // The photo of the ending has no top bar for its key.
      barKey?.run(wait(3.3), hide());
    };

    this.scroll(mainLayer, 0, PAN);
    this.decoy([leftDoor, middleDoor], (_touch, leaf) => rattle(leaf));
    this.decoy([rightDoor, doorway], () => lookOut('alreadyOpen', 'tryShut'));
    // The top bar's key is far too small for a barn, and the hen knows what it is for.
    borrowKey(this, (key, openKeys) => {
      barKey = key;
      this.drag(key, {
        tap: openKeys,
        miss: 'home',
        missed: () => {
          rattle(doorUnder(key)?.leaf);
          lookOut('myDiary', 'hangsOutside');
        },
      });
    });
    this.drag(latchkey, {
      drop: (touch) => {
        const tried = doorUnder(latchkey);
        if (tried && stuck && tried !== stuck) return unlock(tried, stuck);
        const atOpenDoor = !tried && meet(latchkey, rightFrame);
        this.reject(touch, latchkey, 'click');
        if (atOpenDoor) return lookOut('alreadyOpen', 'tryShut');
        rattle(tried?.leaf);
        if (!tried) return;
        stuck = tried;
        stuckSign.run(place({ x: tried.frame.x, y: tried.frame.y + 70 }), show());
      },
    });
  }
}
