import {
  button,
  eased,
  held,
  levelScene,
  mask,
  moveTo,
  type Node,
  picture,
  place,
  SornLevel,
  scaleTo,
  show,
  type Touch,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('快上车，我们去北京！', {
  street: picture('street', { y: 5 }),
  beijing: picture('bj', { x: -145, y: 75 }),
  shanghai: picture('sh', { x: 145, y: 75 }),
  roadway: mask(
    { width: 504, height: 720 },
    {
      // The anchor lies on the door, which keeps the cross off the driver's face.
      car: picture(
        { waiting: 'car', lost: 'carLost', puzzled: 'carPuzzled', keen: 'carKeen' },
        { y: -237, anchorY: 0.3, life: 'breathe' },
        {
          exhaust: picture(
            'handle',
            { x: -172, y: -9, scaleX: -1 },
            { fumes: picture('fumes', { x: 52, y: 26, life: 'float' }) },
          ),
          dumplings: picture('dumplings', { y: 195, active: false }),
        },
      ),
    },
  ),
  wrongCity: picture('wrongCity', { y: 55, active: false }),
  remark: picture({ none: null, forwards: 'forwards', sameRoad: 'sameRoad' }, { y: -15 }),
  postcard: picture('postcard', { y: -170, rotation: -6, scale: 0 }),
  friend: picture('friend', { x: 400, y: -205, active: false }),
  nextTrip: picture('nextTrip', { x: 112, y: -10, active: false }),
  depart: button('出发', { y: -430 }),
});

/** How far from the car's middle the exhaust pipe can slide, in units. */
const REACH = 180;
const DRIVE_SECONDS = 0.5;
/** How far the car lurches forwards when it is pulled or tapped, in units. */
const LURCH = 45;
/** Where the postcard ends up, with the sign to Beijing above it. */
const BELOW_SIGN = { x: -108, y: -165 };

/**
 * "Get in, we're off to Beijing!" Slide the exhaust pipe to the other end first: that pipe alone says which is the
 * back.
 */
export class LevelSorn17_302 extends SornLevel.on(scene) {
  openTouch() {
    const { beijing, shanghai, car, exhaust, dumplings, wrongCity, remark, postcard, friend, nextTrip, depart } = this;
    let toRight = true;
    let driving = false;
    const driveOff = (side: 1 | -1) =>
      moveTo({ x: (side * (this.node.width + car.width + exhaust.width)) / 2 }, DRIVE_SECONDS);
    const backFromShanghai = () => {
      driving = false;
      this.wrong(car);
      this.react(car, 'lost');
      this.react(remark, 'none');
      this.showBriefly(dumplings);
      this.showBriefly(wrongCity);
    };
    const arrive = () => {
      this.right(undefined, 3);
      // Whoever missed the car looks forward to the next one.
      postcard.run(eased(scaleTo(1, 0.4), 'out'), wait(0.9), together(moveTo(BELOW_SIGN, 0.3), scaleTo(0.66, 0.3)));
      friend.run(wait(1.6), show(), moveTo({ x: 135 }, 0.3));
      nextTrip.run(wait(1.9), show());
    };

    const signs = [beijing, shanghai];
    const swing = (_touch: Touch, sign: Node) => {
      if (sign.busy) return;
      sign.run(wobble(2, 3));
      this.react(car, 'puzzled');
      this.react(remark, 'sameRoad');
    };
    this.touch(signs, 'move', swing);
    this.touch(signs, { silent: true }, swing);
    // Wherever it is pulled to, the car lurches forwards, away from its exhaust.
    const lurch = () => {
      if (driving || car.busy) return;
      car.runAs('drive', moveTo({ x: toRight ? LURCH : -LURCH }, 0.15), wait(0.3), moveTo({ x: 0 }, 0.4));
      this.react(car, 'puzzled');
      this.react(remark, 'forwards');
    };
    this.touch(car, 'move', lurch);
    this.touch(car, { silent: true }, lurch);
    this.drag(exhaust, {
      axis: 'x',
      within: ({ x }) => Math.abs(x) <= REACH,
      when: () => !driving,
      tap: 'nothing',
      drop: () => {
        toRight = exhaust.x <= 0;
        exhaust.scaleX = toRight ? -1 : 1;
        this.put(exhaust, { x: toRight ? exhaust.startPos.x : -exhaust.startPos.x });
        if (!toRight) this.react(car, 'keen');
      },
    });
    this.touch(depart, { when: () => !driving && !held(exhaust) }, () => {
      driving = true;
      if (toRight) car.runAs('drive', driveOff(1), place({ x: 0 }), backFromShanghai);
      else car.runAs('drive', driveOff(-1), arrive);
    });
  }
}
