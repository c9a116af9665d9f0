import { hide, hopBy, levelScene, picture, Sorn13Level, show, wait, wobble } from '#kit';

const scene = levelScene('藏宝图不见了，快找出来', {
  beach: picture('beach', { y: -40 }),
  explorer: picture(
    { searching: 'explorer', wincing: 'explorerWincing', cheering: 'explorerCheers' },
    { x: -130, y: 30, life: 'breathe' },
  ),
  speech: picture(
    { none: null, nothing: 'nothing', healed: 'healed', swallowed: 'swallowed', heavy: 'heavy' },
    { x: 60, y: 195 },
  ),
  ball: picture('ball', { x: 150, y: -25 }),
  beat: picture('beat', { x: -165, y: -210 }),
  treasure: picture('treasure', { x: -140, y: -376, active: false }),
  duck: picture('duck', { x: -150, y: -360, life: 'breathe' }),
  sittingOnIt: picture('sittingOnIt', { x: -122, y: -215, active: false }),
  shoppingList: picture('shoppingList', { x: -72, y: -375, active: false }),
  egg: picture(
    { whole: 'egg1', cracked: 'eggCracked', gaping: 'eggGaping', broken: 'egg2' },
    { x: 95, y: -265, life: 'breathe' },
  ),
});

/** The quick taps that open the egg, and the share of them from which a corner of the map sticks out. */
const TAPS = 7;
const GAPING = 0.7;

/**
 * "Find the treasure map." It is in the egg: tap its shell seven times, before the cracks close again. The upper half
 * of the shell lands on the explorer's head. The map leads to the duck, which has been sitting on the treasure.
 */
export class LevelSorn13_110 extends Sorn13Level.on(scene) {
  openTouch() {
    const { explorer, speech, ball, beat, duck, treasure, sittingOnIt, shoppingList, egg } = this;
    this.decoy([ball, beat, duck], (_touch, thing) => {
      thing.runIfIdle(wobble());
      this.react(explorer, 'wincing');
      this.react(speech, 'nothing');
      // The scroll that it carries is the likeliest place, but only its shopping list.
      if (thing === duck) this.showBriefly(shoppingList, 2.5);
    });
    this.touch(explorer, { on: 'lift', silent: true }, () => this.react(speech, 'nothing'));
    this.touch(egg, { on: 'lift', silent: true }, (touch) => {
      if (!touch.over(egg)) this.react(speech, 'heavy');
    });
    const crack = (share: number) => {
      if (share === 0) this.react(speech, egg.picture === 'gaping' ? 'swallowed' : 'healed');
      egg.picture = share === 0 ? 'whole' : share < GAPING ? 'cracked' : 'gaping';
      egg.run(wobble(1));
    };
    this.quickTaps(egg, TAPS, { progress: crack }, (touch) => {
      this.right(touch, 3);
      egg.picture = 'broken';
      explorer.picture = 'cheering';
      duck.run(wait(1.3), hopBy({ y: 62 }, 0.4, { height: 60 }));
      treasure.run(wait(1.3), show());
      sittingOnIt.run(wait(1.3), show());
      beat.run(wait(1.3), hide());
    });
  }
}
