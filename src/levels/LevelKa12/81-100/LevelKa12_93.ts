import {
  hide,
  hopBy,
  isTap,
  levelScene,
  meetAlone,
  moveTo,
  picture,
  pulse,
  set,
  show,
  squash,
  WriteLevel,
  wait,
  widenGrip,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene(
  { before: '送她一朵永远不会谢的', flower: '花' },
  {
    garden: picture('garden', { y: -40 }),
    man: picture(
      {
        puzzled: 'boy',
        shrugging: 'manShrugging',
        watering: 'boyWatering',
        proud: 'boyProud',
        blooming: 'manBlooming',
      },
      { x: -159, y: -60, life: 'breathe' },
    ),
    woman: picture(
      { waiting: 'girl', sneezing: 'womanSneezing', happy: 'womanHappy', giggling: 'womanGiggling' },
      { x: 145, y: -60, life: 'breathe' },
    ),
    daisies: [-215, -130, 10, 100, 225].map((x, i) => picture('bloom_5', { x, y: i % 2 ? -262 : -240, life: 'sway' })),
    water: picture('sprinkler_2', {
      x: 28,
      y: -105,
      active: false,
      life: 'shiver',
      emptyCorners: { upperLeft: [45, 90] },
    }),
    splash: picture('bloom_6', {
      x: 45,
      y: -190,
      active: false,
      life: 'breathe',
      emptyCorners: { upperRight: [60, 28] },
    }),
    rose: picture('bloom_1', { x: -203, y: -365 }),
    tulip: picture('bloom_2', { x: -115, y: -365 }),
    hibiscus: picture('bloom_4', { x: -24, y: -365 }),
    sunflower: picture('bloom_3', { x: 66, y: -365 }),
    wateringCan: picture('sprinkler_1', { x: 172, y: -365 }),
    withers: picture('withers', { x: 115, y: 140, active: false }),
    onlyWord: picture('onlyWord', { x: 115, y: 140, active: false }),
    gently: picture('gently', { x: 115, y: 140, active: false }),
    inReturn: picture('inReturn', { x: 100, y: 285, active: false }),
    hisJob: picture('hisJob', { x: 115, y: 140, active: false }),
  },
);

/** How far she steps aside when he runs up to her with a flower, in units. */
const ROOM_FOR_HIM = 40;
/** Where the splash ends: in the woman's hands, which lift it over her head. */
const IN_HER_HANDS = { x: 145, y: 158 };
/** Where some of it lands in the end. */
const ON_HIS_HAIR = { x: -159, y: 110 };

/**
 * "Give her a flower that never withers." Give the man the watering can, and take what blooms where the water falls: a
 * splash, which is called a "water flower". Real flowers wither, and make her sneeze. She splashes a little of it back
 * at him, and what is watered blooms.
 */
export class LevelKa12_93 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      daisies,
      woman,
      man,
      water,
      splash,
      rose,
      tulip,
      hibiscus,
      sunflower,
      wateringCan,
      withers,
      hisJob,
      flower: flowerWord,
      onlyWord,
      gently,
      inReturn,
    } = this;
    const sigh = () => this.showBriefly(withers);
    wobbleAtTouch(...daisies);
    this.clickError({
      elementNode: man,
      wrongCallback: () => this.react(man, man.picture === 'watering' ? 'proud' : 'shrugging'),
    });
    this.clickError({ elementNode: woman, wrongCallback: () => this.react(woman, 'giggling') });
    // The word for "flower" can be picked from the question, but is no flower.
    widenGrip(flowerWord);
    flowerWord.z = 1;
    this.clickTarget({
      elementNode: flowerWord,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallbackNotClick',
      crashResultFun: () => {
        woman.runIfIdle(wobble());
        this.showBriefly(onlyWord);
        return false;
      },
    });
    for (const flower of [rose, tulip, hibiscus, sunflower])
      this.clickTarget({
        elementNode: flower,
        singlePoint: true,
        limitedRange: 'visible',
        endType: 'crashCallback',
        crashResultFun: () => {
          if (meetAlone(flower, woman)) this.react(woman, 'sneezing', 1.2);
          return flower === hibiscus || (flower === sunflower && meetAlone(flower, man));
        },
        wrongCallback: sigh,
        endCallback: () => {
          if (flower === hibiscus) {
            if (meetAlone(flower, woman)) sigh();
            return;
          }
          // He runs to her with it, and back.
          flower.active = false;
          man.position = { x: woman.x - 30, y: woman.y };
          woman.x += ROOM_FOR_HIM;
          sigh();
          this.after(1, () => {
            woman.position = woman.startPos;
            man.position = man.startPos;
          });
        },
      });
    this.clickTarget({
      elementNode: wateringCan,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(wateringCan, man),
      wrongCallback: () => this.showBriefly(hisJob),
      endCallback: () => {
        wateringCan.active = false;
        man.picture = 'watering';
        rose.isNotMove = true;
        water.active = true;
        splash.active = true;
      },
    });
    splash.on(['end', 'cancel'], (event) => {
      if (this.gameOver || isTap(event)) return;
      splash.runIfIdle(squash());
      this.showBriefly(gently);
    });
    // The drops show where they have gone.
    water.on('start', () => splash.runIfIdle(squash()));
    this.clickCallBack({
      elementNode: splash,
      endCallback: () => {
        splash.position = IN_HER_HANDS;
        this.right(splash, 2.6);
        splash.run(pulse());
        woman.run('happy');
        man.run('proud', wait(1), 'blooming', hopBy({ x: 28 }, 0.3, { height: 30 }));
        water.run(wait(0.7), set(IN_HER_HANDS), moveTo(ON_HIS_HAIR, 0.3), hide());
        inReturn.run(wait(1.2), show());
      },
    });
  }
}
