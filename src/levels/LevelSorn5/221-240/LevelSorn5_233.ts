import {
  area,
  bob,
  customNames,
  isTap,
  levelScene,
  meet,
  middleOf,
  nameTag,
  picture,
  show,
  WriteLevel,
  wait,
} from '#kit';

/** The man with the umbrella over him, without the street beside them. */
const MAN = [
  [-85, -160],
  [-85, 225],
  [185, 225],
  [185, 80],
  [85, 60],
  [85, -160],
] as const;

const scene = levelScene('雨越下越大，他该去给谁撑伞？', {
  street: picture('street', { y: -40 }),
  car: picture({ waiting: 'car1', empty: 'car2' }, { x: -60, y: 50 }),
  besideCar: area({ x: -75, y: 75, width: 300, height: 210 }),
  girlfriend: picture('girl2', { x: 25, y: 20, active: false, life: 'breathe' }),
  beauty: picture(
    { posing: 'girl1_1', cross: 'girl1_2', soaked: 'beautySoaked' },
    { x: 155, y: -225, life: 'breathe' },
    {
      beautyName: nameTag('小美', { y: -182 }),
    },
  ),
  man: picture(
    { wet: 'man1', sheltered: 'man2' },
    { x: -135, y: -255, life: 'breathe', outline: MAN, exact: true },
    {
      hisName: nameTag('阿强', { y: -170 }),
      manAlone: area({ width: 130, height: 300 }),
    },
  ),
  umbrella: picture('umbrella', { x: 55, y: -320 }),
  // It ends above the names.
  rain: picture('rain', { y: -17 }),
  frog: picture('frog', { x: 26, y: -342, active: false, life: 'breathe' }),
  shareMine: picture('shareMine', { x: -120, y: -335, active: false }),
  rebuff: picture({ stranger: 'rebuff', givingIn: 'givingIn' }, { x: 162, y: -5, active: false }),
  hisWords: picture({ none: null, letMe: 'letMe', soaked: 'soaked' }, { x: -110, y: -60 }),
  names: customNames(2, { premise: '女朋友的车坏在雨里，\n他却碰见了一位美女……' }),
});

/** Where he stands for a moment when he accosts the beauty, and where he takes his girlfriend under his umbrella. */
const BESIDE_BEAUTY = { x: -48, y: -255 };
const AT_CAR = { x: -82, y: 9 };

/**
 * "It is pouring. Who needs his umbrella?" Give him the umbrella, and bring him to the car, where his girlfriend waits.
 * An umbrella that goes there without him is no help. The beauty only sends him packing, and has to make do with a
 * frog's leaf.
 */
export class LevelSorn5_233 extends WriteLevel.on(scene) {
  get customLabel() {
    return [this.hisName, this.beautyName];
  }

  openTouch() {
    const { car, besideCar, girlfriend, beauty, umbrella, man, manAlone, frog, shareMine, rebuff, hisWords } = this;
    rebuff.z = 2;

    const takeUmbrella = () => {
      umbrella.active = false;
      man.picture = 'sheltered';
      // The rain falls behind whoever is under the umbrella.
      man.z = 1;
    };
    const beRebuffed = () => {
      if (man.isNotMove) return;
      man.isNotMove = true;
      man.position = BESIDE_BEAUTY;
      // He holds the umbrella over her for as long as she lets him.
      const { picture } = man;
      takeUmbrella();
      this.react(beauty, 'cross');
      this.showBriefly(rebuff);
      this.after(1.3, () => {
        man.position = man.startPos;
        man.picture = picture;
        man.z = picture === 'wet' ? 0 : 1;
        umbrella.active = picture === 'wet';
        man.isNotMove = false;
      });
    };
    this.clickTarget({
      elementNode: beauty,
      singlePoint: true,
      endType: 'userCallback',
      endCallback: (event) => {
        this.wrong(event);
        beRebuffed();
      },
    });
    const shelterGirlfriend = () => {
      this.right(car, 3.2);
      girlfriend.active = true;
      car.picture = 'empty';
      man.position = AT_CAR;
      girlfriend.z = 1;
      beauty.picture = 'soaked';
      // Somebody does care about her.
      shareMine.active = true;
      frog.run(show(), bob(2), wait(0.7), bob(3, 40));
      rebuff.run(wait(1.5), 'givingIn', show());
    };
    /** She is the right one. Only the umbrella is missing. */
    const askForUmbrella = () => {
      if (man.picture === 'sheltered') return;
      umbrella.runIfIdle(bob());
      this.react(hisWords, 'soaked');
    };
    this.clickError({ elementNode: car, wrongCallback: askForUmbrella });
    this.clickTarget({
      elementNode: umbrella,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => !man.isNotMove && meet(umbrella, manAlone),
      wrongCallback: (event) => {
        if (!isTap(event) && meet(middleOf(umbrella, 0.3), beauty)) beRebuffed();
        else this.react(hisWords, 'letMe');
      },
      endCallback: takeUmbrella,
    });
    this.clickTarget({
      elementNode: man,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) this.wrong(event, 'click');
        if (man.isNotMove) return;
        const atCar = meet(besideCar, manAlone);
        if (isTap(event) || (!atCar && meet(manAlone, middleOf(beauty, 0.3)))) return beRebuffed();
        if (atCar && man.picture === 'sheltered') return shelterGirlfriend();
        if (atCar) askForUmbrella();
        this.moveTargetTo(man);
      },
    });
  }
}
