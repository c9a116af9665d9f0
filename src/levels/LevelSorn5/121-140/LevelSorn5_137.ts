import {
  fadeTo,
  hide,
  hopTo,
  inOutline,
  levelScene,
  meetAlone,
  moveTo,
  picture,
  scaleTo,
  set,
  stir,
  together,
  turnBy,
  WriteLevel,
  wobble,
} from '#kit';

/** The duck and its chain, without the corner above the chain, where the bear is seen. */
const DUCK = [
  [-110, -60],
  [-110, 60],
  [25, 60],
  [25, -15],
  [110, -15],
  [110, -60],
] as const;

const scene = levelScene('洗澡水脏了，怎么放掉最快？', {
  bathroom: picture('bathroom', { y: -40 }),
  bear: picture({ pouting: 'girl', bored: 'bearBored', happy: 'bearHappy' }, { y: 105 }),
  raincoat: picture('clothes', { y: 32, springy: false }),
  bathtub: picture({ full: 'bathtub1', empty: 'bathtub2' }, { y: -125 }),
  duck: picture({ chained: 'plug', pulled: 'plugPulled' }, { x: -150, y: 30, springy: false, outline: DUCK }),
  foam: picture('foam', { x: 35, y: 5, life: 'float' }),
  tooSlow: picture('tooSlow', { x: 150, y: 235, active: false }),
  tapMe: picture('tapMe', { x: -150, y: 135, active: false }),
  spoon: picture('spoon', { x: -170, y: -365 }),
  cup: picture('cup', { x: 0, y: -370 }),
  bucket: picture('bucket', { x: 170, y: -355 }),
});

/** The top of the bear's head, where the duck lands. */
const ON_THE_BEAR = { x: 30, y: 322 };
/** The bear's chin, where the foam ends. */
const BEARD = { x: -18, y: 76 };

/**
 * "The bath water is dirty: what is the fastest way to let it out?" Tap the duck: the stopper hangs on its chain, which
 * leads into the foam. Spoon, cup and bucket only scoop.
 */
export class LevelSorn5_137 extends WriteLevel.on(scene) {
  openTouch() {
    const { bear, raincoat, bathtub, foam, duck, tooSlow, tapMe, spoon, cup, bucket } = this;
    for (const thing of [bathtub, bear])
      this.clickError({ elementNode: thing, wrongCallback: () => this.react(bear, 'bored') });
    for (const scoop of [spoon, cup, bucket]) {
      this.clickTarget({
        elementNode: scoop,
        limitedRange: 'default',
        wrongCallback: () => {
          this.react(bear, 'bored');
          this.showBriefly(tooSlow);
        },
      });
    }
    // Who looks for the stopper at the tub or in the foam tugs at its chain.
    for (const thing of [bathtub, raincoat]) thing.on('start', () => duck.runIfIdle(wobble(2)));
    stir(duck);
    duck.on('move', () => this.showBriefly(tapMe));
    this.clickCallBack({
      elementNode: duck,
      stopPropagation: true,
      endCallback: (event) => {
        if (!inOutline(duck, event)) {
          this.wrong(event);
          this.react(bear, 'bored');
          return;
        }
        this.right(event, 2);
        bathtub.run('empty');
        bear.run('happy');
        duck.run('pulled', set({ life: 'breathe' }), hopTo(ON_THE_BEAR, 0.5, { height: 60 }));
        // The water is gone before the foam is rinsed off: it stays on as a beard.
        foam.life = undefined;
        foam.run(together(scaleTo(0.75, 0.5), turnBy(180, 0.5), moveTo(BEARD, 0.5)));
      },
    });
    this.clickTarget({
      elementNode: raincoat,
      twoFinger: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => !meetAlone(raincoat, bear),
      endCallback: () => raincoat.run(fadeTo(0, 0.1), hide()),
    });
  }
}
