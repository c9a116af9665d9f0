import { area, customNames, levelScene, meet, picture, WriteLevel, wobble } from '#kit';
import { nameTag } from './nameTag';

const scene = levelScene('他想和她共撑一把伞，可她自己有伞', {
  river: picture('river', { y: -40 }),
  rain: picture('rain', { y: 150 }),
  girl1: picture('girl1', { x: -182, y: -110, life: 'breathe' }),
  girl2: picture(
    { dry: 'girl2_1', wet: 'girl2_2', happy: 'girl2_3' },
    { x: 140, y: -205, life: 'breathe' },
    {
      herName: nameTag('小美', { y: -220 }),
      girlCheckNode: area({ width: 110, height: 300 }),
      umbrellaCheckNode: area({ y: 150, width: 200, height: 150 }),
    },
  ),
  man: picture(
    { hoping: 'man1', happy: 'man2' },
    { x: -60, y: -205, life: 'breathe' },
    { hisName: nameTag('阿强', { y: -220 }), boyCheckNode: area({ width: 110, height: 300 }) },
  ),
  hasOne: picture('hasOne', { x: 120, y: 90, active: false }),
  gust: picture('gust', { x: 215, y: 20, active: false }),
  names: customNames(2, { premise: '下雨天，他多想和她\n肩并肩走一段路' }),
});

/**
 * "He'd like to share an umbrella with her, but she has her own." Let five quick gusts turn hers inside out, then bring
 * him to her.
 */
export class LevelSorn5_229 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.hisName, this.herName];
  }

  openTouch() {
    const { girl1, girl2, girlCheckNode, umbrellaCheckNode, man, boyCheckNode, hasOne, gust } = this;
    this.clickError({ elementNode: girl1 });
    this.clickError({ elementNode: girl2 });
    let umbrellaBroken = false;
    this.tapMoreTarget({
      elementNode: umbrellaCheckNode,
      stopPropagation: true,
      progressCallback: (share) => {
        if (share === 0) return;
        this.showBriefly(gust, 0.3);
        girl2.run(wobble(1, 4 + 6 * share));
      },
      endCallback: () => {
        umbrellaBroken = true;
        girl2.picture = 'wet';
        this.offTouchEvent({ elementNode: umbrellaCheckNode });
      },
    });
    this.clickTarget({
      elementNode: man,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => umbrellaBroken && meet(boyCheckNode, girlCheckNode),
      crashOtherEndCallback: () => {
        if (!umbrellaBroken) this.showBriefly(hasOne);
      },
      endCallback: () => {
        this.right({ x: 0, y: 0 });
        man.picture = 'happy';
        girl2.picture = 'happy';
        // They change places, so that his umbrella is over both.
        man.position = { x: girl2.x, y: man.startPos.y };
        girl2.x = man.startPos.x;
      },
    });
  }
}
