import {
  area,
  bob,
  customNames,
  hide,
  INK,
  isTap,
  layer,
  levelScene,
  meet,
  moveTo,
  nameTag,
  picture,
  place,
  scaleTo,
  set,
  show,
  stir,
  WHITE,
  WriteLevel,
  wait,
} from '#kit';

/** The height of their mouths. */
const NOODLE_Y = -43;
/** Where her wishes stand, over her head. */
const WISH_X = 105;

const scene = levelScene('晚餐都摆好了，总觉得不够浪漫', {
  home: layer({
    room: picture(
      'room1',
      { y: -40 },
      {
        dark: picture('room2', { active: false }),
        lightSwitch: area({ x: 0, y: 210, width: 130, height: 130 }),
      },
    ),
    cabinet: picture('cabinet', { y: -205 }),
    flower: picture('flower', { y: -55 }),
    boy: picture(
      { shy: 'boy1', giving: 'boy2', slurping: 'boySlurping' },
      { x: -135, y: -110, life: 'breathe' },
      {
        hisName: nameTag('阿强', { y: 208 }),
      },
    ),
    girl: picture(
      { bored: 'girl1', charmed: 'girl2', slurping: 'girlSlurping' },
      { x: 135, y: -110, life: 'breathe' },
      {
        herName: nameTag('小美', { y: 208 }),
      },
    ),
    dinner: picture('dinner', { y: -325 }),
    candle: picture('candle', { y: -232, life: 'flicker' }),
    noodle: picture('noodle', { x: 8, y: NOODLE_Y, anchorY: 1, active: false, springy: false }),
    hearts: picture('hearts', { y: 285, active: false, life: 'float' }),
    wish: picture({ none: null, flowers: 'wishFlowers', dark: 'wishDark', giver: 'wishGiver' }, { x: WISH_X, y: 165 }),
  }),
  names: customNames(2, { premise: '他做了一桌好菜，\n请她来家里吃饭' }),
});

/** How much of the cabinet shows at the left edge at first, in units. */
const CABINET_SHOWS = 85;
/** The furthest to the right, in units from the middle of the screen, that a wish of hers is seen whole. */
const WISH_IN_SIGHT = 165;
/** How far from the middle the two stand in the end, in units. */
const CLOSE = 92;
/** The same, when their noses meet over the last bit of a noodle. */
const NOSE_TO_NOSE = 80;
/** The same, as they begin to eat it. */
const NOODLE_APART = 120;
/** Where she holds the flowers. */
const IN_HER_HANDS = { x: 88, y: -142 };

/**
 * "Dinner is on the table, but it isn't romantic yet." Put out the light, and give him the flowers from the cabinet on
 * the left, in either order. Flowers that come to her by themselves are from nobody. Then both eat the same noodle.
 */
export class LevelSorn5_232 extends WriteLevel.on(scene) {
  get customLabel() {
    return [this.hisName, this.herName];
  }

  openTouch() {
    const { home, room, dark, lightSwitch, cabinet, flower, boy, girl, noodle, hearts, wish } = this;
    this.add_outside_the_window_left(cabinet, -CABINET_SHOWS);
    this.add_outside_the_window_left(flower);
    this.clickMainLayer(home);
    this.clickError({ elementNode: room });
    for (const one of [boy, girl]) {
      stir(one);
      this.clickTarget({ elementNode: one, stopPropagation: true, endType: 'error' });
    }

    const ask = (wanted: 'flowers' | 'dark' | 'giver') => {
      wish.x = Math.min(WISH_X, WISH_IN_SIGHT - home.x);
      this.react(wish, wanted);
    };
    const check = () => {
      if (!dark.active) return ask('dark');
      if (flower.active) return ask('flowers');
      // The room may still be on its way back.
      this.right({ x: -170, y: 290 }, 3.5);
      this.moveTargetTo(home, { x: 0, y: 0 });
      girl.picture = 'charmed';
      girl.x = CLOSE;
      // She holds the flowers until each of them begins at one end of the same noodle.
      flower.run(set({ ...IN_HER_HANDS, z: 1 }), show(), wait(1.1), hide());
      const slurp = (side: number) =>
        [
          wait(1.1),
          'slurping',
          place({ x: side * NOODLE_APART }),
          wait(0.8),
          moveTo({ x: side * NOSE_TO_NOSE }, 0.5),
        ] as const;
      boy.run(...slurp(-1));
      girl.run(...slurp(1));
      noodle.run(wait(1.1), show(), wait(0.8), scaleTo(0.5, 0.5));
      hearts.run(wait(2.4), show(), bob());
    };
    this.clickTarget({
      elementNode: lightSwitch,
      stopPropagation: true,
      endType: 'userCallback',
      endCallback: (event) => {
        if (!isTap(event)) {
          if (!dark.active) ask('dark');
          return;
        }
        dark.active = !dark.active;
        for (const name of this.customLabel) name.tint = dark.active ? WHITE : INK;
        if (dark.active) check();
        if (!this.gameOver) girl.picture = dark.active ? 'charmed' : 'bored';
      },
    });
    this.clickTarget({
      elementNode: flower,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(flower, boy),
      wrongCallback: () => {
        if (meet(flower, girl)) ask('giver');
      },
      endCallback: () => {
        flower.active = false;
        boy.picture = 'giving';
        boy.x = -CLOSE;
        check();
      },
    });
  }
}
