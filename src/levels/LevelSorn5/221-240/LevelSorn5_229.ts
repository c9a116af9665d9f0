import {
  area,
  customNames,
  hopTo,
  isTap,
  levelScene,
  meet,
  nameTag,
  picture,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** Somebody who holds an umbrella with the left hand of the picture, without the corner below it. */
const WITH_UMBRELLA = [
  [-115, 215],
  [115, 215],
  [115, -215],
  [-45, -215],
  [-45, 90],
  [-115, 120],
] as const;

const scene = levelScene('他想和她共撑一把伞，可她自己有伞', {
  park: picture('park', { y: -40 }),
  rain: picture('rain', { y: 150 }),
  passerBy: picture({ strolling: 'girl1', squeezing: 'auntieSqueezes' }, { x: -182, y: -110, life: 'breathe' }),
  // The two meet as soon as they themselves do, and not only their umbrellas.
  woman: picture(
    { dry: 'girl2_1', wet: 'girl2_2', happy: 'girl2_3' },
    { x: 140, y: -205, life: 'breathe', outline: WITH_UMBRELLA.map(([x, y]) => [-x, y] as const), exact: true },
    {
      herName: nameTag('小美', { y: -220 }),
      besideHer: area({ x: -20, width: 110, height: 300 }),
      herUmbrella: area({ x: 5, y: 168, width: 220, height: 135 }),
    },
  ),
  man: picture(
    { hoping: 'man1', happy: 'man2' },
    { x: -60, y: -205, life: 'breathe', outline: WITH_UMBRELLA, exact: true },
    { hisName: nameTag('阿强', { y: -220 }), manAlone: area({ x: 30, width: 110, height: 300 }) },
  ),
  gust: picture('gust', { x: 164, y: 132, life: 'breathe' }),
  squeezeIn: picture('squeezeIn', { x: -62, y: -58, active: false }),
  hasOne: picture('hasOne', { x: 40, y: 50, active: false }),
  oneGust: picture('oneGust', { x: 40, y: 50, active: false }),
  names: customNames(2, { premise: '下雨天，他多想和她\n肩并肩走一段路' }),
});

/**
 * "He'd like to share an umbrella with her, but she has her own." Turn hers inside out: five quick taps, on it or on
 * the wind. Then bring him to her, and the passer-by comes too.
 */
export class LevelSorn5_229 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.hisName, this.herName];
  }

  openTouch() {
    const { squeezeIn, passerBy, woman, besideHer, herUmbrella, man, manAlone, hasOne, oneGust, gust } = this;
    this.clickError({ elementNode: passerBy });
    this.clickError({ elementNode: woman });
    let umbrellaBroken = false;
    const breakUmbrella = () => {
      umbrellaBroken = true;
      woman.picture = 'wet';
      gust.active = false;
      this.offTouchEvent({ elementNode: herUmbrella });
      // Nor does a tap too many reach her, to whom a tap is a mistake.
      herUmbrella.on('end', (event) => isTap(event) && event.stop());
    };
    const blow = (share: number) => {
      this.flash(gust, { scale: 1 + 0.4 * share }, 0.3);
      woman.run(wobble(1, 4 + 6 * share));
    };
    for (const thing of [herUmbrella, gust]) {
      this.tapMoreTarget({
        elementNode: thing,
        stopPropagation: true,
        showLose: thing === herUmbrella, // a little wind does no harm
        progressCallback: blow,
        errorCallback: () => this.showBriefly(oneGust),
        endCallback: breakUmbrella,
      });
      this.clickTarget({
        elementNode: thing,
        stopPropagation: true,
        limitedRange: 'callback',
        endType: 'none',
        moveCallback: () => {
          this.showBriefly(oneGust);
          if (!woman.busy) blow(0.5);
        },
      });
    }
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
        this.right({ x: 0, y: 0 }, 2.6);
        woman.picture = 'happy';
        man.picture = 'happy';
        // They change places, so that his umbrella is over both.
        man.position = { x: woman.x, y: man.startPos.y };
        woman.x = man.startPos.x;
        // There is room for one more.
        passerBy.z = 1;
        passerBy.run(wait(0.9), hopTo({ x: 42, y: -255 }, 0.6, { height: 70 }), 'squeezing');
        squeezeIn.run(wait(1.5), show());
      },
    });
  }
}
