import {
  bob,
  distance,
  eased,
  hide,
  holds,
  levelScene,
  type Motion,
  moveTo,
  type Point,
  picture,
  place,
  show,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
  worldBox,
} from '#kit';

/** A string of wool, which is stretched from somebody's feet or from a plate. */
const string = () => picture('line', { anchorX: 0, active: false, springy: false });

const scene = levelScene('她们到底谁高谁矮？连一连', {
  gym: picture('gym', { y: -40 }),
  middle: picture(
    { inHat: 'girl_1', bare: 'girl_4', underRabbit: 'girl_6', beaten: 'girlBeaten' },
    { x: -165, y: 105, springy: false },
  ),
  tallest: picture({ smiling: 'girl_2', amazed: 'girl_7' }, { y: 105, springy: false }),
  smallest: picture({ onBox: 'girl_3', bare: 'girl_5' }, { x: 165, y: 105, springy: false }),
  strings: [string(), string(), string()],
  loose: string(),
  giraffe: picture('giraffe', { y: 260, active: false }),
  claim: picture(
    { rabbit: 'claim', giraffe: 'whoIsTall', fooled: 'fooled', noRabbit: 'noRabbit' },
    { x: -5, y: 318, active: false },
  ),
  plates: [
    picture('button_1', { x: -165, y: -355 }),
    picture('button_2', { y: -355 }),
    picture('button_3', { x: 165, y: -355 }),
  ],
});

/** The length of the string's picture, in units. */
const STRING = 220;
/** The hat is what lies above this, in units. */
const HAT_FROM = 160;
/** A string shows once it is longer than this, in units. */
const SHOWN_FROM = 50;

/**
 * "Who of them is really tall?" Draw a string from each to her plate, or from the plate to her: the hat and the box
 * don't count, and come off at the end: a rabbit sat under the hat, and is higher up than all of them, but a giraffe.
 * Shaking the phone takes both away, too.
 */
export class LevelKa12_154 extends WriteLevel.on(scene) {
  openTouch() {
    const { middle, tallest, smallest, strings, loose, claim, plates, giraffe } = this;
    const women = [
      { girl: middle, string: strings[0]!, plate: plates[1] },
      { girl: tallest, string: strings[1]!, plate: plates[0] },
      { girl: smallest, string: strings[2]!, plate: plates[2] },
    ];
    type Woman = (typeof women)[number];
    /** The plate to which each string leads. */
    const links = new Map<Woman, Woman['plate']>();
    const feet = ({ girl }: Woman) => ({ x: girl.x, y: girl.y - 200 });
    const stretchString = (thread: Woman['string'], from: Point, to: Point) => {
      const length = distance(from, to);
      thread.position = from;
      thread.angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
      if (length <= SHOWN_FROM) return;
      thread.active = true;
      thread.scaleX = length / STRING;
    };
    const showLink = (woman: Woman) => {
      const plate = links.get(woman);
      woman.string.active = plate !== undefined;
      if (plate) stretchString(woman.string, feet(woman), plate);
    };
    const link = (woman: Woman, plate: Woman['plate']) => {
      links.set(woman, plate);
      showLink(woman);
      if (links.size < women.length) return;
      if (women.some((other) => links.get(other) !== other.plate)) {
        this.wrong(plate);
        links.clear();
        women.forEach(showLink);
        // The two who cheat enjoy it.
        claim.picture = 'fooled';
        this.showBriefly(claim);
        for (const cheat of [middle, smallest]) cheat.runIfIdle(bob(3, 14));
        return;
      }
      this.right(plate, 2.9);
      // A rabbit sat under the hat, and somebody else has heard what it says.
      tallest.run(wait(0.3), 'amazed');
      smallest.run(wait(0.3), 'bare');
      middle.run(wait(0.3), 'underRabbit', wait(1.3), 'beaten');
      claim.run(wait(0.3), 'rabbit', show(), wait(1.3), 'giraffe', place({ x: 0, y: 328 }));
      giraffe.run(wait(1.6), show(), eased(moveTo({ y: -40 }, 0.35), 'backOut'));
    };

    for (const woman of women)
      this.clickTarget({
        elementNode: woman.girl,
        singlePoint: true,
        limitedRange: 'callback',
        endType: 'userCallback',
        moveCallback: ({ point }) => stretchString(woman.string, feet(woman), this.node.fromWorld(point)),
        takenCallback: () => showLink(woman),
        endCallback: (event) => {
          const plate = plates.find((other) => holds(worldBox(other), event.point));
          if (plate) return link(woman, plate);
          links.delete(woman);
          showLink(woman);
          if (middle.picture !== 'inHat' || woman.girl !== middle) return;
          if (this.node.fromWorld(event.start).y < HAT_FROM) return;
          claim.picture = 'noRabbit';
          this.showBriefly(claim);
        },
      });
    for (const plate of plates)
      this.clickTarget({
        elementNode: plate,
        singlePoint: true,
        limitedRange: 'callback',
        endType: 'userCallback',
        moveCallback: ({ point }) => stretchString(loose, plate, this.node.fromWorld(point)),
        takenCallback: () => loose.run(hide()),
        endCallback: (event) => {
          loose.active = false;
          const woman = women.find(({ girl }) => holds(worldBox(girl), event.point));
          if (woman) link(woman, plate);
        },
      });
    wobbleAtTouch(...plates);
    this.setAccelerometerEnabled(true);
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
