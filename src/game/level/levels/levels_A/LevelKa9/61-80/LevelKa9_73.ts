import { KaLevel, levelScene, moveTo, type Node, picture } from '#kit';

const scene = levelScene('哪朵花是真的？拔出来看看', {
  room: picture('room', { y: -20 }),
  fakes: [
    picture('flower_1_1', { x: -183, y: -30 }),
    picture('flower_3_1', { x: 61, y: -30 }),
    picture('flower_4_1', { x: 183, y: -30 }),
  ],
  real: picture({ fresh: 'flower_2_1', wilted: 'flower_2_3', revived: 'flowerRevived' }, { x: -61, y: -30 }),
  dryVases: [
    picture('flower_1_2', { x: -183, y: -151 }),
    picture('flower_3_2', { x: 61, y: -151 }),
    picture('flower_4_2', { x: 183, y: -151 }),
  ],
  waterVase: picture('flower_2_2', { x: -61, y: -151 }),
});

/** The highest y at which a flower is still inside the card. */
const TOP = 165;

/** "Which flower is real? Pull them out." Pull out the second: only its vase holds water, and it wilts. */
export class LevelKa9_73 extends KaLevel.on(scene) {
  openTouch() {
    const { fakes, real, waterVase } = this;
    const stayInCard = (_: unknown, flower: Node) => {
      flower.y = Math.min(flower.y, TOP);
    };
    this.drag(fakes, { moved: stayInCard });
    this.drag(real, {
      moved: stayInCard,
      from: waterVase,
      hit: (touch) => {
        real.picture = 'wilted';
        real.z = 1;
        this.after(0.5, () => {
          real.z = 0;
          real.run(moveTo(real.startPos, 0.25), () => {
            real.picture = 'revived';
          });
        });
        this.right(touch, 1.55);
      },
    });
  }
}
