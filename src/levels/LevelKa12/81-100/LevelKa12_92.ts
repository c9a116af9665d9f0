import {
  area,
  hide,
  hopBy,
  hopTo,
  levelScene,
  meetAlone,
  moveBy,
  picture,
  set,
  WriteLevel,
  wait,
  wobbleAtTouch,
} from '#kit';

/** The middle of the pit, and the y of its floor. */
const PIT = { x: 105, floor: -425 };
/** The x of the sign on the last of the grass before the pit. */
const BRINK = -40;
/** The height of a bale of hay in the pit, in units. */
const BALE = 128;
/** The greatest y of a bale that is dragged, which keeps it in the picture. */
const SKY = 300;
/** Where the lamb stands on the highest bale in the pit. */
const ON_THE_HAY = { x: PIT.x, y: 10 };

const scene = levelScene('她掉进坑里了，怎么上来？', {
  farm: picture('setting', { y: -40 }),
  friend: picture({ worried: 'hug', glad: 'friendGlad' }, { x: -58, y: 148, life: 'breathe' }),
  // Each bale is placed by its top, and the girl by her feet.
  bales: [1, 2, 3].map((i) => picture('block_1', { x: PIT.x, y: PIT.floor + i * BALE, anchorY: 1, active: false })),
  girl: picture(
    { waiting: 'girl', reaching: 'girlReaching', skipping: 'girlSkipping', out: 'girlOut' },
    { x: PIT.x, y: PIT.floor, anchorY: 0 },
  ),
  // The pit and the air above it, from where things fall in.
  pit: area({ x: PIT.x, y: PIT.floor + 350, width: 90, height: 700 }),
  // It hides behind the hay, and would love to eat it.
  lamb: picture({ longing: 'lamb', eating: 'lambEating', full: 'lambFull' }, { x: -178, y: 40 }),
  stock: [40, 135, 230].map((y) => picture('block_2', { x: -178, y })),
  sign: picture('warn', { x: -203, y: 38 }),
  rope: picture('rope', { x: 203, y: 18 }),
  skipping: picture({ under: 'skipping1', over: 'skipping2' }, { x: PIT.x, y: PIT.floor + 100, active: false }),
  wish: picture({ none: null, tooHigh: 'tooHigh', higher: 'higher', fun: 'fun', dessert: 'dessert' }, { x: PIT.x }),
});

/**
 * "She has fallen into a pit. How does she get up?" Drop the bales of hay to her, one after the other: each time she
 * climbs onto it. The warning sign before it slides to the right. The rope is a skipping rope, and she skips with it. A
 * lamb that hid behind the hay holds up the last bale. It jumps after its dinner and eats it up, until it sits in the
 * pit and asks for dessert.
 */
export class LevelKa12_92 extends WriteLevel.on(scene) {
  openTouch() {
    const { friend, bales, girl, pit, lamb, stock, sign, rope, skipping, wish } = this;
    let placed = 0;
    const reachUp = () => {
      this.react(girl, 'reaching');
      wish.y = girl.y + 275;
      this.react(wish, placed === 0 ? 'tooHigh' : 'higher');
    };

    wobbleAtTouch(lamb);
    this.clickTarget({
      elementNode: sign,
      singlePoint: true,
      moveY: false,
      limitedRange: 'custom',
      limitedCustomArr: { xMin: sign.x, xMax: BRINK },
      endType: 'crashCallbackNotBack',
    });
    for (const one of [girl, friend]) this.clickError({ elementNode: one, wrongCallback: reachUp });
    const skip = () => {
      this.moveTargetTo(rope);
      if (girl.busy || !meetAlone(rope, pit)) return;
      this.flash(rope, { active: false }, 2);
      this.react(girl, 'skipping', 2);
      skipping.y = girl.y + 112;
      this.showBriefly(skipping, 2);
      skipping.flip(['under', 'over'], { fps: 4, times: 4 });
      girl.run(hopBy({}, 2, { height: 34, hops: 4 }));
      wish.y = girl.y + 275;
      this.react(wish, 'fun', 2);
    };
    this.clickTarget({
      elementNode: rope,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: skip,
    });
    const places = stock.map((hay) => hay.position);
    for (const hay of stock)
      this.clickTarget({
        elementNode: hay,
        singlePoint: true,
        limitedRange: 'custom',
        limitedCustomArr: { yMax: SKY },
        endType: 'crashCallback',
        crashResultFun: () => meetAlone(hay, pit),
        wrongCallback: reachUp,
        endCallback: (event) => {
          girl.stopRuns();
          skipping.active = false;
          const bale = bales[placed]!;
          placed += 1;
          bale.active = true;
          girl.position = bale.position;
          hay.active = false;
          const left = stock.filter((one) => one.active);
          // The others close the gap. The lamb holds the last one up, out from behind the sign.
          for (const [i, other] of left.entries()) {
            other.startPos = places[left.length === 1 ? 1 : i]!;
            this.moveTargetTo(other);
          }
          if (left.length > 0) return reachUp();
          this.right(event, 3);
          rope.active = false;
          sign.active = false;
          girl.run('out', wait(0.3), hopTo({ x: -170, y: -15 }, 0.5, { height: 70 }));
          friend.picture = 'glad';
          // The lamb eats the stairs that it stands on.
          lamb.run(wait(0.5), hopTo(ON_THE_HAY, 0.5, { height: 130 }), 'eating');
          lamb.run(wait(1.35), moveBy({ y: -BALE }, 0.15), wait(0.25), moveBy({ y: -BALE }, 0.15), 'full');
          bales[2]!.run(wait(1.35), hide());
          bales[1]!.run(wait(1.75), hide());
          wish.run(wait(1.9), set({ y: -125 }), 'dessert');
        },
      });
  }
}
