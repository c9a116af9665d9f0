import { area, EarlySorn17Level, hide, levelScene, moveTo, on, picture, turnTo, wobble } from '#kit';

const scene = levelScene('到处都没有水，他快渴坏了', {
  desert: picture('desert', { y: -40 }),
  tree: picture('tree', { x: 115, y: -15 }),
  leaf: picture('leaf', { x: 120, y: 190, anchorX: 1, life: 'sway' }),
  man: picture(
    { thirsty: 'man1', disgusted: 'manDisgusted', refreshed: 'man2' },
    { x: -105, y: -145, anchorY: 0.68, life: 'breathe' },
  ),
  coconut: picture('coconut', { x: 120, y: -365 }),
  says: picture(
    { nothing: null, salty: 'salty', woody: 'woody', empty: 'empty', gently: 'gently', oneMore: 'oneMore' },
    { x: -90, y: 35 },
  ),
  drop: picture('drop', { x: -108, y: 140, life: 'breathe' }),
  dew: area({ x: -85, y: 165, width: 150, height: 140 }),
});

/** "No water anywhere, and he is parched." Tap the tip of the palm leaf above him: a drop of dew hangs there. */
export class LevelSorn17_118 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { tree, leaf, man, coconut, says, drop, dew } = this;
    const disappoint = (words: 'salty' | 'woody' | 'empty') => {
      this.react(man, 'disgusted');
      this.react(says, words);
    };
    const swallow = () => {
      this.showTick({ x: man.x, y: man.y - 120 });
      man.picture = 'refreshed';
      says.picture = 'oneMore';
    };

    this.decoy(man, () => disappoint('salty'));
    this.decoy(tree, () => disappoint('woody'));
    this.touch(coconut, { silent: true, afterWin: false }, () => {
      if (!coconut.busy) coconut.run(wobble());
      disappoint('empty');
    });
    this.touch(dew, { on: 'lift', silent: true, afterWin: false }, (touch) => {
      if (!touch.over(dew)) this.react(says, 'gently', 2);
    });
    this.touch(dew, { afterWin: false }, () => {
      this.win();
      drop.run(on(leaf, turnTo(8, 0.1)), moveTo(man, 0.5), hide(), swallow);
    });
  }
}
