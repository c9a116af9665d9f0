import {
  hopTo,
  levelScene,
  meet,
  middleOf,
  type Node,
  offer,
  picture,
  Sorn13Level,
  type Touch,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('小鸡躲哪儿去了？快指给鸡妈妈看', {
  pond: picture('pond', { y: -40 }),
  hen: picture({ worried: 'hen', glad: 'henGlad' }, { x: -140, y: 45, life: 'breathe' }),
  chicken: picture({ hiding: 'chicken', glad: 'chickenGlad' }, { x: 90, y: -300, life: 'breathe' }),
  duck: picture(
    { whistling: 'duck', quacking: 'duckQuacking', surprised: 'duckSurprised', hiding: 'duckHiding' },
    { x: 60, y: -245, life: 'breathe' },
  ),
  quack: picture('quack', { x: 60, y: -40, active: false }),
  myTurn: picture('myTurn', { x: -5, y: 300, active: false }),
});

/** Where the duck hides in its turn: behind the hen, who is much smaller. */
const BEHIND_THE_HEN = { x: -60, y: 115 };

/**
 * "Where is the chick? Point it out to its mother." It hides behind the duck: drag the duck away, and tap the chick.
 * Then it's the duck's turn to hide.
 */
export class LevelSorn13_109 extends Sorn13Level.on(scene) {
  openTouch() {
    const { hen, chicken, duck, quack, myTurn } = this;
    wobbleAtTouch(hen);
    this.drag(duck, {
      miss: 'stay',
      tap: (touch) => {
        this.wrong(touch, 'click');
        offer(duck);
        this.react(duck, 'quacking');
        this.showBriefly(quack);
      },
    });
    const find = (at: Touch | Node) => {
      this.right(at, 3);
      chicken.picture = 'glad';
      chicken.z = 2;
      hen.z = 1;
      chicken.run(hopTo({ x: -70, y: -20 }, 0.7, { height: 90, hops: 2 }));
      hen.picture = 'glad';
      duck.picture = 'surprised';
      this.put(duck, duck.startPos, 0.5);
      duck.run(wait(1), hopTo(BEHIND_THE_HEN, 0.7, { height: 60, hops: 2 }), () => {
        duck.picture = 'hiding';
        myTurn.active = true;
      });
    };
    // Whoever pulls the chick to its mother shows it to her too, and so does who brings her.
    this.touch(chicken, 'lift', find);
    this.drag(hen, {
      to: chicken,
      fits: () => !meet(middleOf(duck, 0.5), chicken),
      tap: 'nothing',
      miss: 'home',
      missed: () => hen.runIfIdle(wobble()),
      hit: () => {
        this.sendHome(hen, 0.2);
        find(chicken);
      },
    });
  }
}
