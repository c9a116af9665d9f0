import { bob, hopTo, levelScene, moveTo, type Node, picture, show, WriteLevel, wait } from '#kit';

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
  selection: picture('selection', { x: 25, y: -140, opacity: 0 }),
  prince: picture(
    { smiling: 'prince', torn: 'princeTorn' },
    { x: 25, y: PRINCE_Y, life: 'breathe' },
    { crown: picture('crown', { ...CROWN, springy: false }) },
  ),
  copy: picture('copy', { x: 25, y: 120, active: false, life: 'float' }),
  remark: picture({ none: null, princeOnly: 'princeOnly', notTwo: 'torn' }, { x: -50, y: 105 }),
  crownWrong: picture('crownWrong', { x: -65, y: 130, active: false }),
});

/**
 * "There is only one prince: how do both princesses get a partner?" Hold the prince until he is selected like a word,
 * and tap "copy". The copy wears its crown upside down.
 */
export class LevelIP2_26 extends WriteLevel.on(scene) {
  openTouch() {
    const { princess, rival, princeCopy, selection, prince, copy, remark, crownWrong } = this;
    this.clickError({ elementNode: princess, wrongCallback: () => this.react(remark, 'princeOnly') });
    this.clickError({ elementNode: rival, wrongCallback: () => this.react(rival, 'sulking') });
    this.longPressTarget({
      elementNode: prince,
      progressCallback: (share) => {
        if (!copy.active) selection.opacity = 255 * share;
      },
      endCallback: () => {
        if (copy.active) return;
        this.react(prince, 'torn');
        this.react(remark, 'notTwo');
      },
      winCallback: () => {
        selection.opacity = 255;
        copy.active = true;
      },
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
        crownWrong.run(wait(2), show(), bob(1));
      },
    });
  }
}
