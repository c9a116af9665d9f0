import { area, bob, levelScene, moveTo, picture, pulse, SornLevel, scaleTo, together, wait, wobble } from '#kit';

const scene = levelScene('小人国请客，怎样才进得了门？', {
  meadow: picture({ outside: 'meadow', inside: 'hall' }, { y: -40, springy: false }),
  castle: picture('castle', { x: -130, y: -130 }),
  jogger: picture({ inviting: 'jogger', glad: 'joggerGlad' }, { x: -185, y: -340, life: 'breathe' }),
  cook: picture({ inviting: 'cook', glad: 'cookGlad' }, { x: -88, y: -345, life: 'breathe' }),
  visitor: picture(
    { musing: 'girl', stuck: 'visitorStuck', glad: 'visitorGlad' },
    { x: 58, y: -425, anchorY: 0, life: 'breathe' },
    { cream: picture('cream', { y: 425, scale: 1.3, active: false }) },
  ),
  pinchArea: area({ x: 105, y: -60, width: 310, height: 780 }),
  cake: picture('cake', { x: 5, y: -312, active: false }),
  tooBig: picture('tooBig', { x: -135, y: 45, active: false }),
  smaller: picture('smaller', { x: -135, y: 45, active: false }),
  welcome: picture('welcome', { x: -80, y: 30, active: false }),
  thud: picture('thud', { x: 95, y: -265, active: false }),
  helmet: picture('helmet', { x: -50, y: 45, active: false }),
});

/** The scale at which the visitor is as small as the little people. */
const SMALL_ENOUGH = 0.25;
/** The scale below which the little people only ask for a little less. */
const SMALLER = 0.8;
/** The scale at which the castle has room for him as he is. */
const LARGE_ENOUGH = 1.4;
/** The castle's door, and the scale at which the visitor is seen there. */
const DOORSTEP = { x: 0, y: -402 };
const AT_THE_DOOR = 0.17;
const INSIDE = { x: 0, y: -375 };

/**
 * "The little people are giving a party. How do you get in at the door?" Pinch the guest until he is as small. Or
 * spread the castle.
 */
export class LevelSorn17_216 extends SornLevel.on(scene) {
  openTouch() {
    const { meadow, castle, jogger, cook, visitor, pinchArea, cake, tooBig, smaller, welcome, thud, helmet, cream } =
      this;
    /** Says what still keeps him out, which changes as he shrinks. */
    const remark = () => {
      const shrunk = visitor.scale < SMALLER;
      (shrunk ? tooBig : smaller).active = false;
      this.showBriefly(shrunk ? smaller : tooBig);
    };
    const shutOut = () => {
      castle.run(wobble(2, 3));
      for (const local of [jogger, cook]) local.run(bob(1, 50));
      this.react(visitor, 'stuck');
      remark();
    };
    const feast = () => {
      meadow.picture = 'inside';
      castle.active = false;
      for (const local of [jogger, cook]) local.active = true;
      Object.assign(jogger, { x: -152, y: -275, scale: 1.6, picture: 'glad' });
      Object.assign(cook, { x: 152, y: -275, scale: 1.6, picture: 'glad' });
      Object.assign(visitor, { x: 5, y: -330, scale: 0.42, picture: 'glad' });
      for (const guest of [jogger, cook, visitor]) guest.run(bob(2));
      for (const thing of [welcome, cake]) thing.active = true;
      cake.run(pulse());
      // He takes a bite at once.
      this.after(1.1, () => {
        welcome.active = false;
        helmet.active = true;
        cream.active = true;
        visitor.run(bob(1, 14));
      });
    };
    const join = () => {
      this.right({ x: visitor.x, y: -170 }, 3.6);
      visitor.scale = SMALL_ENOUGH;
      smaller.active = false;
      // The castle comes nearer, so that everybody sees him knock his helmet on the lintel.
      for (const local of [jogger, cook]) local.active = false;
      castle.run(together(moveTo({ x: 0, y: -140 }, 0.4), scaleTo(2.2, 0.4)));
      visitor.run(
        together(moveTo(DOORSTEP, 0.5), scaleTo(AT_THE_DOOR, 0.5)),
        () => {
          visitor.picture = 'stuck';
          thud.active = true;
          castle.run(wobble(2, 3));
        },
        wait(0.6),
        () => {
          thud.active = false;
        },
        together(moveTo(INSIDE, 0.25), scaleTo(0.05, 0.25)),
        feast,
      );
    };

    this.decoy([castle, pinchArea], 'tap', shutOut);
    this.touch([jogger, cook], { silent: true }, (_touch, local) => {
      local.runIfIdle(bob(2, 40));
      this.react(local, 'glad');
    });
    // Who takes him to the door while he is too big hears why he can't come in.
    this.touch(pinchArea, { on: 'lift', silent: true }, (touch) => {
      if (touch.way.x < -60 && touch.over(castle)) shutOut();
    });
    this.pinch(castle, { min: 1, max: LARGE_ENOUGH, scaled: (scale) => scale === LARGE_ENOUGH && join() });
    this.pinch(visitor, {
      where: pinchArea,
      min: 0.15,
      max: 1,
      scaled: (scale) => {
        if (scale <= SMALL_ENOUGH) join();
        else if (scale < SMALLER) remark();
      },
    });
  }
}
