import {
  EarlySorn17Level,
  hopBy,
  hopTo,
  inTurn,
  levelScene,
  moveBy,
  picture,
  pulse,
  scaleTo,
  set,
  times,
  together,
  wait,
} from '#kit';

/** The scale of the fire at rest, and when it flares up. */
const FIRE = { low: 0.5, high: 0.8 };

const scene = levelScene('红薯的背快烤焦了，帮帮它', {
  desert: picture('desert', { y: -40 }),
  bear: picture(
    { dozing: 'bear', drooling: 'bearDrooling', buttering: 'bearButtering' },
    { x: 150, y: 130, life: 'breathe' },
  ),
  snore: picture('snore', { x: 205, y: 275, life: 'float' }),
  fire: picture('fire', { y: -373, anchorY: 0, scale: FIRE.low, life: 'flicker' }),
  logs: picture('logs', { y: -323 }),
  grill: picture('shelf', { y: -300 }),
  steam: picture('steam', { x: 10, y: -5, life: 'float' }),
  potato: picture(
    { hot: 'boy1', scorched: 'boyScorched', turned: 'boy2', buttered: 'potatoButtered' },
    { y: -108, life: 'shiver' },
  ),
  remark: picture({ complaint: 'complaint', hotter: 'hotter', relief: 'relief' }, { x: -115, y: 70 }),
});

/** Where the bear comes to with its brush. */
const BEHIND_THE_POTATO = { x: 125, y: 104 };
/** The length of the stroke, up or down, that turns the potato over, in units. */
const FLIP = 60;
/** How far a stroke sideways shoves it along the grill, in units. That side stays as hot. */
const SHOVE = 35;
/**
 * "The sweet potato's back is about to burn. Help it." Stroke up or down over it to turn it over. The fire must stay.
 */
export class LevelSorn17_145 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { bear, snore, fire, potato, remark } = this;
    // It is never seen edge-on, as a thin strip.
    const flip = inTurn(
      scaleTo({ y: -1 }, 0),
      scaleTo({ y: -0.5 }, 0.2),
      scaleTo({ y: 0.5 }, 0),
      scaleTo({ y: 1 }, 0.2),
    );
    const toss = together(hopBy({}, 0.5, { height: 80 }), flip);

    this.decoy(fire, { when: () => !fire.busy }, () => {
      fire.run(scaleTo(FIRE.high, 0.1), wait(0.3), scaleTo(FIRE.low, 0.1));
      this.react(potato, 'scorched');
      this.react(remark, 'hotter');
    });
    this.decoy(potato, 'tap', () => this.react(potato, 'scorched', 0.6));
    // The cook dreams on.
    this.touch(bear, { on: 'press', silent: true }, () => {
      this.react(bear, 'drooling', 1.2);
      this.flash(snore, { opacity: 0 }, 1.2);
    });
    const turnOver = () => {
      this.right(potato, 2);
      potato.x = potato.startPos.x;
      potato.run('turned', set({ life: 'breathe' }), toss, wait(0.6), 'buttered');
      remark.picture = 'relief';
      snore.active = false;
      // Sun cream? The cook has just the thing.
      const stroke = inTurn(moveBy({ x: -60 }, 0.15), moveBy({ x: 60 }, 0.15));
      bear.run('drooling', wait(0.4), 'buttering', hopTo(BEHIND_THE_POTATO, 0.4, { height: 40 }), times(3, stroke));
    };
    // It rolls a little with the finger, to show that it can be turned.
    this.touch(potato, 'move', ({ way }) => {
      potato.scaleY = 1 - 0.4 * Math.min(1, Math.abs(way.y) / FLIP);
      potato.x = SHOVE * Math.max(-1, Math.min(1, way.x / FLIP));
      if (Math.abs(way.x) < FLIP || Math.abs(way.y) >= FLIP) return;
      this.react(potato, 'scorched', 1);
      remark.runIfIdle(pulse(2));
    });
    for (const on of ['lift', 'taken'] as const)
      this.touch(potato, { on, silent: true }, () => {
        potato.scaleY = 1;
        potato.x = potato.startPos.x;
      });
    this.swipe(potato, 'y', FLIP, turnOver);
  }
}
