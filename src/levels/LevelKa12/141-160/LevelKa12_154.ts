import {
  bob,
  holds,
  levelScene,
  type Motion,
  type Point,
  picture,
  WriteLevel,
  wobble,
  wobbleAtTouch,
  worldBox,
} from '#kit';

/** A string, which is stretched from the ball of wool at somebody's feet. */
const string = (y: number) => picture('line', { y, anchorX: 0, active: false, springy: false });

const scene = levelScene('她们到底谁高谁矮？连一连', {
  gym: picture('gym', { y: -40 }),
  middle: picture({ inHat: 'girl_1', bare: 'girl_4' }, { x: -165, y: 105, springy: false }, { string1: string(-200) }),
  tallest: picture('girl_2', { y: 105, springy: false }, { string2: string(-200) }),
  smallest: picture({ onBox: 'girl_3', bare: 'girl_5' }, { x: 165, y: 105, springy: false }, { string3: string(-200) }),
  plates: [
    picture('button_1', { x: -165, y: -355 }),
    picture('button_2', { y: -355 }),
    picture('button_3', { x: 165, y: -355 }),
  ],
});

/** The length of the string's picture, in units. */
const STRING = 220;
/** A string shows once it is longer than this, in units. */
const SHOWN_FROM = 50;

/**
 * "Who of them is really tall?" Draw a string from each to her plate: the hat and the box don't count. Shaking the phone
 * takes both away.
 */
export class LevelKa12_154 extends WriteLevel.on(scene) {
  openTouch() {
    const { middle, tallest, smallest, string1, string2, string3, plates } = this;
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
          if (this.gameOver) return;
          const plate = plates.find((other) => holds(worldBox(other), event.point));
          string.active = plate !== undefined;
          if (!plate) {
            links.delete(one);
            return;
          }
          links.set(one, plate);
          stretchTo(string, plate.placeIn(girl));
          if (links.size < girls.length) return;
          if (girls.every((other) => links.get(other) === other.plate)) {
            this.right(event);
            for (const winner of girls) winner.girl.run(bob(2, 8));
            return;
          }
          this.wrong(event);
          links.clear();
          for (const loser of girls) loser.string.active = false;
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
