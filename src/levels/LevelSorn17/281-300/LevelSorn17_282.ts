import {
  distance,
  fadeTo,
  hopTo,
  levelScene,
  type Node,
  picture,
  SornLevel,
  scaleTo,
  stir,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('有两杯水，一杯苦药，一杯洗脚水，你选哪杯？', {
  table: picture('table', { y: -40 }),
  fox: picture(
    { sly: 'foxSly', laughing: 'foxLaughing', beaten: 'foxBeaten', drinking: 'foxDrinking' },
    { y: 105, life: 'breathe' },
  ),
  waters: [-128, 128].map((x) => picture('water', { x, y: -203 })),
  medicine: picture('drug', { x: -122, y: -295 }, { bitterFumes: picture('bitterFumes', { y: 170, life: 'sway' }) }),
  footBath: picture('pee', { x: 122, y: -295 }, { smellyFumes: picture('smellyFumes', { y: 170, life: 'float' }) }),
  tooBitter: picture('tooBitter', { x: -165, y: 190, active: false }),
  tooSmelly: picture('tooSmelly', { x: 160, y: 190, active: false }),
  myRound: picture('myRound', { x: -150, y: 235, active: false }),
  sparkles: picture('sparkles', { x: 140, y: -190, active: false, life: 'flicker' }),
});

/** Where the foot bath stands before the fox in the end. */
const AT_FOX = { x: 152, y: -70 };
/** A drink has uncovered the water behind it when it stands this far from its place, in units. */
const ASIDE = 60;

/**
 * "There are two glasses of water, one of bitter medicine, one from a foot bath. Which do you take?" Tap a glass of
 * water, and the fox has to drink the rest: the list makes four glasses, not two, and the water stands behind the
 * others. Moving those aside is free.
 */
export class LevelSorn17_282 extends SornLevel.on(scene) {
  openTouch() {
    const { fox, waters, medicine, footBath, tooBitter, tooSmelly, myRound, sparkles } = this;
    const gloat = (drink: Node) => {
      this.react(fox, 'laughing');
      this.showBriefly(drink === medicine ? tooBitter : tooSmelly);
    };
    const serve = (water: Node) => {
      fox.picture = 'beaten';
      for (const thing of [...waters, medicine, tooBitter, tooSmelly]) {
        if (thing !== water) thing.run(fadeTo(0, 0.3));
      }
      water.z = 1;
      water.run(together(hopTo({ x: 0, y: -280 }, 0.4, { height: 70 }), scaleTo(1.3, 0.4)), () => {
        sparkles.active = true;
      });
      // Somebody has to drink the rest.
      footBath.stopRuns();
      footBath.run(wait(0.6), hopTo(AT_FOX, 0.5, { height: 60 }), () => {
        footBath.z = 0;
        fox.picture = 'drinking';
        myRound.active = true;
        fox.run(wobble(3, 4));
      });
    };

    this.drag([medicine, footBath], {
      within: 'middle',
      fits: (drink) => distance(drink, drink.startPos) >= ASIDE,
      hit: (_touch, drink) => waters[drink === medicine ? 0 : 1]!.runIfIdle(wobble()),
      tap: 'drop',
      miss: 'wrong',
      missSound: 'click',
      missed: (_touch, drink) => gloat(drink),
    });
    for (const water of waters) stir(water);
    this.touch(fox, { silent: true }, () => this.react(fox, 'laughing', 1));
    // Whoever pulls a glass out has chosen it too.
    this.touch(waters, 'lift', (touch, water) => {
      this.right(touch, 2.8);
      serve(water);
    });
  }
}
