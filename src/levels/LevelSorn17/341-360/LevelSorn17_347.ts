import { bob, hopTo, levelScene, picture, pulse, SornLevel, scaleTo, show, together, toggle, wait, wobble } from '#kit';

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
 * "What shape does he see?" Light the boxes upside down: he sits on the other side of the table. From there it is a
 * wizard's hat, and it fits him. It also works, and the frog that was a vase takes it for its flower.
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
        this.right({ x: 0, y: GRID_Y }, 3.5);
        // That is what he found so funny: a hat, and a real one.
        const putOn = together(hopTo(ON_HIS_HEAD, 0.6, { height: 40 }), scaleTo(0.36, 0.6));
        hat.run(show(), pulse(), putOn, wait(1.2), hopTo(ON_FROG, 0.4, { height: 50 }));
        man.run('happy', bob(), wait(0.9), 'startled', wait(1), 'flowered', bob());
        remark.run('yes', wait(0.9), 'hat', wait(0.6), 'works', wait(1), 'swap');
        vase.run(wait(1.5), 'frog', bob(), wait(0.4), 'wizard');
      },
    });
  }
}
