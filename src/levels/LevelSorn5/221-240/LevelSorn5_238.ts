import { area, levelScene, meet, middleOf, moveBy, moveTo, picture, stir, WriteLevel, wobble } from '#kit';

const scene = levelScene('她在打盹，猴子盯上了她的香蕉！', {
  hills: picture('hills', { y: -40 }),
  log: picture('log', { x: 95, y: -215 }),
  monkey: picture(
    { sly: 'man', cheeky: 'manCheeky', frightened: 'manFrightened' },
    { x: -150, y: -110, life: 'breathe' },
  ),
  hiker: picture(
    { asleep: 'girl1', whistling: 'girl2' },
    { x: 95, y: -80, life: 'breathe' },
    {
      whiskers: picture({ asleep: 'face1', awake: 'face2' }, { x: 7, y: 62, active: false }),
      handsAndFace: area({ y: 50, width: 210, height: 230 }),
    },
  ),
  snores: picture('snores', { x: 195, y: 130, life: 'float' }),
  soundAsleep: picture('soundAsleep', { x: 40, y: 165, active: false }),
  whistle: picture('knife', { x: 130, y: -280 }),
  backpack: picture('knifeLayer', { x: 130, y: -347 }),
  glove: picture('glove', { x: -150, y: -370 }),
  plea: picture({ none: null, stuck: 'stuck', blowMe: 'blowMe' }, { x: 10, y: -225 }),
});

/** How far the whistle comes out of the backpack, in units. */
const RISE = 80;

/**
 * "She is dozing, and the monkey is after her bananas." Five quick taps on the backpack bring out her whistle. In her
 * hand, it drives the monkey off. The sooty glove only paints whiskers on her.
 */
export class LevelSorn5_238 extends WriteLevel.on(scene) {
  openTouch() {
    const { monkey, hiker, whiskers, handsAndFace, snores, soundAsleep, whistle, backpack, glove, plea } = this;
    stir(monkey);
    this.clickError({ elementNode: hiker, wrongCallback: () => this.showBriefly(soundAsleep) });
    this.clickTarget({
      elementNode: hiker,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => this.showBriefly(soundAsleep),
    });
    this.clickError({ elementNode: monkey, wrongCallback: () => this.react(monkey, 'cheeky') });

    this.rubTargetCrash({
      elementNode: glove,
      crashNode: whiskers,
      rubCallback: () => {
        whiskers.active = true;
      },
      endCallback: () => {
        if (!this.gameOver) glove.position = glove.startPos;
      },
    });

    const blow = () => {
      this.right(hiker, 1.8);
      whistle.active = false;
      snores.active = false;
      hiker.picture = 'whistling';
      whiskers.picture = 'awake';
      monkey.picture = 'frightened';
      monkey.scaleX = -1;
      monkey.run(moveBy({ x: -(this.node.width + monkey.width) / 2 }, 1));
    };
    const offerWhistle = () =>
      this.clickTarget({
        elementNode: whistle,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meet(middleOf(whistle, 0.3), handsAndFace),
        wrongCallback: () => this.react(plea, 'blowMe', 2),
        endCallback: blow,
      });
    const inside = whistle.y;
    stir(backpack);
    for (const pulled of [backpack, whistle])
      this.clickTarget({
        elementNode: pulled,
        limitedRange: 'callback',
        endType: 'none',
        moveCallback: () => {
          if (!backpack.tapIsWin) this.react(plea, 'stuck');
        },
      });
    this.tapMoreTarget({
      elementNode: backpack,
      progressCallback: (share) => {
        // It peeps out further with each tap, and slips back only half the way after a pause.
        whistle.y = inside + 12 + 24 * share;
        if (share > 0) backpack.run(wobble(1, 3 + 8 * share));
      },
      errorCallback: () => {
        if (!backpack.tapIsWin) this.react(plea, 'stuck');
      },
      endCallback: () => whistle.run(moveTo({ y: inside + RISE }, 0.5), offerWhistle),
    });
  }
}
