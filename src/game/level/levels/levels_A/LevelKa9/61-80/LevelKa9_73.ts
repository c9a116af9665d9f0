import { KaLevel, levelScene, moveTo, type Node, picture } from '#kit';

const scene = levelScene('哪朵花是真的？拔出来看看', {
  room: picture('room', { y: -20 }),
  flower_1_1: picture('flower_1_1', { x: -183, y: -30 }),
  flower_2_1: picture(['flower_2_1', 'flower_2_3', 'refreshed'], { x: -61, y: -30 }),
  flower_3_1: picture('flower_3_1', { x: 61, y: -30 }),
  flower_4_1: picture('flower_4_1', { x: 183, y: -30 }),
  flower_1_2: picture('flower_1_2', { x: -183, y: -151 }),
  flower_2_2: picture('flower_2_2', { x: -61, y: -151 }),
  flower_3_2: picture('flower_3_2', { x: 61, y: -151 }),
  flower_4_2: picture('flower_4_2', { x: 183, y: -151 }),
});

/** No flower comes out of the picture. */
const TOP = 165;

/** Only one was given water. Without it that one wilts. */
export class LevelKa9_73 extends KaLevel.on(scene) {
  openTouch() {
    const { flower_1_1, flower_2_1, flower_3_1, flower_4_1, flower_2_2 } = this;
    const moved = (_: unknown, flower: Node) => {
      flower.y = Math.min(flower.y, TOP);
    };
    this.drag([flower_1_1, flower_3_1, flower_4_1], { moved });
    this.drag(flower_2_1, {
      moved,
      from: flower_2_2,
      hit: (touch) => {
        flower_2_1.picture = 'flower_2_3';
        flower_2_1.z = 1;
        this.after(0.5, () => {
          flower_2_1.z = 0;
          flower_2_1.run(moveTo(flower_2_1.startPos, 0.25), () => {
            flower_2_1.picture = 'refreshed';
          });
        });
        this.right(touch, 1.55);
      },
    });
  }
}
