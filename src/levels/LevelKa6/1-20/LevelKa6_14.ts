import {
  area,
  bob,
  hopTo,
  KaLevel,
  levelScene,
  line,
  mask,
  meet,
  moveBy,
  moveTo,
  picture,
  place,
  set,
  stir,
  stretch,
  type Touch,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** The tip of the cat's rod. */
const TIP = { x: 80, y: 340 };

const scene = levelScene('懒虫们赖在被窝里，怎么钓起来？', {
  bedroom: picture('bedroom', { y: -40 }),
  wardrobe: picture('mountain', { y: -40 }),
  pig: picture({ asleep: 'fish1', sniffing: 'pigSniffing', up: 'pigUp' }, { x: -155, y: -252, life: 'breathe' }),
  dog: picture({ asleep: 'fish3', sniffing: 'dogSniffing', up: 'dogUp' }, { x: 155, y: -252, life: 'breathe' }),
  sheep: picture({ asleep: 'fish2', sniffing: 'sheepSniffing', up: 'sheepUp' }, { x: 0, y: -252, life: 'breathe' }),
  cat: picture({ bored: 'cat', delighted: 'catDelighted' }, { x: -48, y: 250 }),
  // The mask keeps the falling quilt from running out over the card's lower edge.
  bed: mask(
    { y: -40, width: 510, height: 816 },
    { quilt: picture('water', { springy: false }, { quiltArea: area({ y: -302, width: 510, height: 212 }) }) },
  ),
  string: line(TIP, { x: 80, y: 40 }, { thickness: 4 }),
  bun: picture('bun', { x: 80, y: 50, springy: false }),
  remark: picture(
    {
      none: null,
      refusal: 'refusal',
      smellsGood: 'smellsGood',
      tooSlow: 'tooSlow',
      coldFeet: 'coldFeet',
      surrender: 'surrender',
    },
    { x: -80, y: -70 },
  ),
});

/** The lowest place of the bun: just above their noses. */
const LOWEST = -110;
/** The units by which the quilt gives way to a slow finger. */
const GIVES_WAY = 50;
/** How far the cat reels in its catch, in units. */
const REELED_IN = 70;
/** How far the quilt can be pulled up, in units: over their heads. */
const OVER_HEADS = 125;

/**
 * "The lazybones won't leave their bed. How can they be fished out?" Pull the quilt off with a quick stroke down:
 * without it, breakfast on a hook is the better choice. A slow pull doesn't do, and pulled up, it only bares their
 * feet.
 */
export class LevelKa6_14 extends KaLevel.on(scene) {
  openTouch() {
    const { cat, quilt, quiltArea, bun, pig, sheep, dog, remark } = this;
    const sleepers = [pig, sheep, dog];
    stir(cat);
    this.touch(cat, () => bun.runIfIdle(moveBy({ y: -60 }, 0.3), moveBy({ y: 60 }, 0.3)));
    this.drag(bun, {
      axis: 'y',
      within: ({ y }) => y >= LOWEST && y <= bun.startPos.y,
      tap: 'nothing',
      drop: () => {
        if (sleepers.some((sleeper) => meet(bun, sleeper))) {
          this.react(remark, 'smellsGood');
          for (const sleeper of sleepers) this.react(sleeper, 'sniffing');
        }
        this.sendHome(bun, 0.4);
      },
    });
    this.drag(sleepers, {
      missed: (_touch, sleeper) => {
        this.react(remark, 'refusal');
        sleeper.runIfIdle(wobble());
      },
    });

    const pullOff = (touch: Touch) => {
      this.right(touch, 2);
      quilt.run(moveBy({ y: -600 }, 1));
      // The sheep hangs on the bun with both hands, the other two on its legs, and the cat reels in all three.
      const reeledIn = moveBy({ y: REELED_IN }, 0.6);
      bun.run(moveTo({ x: TIP.x, y: 110 }, 0.4), wait(0.5), reeledIn);
      sheep.run('up', moveTo({ x: TIP.x, y: -40 }, 0.4), wait(0.5), reeledIn);
      for (const [sleeper, side] of [
        [pig, -1],
        [dog, 1],
      ] as const) {
        const toItsLeg = hopTo({ x: TIP.x - 20 + 94 * side, y: -236 }, 0.5, { height: 40 });
        sleeper.run('up', set({ z: 1 }), wait(0.3), together(toItsLeg, turnTo(-33 * side, 0.5)), wait(0.1), reeledIn);
      }
      cat.run('delighted', wait(0.9), bob(2));
      remark.run('surrender', place({ x: -140, y: 10 }));
    };
    // It may still be on its way back.
    this.touch(quiltArea, () => quilt.stopRuns());
    this.touch(quiltArea, 'move', ({ way }) =>
      this.put(quilt, { y: way.y > 0 ? Math.min(OVER_HEADS, way.y) : Math.max(-GIVES_WAY, way.y / 3) }),
    );
    this.touch(quiltArea, 'lift', () => {
      const bares = quilt.y > GIVES_WAY;
      this.react(remark, bares ? 'coldFeet' : quilt.y < 0 ? 'tooSlow' : 'refusal');
      quilt.run(wait(bares ? 1.5 : 0), moveTo({ y: 0 }, 0.3));
    });
    this.touch(quiltArea, 'taken', () => this.put(quilt, { y: 0 }));
    this.swipe(quiltArea, 'down', 10, pullOff);
  }

  override update() {
    const { string, bun } = this;
    stretch(string, TIP, bun);
  }
}
