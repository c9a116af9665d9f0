import {
  bob,
  eased,
  holds,
  isTap,
  levelScene,
  type Motion,
  moveTo,
  type Point,
  picture,
  WriteLevel,
  wobble,
  wobbleAtTouch,
  worldBox,
} from '#kit';

/** A string, which is stretched from the ball of wool at somebody's feet. */
const string = (y: number) => picture('line', { y, anchorX: 0, active: false, springy: false });

/** A string, which is stretched from a plate while a finger pulls it to somebody. */
const fromPlate = () => ({ thread: picture('line', { anchorX: 0, active: false, springy: false }) });

const scene = levelScene('她们到底谁高谁矮？连一连', {
  gym: picture('gym', { y: -40 }),
  middle: picture(
    { inHat: 'girl_1', bare: 'girl_4', underRabbit: 'girl_6', beaten: 'girlBeaten' },
    { x: -165, y: 105, springy: false },
    { string1: string(-200) },
  ),
  tallest: picture({ smiling: 'girl_2', amazed: 'girl_7' }, { y: 105, springy: false }, { string2: string(-200) }),
  smallest: picture({ onBox: 'girl_3', bare: 'girl_5' }, { x: 165, y: 105, springy: false }, { string3: string(-200) }),
  giraffe: picture('giraffe', { y: 260, active: false }),
  claim: picture({ rabbit: 'claim', giraffe: 'whoIsTall', fooled: 'fooled' }, { x: -5, y: 318, active: false }),
  plates: [
    picture('button_1', { x: -165, y: -355 }, fromPlate()),
    picture('button_2', { y: -355 }, fromPlate()),
    picture('button_3', { x: 165, y: -355 }, fromPlate()),
  ],
});

/** The length of the string's picture, in units. */
const STRING = 220;
/** A string shows once it is longer than this, in units. */
const SHOWN_FROM = 50;

/**
 * "Who of them is really tall?" Draw a string from each to her plate, or from the plate to her, or tap the two: the hat
 * and the box don't count, and come off at the end: a rabbit sat under the hat, and is higher up than all of them, but
 * a giraffe. Shaking the phone takes both away, too.
 */
export class LevelKa12_154 extends WriteLevel.on(scene) {
  openTouch() {
    const { middle, tallest, smallest, string1, string2, string3, claim, plates, giraffe } = this;
    const [high, second, low] = plates;
    const girls = [
      { girl: middle, string: string1, plate: second },
      { girl: tallest, string: string2, plate: high },
      { girl: smallest, string: string3, plate: low },
    ];
    /** The plate to which each string leads. */
    const links = new Map<(typeof girls)[number], (typeof plates)[number]>();
    const stretchTo = (string: typeof string1, end: Point) => {
      const [dx, dy] = [end.x - string.x, end.y - string.y];
      const length = Math.hypot(dx, dy);
      string.angle = (Math.atan2(dy, dx) * 180) / Math.PI;
      if (length <= SHOWN_FROM) return;
      string.active = true;
      string.scaleX = length / STRING;
    };
    const link = (one: (typeof girls)[number], plate: (typeof plates)[number]) => {
      links.set(one, plate);
      one.string.active = true;
      stretchTo(one.string, plate.placeIn(one.girl));
      if (links.size < girls.length) return;
      if (girls.every((other) => links.get(other) === other.plate)) {
        this.right(plate, 2.9);
        // Somebody else has heard that.
        this.after(1.6, () => {
          giraffe.active = true;
          giraffe.run(eased(moveTo({ y: -40 }, 0.35), 'backOut'));
          middle.picture = 'beaten';
          claim.picture = 'giraffe';
          claim.position = { x: -90, y: 338 };
        });
        this.after(0.3, () => {
          middle.picture = 'underRabbit';
          smallest.picture = 'bare';
          tallest.picture = 'amazed';
          claim.picture = 'rabbit';
          claim.active = true;
          for (const winner of girls) winner.girl.run(bob(2, 8));
        });
        return;
      }
      this.wrong(plate);
      // The two who cheat enjoy it.
      claim.picture = 'fooled';
      this.showBriefly(claim);
      for (const cheat of [middle, smallest]) cheat.runIfIdle(bob(3, 14));
      links.clear();
      for (const loser of girls) loser.string.active = false;
    };
    /** Whoever was tapped last, and waits for a tap on her plate. */
    let chosen: (typeof girls)[number] | undefined;

    this.setAccelerometerEnabled(true);
    for (const one of girls) {
      const { girl, string } = one;
      this.clickTarget({
        elementNode: girl,
        singlePoint: true,
        limitedRange: 'callback',
        endType: 'userCallback',
        moveCallback: ({ point }) => stretchTo(string, girl.fromWorld(point)),
        takenCallback: () => {
          const plate = links.get(one);
          string.active = plate !== undefined;
          if (plate) stretchTo(string, plate.placeIn(girl));
        },
        endCallback: (event) => {
          if (isTap(event)) {
            chosen = one;
            girl.runIfIdle(bob(1, 8));
            return;
          }
          const plate = plates.find((other) => holds(worldBox(other), event.point));
          if (plate) return link(one, plate);
          string.active = false;
          links.delete(one);
        },
      });
    }
    for (const plate of plates) {
      const thread = plate.child('thread') as typeof string1;
      const letGo = () => {
        thread.active = false;
      };
      this.clickTarget({
        elementNode: plate,
        singlePoint: true,
        limitedRange: 'callback',
        endType: 'userCallback',
        moveCallback: ({ point }) => stretchTo(thread, plate.fromWorld(point)),
        takenCallback: letGo,
        endCallback: (event) => {
          letGo();
          const one = isTap(event) ? chosen : girls.find(({ girl }) => holds(worldBox(girl), event.point));
          chosen = undefined;
          if (one) link(one, plate);
        },
      });
    }
    wobbleAtTouch(...plates);
  }

  override onAccelerometerChange(accEvent: Motion) {
    const { middle, smallest } = this;
    this.onShake({
      accEvent,
      progressCallback: () => {
        for (const one of [middle, smallest]) one.runIfIdle(wobble(1));
      },
      winCallback: () => {
        middle.picture = 'bare';
        smallest.picture = 'bare';
      },
    });
  }
}
