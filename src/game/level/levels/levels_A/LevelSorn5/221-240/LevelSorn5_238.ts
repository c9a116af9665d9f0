import { area, levelScene, meet, moveBy, picture, stir, WriteLevel, wobble } from '#kit';

const scene = levelScene('她在打盹，猴子盯上了她的香蕉！', {
  hills: picture('hills', { y: -40 }),
  log: picture('log', { x: 95, y: -215 }),
  man: picture({ sly: 'man', cheeky: 'manCheeky', frightened: 'manFrightened' }, { x: -150, y: -110, life: 'breathe' }),
  girl: picture(
    { asleep: 'girl1', whistling: 'girl2' },
    { x: 95, y: -80, life: 'breathe' },
    {
      handCheckNode: area({ width: 200, height: 360 }),
      face: picture({ asleep: 'face1', awake: 'face2' }, { x: 7, y: 62, active: false }),
    },
  ),
  snores: picture('snores', { x: 195, y: 130, life: 'float' }),
  knife: picture('knife', { x: 130, y: -280 }),
  knifeLayer: picture('knifeLayer', { x: 130, y: -347 }),
  glove: picture('glove', { x: -150, y: -370 }),
});

/** How far the whistle comes out of the backpack, in units. */
const RISE = 80;

/**
 * "She is dozing, and the monkey is after her bananas." Five quick taps on the backpack bring out her whistle. In her
 * hand, it drives the monkey off. The sooty glove only paints whiskers on her.
 */
export class LevelSorn5_238 extends WriteLevel.on(scene) {
  openTouch() {
    const { man, girl, handCheckNode, face, snores, knife: whistle, knifeLayer: backpack, glove } = this;
    stir(man);
    for (const one of [man, girl]) this.clickError({ elementNode: one });
    this.clickTarget({ elementNode: man, endType: 'none', startCallback: () => this.react(man, 'cheeky') });

    this.rubTargetCrash({
      elementNode: glove,
      crashNode: face,
      rubCallback: () => {
        face.active = true;
      },
      endCallback: () => {
        if (!this.gameOver) glove.position = glove.startPos;
      },
    });

    const blow = () => {
      this.right(girl, 1.8);
      whistle.active = false;
      snores.active = false;
      girl.picture = 'whistling';
      face.picture = 'awake';
      man.picture = 'frightened';
      man.scaleX = -1;
      man.run(moveBy({ x: -(this.node.width + man.width) / 2 }, 1));
    };
    const offerWhistle = () =>
      this.clickTarget({
        elementNode: whistle,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meet(whistle, handCheckNode),
        endCallback: blow,
      });
    this.tapMoreTarget({
      elementNode: backpack,
      progressCallback: (share) => {
        if (share > 0) backpack.run(wobble(1, 3 + 8 * share));
      },
      endCallback: () => whistle.run(moveBy({ y: RISE }, 0.5), offerWhistle),
    });
  }
}
