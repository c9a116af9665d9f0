import {
  area,
  EarlySorn17Level,
  hide,
  levelScene,
  moveTo,
  picture,
  place,
  scaleTo,
  show,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('帮小蜗牛过河', {
  grass: picture('grass', { y: -40 }),
  tree: picture({ standing: 'tree1', felled: 'tree2' }, { x: -40, y: -60, springy: false }),
  trunk: area({ x: -155, y: 60, width: 130, height: 400 }),
  boat: picture('boat', { x: 5, y: -105, life: 'float' }),
  frog: picture({ bored: 'frogBored', amazed: 'frogAmazed' }, { x: 22, y: -335, life: 'float' }),
  snail: picture(
    { waiting: 'snail1', crawling: 'snail2', puzzled: 'snailPuzzled', across: 'snailAcross' },
    { x: -160, y: -205, life: 'breathe' },
  ),
  says: picture(
    {
      nothing: null,
      noHands: 'noHands',
      tooSlow: 'tooSlow',
      cantSwim: 'cantSwim',
      tooTall: 'tooTall',
      missedIt: 'missedIt',
    },
    { x: -132, y: -78 },
  ),
  frogSays: picture(
    { waiting: 'waiting', none: null, noBridge: 'noBridge', notABoat: 'notABoat', record: 'record' },
    { x: 60, y: -215, life: 'float' },
  ),
  saw: picture('saw', { x: 172, y: -62 }),
  shovel: picture('shovel', { x: 195, y: -345 }),
  rope: picture('rope', { x: -175, y: -360 }),
});

/** The two ends of the snail's way along the felled trunk, in the tree's space. */
const NEAR_END = { x: -51, y: -19 };
const FAR_END = { x: 183, y: -75 };

/** Where the boat is gone, far up the river, and how small it is there. */
const UPSTREAM = { x: 10, y: 105 };
const FAR = 0.3;

/**
 * "Help the snail across the river." Drag the saw to the tree: it falls across the water and is a bridge. The boat
 * never waits long enough for a snail.
 */
export class LevelSorn17_104 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { grass, tree, trunk, boat, frog, snail, says, frogSays, saw, shovel, rope } = this;
    const sailAway = together(moveTo(UPSTREAM, 1.3), scaleTo(FAR, 1.3));
    const sigh = (words: 'noHands' | 'tooSlow' | 'cantSwim' | 'missedIt') => {
      this.react(snail, 'puzzled', 2.4);
      this.react(says, words, 2.4);
    };

    this.after(15, () => this.react(frogSays, 'noBridge', 5));
    this.decoy(grass, (touch) => {
      if (touch.over(snail)) sigh('cantSwim');
      else if (touch.over(frog)) this.react(frogSays, 'notABoat');
      else if (touch.over(boat)) {
        sigh('missedIt');
        boat.runIfIdle(sailAway, hide(), wait(1), place(boat.startPos), scaleTo(1, 0), show());
      } else if (touch.over(trunk)) {
        // Bare hands don't fell a tree, but they rattle the saw.
        this.react(says, 'tooTall');
        tree.runIfIdle(wobble(2, 1.5));
        saw.runIfIdle(wobble(2, 10));
      }
    });
    this.drag([shovel, rope], { missed: (_touch, tool) => sigh(tool === rope ? 'noHands' : 'tooSlow') });
    this.drag(saw, {
      to: trunk,
      hit: () => {
        this.win(2.6);
        for (const thing of [saw, says]) thing.active = false;
        boat.stopRuns();
        boat.run(sailAway, hide());
        tree.picture = 'felled';
        frogSays.picture = 'none';
        snail.picture = 'crawling';
        snail.flip(['crawling', 'across'], { fps: 10, times: Infinity });
        snail.run(
          wait(0.3),
          () => {
            tree.add(snail);
            snail.position = NEAR_END;
          },
          moveTo(FAR_END, 1),
          'across',
          () => {
            this.showTick(FAR_END);
            frog.picture = 'amazed';
            frogSays.picture = 'record';
            // To the left, where it leaves the trunk free.
            frogSays.position = { x: -111, y: -239 };
          },
        );
      },
    });
  }
}
