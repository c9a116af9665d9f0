import { bob, label, levelScene, picture, SornLevel, show, turnTo, wait, wobble } from '#kit';

const scene = levelScene('两棵圣诞树有几处不同？', {
  room: picture('room', { y: -40 }),
  trees: [-125, 125].map((x) =>
    picture(
      { decked: 'icon1', loosened: 'treeLoosened', shaken: 'icon2', robbed: 'treeRobbed' },
      { x, y: -112, anchorY: 0, scale: 0.86 },
    ),
  ),
  leftName: picture('titleBox1', { x: -150, y: -170 }),
  rightName: picture('titleBox2', { x: 150, y: -170 }),
  cat: picture(
    { longing: 'catLonging', eager: 'catEager', decorated: 'cat', caught: 'catCaught' },
    { y: -125, life: 'breathe', emptyCorners: { upperRight: [35, 105] } },
  ),
  enough: picture('enough', { y: 30, active: false }),
  giveBack: picture('giveBack', { x: 10, y: 325, active: false }),
  buttons: ['2', '3', '4', '5'].map((text, i) => picture('bt', { x: 120 * i - 180, y: -330 }, { number: label(text) })),
});

/** The quick taps that shake four decorations off a tree. */
const TAPS = 5;

/**
 * "How many differences are there between the two Christmas trees?" None yet, and there is no button for that: tap a
 * tree quickly until the cat has four of its decorations, then "4".
 */
export class LevelSorn5_11 extends SornLevel.on(scene) {
  openTouch() {
    const { trees, cat, enough, giveBack, buttons } = this;
    let stripped: (typeof trees)[number] | undefined;
    const progress = (share: number, tree: (typeof trees)[number]) => {
      tree.picture = share > 0 ? 'loosened' : 'decked';
      if (!share) return;
      tree.runIfIdle(wobble(1, 2 + 4 * share));
      this.react(cat, 'eager');
    };
    this.quickTaps(trees, TAPS, { progress }, (_touch, bare) => {
      stripped = bare;
      for (const tree of trees) tree.picture = tree === bare ? 'shaken' : 'decked';
      cat.picture = 'decorated';
    });
    this.decoy(trees, { when: () => stripped !== undefined }, () => this.showBriefly(enough));
    this.touch(cat, { silent: true }, () => {
      if (!stripped) this.react(cat, 'eager');
      cat.runIfIdle(bob());
    });
    this.touch(buttons, (touch, button) => {
      if (!stripped || button !== buttons[2]) {
        cat.runIfIdle(wobble());
        return this.wrong(touch);
      }
      this.right(touch, 2.4);
      // The tree would like to have its things back.
      const side = Math.sign(stripped.x);
      stripped.run(wait(0.9), 'robbed', turnTo(-16 * side, 0.3));
      giveBack.x = -10 * side;
      giveBack.run(wait(0.9), show());
      cat.run(bob(), wait(0.3), 'caught');
    });
  }
}
