import { bob, fadeTo, layer, levelScene, moveTo, picture, place, show, WriteLevel, wait, wobbleAtTouch } from '#kit';

/** The wolf without the tree in his picture. */
const DIZZY_WOLF = [
  [-13, 62],
  [165, 62],
  [166, -20],
  [191, -80],
  [180, -120],
  [170, -259],
  [-10, -259],
  [-43, -200],
  [-43, -150],
  [-27, -150],
  [10, -172],
  [25, -132],
  [-27, -95],
  [-27, -75],
  [-5, -50],
] as const;

const scene = levelScene('“咚”的一声，哪只狼撞到树上了？', {
  world: layer({
    farm: picture('farm', { y: -40 }),
    leftWolf: picture({ calm: 'wolf1', shrugging: 'wolfShrugging' }, { x: -110, y: -170, life: 'breathe' }),
    rightWolf: picture(
      { calm: 'wolf1', boxing: 'boxing' },
      { x: 125, y: -130, life: 'breathe' },
      { band: picture('band', { x: 21, y: 95 }) },
    ),
    dizzyWolf: picture(
      { dazed: 'wolf2', besideTree: 'treeComplains' },
      { y: -130, life: 'breathe', outline: DIZZY_WOLF, exact: true },
    ),
    apple: picture('apple', { y: -330, life: 'sway' }),
    sheep: picture('sheep', { y: -180, life: 'breathe' }),
    treesWords: picture({ ouch: 'treesWords', moving: 'treeMoves' }, { y: 275, active: false }),
    headband: picture('headband', { x: 110, y: 130, active: false }),
    notMe: picture('notMe', { x: -110, y: 60, active: false }),
  }),
});

/**
 * "Bang! Which wolf has just run into a tree?" Pan the farm to the left and tap the dizzy wolf: neither of the two in
 * view has a tree near him, and what looks like a bandage is a boxer's headband, but an apple has rolled in from there.
 * A sheep on the right points back.
 */
export class LevelIP2_2 extends WriteLevel.on(scene) {
  openTouch() {
    const { band, world, leftWolf, rightWolf, dizzyWolf, apple, sheep, treesWords, notMe, headband } = this;
    this.add_outside_the_window_left(dizzyWolf);
    this.add_outside_the_window_right(sheep);
    apple.x = 70 - this.node.width / 2;
    // On a phone it lies so near the wolf that a tap on it would be his.
    wobbleAtTouch(apple);

    this.clickMainLayer(world);
    const deny = () => {
      // Another look at the apple: where has it come from?
      apple.runIfIdle(bob(2, 22));
      this.react(leftWolf, 'shrugging');
      this.showBriefly(notMe);
    };
    const box = () => {
      apple.runIfIdle(bob(2, 22));
      this.react(rightWolf, 'boxing');
      // That look has a headband of its own.
      this.flash(band, { active: false });
      this.showBriefly(headband);
    };
    for (const [wolf, answer] of [
      [leftWolf, deny],
      [rightWolf, box],
    ] as const) {
      this.clickError({ elementNode: wolf, wrongCallback: answer });
      this.clickTarget({
        elementNode: wolf,
        stopPropagation: true,
        limitedRange: 'callback',
        endType: 'none',
        moveCallback: answer,
      });
    }
    this.clickCallBack({
      elementNode: dizzyWolf,
      endCallback: (event) => {
        this.right(event, 2.8);
        world.run(moveTo({ x: -dizzyWolf.x }, 0.4));
        for (const stray of [leftWolf, rightWolf, apple]) stray.run(fadeTo(0, 0.3));
        // The tree has a word to say about it, and has had enough.
        dizzyWolf.picture = 'besideTree';
        treesWords.run(place({ x: dizzyWolf.x - 40 }), show(), wait(1.4), 'moving');
      },
    });
    this.clickTarget({ elementNode: dizzyWolf, stopPropagation: true, endType: 'none' });
  }
}
