import {
  area,
  firstMet,
  hide,
  hopTo,
  levelScene,
  meet,
  middleOf,
  type Node,
  picture,
  place,
  pulse,
  SornLevel,
  set,
  show,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('小象想踩水，点出最大的水坑', {
  playground: picture('playground', { y: -40 }),
  // Behind the puddles, so that they cover none.
  elephantsPlace: area({ x: -72, y: 25, width: 320, height: 230 }),
  catsPlace: area({ x: 172, y: -10, width: 130, height: 160 }),
  // From the smallest to the largest.
  puddles: [
    { x: 150, y: -170, scale: 0.2 },
    { x: -135, y: -215, scale: 0.235 },
    { x: 55, y: -350, scale: 0.27 },
  ].map((spot) => picture('water', { ...spot, life: 'breathe' })),
  cat: picture({ dry: 'cat', soaked: 'catSoaked', clean: 'catClean' }, { x: 172, y: -10, life: 'breathe' }),
  elephant: picture(
    { waiting: 'elephant', sulking: 'elephantSulking', eager: 'elephantEager', splashing: 'elephantSplashing' },
    { x: -72, y: 25, life: 'breathe' },
  ),
  fountain: picture('fountain', { x: 150, y: -90, active: false, life: 'flicker' }),
  splash: picture('splash', { x: -5, y: -280, active: false, life: 'shiver' }),
  remark: picture({ none: null, more: 'more', enough: 'enough', stretched: 'stretched' }, { x: 20, y: 195 }),
  whereIsIt: picture('whereIsIt', { active: false }),
  protest: picture({ passing: 'protest', white: 'iAmWhite' }, { x: 105, y: 215, active: false }),
});

/** The share of two puddles' width and height that must overlap for them to run together. */
const CORE = 0.7;
/** The scale that a puddle gains when it takes in another. */
const GROWTH = 0.05;
/** Where the elephant and its puddle meet at the end. */
const POOL = { x: -20, y: -300 };
/** The scale of that puddle, once the elephant has jumped in. */
const POOL_SCALE = 0.56;

/**
 * "The elephant wants to splash. Tap the biggest puddle." Drag all three into one, and tap that. The cat didn't know
 * its colour.
 */
export class LevelSorn17_169 extends SornLevel.on(scene) {
  openTouch() {
    const { elephantsPlace, catsPlace, puddles, cat, elephant, fountain, splash, remark, whereIsIt, protest } = this;
    const allInOne = () => puddles.filter((puddle) => puddle.active).length === 1;
    const merge = (dragged: Node) => {
      const other = firstMet(dragged, puddles, (puddle) => meet(middleOf(puddle, CORE), middleOf(dragged, CORE)));
      if (!other) return;
      const [larger, smaller] = other.scale > dragged.scale ? [other, dragged] : [dragged, other];
      smaller.active = false;
      larger.scale += GROWTH;
      if (allInOne()) elephant.picture = 'eager';
      this.react(remark, allInOne() ? 'enough' : 'more', 2.5);
    };
    // A single puddle disappears beneath the elephant.
    const tryOut = ({ x, y }: Node) => {
      const there = { x: Math.max(-95, Math.min(95, x + 20)), y: y + 52 };
      elephant.runIfIdle(
        hopTo(there, 0.35, { height: 90 }),
        () => {
          whereIsIt.position = { x: there.x + 20, y: there.y + 165 };
          this.showBriefly(whereIsIt);
        },
        wait(2),
        hopTo(elephant.startPos, 0.35, { height: 90 }),
      );
    };
    const jumpIn = (puddle: Node) => {
      this.put(puddle, POOL);
      elephant.stopRuns();
      elephant.run('splashing', hopTo({ x: POOL.x - 20, y: POOL.y + 130 }, 0.5, { height: 160 }));
      puddle.run(wait(0.5), set({ scale: POOL_SCALE }));
      splash.run(wait(0.5), show(), pulse());
      fountain.run(wait(0.5), show(), wait(1.1), hide());
      cat.run(wait(0.5), 'soaked', wait(1.1), place({ x: 138 }), 'clean', pulse());
      protest.run(wait(0.5), show(), wait(1.1), 'white');
    };

    // Sent off, the elephant tries the largest puddle by itself. The one that holds all is for the player to tap.
    this.touch(elephantsPlace, { on: 'lift', silent: true }, () => {
      const [largest] = puddles.filter((puddle) => puddle.active).sort((a, b) => b.scale - a.scale);
      if (!largest) return;
      if (allInOne()) this.react(remark, 'enough', 2.5);
      else tryOut(largest);
    });
    this.touch(catsPlace, { silent: true }, () => {
      cat.runIfIdle(wobble());
      remark.picture = 'none';
      this.showBriefly(protest);
    });
    this.touch(puddles, 'move', ({ event }) => {
      if (event.fingers.length > 1) this.react(remark, allInOne() ? 'enough' : 'stretched');
    });
    this.drag(puddles, {
      within: 'middle',
      drop: (_touch, puddle) => merge(puddle),
      tap: (touch, puddle) => {
        this.play('click');
        if (allInOne()) {
          this.right(touch, 3);
          return jumpIn(puddle);
        }
        this.wrong(touch);
        this.react(elephant, 'sulking', 1.5);
        tryOut(puddle);
      },
    });
  }
}
