import { area, Balance, KaLevel, levelScene, type Node, picture, show, wait } from '#kit';

/** A dish and a little above it. What lies in it sits on the area's upper edge. */
const pan = (x: number) => area({ x, y: 76, width: 130, height: 56, anchorY: 1 });

const scene = levelScene('狮子大王有令：让天平保持平衡！', {
  savannah: picture('savannah', { y: -40 }),
  lion: picture({ stern: 'lion', pleased: 'lionPleased' }, { y: 200, life: 'breathe' }),
  stand: picture('scales_1', { y: -130 }),
  beam: picture('scales_2', { y: -70 }, { leftPan: pan(-150), rightPan: pan(150) }),
  order: picture('order', { x: -180, y: 280, active: false }),
  dog: picture({ calm: 'animal_1', breathless: 'dogBreathless' }, { x: -170, y: -365 }),
  mouse: picture({ calm: 'animal_2', breathless: 'mouseBreathless' }, { x: -62, y: -375 }),
  pig: picture({ calm: 'animal_3', breathless: 'pigBreathless' }, { x: 62, y: -360 }),
  rabbit: picture({ calm: 'animal_4', breathless: 'rabbitBreathless' }, { x: 184, y: -365 }),
});

/**
 * "By order of the lion king: keep the scales level." Take the rabbit off: no two loads weigh the same, but two empty
 * pans do.
 */
export class LevelKa5_160 extends KaLevel.on(scene) {
  openTouch() {
    const { lion, stand, beam, order, leftPan, rightPan, dog, mouse, pig, rabbit } = this;
    const weights = new Map<Node, number>([
      [dog, 13],
      [mouse, 2],
      [pig, 18],
      [rabbit, 9],
    ]);
    const balance = new Balance<Node>(beam, leftPan, rightPan, (animal) => weights.get(animal) ?? 0);
    this.touch(lion, () => this.react(lion, 'pleased', 1));
    this.drag([...weights.keys()], {
      when: () => !beam.busy,
      drop: (_touch, animal) => {
        if (!balance.drop(animal) || balance.tilt !== 0) return;
        this.right(stand, 2.4);
        // The slightest draught could spoil it.
        lion.picture = 'pleased';
        order.run(wait(1), show());
        for (const animal of [dog, mouse, pig, rabbit]) animal.run(wait(1.2), 'breathless');
      },
    });
    balance.put(rabbit, leftPan);
  }
}
