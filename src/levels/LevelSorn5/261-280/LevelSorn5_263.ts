import {
  bob,
  hopBy,
  hopTo,
  INK,
  levelScene,
  type Motion,
  meet,
  middleOf,
  picture,
  place,
  scaleTo,
  show,
  stir,
  together,
  turnBy,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('', {
  room: picture('room', { y: -40 }),
  wall: picture({ straight: 'wall1', crooked: 'wall2', fallen: 'wall3' }, { y: 205, springy: false }),
  woman: picture(
    { hoping: 'girl', pouting: 'womanPouting', happy: 'womanHappy', startled: 'womanStartled' },
    { y: -70, life: 'breathe', emptyCorners: { upper: [95, 240] } },
  ),
  presents: [-150, 150].map((x) =>
    picture({ shut: 'box1', empty: 'box2', joy: 'box3', fright: 'box4' }, { x, y: -345, springy: false }),
  ),
  hat: picture('hat', { y: 150, active: false }),
  mine: picture('mine', { active: false }),
  remark: picture({ none: null, seenThem: 'seenThem', notMe: 'notMe' }, { x: 112, y: 92 }),
  // The question is two pictures, so that its last word can be dragged.
  questionStart: picture('title1', { y: 430, tint: INK }),
  surprise: picture('title2', { y: 430, tint: INK }),
});

/**
 * "Put into a gift box / a surprise." Both boxes are empty: drag the word "surprise" into one. The pictures on the wall
 * only hang askew after five quick taps, and fall when the phone is shaken.
 */
export class LevelSorn5_263 extends WriteLevel.on(scene) {
  openTouch() {
    const { wall, woman, presents, remark, questionStart, surprise, hat, mine } = this;
    const pout = () => this.react(woman, 'pouting');
    this.setAccelerometerEnabled(true);
    this.alignTitle({ elementArr: [questionStart, surprise] });
    this.clickError({ elementNode: woman, wrongCallback: pout });
    const fill = (present: (typeof presents)[number]) => {
      const other = presents.find((one) => one !== present)!;
      surprise.active = false;
      this.right(present, 3);
      present.picture = 'joy';
      // The word "surprise" is made of "fright" and "joy": the other box holds the first half. Her hat flies off, and
      // finds a new head.
      other.run(wait(1), 'fright', bob(2));
      woman.run('happy', wait(1), 'startled', hopBy({}, 0.5, { height: 90 }));
      hat.run(
        wait(1),
        show(),
        together(hopTo({ x: other.x, y: other.y + 92 }, 0.9, { height: 150 }), turnBy(360, 0.9), scaleTo(0.6, 0.9)),
      );
      mine.run(wait(1.9), place({ x: other.x, y: -150 }), show());
    };
    for (const present of presents)
      this.clickCallBack({
        elementNode: present,
        endCallback: (event) => {
          present.picture = 'empty';
          this.wrong(event);
          pout();
        },
      });
    // What everybody can see is no surprise.
    for (const [thing, words] of [
      [wall, 'seenThem'],
      [woman, 'notMe'],
    ] as const) {
      stir(thing);
      thing.on('move', () => {
        pout();
        this.react(remark, words);
      });
    }
    this.tapMoreTarget({
      elementNode: wall,
      progressCallback: () => wall.runIfIdle(wobble(1, 2)),
      endCallback: () => {
        if (wall.picture !== 'fallen') wall.picture = 'crooked';
      },
    });
    this.clickTarget({
      elementNode: surprise,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        // Without the room round a box for what leaps out of it.
        const present = presents.find((one) => meet(surprise, middleOf(one, 0.8)));
        if (present) fill(present);
        else this.moveTargetTo(surprise);
      },
    });
  }

  override onAccelerometerChange(accEvent: Motion) {
    this.onShake({
      accEvent,
      winCallback: () => {
        this.wall.picture = 'fallen';
      },
    });
  }
}
