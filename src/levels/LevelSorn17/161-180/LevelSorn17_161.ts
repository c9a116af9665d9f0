import {
  bob,
  fadeTo,
  hopTo,
  levelScene,
  middleOf,
  pickInOrder,
  picture,
  pulse,
  SornLevel,
  show,
  together,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('把下面的“数”从小到大点一遍', {
  ring: picture('icon1', { x: 0, y: -15 }),
  lighthouse: picture({ at: 'icon2', gone: 'vacant' }, { x: 170, y: 235 }),
  swan: picture('icon3', { x: -170, y: 235 }),
  boat: picture('icon4', { x: 170, y: -15 }),
  cherry: picture('icon5', { x: 0, y: 235 }),
  snowman: picture('icon6', { x: -170, y: -15 }),
  tracing: picture('tracing', { y: 110, opacity: 0 }),
  shine: picture('shine', { x: 145, y: -174, active: false, life: 'flicker' }),
  // The lighthouse by itself, when it has to leave its tile.
  ousted: picture({ shocked: 'ousted', asGiraffe: 'oustedAsGiraffe' }, { x: 170, y: 235, active: false }),
  numerals: ['num1', 'num2', 'num3', 'num4', 'num5', 'num6'].map((key) => picture(key, { active: false })),
  giraffe: picture(
    { puzzled: 'giraffe', cross: 'giraffeCross', asOne: 'giraffeAsOne' },
    { x: 145, y: -315, life: 'breathe' },
  ),
  remark: picture(
    { wishing: 'wishing', looks: 'looks', waiting: 'waiting', solved: 'solved', swap: 'swap' },
    { x: -90, y: -235, life: 'float' },
  ),
});

/** Where the giraffe stands in the lighthouse's tile. */
const AS_ONE = { x: 178, y: 235 };
/** The seconds for which a wrong order stays on show. */
const WRONG_SHOWN = 0.4;

/**
 * "Tap these 'numbers' from the smallest to the largest." Go by their shapes, not their sizes: 0, 1, 2, 4, 6, 8. The
 * giraffe may be put in for the 1. The lighthouse then takes the giraffe's job.
 */
export class LevelSorn17_161 extends SornLevel.on(scene) {
  openTouch() {
    const { ring, lighthouse, swan, boat, cherry, snowman, tracing, shine, ousted, numerals, giraffe, remark } = this;
    const inOrder = [ring, lighthouse, swan, boat, cherry, snowman];
    const traceDigits = () => {
      for (const numeral of numerals) numeral.active = false;
      for (const thing of inOrder) thing.run(fadeTo(150, 0.3));
      tracing.run(fadeTo(255, 0.3));
      if (ousted.active) giraffe.run(bob(2));
      else takePlace();
      // As a giraffe, the lighthouse can't help shining.
      ousted.run(wait(1.3), 'asGiraffe', pulse());
      shine.run(wait(1.3), show());
      remark.run(wait(1.3), 'swap');
    };
    /** The giraffe takes the place of the 1, and the lighthouse that of the giraffe. */
    const takePlace = () => {
      lighthouse.picture = 'gone';
      ousted.active = true;
      ousted.run(together(hopTo(giraffe.startPos, 0.6, { height: 60 }), turnTo(360, 0.6)));
      giraffe.picture = 'asOne';
      giraffe.run(hopTo(AS_ONE, 0.6, { height: 120 }), bob());
      // Its tile is still to be tapped, with the giraffe for a 1.
      giraffe.ignoresTouches = true;
      remark.picture = 'solved';
    };

    this.drag(giraffe, {
      tap: () => {
        this.play('click');
        giraffe.runIfIdle(bob());
        this.react(remark, 'waiting', 2);
      },
      to: lighthouse,
      // Put onto the next tile, so large an animal touches this one too.
      by: () => middleOf(giraffe, 0.7),
      hit: takePlace,
      miss: 'home',
      missed: () => this.react(remark, 'waiting', 2),
    });
    for (const numeral of numerals) numeral.z = 1;
    const picks = pickInOrder(this, inOrder, {
      numerals,
      offset: { y: -32 },
      full: () => {
        if (picks.are(inOrder)) {
          this.right(undefined, 2.8);
          return traceDigits();
        }
        this.wrong();
        this.after(WRONG_SHOWN, picks.clear);
        if (ousted.active) return;
        this.react(giraffe, 'cross', 2.5);
        this.react(remark, 'looks', 2.5);
      },
    });
  }
}
