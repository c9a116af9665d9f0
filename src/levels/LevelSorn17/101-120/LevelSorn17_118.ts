import {
  area,
  EarlySorn17Level,
  hide,
  hopBy,
  levelScene,
  moveTo,
  on,
  picture,
  place,
  pulse,
  scaleTo,
  shield,
  show,
  together,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('他快渴坏了，点哪里才能喝到水？', {
  desert: picture('desert', { y: -40 }),
  tree: picture('tree', { x: 115, y: -15 }),
  leaf: picture('leaf', {
    x: 120,
    y: 190,
    anchorX: 1,
    life: 'sway',
    emptyCorners: { upperRight: [60, 45], lowerRight: [90, 45] },
  }),
  man: picture(
    { thirsty: 'man1', disgusted: 'manDisgusted', refreshed: 'man2', drenched: 'manDrenched' },
    { x: -105, y: -145, anchorY: 0.68, life: 'breathe' },
  ),
  // Between him and the trunk, where the boxes of both are empty.
  sand: area({ x: 35, y: -135, width: 130, height: 420 }),
  coconut: picture('coconut', { x: 150, y: -350 }),
  gush: picture('gush', { x: -92, y: 82, active: false }),
  monkey: picture('monkey', { x: 10, y: 240, active: false }),
  says: picture(
    {
      nothing: null,
      salty: 'salty',
      woody: 'woody',
      empty: 'empty',
      gently: 'gently',
      oneMore: 'oneMore',
      enough: 'enough',
    },
    { x: -90, y: 35 },
  ),
  drop: picture('drop', { x: -113, y: 158, anchorY: 1, scale: 0.5, life: 'breathe' }),
  dew: area({ x: -113, y: 150, width: 80, height: 80 }),
});

/** "He is parched. Where do you tap to get him a drink?" Tap the dew on the tip of the palm leaf above him. */
export class LevelSorn17_118 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { tree, leaf, man, coconut, says, drop, gush, monkey, sand, dew } = this;
    const disappoint = (words: 'salty' | 'woody' | 'empty') => {
      this.react(man, 'disgusted');
      this.react(says, words);
    };
    shield(sand);
    this.decoy(man, () => disappoint('salty'));
    this.decoy(tree, () => disappoint('woody'));
    this.touch(coconut, { on: 'press', silent: true }, () => disappoint('empty'));
    const drink = () => {
      this.win(2.8);
      drop.run(on(leaf, turnTo(8, 0.1)), together(moveTo(man, 0.5), scaleTo(1.5, 0.3)), hide(), () =>
        this.showTick(man),
      );
      man.run(wait(0.6), 'refreshed', wait(1.1), 'drenched');
      // The landlord up in the palm does as he is asked.
      monkey.run(wait(1.3), show(), hopBy({}, 0.4, { height: 30 }));
      gush.run(wait(1.7), show());
      says.run(wait(0.6), 'oneMore', wait(1.1), place({ x: 120, y: -25 }), 'enough');
    };

    // Whoever taps the leaf elsewhere sees what hangs from it.
    this.touch(leaf, { on: 'press', silent: true }, () => drop.runIfIdle(pulse(2, 2)));
    this.touch(dew, drink);
    // The dew may also be brought to him.
    this.touch(dew, { on: 'lift', silent: true }, (touch) => {
      if (touch.over(man)) drink();
      else if (!touch.over(dew)) this.react(says, 'gently', 2);
    });
  }
}
