/*
 * Runs the level in which a whistle has to be patted out of a backpack and brought to the sleeping
 * hiker. Control passes along a chain: pats raise the whistle, `popOut` frees it, `offerWhistle`
 * makes it draggable, and `blow` plays the ending once it reaches her. The glove and the taps on
 * hiker and monkey stand beside this chain and only cause short reactions, apart from the
 * whiskers, which stay.
 */
import {
  area,
  hopTo,
  isTap,
  levelScene,
  meet,
  moveBy,
  moveTo,
  offer,
  picture,
  set,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('她在打盹，猴子盯上了她的香蕉！', {
  hills: picture('hills', { y: -40 }),
  log: picture('log', { x: 95, y: -215 }),
  monkey: picture(
    { sly: 'man', cheeky: 'manCheeky', frightened: 'manFrightened', paying: 'manPaying', robbed: 'manRobbed' },
    { x: -150, y: -110, life: 'breathe' },
  ),
  hiker: picture(
    { asleep: 'girl1', whistling: 'girl2', selling: 'hikerSelling' },
    { x: 95, y: -80, life: 'breathe' },
    {
      whiskers: picture({ asleep: 'face1', awake: 'face2' }, { x: 7, y: 62, active: false }),
      handsAndMouth: area({ x: -18, y: -10, width: 174, height: 100 }),
    },
  ),
  snores: picture('snores', { x: 195, y: 130, life: 'float' }),
  monkeySays: picture(
    { none: null, backAgain: 'backAgain', forSale: 'forSale', robbery: 'robbery' },
    { x: -110, y: 85 },
  ),
  price: picture('price', { x: 120, y: 178, active: false }),
  soundAsleep: picture('soundAsleep', { x: 40, y: 165, active: false }),
  whistle: picture('knife', { x: 130, y: -325 }),
  backpack: picture('knifeLayer', { x: 130, y: -347 }),
  glove: picture('glove', { x: -150, y: -370 }),
  plea: picture({ none: null, stuck: 'stuck', comeOut: 'comeOut', blowMe: 'blowMe' }, { x: -25, y: -225 }),
});

/** How far the whistle comes out of the backpack, in units. */
const RISE = 80;

/**
 * "She is dozing, and the monkey is after her bananas." Five quick pats on the backpack bring out her whistle. In her
 * hand, it drives the monkey off, who comes back to buy, and finds the price a robbery. The sooty glove only paints
 * whiskers on her.
 */
export class LevelSorn5_238 extends WriteLevel.on(scene) {
  openTouch() {
    const { monkey, hiker, whiskers, handsAndMouth, snores, monkeySays, price, soundAsleep } = this;
    const { whistle, backpack, glove, plea } = this;
    this.clickError({ elementNode: hiker, wrongCallback: () => this.showBriefly(soundAsleep) });
    this.clickError({
      elementNode: monkey,
      wrongCallback: () => {
        this.react(monkey, 'cheeky');
        this.react(monkeySays, 'backAgain');
      },
    });

    this.rubTargetCrash({
      elementNode: glove,
      crashNode: whiskers,
      axis: 'any',
      rubCallback: () => {
        whiskers.active = true;
      },
      // A mere tap ends here, before the glove is put back. After a drag the hiker is tested
      // first, so a glove that touches both counts as hers.
      endCallback: (event) => {
        if (isTap(event)) return offer(glove);
        if (meet(glove, hiker)) this.showBriefly(soundAsleep);
        else if (meet(glove, monkey)) {
          this.react(monkey, 'cheeky');
          monkey.runIfIdle(wobble());
        }
        glove.position = glove.startPos;
      },
    });

    const blow = () => {
      this.right(hiker, 3.5);
      whistle.active = false;
      snores.active = false;
      whiskers.picture = 'awake';
      // Ends a wobble that the glove may have started, so that it doesn't mix with the flight.
      monkey.stopRuns();
      // It runs off, and comes back to buy.
      const runOff = [set({ scaleX: -1 }), moveBy({ x: -(this.node.width + monkey.width) / 2 }, 0.7)] as const;
      const comeBack = [set({ scaleX: 1 }), moveTo(monkey.startPos, 0.6)] as const;
      // The runs share one clock: 0.7 away and 0.6 back make 1.3, when `forSale` appears; 1.3
      // later, at 2.6, come 'robbed' and `robbery`. Her price at 2.1 falls between them. Change
      // one time and the others must follow.
      monkey.run('frightened', ...runOff, 'paying', ...comeBack, wait(1.3), 'robbed');
      monkeySays.run(wait(1.3), 'forSale', wait(1.3), 'robbery');
      hiker.run('whistling', wait(2.1), 'selling');
      price.run(wait(2.1), show());
    };
    const offerWhistle = () =>
      this.clickTarget({
        elementNode: whistle,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meet(whistle, handsAndMouth),
        wrongCallback: () => this.react(plea, 'blowMe', 2),
        endCallback: blow,
      });
    const inside = whistle.y;
    let out = false;
    const popOut = () => {
      out = true;
      plea.picture = 'none';
      // `offerWhistle` is the last step of the run, so the whistle can't be dragged before it has
      // landed and has come to the front.
      whistle.run(hopTo({ x: whistle.x, y: inside + RISE }, 0.5, { height: 50 }), set({ z: 1 }), offerWhistle);
    };
    this.tapMoreTarget({
      elementNode: backpack,
      repeat: true,
      progressCallback: (share) => {
        // Once the taps are complete, progress must not set `y` any more, or further pats would
        // pull the freed whistle back to the backpack.
        if (backpack.tapIsWin) return;
        // Counted from the resting height, not from the last one, so pats don't add up: from -325,
        // a share of 0.5 gives -285, and 0 drops it back inside.
        whistle.y = inside + RISE * share;
        if (share === 0) return;
        backpack.run(wobble(1, 3 + 9 * share));
        whistle.run(wobble(1, 4 + 12 * share));
      },
      errorCallback: () => this.react(plea, 'stuck', 3),
      endCallback: (event) => {
        // With `repeat`, this can come again after a further full round of pats; `out` lets the
        // whistle pop out only the first time.
        if (!out) return popOut();
        this.react(plea, 'comeOut', 3);
        // Who goes on patting while it pops out couldn't know.
        if (!whistle.busy) this.wrong(event);
      },
    });
  }
}
