import { KaLevel, levelScene, mask, picture } from '#kit';

const scene = levelScene('小狗想睡觉，怎么办？', {
  room: picture('room', { y: -20 }),
  rays: picture('rays', { x: -60, y: -130 }),
  sun: picture('sun', { x: -88, y: 130 }),
  curtains: mask(
    { width: 506, height: 360, y: 105 },
    { curtain_2: picture('curtain', { x: 115 }), curtain_1: picture('curtain', { x: -275 }) },
  ),
  line: picture('line', { y: 275 }),
  dog: picture(['dog', 'asleep'], { y: -205 }),
});

/** Draw the curtain. */
export class LevelKa9_10 extends KaLevel.on(scene) {
  openTouch() {
    const { sun, curtain_1, dog, rays } = this;
    this.decoy([dog, sun]);
    this.drag(curtain_1, {
      axis: 'x',
      within: ({ x }) => x > -400 && x < -100,
      moved: (touch) => {
        if (curtain_1.x <= -130) return;
        this.put(curtain_1, { x: -115 });
        rays.active = false;
        dog.picture = 'asleep';
        this.right(touch, 1.55);
      },
      miss: 'stay',
    });
  }
}
