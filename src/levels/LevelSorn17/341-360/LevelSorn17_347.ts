import { bob, hopTo, levelScene, picture, pulse, SornLevel, scaleTo, together, toggle, wobble } from '#kit';

/** The distance from one box to the next, and the height of the middle of all. */
const PITCH = 86;
const GRID_Y = -256;

const scene = levelScene('他看见的是什么形状？点格子拼出来', {
  table: picture('table', { y: -40 }),
  man: picture(
    { looking: 'man', puzzled: 'manPuzzled', happy: 'manHappy', startled: 'manStartled', flowered: 'manFlowered' },
    { x: -70, y: 238, life: 'breathe' },
  ),
  chocolate: picture('square1', { x: -70, y: 60 }),
  vase: picture({ flower: 'vase', frog: 'vaseFrog', wizard: 'frogWizard' }, { x: 150, y: 68, life: 'sway' }),
  remark: picture(
    { asking: 'asking', no: 'notQuite', yes: 'exactly', hat: 'myHat', works: 'itWorks', swap: 'swap' },
    { x: 135, y: 235, life: 'float' },
  ),
  boxes: Array.from({ length: 16 }, (_, i) =>
    picture(
      { dark: 'squareBG', lit: 'squareBT' },
      { x: PITCH * ((i % 4) - 1.5), y: GRID_Y + PITCH * (1.5 - Math.floor(i / 4)) },
    ),
  ),
  hat: picture('wizardHat', { y: GRID_Y - PITCH / 2, active: false }),
});

/** The boxes of the shape as the man sees it, counted row by row. */
const SEEN_BY_HIM = [6, 9, 10, 12, 13, 14, 15];

/** Where the hat goes, first and last. */
const ON_HIS_HEAD = { x: -70, y: 325 };
const ON_FROG = { x: 150, y: 137 };

/**
 * "What shape does he see?" Light the boxes upside down: he sits on the other side of the table. From there it is a wizard's hat,
 * and it fits him. It also works, and the frog that was a vase takes it for its flower.
 */
export class LevelSorn17_347 extends SornLevel.on(scene) {
  openTouch() {
    const { man, chocolate, vase, remark, boxes, hat } = this;
    const objection = () => {
      this.react(man, 'puzzled', 2);
      this.react(remark, 'no', 2);
    };

    this.touch(vase, { silent: true }, () => vase.runIfIdle(wobble()));
    this.decoy([man, chocolate], 'tap', (_touch, thing) => {
      thing.runIfIdle(wobble(1, 4));
      objection();
    });
    toggle(this, boxes, {
      pattern: SEEN_BY_HIM.map((index) => boxes[index]!),
      show: (box, isLit) => {
        box.picture = isLit ? 'lit' : 'dark';
        // The shape has as many boxes as his: he objects, unless the win follows.
        if (boxes.filter(({ picture }) => picture === 'lit').length === SEEN_BY_HIM.length) objection();
      },
      matched: () => {
        this.right({ x: 0, y: GRID_Y }, 4);
        man.picture = 'happy';
        man.run(bob());
        remark.picture = 'yes';
        // That is what he found so funny.
        this.after(0.3, () => {
          hat.active = true;
          hat.run(pulse(), together(hopTo(ON_HIS_HEAD, 0.6, { height: 40 }), scaleTo(0.36, 0.6)), () => {
            remark.picture = 'hat';
          });
          // A real one.
          this.after(1.5, () => {
            vase.picture = 'frog';
            vase.run(bob());
            man.picture = 'startled';
            remark.picture = 'works';
          });
          this.after(2.5, () => {
            hat.run(hopTo(ON_FROG, 0.4, { height: 50 }), () => {
              vase.picture = 'wizard';
              man.picture = 'flowered';
              man.run(bob());
              remark.picture = 'swap';
            });
          });
        });
      },
    });
  }
}
