import { area, fadeTo, hide, hopTo, levelScene, meetAlone, picture, stir, WriteLevel } from '#kit';

const scene = levelScene('洗澡水脏了，最快怎么放掉？', {
  bathroom: picture('bathroom', { y: -40 }),
  bear: picture(
    { pouting: 'girl', bored: 'bearBored', happy: 'bearHappy' },
    { y: 105 },
    { chest: area({ y: -40, width: 110, height: 60 }) },
  ),
  raincoat: picture('clothes', { y: 54, springy: false }),
  bathtub: picture({ full: 'bathtub1', empty: 'bathtub2' }, { y: -125 }),
  foam: picture('foam', { y: 5, life: 'float' }),
  duck: picture('duck', { x: -125, y: 70, life: 'float' }),
  drain: picture('plug', { x: 110, y: -140 }),
  tooSlow: picture('tooSlow', { x: 150, y: 235, active: false }),
  press: picture('press', { x: 110, y: -50, active: false }),
  spoon: picture('spoon', { x: -170, y: -365 }),
  cup: picture('cup', { x: 0, y: -370 }),
  bucket: picture('bucket', { x: 170, y: -355 }),
});

/** The top of the bear's head, where the duck lands. */
const ON_THE_BEAR = { x: 0, y: 322 };

/** "The bath water is dirty: what is the fastest way to let it out?" Press the drain. Spoon, cup and bucket only scoop. */
export class LevelSorn5_137 extends WriteLevel.on(scene) {
  openTouch() {
    const { bear, chest, raincoat, bathtub, foam, duck, drain, tooSlow, press, spoon, cup, bucket } = this;
    for (const thing of [bathtub, bear]) this.clickError({ elementNode: thing });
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
    stir(drain);
    drain.on('move', () => this.showBriefly(press));
    this.clickCallBack({
      elementNode: drain,
      stopPropagation: true,
      endCallback: (event) => {
        this.right(event);
        bathtub.picture = 'empty';
        for (const part of [drain, foam]) part.active = false;
        bear.picture = 'happy';
        duck.life = 'breathe';
        duck.run(hopTo(ON_THE_BEAR, 0.5, { height: 60 }));
      },
    });
    this.clickTarget({
      elementNode: raincoat,
      twoFinger: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => !meetAlone(raincoat, chest),
      endCallback: () => raincoat.run(fadeTo(0, 0.1), hide()),
    });
  }
}
