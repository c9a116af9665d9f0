import { bob, label, levelScene, picture, SornLevel, shaken, stir, turnTo, wobble } from '#kit';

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
    { y: -125, life: 'breathe' },
  ),
  plea: picture({ more: 'plea', enough: 'enough' }, { y: 30, active: false }),
  giveBack: picture('giveBack', { x: 10, y: 325, active: false }),
  buttons: ['2', '3', '4', '5'].map((text, i) => picture('bt', { x: 120 * i - 180, y: -330 }, { number: label(text) })),
});

/** The quick taps that shake four decorations off a tree. */
const TAPS = 5;
/** The strokes of a finger that shake them off. */
const STROKES = 4;

/**
 * "How many differences are there between the two Christmas trees?" None yet, and there is no button for that: tap a
 * tree, or shake it or the phone, until the cat has four of its decorations, then "4".
 */
export class LevelSorn5_11 extends SornLevel.on(scene) {
  openTouch() {
    const { trees, cat, plea, giveBack, buttons } = this;
    let differ = false;
    const shake = (share: number, tree: (typeof trees)[number]) => {
      tree.picture = share > 0 ? 'loosened' : 'decked';
      if (!share) return;
      tree.runIfIdle(wobble(1, 2 + 4 * share));
      this.react(cat, 'eager');
    };
    for (const tree of trees) stir(tree);
    this.touch([...trees, cat], { on: 'press', silent: true, when: () => !differ }, () => this.showBriefly(plea));
    const strip = (bare: (typeof trees)[number]) => {
      if (differ || this.gameOver) return;
      differ = true;
      for (const tree of trees) tree.picture = tree === bare ? 'shaken' : 'decked';
      cat.picture = 'decorated';
      plea.picture = 'enough';
      this.showBriefly(plea, 1.3);
    };
    this.quickTaps(trees, TAPS, { progress: (share, tree) => !differ && shake(share, tree) }, (_touch, tree) =>
      strip(tree),
    );
    for (const tree of trees) {
      const progress = (share: number) => !differ && shake(share, tree);
      this.rub(tree, STROKES, { axis: 'both', progress }, () => strip(tree));
    }
    const [first] = trees;
    if (first)
      this.tilt(shaken({ progress: () => !differ && shake(0.5, first) }), { silent: true }, () => strip(first));
    this.touch(cat, { silent: true }, () => cat.runIfIdle(bob()));
    this.decoy(trees, { when: () => differ }, () => this.showBriefly(plea));
    this.touch(buttons, (touch, button) => {
      if (!differ || button !== buttons[2]) {
        cat.runIfIdle(wobble());
        if (!differ) for (const tree of trees) tree.runIfIdle(wobble(2, 5));
        return this.wrong(touch);
      }
      this.right(touch, 2.4);
      cat.run(bob());
      // The tree would like to have its things back.
      const robbed = trees.find((tree) => tree.picture === 'shaken');
      if (!robbed) return;
      this.after(0.9, () => {
        robbed.picture = 'robbed';
        robbed.run(turnTo(robbed.x < 0 ? 16 : -16, 0.3));
        giveBack.x = robbed.x < 0 ? 10 : -10;
        giveBack.active = true;
        cat.picture = 'caught';
      });
    });
  }
}
