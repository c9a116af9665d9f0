import {
  area,
  bob,
  customNames,
  hopTo,
  levelScene,
  moveTo,
  nameTag,
  on,
  picture,
  show,
  stir,
  WHITE,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('青蛙半夜还在唱，他怎样才能睡着？', {
  street: picture('street', { y: -40 }),
  croaks: picture({ soft: 'firework_1', loud: 'firework_2' }, { x: 112, y: 60 }),
  man: picture(
    { awake: 'man_stand', watering: 'man_pee', asleep: 'manAsleep' },
    { x: -134, y: 120 },
    {
      canAndMan: area({ x: 20, y: 29, width: 260, height: 182, emptyCorners: { upperRight: [110, 130] } }),
      sleeper: nameTag('老王', { x: -36, y: 135, tint: WHITE }),
    },
  ),
  balcony: picture('balcony', { x: -143, y: 5 }),
  basin: picture({ dry: 'firecrackers', full: 'basinFull' }, { x: -18, y: -355 }),
  rooster: picture('rooster', { x: -166, y: -345, active: false }),
  crowing: picture('crowing', { x: -128, y: -210, active: false }),
  pillow: picture('pillow', { x: -180, y: 30 }),
  couple: picture(
    { singing: 'couple', asleep: 'couple_expression' },
    { x: 112, y: -255, life: 'breathe' },
    {
      hisName: nameTag('阿强', { x: -66, y: 94, tint: WHITE }),
      herName: nameTag('小美', { x: 66, y: 94, tint: WHITE }),
    },
  ),
  soSoft: picture('soSoft', { x: 112, y: -95, active: false }),
  soDry: picture('again', { x: 112, y: -95, active: false }),
  names: customNames(3, { premise: '两只青蛙在楼下唱个没完，\n楼上的老王困得睁不开眼' }),
});

/** Where the pillow lands. */
const UNDER_FROGS = { x: 112, y: -325 };

/**
 * "The frogs still sing at midnight: how does he get any sleep?" They sing for rain. Swipe down over the man on the
 * balcony: then he waters them, and their basin fills. They like his pillow, but it is dry.
 */
export class LevelKa12_45 extends WriteLevel.on(scene) {
  get customLabel() {
    return [this.sleeper, this.hisName, this.herName];
  }

  openTouch() {
    const { croaks, man, canAndMan, pillow, basin, couple, soSoft, soDry, rooster, crowing } = this;
    croaks.flip(['soft', 'loud'], { seconds: 0.8, times: Infinity });
    stir(man);
    this.slideTarget({
      elementNode: canAndMan,
      direction: 'bottomY',
      winDis: 100,
      wrongCallback: () => man.runIfIdle(wobble(1, 3)),
      endCallback: () => {
        this.right(basin, 2.9);
        croaks.active = false;
        basin.picture = 'full';
        couple.picture = 'asleep';
        // Not even the rooster wakes him.
        man.run('watering', wait(1.1), 'asleep');
        rooster.run(wait(1.9), show(), bob(1, 24));
        crowing.run(wait(1.9), show());
      },
    });
    // Wherever it is thrown, it lands under the frogs.
    this.clickTarget({
      elementNode: pillow,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: () => {
        if (pillow.busy) return;
        this.showBriefly(soSoft, 2.4);
        pillow.run(hopTo(UNDER_FROGS, 0.35, { height: 60 }), on(couple, bob(3)), wait(1), moveTo(pillow.startPos, 0.3));
      },
    });
    this.clickTarget({
      elementNode: couple,
      singlePoint: true,
      wrongCallback: () => {
        this.showBriefly(soDry);
        couple.runIfIdle(wobble(1, 3));
      },
    });
  }
}
