import { bob, hopTo, isTap, levelScene, moveTo, type Node, picture, stir, WriteLevel, wait } from '#kit';

/** The height of a prince's middle, and the place of the crown on him. */
const PRINCE_Y = -168;
const CROWN = { x: 4, y: 208 };

const scene = levelScene('只有一位王子，怎样让两位公主都有舞伴？', {
  ballroom: picture('bg', { y: -40 }),
  princess: picture({ alone: 'girl1', dancing: 'girl2' }, { x: -180, y: -150, life: 'breathe' }),
  rival: picture({ smug: 'beier', sulking: 'rivalSulking' }, { x: 180, y: -150, life: 'breathe' }),
  princeCopy: picture(
    'prince',
    { x: -65, y: PRINCE_Y, active: false, life: 'breathe' },
    { wrongCrown: picture('crown', { ...CROWN, rotation: 180, springy: false }) },
  ),
  selection: picture('selection', { x: 40, y: -140, opacity: 0 }),
  prince: picture(
    { smiling: 'prince', torn: 'princeTorn' },
    { x: 40, y: PRINCE_Y, life: 'breathe' },
    { crown: picture('crown', { ...CROWN, springy: false }) },
  ),
  copy: picture('copy', { x: 40, y: 120, active: false, life: 'float' }),
  princeOnly: picture('princeOnly', { x: -110, y: 95, active: false }),
  notTwo: picture('torn', { x: 40, y: 110, active: false }),
  crownWrong: picture('crownWrong', { x: -65, y: 130, active: false }),
});

/** Two taps within so many seconds select the prince, as they select a word. */
const DOUBLE_TAP = 0.4;

/**
 * "There is only one prince: how do both princesses get a partner?" Hold the prince until he is selected like a word,
 * or tap him twice, and tap "copy". The copy wears its crown upside down.
 */
export class LevelIP2_26 extends WriteLevel.on(scene) {
  openTouch() {
    const { princess, rival, princeCopy, selection, prince, copy } = this;
    const { princeOnly, notTwo, crownWrong } = this;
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
        if (copy.active) return;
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
        this.right(princess, 3.2);
        for (const stray of [copy, selection]) stray.active = false;
        princeCopy.active = true;
        princess.picture = 'dancing';
        // Both pairs whirl round, and the copy always comes a little late.
        const whirl = (dancer: Node, from: number, to: number, delay = 0) => {
          const step = (x: number) => hopTo({ x }, 0.42, { height: 34 });
          dancer.run(moveTo({ x: from }, 0.15), wait(delay), ...[to, from, to, from].map(step));
        };
        whirl(princess, -180, -65);
        whirl(princeCopy, -65, -180, 0.12);
        whirl(prince, 70, 180);
        whirl(rival, 180, 70);
        this.after(2, () => {
          crownWrong.active = true;
          princeCopy.run(bob(1));
        });
      },
    });
  }
}
