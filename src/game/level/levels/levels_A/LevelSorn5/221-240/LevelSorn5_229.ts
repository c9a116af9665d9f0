import { area, customNames, levelScene, meet, nameTag, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('他想和她共撑一把伞，可她自己有伞', {
  river: picture('river', { y: -40 }),
  rain: picture('rain', { y: 150 }),
  passerBy: picture('girl1', { x: -182, y: -110, life: 'breathe' }),
  // The two meet as soon as they themselves do, and not only their umbrellas.
  woman: picture(
    { dry: 'girl2_1', wet: 'girl2_2', happy: 'girl2_3' },
    { x: 140, y: -205, life: 'breathe' },
    {
      herName: nameTag('小美', { y: -220 }),
      besideHer: area({ width: 110, height: 300 }),
      // It reaches up to the wind: whoever taps that wants the same.
      herUmbrella: area({ x: 5, y: 192, width: 220, height: 236 }),
    },
  ),
  man: picture(
    { hoping: 'man1', happy: 'man2' },
    { x: -60, y: -205, life: 'breathe' },
    { hisName: nameTag('阿强', { y: -220 }), manAlone: area({ width: 110, height: 300 }) },
  ),
  hasOne: picture('hasOne', { x: 120, y: 90, active: false }),
  careful: picture('careful', { x: 120, y: 90, active: false }),
  gust: picture('gust', { x: 204, y: 52, life: 'breathe' }),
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
    const { passerBy, woman, besideHer, herUmbrella, man, manAlone, hasOne, careful, gust } = this;
    this.clickError({ elementNode: passerBy });
    this.clickError({ elementNode: woman });
    let umbrellaBroken = false;
    this.tapMoreTarget({
      elementNode: herUmbrella,
      stopPropagation: true,
      progressCallback: (share) => {
        if (share === 0) return;
        this.flash(gust, { scale: 1 + 0.4 * share }, 0.3);
        woman.run(wobble(1, 4 + 6 * share));
      },
      errorCallback: () => this.showBriefly(careful),
      endCallback: () => {
        umbrellaBroken = true;
        woman.picture = 'wet';
        gust.active = false;
        this.offTouchEvent({ elementNode: herUmbrella });
      },
    });
    this.clickTarget({
      elementNode: herUmbrella,
      stopPropagation: true,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => {
        this.showBriefly(careful);
        woman.runIfIdle(wobble(1, 4));
      },
    });
    this.clickTarget({
      elementNode: man,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => umbrellaBroken && meet(manAlone, besideHer),
      wrongCallback: () => {
        if (!umbrellaBroken && meet(manAlone, besideHer)) this.showBriefly(hasOne);
      },
      endCallback: () => {
        this.right({ x: 0, y: 0 });
        man.picture = 'happy';
        woman.picture = 'happy';
        // They change places, so that his umbrella is over both.
        man.position = { x: woman.x, y: man.startPos.y };
        woman.x = man.startPos.x;
      },
    });
  }
}
