import { bob, label, levelScene, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('两棵圣诞树有几处不同？', {
  room: picture('room', { y: -40 }),
  trees: [-125, 125].map((x) => picture({ decked: 'icon1', shaken: 'icon2' }, { x, y: -112, anchorY: 0, scale: 0.86 })),
  leftName: picture('titleBox1', { x: -150, y: -170 }),
  rightName: picture('titleBox2', { x: 150, y: -170 }),
  cat: picture('cat', { y: -110, active: false, life: 'breathe' }),
  buttons: ['2', '3', '4', '5'].map((text, i) => picture('bt', { x: 120 * i - 180, y: -330 }, { number: label(text) })),
});

/** The quick taps that shake four decorations off a tree. */
const TAPS = 5;

/**
 * "How many differences are there between the two Christmas trees?" None yet, and there is no button for that: tap a
 * tree until four decorations have come off, then "4".
 */
export class LevelSorn5_11 extends SornLevel.on(scene) {
  openTouch() {
    const { trees, cat, buttons } = this;
    let differ = false;
    const shake = (share: number, tree: (typeof trees)[number]) => {
      if (share > 0) tree.runIfIdle(wobble(1, 2 + 4 * share));
    };
    this.quickTaps(trees, TAPS, { progress: shake }, (_touch, tree) => {
      differ = true;
      tree.picture = 'shaken';
    });
    this.decoy(trees, { when: () => differ });
    this.touch(buttons, { afterWin: false }, (touch, button) => {
      if (!differ || button !== buttons[2]) return this.wrong(touch);
      this.right(touch);
      cat.active = true;
      cat.run(bob());
    });
  }
}
