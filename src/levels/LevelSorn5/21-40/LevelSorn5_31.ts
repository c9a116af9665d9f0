import {
  area,
  levelScene,
  moveBy,
  moveTo,
  type Node,
  picture,
  SornLevel,
  scaleTo,
  show,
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
    quilt: picture('quilt', { x: 100, y: 168, anchorY: 1, active: false, life: 'sway' }),
    auntie: picture(
      {
        hurried: 'girl',
        puzzled: 'girlPuzzled',
        counting: 'girlCounting',
        laughing: 'girlLaughing',
        airing: 'girlAiring',
        sneezing: 'girlSneezing',
      },
      { x: 30, y: -250, life: 'breathe' },
      { reach: area({ width: 120, height: 220 }) },
    ),
    rain: picture('rain', { y: -40, active: false, springy: false }),
  },
);

/** The units between the pieces that hang on her basket, and the y of its rim and of its side, from her middle. */
const PITCH = 58;
const RIM = -45;
const SIDE = -82;

/**
 * "It is about to rain. Bring in all the clothes!" Drop the washing on the woman, and then the word "clothes" of the
 * question too. Somebody hides behind the weather board. Then the sun comes out, just right for her quilt.
 */
export class LevelSorn5_31 extends SornLevel.on(scene) {
  openTouch() {
    const { clothesWord, sun, cloud, monkey, forecast, shirt, dress, trousers, quilt, auntie, reach, rain } = this;
    const findMonkey = () => {
      this.right(auntie, 2.2);
      for (const thing of washing) thing.active = false;
      monkey.run(show(), squash(0.25), wait(0.5), squash(0.25));
      forecast.run(moveBy({ x: 210 }, 0.5));
      sun.active = true;
      cloud.run(wait(0.5), moveTo({ x: 140 }, 0.6));
      auntie.run('laughing', wait(1.1), 'airing');
      quilt.run(wait(1.1), show());
    };

    clothesWord.z = 1;
    const washing = [clothesWord, shirt, dress, trousers];
    const broughtIn = new Set<Node>();
    this.touch(auntie, () => this.react(auntie, 'puzzled', 1));
    this.drag(washing, {
      when: (thing) => !broughtIn.has(thing),
      to: reach,
      orBring: auntie,
      hit: (_touch, thing) => {
        broughtIn.add(thing);
        auntie.adopt(thing);
        thing.run(
          together(
            scaleTo(0.6, 0.3),
            moveTo({ x: PITCH * (broughtIn.size - 2), y: thing === clothesWord ? SIDE : RIM }, 0.3),
          ),
        );
        auntie.runIfIdle(squash());
        if (broughtIn.size === washing.length - 1) auntie.picture = 'counting';
        if (broughtIn.size === washing.length) findMonkey();
      },
      missed: () => {
        this.showBriefly(rain);
        this.react(auntie, 'sneezing');
      },
    });
  }
}
