import { inTurn, KaLevel, layer, levelScene, moveBy, picture, times } from '#kit';

/** Where the left curtain hangs from, seen from the place where its free edge ends. */
const HOOK = -350;

const scene = levelScene('小狗想睡觉，怎么办？', {
  room: picture('room', { y: -20 }),
  rays: picture('rays', { x: -60, y: -130 }),
  sun: picture('sun', { x: -88, y: 130 }),
  curtain_2: picture('curtain', { x: 118, y: 105 }),
  left: layer({ curtain_1: picture('curtain', { x: -285, y: 105, anchorX: 1 }) }, { x: 115 }),
  line: picture('line', { y: 275 }),
  dark: picture('dark', { y: -20, active: false }),
  dog: picture(['dog', 'asleep'], { y: -205 }),
});

/** Draw the curtain. */
export class LevelKa9_10 extends KaLevel.on(scene) {
  openTouch() {
    const { sun, curtain_1, curtain_2, dark, dog, rays } = this;
    const hang = () => {
      curtain_1.width = curtain_1.x - HOOK;
    };
    curtain_1.slices = { left: 8, right: 8, top: 0, bottom: 0 };
    hang();
    this.decoy([dog, sun]);
    this.drag(curtain_1, {
      axis: 'x',
      within: ({ x }) => x > -300 && x < -100,
      moved: (touch) => {
        hang();
        if (curtain_1.x <= -130) return;
        this.put(curtain_1, { x: -115 });
        hang();
        rays.active = false;
        dark.active = true;
        dog.picture = 'asleep';
        this.right(touch, 1.55);
      },
      miss: 'stay',
    });
    // It is drawn already.
    this.touch(curtain_2, { when: () => !curtain_2.busy }, () => {
      curtain_2.run(times(2, inTurn(moveBy({ x: 5 }, 0.05), moveBy({ x: -5 }, 0.05))));
    });
  }
}
