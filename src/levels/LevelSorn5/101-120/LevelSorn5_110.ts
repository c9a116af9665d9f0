import {
  area,
  beyondEdge,
  bob,
  borrowKey,
  hopTo,
  layer,
  levelScene,
  meet,
  type Node,
  picture,
  SornLevel,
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
        rightDoor: picture('door2', { springy: false }),
      },
    ),
    bather: picture('bather', { active: false, springy: false }),
    occupied: picture('occupied', { y: 225, active: false }),
    henSays: picture({ none: null, alreadyOpen: 'alreadyOpen', tryShut: 'tryShut' }, { x: 120, y: 225 }),
    outraged: picture('outraged', { x: 120, y: 225, active: false }),
    stuckSign: picture({ doubtful: 'stuckOrNot', certain: 'stuckSign' }, { active: false }),
    bone: picture('bone', { active: false, life: 'float' }),
    latchkey: picture(
      'key',
      { y: -330 },
      { ribbon: picture('ribbon', { x: 165, y: -4 }), bit: area({ width: 50, height: 60 }) },
    ),
  }),
  dog: picture(
    { curious: 'dog', disappointed: 'dogDisappointed', happy: 'dogHappy', fed: 'dogFed', robbed: 'dogRobbed' },
    { x: 110, y: -310, life: 'breathe' },
  ),
});

/** How far the farm can be panned: the key then lies in sight, with both shut doors. */
const PAN = 200;
/** How much of the key peeps in at the edge, in units. */
const PEEP = 28;

/**
 * "Three doors: which one won't the key open?" Fetch the key from beyond the left edge and try both shut doors: the one
 * that it fails first is the one, and may then be tapped as well. Out of the open door looks a hen, who sends whoever
 * tries it on to the shut ones: that costs nothing. The bone is a leg of her bed, and she fetches it back. The last
 * door opens by itself: a pig is bathing there.
 */
export class LevelSorn5_110 extends SornLevel.on(scene) {
  override onLoad() {
    super.onLoad();
    beyondEdge(this.latchkey, 'left');
    this.latchkey.x += PEEP;
  }

  openTouch() {
    const {
      bather,
      occupied,
      mainLayer,
      leftFrame,
      leftDoor,
      middleFrame,
      middleDoor,
      rightFrame,
      hen,
      henSays,
      outraged,
      stuckSign,
      bone,
      latchkey,
      bit,
      dog,
    } = this;
    const shutDoors = [
      { frame: leftFrame, leaf: leftDoor },
      { frame: middleFrame, leaf: middleDoor },
    ];
    type Door = (typeof shutDoors)[number];
    let stuck: Door | undefined;
    let barKey: Node | undefined;
    const disappoint = () => this.react(dog, 'disappointed');
    /** The open door answers a touch and any key. */
    const lookOut = () => {
      this.showBriefly(hen, 3);
      hen.runIfIdle(hopTo({ x: 8, y: -106 }, 0.5, { height: 40, hops: 2 }));
      this.react(henSays, 'alreadyOpen', 1.3);
      this.after(1.3, () => this.react(henSays, 'tryShut', 1.7));
      for (const { leaf } of shutDoors) leaf.runIfIdle(wait(1.3), wobble(2, 3));
    };
    const unlock = ({ frame, leaf }: Door, stuckDoor: Door) => {
      leaf.picture = 'open';
      latchkey.active = false;
      bone.active = true;
      bone.position = { x: frame.x, y: frame.y - 20 };
      this.put(mainLayer, { x: 0 }, 0);
      this.right({ x: stuckDoor.frame.x, y: stuckDoor.frame.y }, 3.6);
      stuckSign.picture = 'certain';
      dog.picture = 'happy';
      dog.run(hopTo({ x: Math.max(frame.x, -120), y: -290 }, 0.6, { height: 60 }), () => {
        bone.active = false;
        dog.picture = 'fed';
        hen.active = true;
        outraged.active = true;
      });
      // She fetches it back, over his head.
      this.after(1.4, () => {
        const home = hen.position;
        hen.run(
          hopTo({ x: dog.x - rightFrame.x, y: -165 }, 0.3, { height: 60 }),
          () => {
            hen.picture = 'robbing';
            hen.z = 1;
            dog.picture = 'robbed';
          },
          hopTo({ x: home.x, y: home.y + 12 }, 0.4, { height: 60 }),
        );
      });
      // The photo of the ending has no top bar for its key.
      this.after(3.5, () => {
        if (barKey) barKey.active = false;
      });
      // It was locked from the inside.
      this.after(2.1, () => {
        outraged.active = false;
        stuckSign.active = false;
        stuckDoor.leaf.picture = 'open';
        bather.position = { x: stuckDoor.frame.x + 6, y: stuckDoor.frame.y - 44 };
        bather.active = true;
        bather.run(bob(1, 14));
        occupied.x = stuckDoor.frame.x + 55;
        occupied.active = true;
      });
    };

    this.scroll(mainLayer, 0, PAN);
    this.touch([leftFrame, middleFrame], { when: (frame) => frame === stuck?.frame }, () => {
      const other = shutDoors.find((door) => door !== stuck);
      if (stuck && other) unlock(other, stuck);
    });
    this.touch(rightFrame, lookOut);
    this.decoy([leftFrame, middleFrame], { when: (frame) => frame !== stuck?.frame }, (_touch, frame) => {
      disappoint();
      shutDoors.find((door) => door.frame === frame)?.leaf.runIfIdle(wobble(2, 3));
    });
    // The top bar's key is far too small for a barn.
    borrowKey(this, (key) => {
      barKey = key;
      this.drag(key, {
        tap: 'nothing',
        drop: () => {
          this.sendHome(key);
          const tried = shutDoors.find(({ frame }) => meet(key, frame));
          if (!tried) {
            if (meet(key, rightFrame)) lookOut();
            return;
          }
          tried.leaf.runIfIdle(wobble(2, 3));
          disappoint();
        },
      });
    });
    this.drag(latchkey, {
      drop: (touch) => {
        const tried = shutDoors.find(({ frame }) => meet(bit, frame));
        if (tried && stuck && tried !== stuck) return unlock(tried, stuck);
        tried?.leaf.runIfIdle(wobble(2, 3));
        if (!tried && meet(bit, rightFrame)) {
          this.play('click');
          this.sendHome(latchkey);
          return lookOut();
        }
        if (!tried || stuck) {
          this.reject(touch, latchkey, 'click');
          return disappoint();
        }
        this.play('click');
        this.sendHome(latchkey);
        stuck = tried;
        stuckSign.active = true;
        stuckSign.position = { x: tried.frame.x, y: tried.frame.y + 70 };
      },
    });
  }
}
