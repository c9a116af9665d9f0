import { area, customNames, levelScene, nameTag, picture, stir, WHITE, WriteLevel, wobble, wobbleAtTouch } from '#kit';

const scene = levelScene('半夜还在放烟花，他怎样才能睡着？', {
  street: picture('street', { y: -40 }),
  firework: picture({ small: 'firework_1', large: 'firework_2' }, { x: 108, y: 175 }),
  man: picture(
    { awake: 'man_stand', watering: 'man_pee' },
    { x: -150, y: 120 },
    {
      canAndMan: area({ x: 20, y: -25, width: 260, height: 290 }),
      sleeper: nameTag('老王', { x: -20, y: 135, tint: WHITE }),
    },
  ),
  balcony: picture('balcony', { x: -143, y: 5 }),
  firecrackers: picture({ burning: 'firecrackers', soaked: 'firecrackersSoaked' }, { x: -20, y: -370, life: 'shiver' }),
  couple: picture(
    { delighted: 'couple', startled: 'couple_expression' },
    { x: 132, y: -260, life: 'breathe' },
    {
      hisName: nameTag('阿强', { x: -52, y: 184, tint: WHITE }),
      herName: nameTag('小美', { x: 52, y: 194, tint: WHITE }),
    },
  ),
  again: picture('again', { x: 142, y: -35, active: false }),
  names: customNames(3, { premise: '情侣在楼下看烟花，\n楼上的老王困得睁不开眼' }),
});

/**
 * "Fireworks at midnight: how does he get any sleep?" Swipe down over the man on the balcony: his watering can puts out
 * what burns in the street.
 */
export class LevelKa12_45 extends WriteLevel.on(scene) {
  get customLabel() {
    return [this.sleeper, this.hisName, this.herName];
  }

  openTouch() {
    const { firework, man, canAndMan, firecrackers, couple, again } = this;
    firework.flip(['small', 'large'], { seconds: 0.4, times: Infinity });
    wobbleAtTouch(firecrackers);
    stir(man);
    this.slideTarget({
      elementNode: canAndMan,
      direction: 'bottomY',
      winDis: 100,
      wrongCallback: () => man.runIfIdle(wobble(1, 3)),
      endCallback: () => {
        this.right(firecrackers, 2);
        man.picture = 'watering';
        firecrackers.picture = 'soaked';
        firecrackers.life = undefined;
        couple.picture = 'startled';
        firework.active = false;
      },
    });
    this.clickTarget({
      elementNode: couple,
      singlePoint: true,
      wrongCallback: () => {
        this.showBriefly(again);
        couple.runIfIdle(wobble(1, 3));
      },
    });
  }
}
