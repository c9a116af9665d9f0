import { bob, fingersOn, hopTo, KaLevel, layer, levelScene, moveTo, picture, set, show, wait } from '#kit';

const scene = levelScene('冰箱太重，一只手抬不动！底下压着什么？', {
  kitchen: picture('kitchen', { y: -40 }),
  // Behind the fridge, so that his hands don't keep a second finger off it.
  mover: picture(
    { waiting: 'mover', straining: 'moverStraining', amazed: 'moverAmazed' },
    { x: 126, y: -200, life: 'breathe' },
  ),
  // The heights below are measured from here.
  floor: layer(
    {
      egg: picture({ flat: 'egg', happy: 'eggHappy' }, { x: -90, y: -48 }),
      fridge: picture({ shut: 'refrigerator', open: 'refrigeratorOpen' }, { x: -90, y: 100, springy: false }),
    },
    { y: -165 },
  ),
  littleSun: picture('littleSun', { x: -112, y: -18, active: false }),
});

/** The height at which the fridge stands, and the one above which a release wins. */
const HEIGHT = { standing: 100, clear: 200 };
/** How high one finger can lift the fridge, and how high two can. */
const LIMIT = { oneFinger: 150, twoFingers: 400 };

/**
 * "The fridge is too heavy for one hand. What lies under it?" Lift it with two fingers: a fried egg, of course. The
 * hen, who lives upstairs, takes it for a little sun.
 */
export class LevelKa5_129 extends KaLevel.on(scene) {
  openTouch() {
    const { mover, egg, fridge, littleSun } = this;
    this.touch(mover, () => this.react(mover, 'straining'));
    this.drag(fridge, {
      axis: 'y',
      within: ({ y }) => y >= fridge.y && y < (fingersOn(fridge) > 1 ? LIMIT.twoFingers : LIMIT.oneFinger),
      picked: () => {
        this.play('click');
        this.react(mover, 'straining');
      },
      miss: 'stay',
      tap: 'nothing',
    });
    // The first finger that lets go decides, whichever it is.
    this.touch(fridge, { on: 'lift', silent: true }, (touch) => {
      if (fridge.y <= HEIGHT.clear) {
        // Not at the finger: one that rested while the other lifted would count for nothing.
        fridge.run(moveTo({ y: HEIGHT.standing }, 0.5), () => this.wrong(fridge));
        return;
      }
      this.right(touch, 3);
      mover.picture = 'amazed';
      mover.z = 1;
      egg.run('happy', set({ z: 1 }), hopTo({ x: -90, y: -205 }, 0.5, { height: 60 }), wait(0.75), bob(2));
      fridge.run(wait(0.55), moveTo({ y: HEIGHT.standing }, 0.4), wait(0.3), 'open');
      littleSun.run(wait(1.25), show());
    });
  }
}
