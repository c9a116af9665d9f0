import {
  levelScene,
  meet,
  middleOf,
  moveBy,
  moveTo,
  type Node,
  picture,
  pulse,
  SornLevel,
  scaleTo,
  squash,
  together,
  wait,
} from '#kit';

const scene = levelScene(
  { lead: '要下雨啦，快把', clothesWord: '衣服', rest: '全收进来' },
  {
    village: picture('village', { y: -40 }),
    sun: picture('sun', { x: -125, y: 280, active: false, life: 'breathe' }),
    cloud: picture('cloud', { x: -125, y: 290, life: 'float' }),
    washingLine: picture('washingLine', { x: 91, y: 50 }),
    monkey: picture('conceal', { x: -160, y: 38, active: false, life: 'breathe' }),
    forecast: picture('clothing1', { x: -160, y: 10 }),
    shirt: picture('clothing3', { x: 0, y: 168, anchorY: 1, life: 'sway' }),
    dress: picture('clothing4', { x: 108, y: 168, anchorY: 1, life: 'sway' }),
    trousers: picture('clothing5', { x: 199, y: 168, anchorY: 1, life: 'sway' }),
    auntie: picture(
      {
        hurried: 'girl',
        puzzled: 'girlPuzzled',
        laughing: 'girlLaughing',
        speechless: 'girlSpeechless',
        sneezing: 'girlSneezing',
      },
      { x: 30, y: -250, life: 'breathe' },
    ),
    rain: picture('rain', { y: -40, active: false, springy: false }),
    sunnyNow: picture('sunnyNow', { x: 35, y: -45, active: false }),
  },
);

/** The things that have to be brought in: three from the line, and the word. */
const LOAD = 4;

/**
 * "It is about to rain. Bring in all the clothes!" Drop the washing on the woman, and then the word "clothes" of the
 * question too. Somebody hides behind the weather board, and then the sun comes out.
 */
export class LevelSorn5_31 extends SornLevel.on(scene) {
  openTouch() {
    const { clothesWord, sun, cloud, sunnyNow, monkey, forecast, shirt, dress, trousers, auntie, rain } = this;
    const broughtIn = new Set<unknown>();
    const findMonkey = () => {
      this.right(auntie, 2.2);
      auntie.picture = 'laughing';
      monkey.active = true;
      monkey.run(squash(0.25), wait(0.5), squash(0.25));
      forecast.run(moveBy({ x: 210 }, 0.5));
      sun.active = true;
      cloud.run(wait(0.5), moveTo({ x: 140 }, 0.6), () => {
        auntie.picture = 'speechless';
        sunnyNow.active = true;
      });
    };

    clothesWord.z = 1;
    const washing = [clothesWord, shirt, dress, trousers];
    const inReach = (thing: Node) => !broughtIn.has(thing) && meet(thing, middleOf(auntie, 0.6));
    const bringIn = (thing: Node) => {
      broughtIn.add(thing);
      thing.run(together(scaleTo(0, 0.3), moveTo(auntie.startPos, 0.3)));
      auntie.runIfIdle(squash());
      if (broughtIn.size === LOAD) findMonkey();
      else if (broughtIn.size === LOAD - 1 && !broughtIn.has(clothesWord)) {
        auntie.picture = 'puzzled';
        this.every(1.2, () => {
          if (!broughtIn.has(clothesWord)) clothesWord.runIfIdle(pulse(2, 1.2));
        });
      }
    };
    this.drag(washing, {
      when: (thing) => !broughtIn.has(thing),
      fits: inReach,
      hit: (_touch, thing) => bringIn(thing),
      missed: () => {
        this.showBriefly(rain);
        this.react(auntie, 'sneezing');
      },
    });
    // She may also go and fetch it: all that her basket reaches.
    this.drag(auntie, {
      tap: 'nothing',
      drop: () => {
        const reached = washing.filter(inReach);
        this.sendHome(auntie);
        reached.forEach(bringIn);
      },
    });
  }
}
