import {
  bob,
  hide,
  hopTo,
  levelScene,
  mask,
  meet,
  middleOf,
  moveTo,
  offer,
  picture,
  SornLevel,
  stir,
  type Touch,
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

const scene = levelScene('风浪太大了，怎样抓到那条鱼？', {
  sea: picture('sea', { y: -40 }),
  cat: picture(
    { searching: 'cat', spotting: 'catSpotting', soaked: 'catSoaked', cheering: 'catCheering', melting: 'catMelting' },
    { x: -95, y: 133, life: 'breathe' },
  ),
  boat: picture('boat', { x: -95, y: 20, life: 'sway' }),
  remark: picture(
    { there: 'there', seen: 'seen', splash: 'splash', caught: 'caught', keep: 'keep' },
    { x: 95, y: 215, life: 'float' },
  ),
  view: mask(
    { y: -40, width: 502, height: 812 },
    {
      water: picture('water', { y: -192 }),
      fish: picture('fish', { x: 55, y: -170, life: 'float' }),
      leaper: picture('fish', { x: 20, y: -60, rotation: 40, scaleX: -1 }),
      waves: WAVES.map(([x, y]) => picture('spray', { x, y, life: 'float' })),
      // It looks like the tail of the fish.
      flipper: picture({ upright: 'flipper', worn: 'diver' }, { x: 178, y: -158, life: 'sway' }),
    },
  ),
  mine: picture('mine', { x: 122, y: 0, active: false }),
});

/** The seconds for which a lifted wave stays up. */
const HANGS = 1.2;
/** How far from the middle a wave may be pushed, in units. */
const REACH = 320;

/**
 * "The waves are high. How to catch that fish?" Push the waves aside, and tap the fish that hides behind them or pull
 * it out of the water. The tail that sticks out of the sea is a diver's flipper.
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
    this.drag(flipper, {
      missed: surface,
      tap: (touch) => {
        surface();
        this.wrong(touch);
      },
    });
    stir(water);
    this.decoy(water, splash);
    this.touch([cat, boat], { on: 'lift', silent: true }, splash);
    const spot = () => {
      if (waves.some((wave) => meet(middleOf(fish, 0.4), wave))) return;
      this.react(cat, 'spotting');
      this.react(remark, 'seen');
    };
    this.drag(waves, {
      moved: spot,
      within: ({ x }) => Math.abs(x) <= REACH,
      // A lifted wave falls back into the sea, but not to where it came from, and leaves time to tap the fish.
      drop: (_touch, wave) => wave.runAs('fall', wait(HANGS), moveTo({ y: wave.startPos.y }, 0.4)),
      picked: (_touch, wave) => wave.runAs('fall'),
      tap: (touch, wave) => {
        this.wrong(touch, 'click');
        offer(wave);
        splash();
      },
    });
    // Who smooths a wave down gets it in the face.
    for (const wave of waves) this.rub(wave, 4, { axis: 'both', silent: true }, splash);
    const land = (touch: Touch) => {
      this.right(touch, 2.8);
      for (const wave of waves) wave.runAs('fall', moveTo({ y: wave.startPos.y }, 0.25));
      cat.picture = 'cheering';
      cat.run(bob());
      remark.picture = 'caught';
      flipper.active = false;
      fish.z = 1;
      fish.run(hopTo({ x: -95, y: 330 }, 0.6, { height: 30 }), wait(0.3), hide(), () => {
        cat.picture = 'melting';
        remark.picture = 'keep';
      });
    };
    // Whoever has hold of the fish has caught it.
    this.drag(fish, {
      picked: () => {
        fish.z = 1;
      },
      tap: (touch) => {
        this.play('click');
        land(touch);
      },
      drop: land,
    });
  }
}
