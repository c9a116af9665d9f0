import { bob, fingersOn, hopTo, isTap, KaLevel, layer, levelScene, moveTo, picture, wait } from '#kit';

const scene = levelScene('冰箱太重，一只手抬不动！底下压着什么？', {
  kitchen: picture('kitchen', { y: -40 }),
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
  child: picture('child', { x: -100, y: 62, active: false }),
});

/** The height at which the fridge stands, and the one above which a release wins. */
const HEIGHT = { standing: 100, clear: 200 };
/** How high one finger can lift the fridge, and how high two can. */
const LIMIT = { oneFinger: 130, twoFingers: 250 };

/**
 * "The fridge is too heavy for one hand. What lies under it?" Lift it with two fingers: a fried egg, of course. Its
 * mother, who lives upstairs, has been looking for it everywhere. Whoever catches it in its fall has lent the second
 * hand.
 */
export class LevelKa5_129 extends KaLevel.on(scene) {
  openTouch() {
    const { mover, egg, fridge, child } = this;
    this.decoy(mover, () => this.react(mover, 'straining'));
    let caught = false;
    this.drag(fridge, {
      axis: 'y',
      within: ({ y }) => y >= fridge.y && y < (caught || fingersOn(fridge) > 1 ? LIMIT.twoFingers : LIMIT.oneFinger),
      picked: () => {
        this.play('click');
        if (fridge.busy) {
          fridge.stopRuns();
          caught = true;
        }
        mover.picture = 'straining';
      },
      drop: (touch) => {
        if (fridge.y <= HEIGHT.clear) {
          caught = false;
          if (isTap(touch.event) && fridge.y === HEIGHT.standing) {
            mover.picture = 'waiting';
            this.react(mover, 'straining', 0.5);
            return;
          }
          fridge.runAs('fall', moveTo({ y: HEIGHT.standing }, 0.5), () => {
            mover.picture = 'waiting';
            this.wrong(touch);
          });
          return;
        }
        this.right(touch, 3);
        mover.picture = 'amazed';
        egg.picture = 'happy';
        egg.z = 1;
        egg.run(hopTo({ x: -90, y: -205 }, 0.5, { height: 60 }));
        fridge.runAs('fall', wait(0.55), moveTo({ y: HEIGHT.standing }, 0.4), wait(0.3), () => {
          fridge.picture = 'open';
          child.active = true;
          egg.run(bob(2));
        });
      },
    });
    this.touch(fridge, 'taken', () => {
      this.put(fridge, { y: HEIGHT.standing });
      mover.picture = 'waiting';
    });
  }
}
