import {
  distance,
  hopTo,
  levelScene,
  mask,
  offer,
  picture,
  Sorn13Level,
  set,
  show,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

/** The duck without the corners beside it, in which the chick comes into sight. */
const DUCK = [
  [-55, -168],
  [58, -168],
  [85, -112],
  [145, -55],
  [150, 40],
  [45, 15],
  [20, 125],
  [-25, 172],
  [-90, 168],
  [-150, 70],
  [-140, 20],
  [-100, -75],
] as const;

const scene = levelScene('小鸡躲哪儿去了？快指给鸡妈妈看', {
  pond: picture('pond', { y: -40 }),
  hen: picture({ worried: 'hen', glad: 'henGlad' }, { x: -140, y: 45, life: 'breathe' }),
  chicken: picture({ hiding: 'chicken', glad: 'chickenGlad' }, { x: 90, y: -300, life: 'breathe' }),
  // The duck can be pushed out of the card, and is cut off at its edge.
  card: mask(
    { width: 506, height: 896, cornerRadius: 26 },
    {
      duck: picture(
        { whistling: 'duck', quacking: 'duckQuacking', surprised: 'duckSurprised', hiding: 'duckHiding' },
        { x: 60, y: -245, life: 'breathe', outline: DUCK, exact: true },
      ),
    },
  ),
  quack: picture('quack', { x: 60, y: -40, active: false }),
  myTurn: picture('myTurn', { x: -5, y: 300, active: false }),
});

/** Where the duck hides in its turn: behind the hen, who is much smaller. */
const BEHIND_THE_HEN = { x: -60, y: 115 };
/** The duck is lazy: only steps of the finger that are longer than this move it, in units. */
const TUG = 7;

/**
 * "Where is the chick? Point it out to its mother." It hides behind the duck: drag the duck away, and tap the chick.
 * Then it's the duck's turn to hide.
 */
export class LevelSorn13_109 extends Sorn13Level.on(scene) {
  openTouch() {
    const { hen, chicken, duck, quack, myTurn } = this;
    wobbleAtTouch(hen, chicken);
    this.drag(duck, {
      miss: 'stay',
      within: (place) => distance(place, duck.position) > TUG,
      blocked: () => duck.runIfIdle(wobble(1, 3)),
      tap: (touch) => {
        this.wrong(touch, 'click');
        offer(duck);
        this.react(duck, 'quacking');
        this.showBriefly(quack);
      },
    });
    this.touch(chicken, (touch) => {
      this.right(touch, 3);
      chicken.run(set({ z: 2 }), 'glad', hopTo({ x: -70, y: -20 }, 0.7, { height: 90, hops: 2 }));
      hen.run(set({ z: 1 }), 'glad');
      this.put(duck, duck.startPos, 0.5);
      duck.run('surprised', wait(1), hopTo(BEHIND_THE_HEN, 0.7, { height: 60, hops: 2 }), 'hiding');
      myTurn.run(wait(1.7), show());
    });
  }
}
