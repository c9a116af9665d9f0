import { hopTo, levelScene, picture, Sorn13Level, wobble, wobbleAtTouch } from '#kit';

const scene = levelScene('小鸡躲哪儿去了？快指给鸡妈妈看', {
  pond: picture('pond', { y: -40 }),
  hen: picture({ worried: 'hen', glad: 'henGlad' }, { x: -140, y: 45, life: 'breathe' }),
  chicken: picture({ hiding: 'chicken', glad: 'chickenGlad' }, { x: 90, y: -300, life: 'breathe' }),
  duck: picture(
    { whistling: 'duck', quacking: 'duckQuacking', surprised: 'duckSurprised' },
    { x: 60, y: -245, life: 'breathe' },
  ),
  quack: picture('quack', { x: 60, y: -40, active: false }),
  squeak: picture('squeak', { x: 90, y: -205, active: false }),
});

/** "Where is the chick? Point it out to its mother." It hides behind the duck: drag the duck away, and tap the chick. */
export class LevelSorn13_109 extends Sorn13Level.on(scene) {
  openTouch() {
    const { hen, chicken, duck, quack, squeak } = this;
    wobbleAtTouch(hen);
    this.drag(duck, {
      miss: 'stay',
      tap: (touch) => {
        this.wrong(touch, 'click');
        this.react(duck, 'quacking');
        this.showBriefly(quack);
      },
    });
    this.touch(chicken, 'move', () => {
      chicken.runIfIdle(wobble());
      this.showBriefly(squeak);
    });
    this.touch(chicken, (touch) => {
      this.right(touch);
      chicken.picture = 'glad';
      chicken.z = 1;
      chicken.run(hopTo({ x: -70, y: -20 }, 0.7, { height: 90, hops: 2 }));
      hen.picture = 'glad';
      duck.picture = 'surprised';
      this.put(duck, duck.startPos, 0.5);
    });
  }
}
