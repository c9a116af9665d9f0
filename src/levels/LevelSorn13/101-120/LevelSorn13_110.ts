import { area, hopBy, levelScene, picture, Sorn13Level, stir, type Touch, wobble } from '#kit';

const scene = levelScene('藏宝图不见了，快找出来', {
  beach: picture('beach', { y: -40 }),
  explorer: picture(
    { searching: 'explorer', wincing: 'explorerWincing', cheering: 'explorerCheers' },
    { x: -130, y: 30, life: 'breathe' },
  ),
  speech: picture({ none: null, nothing: 'nothing', healed: 'healed', heavy: 'heavy' }, { x: 60, y: 195 }),
  ball: picture('ball', { x: 150, y: -25 }),
  beat: picture('beat', { x: -165, y: -210 }),
  treasure: picture('treasure', { x: -140, y: -376, active: false }),
  duck: picture('duck', { x: -150, y: -360, life: 'breathe' }),
  sittingOnIt: picture('sittingOnIt', { x: -108, y: -215, active: false }),
  shoppingList: picture('shoppingList', { x: -72, y: -375, active: false }),
  egg: picture(
    { whole: 'egg1', cracked: 'eggCracked', gaping: 'eggGaping', broken: 'egg2' },
    { x: 95, y: -265, life: 'breathe' },
  ),
  shell: area({ x: 95, y: -265, width: 215, height: 265 }),
});

const TAPS = 4;
/** A crack closes again when nobody has tapped for this many seconds. Once the map shows, the egg stays open. */
const HEALS_AFTER = 1.5;

/**
 * "Find the treasure map." It is in the egg: tap its shell four times, before the cracks close again. The upper half of
 * the shell lands on the explorer's head. The map leads to the duck, which has been sitting on the treasure.
 */
export class LevelSorn13_110 extends Sorn13Level.on(scene) {
  openTouch() {
    const { explorer, speech, ball, beat, duck, treasure, sittingOnIt, shoppingList, egg, shell } = this;
    let taps = 0;
    let stopHealing = () => {};
    const heal = () => {
      taps = 0;
      egg.picture = 'whole';
      egg.runIfIdle(wobble(1));
      this.react(speech, 'healed');
    };
    const open = (touch: Touch) => {
      stopHealing();
      this.right(touch, 3);
      egg.picture = 'broken';
      explorer.picture = 'cheering';
      this.after(1.3, () => {
        duck.run(hopBy({ y: 62 }, 0.4, { height: 60 }));
        treasure.active = true;
        sittingOnIt.active = true;
        beat.active = false;
      });
    };
    for (const thing of [ball, beat, duck]) stir(thing);
    this.decoy([ball, beat, duck], (_touch, thing) => {
      thing.runIfIdle(wobble());
      this.react(explorer, 'wincing');
    });
    this.touch([explorer, ball, beat, duck], { on: 'lift', silent: true }, (_touch, thing) => {
      this.react(speech, 'nothing');
      // The scroll that it carries is the likeliest place, but only its shopping list.
      if (thing === duck) this.showBriefly(shoppingList, 2.5);
    });
    this.touch(shell, { on: 'lift', silent: true }, (touch) => {
      if (touch.over(shell)) return;
      // Whoever sees the map between the halves may pull it out.
      if (egg.picture === 'gaping') return open(touch);
      egg.runIfIdle(wobble(1));
      this.react(speech, 'heavy');
    });
    this.touch(shell, 'release', (touch) => {
      taps += 1;
      stopHealing();
      if (taps < TAPS) {
        egg.picture = taps > 2 ? 'gaping' : 'cracked';
        egg.runIfIdle(wobble(1));
        if (egg.picture === 'cracked') stopHealing = this.after(HEALS_AFTER, heal);
        return;
      }
      open(touch);
    });
  }
}
