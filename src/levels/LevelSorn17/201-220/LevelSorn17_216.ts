import {
  area,
  bob,
  hide,
  inOutline,
  levelScene,
  moveTo,
  picture,
  pulse,
  SornLevel,
  scaleTo,
  set,
  show,
  together,
  wait,
  wobble,
} from '#kit';

/** What a tap on the right of the scene has to hit to mean the visitor. */
const VISITOR = [
  [-230, -30],
  [140, -30],
  [140, 380],
  [215, 450],
  [215, 640],
  [110, 735],
  [-230, 735],
] as const;

const scene = levelScene('小人国请客，怎样才进得了门？', {
  meadow: picture({ outside: 'meadow', inside: 'hall' }, { y: -40, springy: false }),
  castle: picture('castle', { x: -100, y: -97 }),
  visitor: picture(
    { musing: 'girl', stuck: 'visitorStuck', glad: 'visitorGlad' },
    { x: 58, y: -425, anchorY: 0, life: 'breathe', emptyCorners: { lower: [110, 480] }, outline: VISITOR },
    { cream: picture('cream', { y: 425, scale: 1.3, active: false }) },
  ),
  jogger: picture({ inviting: 'jogger', glad: 'joggerGlad' }, { x: -185, y: -340, life: 'breathe' }),
  cook: picture({ inviting: 'cook', glad: 'cookGlad' }, { x: -88, y: -345, life: 'breathe' }),
  pinchArea: area({ x: 105, y: -60, width: 310, height: 780 }),
  cake: picture('cake', { x: -3, y: -322, active: false }),
  remark: picture({ none: null, tooBig: 'tooBig', smaller: 'smaller' }, { x: -135, y: 45 }),
  thud: picture('thud', { x: -35, y: -95, active: false }),
  tableTalk: picture({ none: null, welcome: 'welcome', helmet: 'helmet' }, { x: -65, y: 40 }),
});

/** The scale at which the visitor is as small as the little people. */
const SMALL_ENOUGH = 0.25;
/** The scale below which the little people only ask for a little less. */
const SMALLER = 0.8;
/** Before the castle's gate, and behind it. */
const DOORSTEP = { x: -100, y: -265 };
const INSIDE = { x: -100, y: -235 };
/** The seconds from the win until he is through the door. */
const INSIDE_AFTER = 1.35;

/** "The little people are giving a party. How do you get in at the door?" Pinch the guest until he is as small. */
export class LevelSorn17_216 extends SornLevel.on(scene) {
  openTouch() {
    const { meadow, castle, jogger, cook, visitor, pinchArea, cake, remark, thud, tableTalk, cream } = this;
    /** Says what still keeps him out, which changes as he shrinks. */
    const explain = () => this.react(remark, visitor.scale < SMALLER ? 'smaller' : 'tooBig');
    const shutOut = () => {
      castle.runIfIdle(wobble(2, 3));
      for (const local of [jogger, cook]) local.runIfIdle(bob(1, 50));
      this.react(visitor, 'stuck');
      explain();
    };
    const join = () => {
      this.right({ x: visitor.x, y: -170 }, 3.5);
      // He knocks his helmet on the lintel.
      castle.run(wait(0.5), wobble(2, 3));
      castle.run(wait(INSIDE_AFTER), hide());
      thud.run(wait(0.5), show(), wait(0.6), hide());
      meadow.run(wait(INSIDE_AFTER), 'inside');
      cake.run(wait(INSIDE_AFTER), show(), pulse());
      jogger.run(wait(INSIDE_AFTER), 'glad', set({ x: -152, y: -275, scale: 1.6 }), bob(2));
      cook.run(wait(INSIDE_AFTER), 'glad', set({ x: 164, y: -275, scale: 1.6 }), bob(2));
      visitor.scale = SMALL_ENOUGH;
      visitor.run(
        moveTo(DOORSTEP, 0.5),
        'stuck',
        wait(0.6),
        together(moveTo(INSIDE, 0.25), scaleTo(0.1, 0.25)),
        'glad',
        set({ x: 5, y: -330, scale: 0.42 }),
        bob(2),
      );
      // He takes a bite at once.
      tableTalk.run(wait(INSIDE_AFTER), 'welcome', wait(1.1), 'helmet');
      cream.run(wait(INSIDE_AFTER + 1.1), show());
    };

    this.decoy([castle, visitor], 'tap', shutOut);
    this.touch(pinchArea, 'tap', (touch) => {
      // Beside him it only gives the fingers room.
      if (inOutline(visitor, touch)) this.wrong(touch);
      shutOut();
    });
    this.touch([jogger, cook], { silent: true }, (_touch, local) => {
      local.runIfIdle(bob(2, 40));
      this.react(local, 'glad');
    });
    // Who takes him to the door while he is too big hears why he can't come in.
    this.touch(pinchArea, { on: 'lift', silent: true }, (touch) => {
      if (touch.way.x < -60 && touch.over(castle)) shutOut();
    });
    this.pinch(visitor, {
      where: pinchArea,
      min: 0.15,
      max: 1,
      scaled: (scale) => {
        if (scale <= SMALL_ENOUGH) join();
        else if (scale < SMALLER) explain();
      },
    });
  }
}
