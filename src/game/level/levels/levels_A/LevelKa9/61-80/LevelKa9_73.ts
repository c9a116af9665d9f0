import { KaLevel, levelScene, picture } from '#kit';

const scene = levelScene('哪朵花是真的？拔出来看看', {
  room: picture('room', { y: -20 }),
  flower_1_1: picture('flower_1_1', { x: -183, y: 10 }),
  flower_2_1: picture(['flower_2_1', 'flower_2_3'], { x: -61, y: 10 }),
  flower_3_1: picture('flower_3_1', { x: 61, y: 10 }),
  flower_4_1: picture('flower_4_1', { x: 183, y: 10 }),
  flower_1_2: picture('flower_1_2', { x: -183, y: -85 }),
  flower_2_2: picture('flower_2_2', { x: -61, y: -85 }),
  flower_3_2: picture('flower_3_2', { x: 61, y: -85 }),
  flower_4_2: picture('flower_4_2', { x: 183, y: -85 }),
});

/** Only one was given water. Without it that one wilts. */
export class LevelKa9_73 extends KaLevel.on(scene) {
  openTouch() {
    const { flower_1_1, flower_2_1, flower_3_1, flower_4_1, flower_2_2 } = this;
    this.drag([flower_1_1, flower_3_1, flower_4_1]);
    this.drag(flower_2_1, {
      from: flower_2_2,
      hit: (touch) => {
        flower_2_1.picture = 'flower_2_3';
        this.right(touch, 1.55);
      },
    });
  }
}
