import { bob, isTap, levelScene, moveTo, picture, stir, WriteLevel } from '#kit';

const scene = levelScene('只有一位王子，怎样让两位公主都有舞伴？', {
  ballroom: picture('bg', { y: -40 }),
  princess: picture({ alone: 'girl1', dancing: 'girl2' }, { x: -180, y: -150, life: 'breathe' }),
  rival: picture({ smug: 'beier', sulking: 'rivalSulking' }, { x: 180, y: -150, life: 'breathe' }),
  princeCopy: picture('prince', { x: -65, y: -140, active: false, life: 'breathe' }),
  selection: picture('selection', { x: 40, y: -140, opacity: 0 }),
  prince: picture({ smiling: 'prince', torn: 'princeTorn' }, { x: 40, y: -140, life: 'breathe' }),
  copy: picture('copy', { x: 40, y: 120, active: false, life: 'float' }),
  princeOnly: picture('princeOnly', { x: -110, y: 95, active: false }),
  notTwo: picture('torn', { x: 40, y: 110, active: false }),
});

/** Two taps within so many seconds select the prince, as they select a word. */
const DOUBLE_TAP = 0.4;

/**
 * "There is only one prince: how do both princesses get a partner?" Hold the prince until he is selected like a word,
 * or tap him twice, and tap "copy".
 */
export class LevelIP2_26 extends WriteLevel.on(scene) {
  openTouch() {
    const { princess, rival, princeCopy, selection, prince, copy } = this;
    const { princeOnly, notTwo } = this;
    const despair = () => {
      if (copy.active) return;
      this.react(prince, 'torn');
      princeOnly.active = false;
      this.showBriefly(notTwo);
    };

    for (const one of [princess, rival]) {
      stir(one);
      // Who brings the princesses together hears that they don't want to dance with each other.
      one.on(['end', 'cancel'], (event) => {
        if (this.gameOver || copy.active || isTap(event)) return;
        notTwo.active = false;
        this.showBriefly(princeOnly);
      });
    }
    this.clickError({ elementNode: princess, wrongCallback: despair });
    this.clickError({ elementNode: rival, wrongCallback: () => this.react(rival, 'sulking') });
    const select = () => {
      notTwo.active = false;
      selection.opacity = 255;
      copy.active = true;
    };
    let secondTap = false;
    this.longPressTarget({
      elementNode: prince,
      showLose: false,
      progressCallback: (share) => {
        if (!copy.active) selection.opacity = 255 * share;
      },
      endCallback: () => {
        if (copy.active || this.gameOver) return;
        if (secondTap) return select();
        despair();
        this.flash(selection, { opacity: 200 }, 1);
        secondTap = true;
        this.after(DOUBLE_TAP, () => {
          secondTap = false;
        });
      },
      winCallback: select,
    });
    this.clickCallBack({
      elementNode: copy,
      endCallback: () => {
        this.right(princess);
        for (const stray of [copy, selection]) stray.active = false;
        princeCopy.active = true;
        princess.picture = 'dancing';
        prince.run(moveTo({ x: 70 }, 0.2));
        for (const dancer of [princess, princeCopy, rival]) dancer.run(bob(3));
      },
    });
  }
}
