import {
  bob,
  hide,
  hopTo,
  levelScene,
  mask,
  meet,
  middleOf,
  offer,
  picture,
  SornLevel,
  stir,
  together,
  turnBy,
  wait,
} from '#kit';

/** The places of the waves, from the farthest to the nearest. */
const WAVES = [
  [130, -42],
  [-140, -52],
  [60, -160],
  [-200, -175],
  [170, -290],
  [-110, -300],
] as const;

/** A wave, without the corners beside its crest, where the boat or the fish is seen. */
const WAVE = [
  [-140, -76],
  [-126, -5],
  [-75, 50],
  [-20, 77],
  [50, 80],
  [108, 46],
  [128, -4],
  [140, -76],
] as const;

/** The flipper on its foam. The tail of the fish may show beside it. */
const FLIPPER = [
  [-68, 57],
  [68, 57],
  [22, -16],
  [76, -16],
  [76, -57],
  [-76, -57],
  [-76, -16],
  [-22, -16],
] as const;

const scene = levelScene('风浪太大了，怎样抓到那条鱼？', {
  sea: picture('sea', { y: -40 }),
  cat: picture(
    { searching: 'cat', spotting: 'catSpotting', soaked: 'catSoaked', cheering: 'catCheering', melting: 'catMelting' },
    { x: -95, y: 103, life: 'breathe' },
  ),
  boat: picture('boat', { x: -95, y: -10, life: 'sway' }),
  remark: picture(
    { there: 'there', seen: 'seen', splash: 'splash', springy: 'springy', caught: 'caught', keep: 'keep' },
    { x: 95, y: 185, life: 'float' },
  ),
  view: mask(
    { y: -40, width: 502, height: 812 },
    {
      water: picture('water', { y: -192 }),
      fish: picture('fish', { x: 48, y: -170, scaleX: -1, life: 'float' }),
      leaper: picture('fish', { x: 20, y: -60, rotation: 40, scaleX: -1 }),
      waves: WAVES.map(([x, y]) => picture('spray', { x, y, life: 'float', outline: WAVE, exact: true })),
      // It looks like the tail of the fish.
      flipper: picture(
        { upright: 'flipper', worn: 'diver' },
        { x: 178, y: -158, life: 'sway', outline: FLIPPER, exact: true },
      ),
    },
  ),
  mine: picture('mine', { x: 122, y: 0, active: false }),
});

/**
 * "The waves are high. How to catch that fish?" Push the waves aside, and tap the fish that hides behind them. The tail
 * that sticks out of the sea is a diver's flipper.
 */
export class LevelSorn17_330 extends SornLevel.on(scene) {
  openTouch() {
    const { cat, boat, remark, water, fish, leaper, waves, flipper, mine } = this;
    const splash = () => {
      this.react(cat, 'soaked');
      this.react(remark, 'splash');
    };

    // The fish is seen once, as it dives beside the flipper.
    leaper.run(together(hopTo({ x: 165, y: -170 }, 0.9, { height: 170 }), turnBy(140, 0.9)), hide());
    const surface = () => {
      this.react(flipper, 'worn', 2.2);
      this.showBriefly(mine, 2.2);
      this.react(cat, 'soaked', 2.2);
    };
    // It costs what the water behind it costs: nothing, once the finger has left the sea.
    this.drag(flipper, {
      tap: 'drop',
      drop: (touch) => {
        surface();
        if (touch.over(water)) this.reject(touch, flipper);
        else this.sendHome(flipper);
      },
    });
    stir(water);
    this.decoy(water, splash);
    this.touch([cat, boat], { on: 'lift', silent: true }, splash);
    let seen = false;
    const spot = () => {
      const hidden = waves.some((wave) => meet(middleOf(fish, 0.4), wave));
      if (seen !== hidden) return;
      seen = !hidden;
      cat.picture = seen ? 'spotting' : 'searching';
      remark.picture = seen ? 'seen' : 'there';
    };
    this.drag(waves, {
      axis: 'x',
      miss: 'stay',
      moved: spot,
      missed: ({ way }, wave) => {
        if (Math.abs(way.x) > Math.abs(way.y)) return;
        wave.runIfIdle(bob());
        this.react(remark, 'springy');
      },
      tap: (touch, wave) => {
        this.wrong(touch, 'click');
        offer(wave);
        splash();
      },
    });
    // Who smooths a wave down gets it in the face.
    for (const wave of waves) this.rub(wave, 4, { silent: true }, splash);
    this.drag(fish, { tap: 'nothing', miss: 'stay' });
    this.touch(fish, (touch) => {
      this.right(touch, 2.8);
      cat.run('cheering', wait(0.9), 'melting');
      cat.run(bob());
      remark.run('caught', wait(0.9), 'keep');
      flipper.active = false;
      fish.z = 1;
      fish.run(hopTo({ x: -95, y: 300 }, 0.6, { height: 30 }), wait(0.3), hide());
    });
  }
}
