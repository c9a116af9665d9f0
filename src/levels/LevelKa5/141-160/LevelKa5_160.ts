import { area, Balance, bob, hopTo, KaLevel, levelScene, type Node, picture, scaleTo, together, turnTo } from '#kit';

const pan = (x: number) => area({ x, y: 78, width: 130, height: 130, anchorY: 0.45 });

const scene = levelScene('狮子大王有令：让天平保持平衡！', {
  savannah: picture('savannah', { y: -40 }),
  lion: picture({ stern: 'lion', pleased: 'lionPleased', shocked: 'lionShocked' }, { y: 200, life: 'breathe' }),
  stand: picture('scales_1', { y: -130 }),
  beam: picture('scales_2', { y: -70 }, { leftPan: pan(-150), rightPan: pan(150) }),
  protest: picture('protest', { x: -20, y: 265, active: false }),
  dog: picture({ calm: 'animal_1', laughing: 'dogLaughing' }, { x: -170, y: -365 }),
  mouse: picture({ calm: 'animal_2', laughing: 'mouseLaughing' }, { x: -62, y: -375 }),
  pig: picture({ calm: 'animal_3', laughing: 'pigLaughing' }, { x: 62, y: -360 }),
  rabbit: picture({ calm: 'animal_4', laughing: 'rabbitLaughing' }, { x: 184, y: -365 }),
});

/**
 * "By order of the lion king: keep the scales level." Take the rabbit off: no two loads weigh the same, but two empty
 * pans do.
 */
export class LevelKa5_160 extends KaLevel.on(scene) {
  openTouch() {
    const { lion, stand, beam, protest, leftPan, rightPan, dog, mouse, pig, rabbit } = this;
    const weights = new Map<Node, number>([
      [dog, 13],
      [mouse, 2],
      [pig, 18],
      [rabbit, 9],
    ]);
    const balance = new Balance<Node>(beam, leftPan, rightPan, (animal) => weights.get(animal) ?? 0);
    this.drag([...weights.keys()], {
      when: () => !beam.busy,
      drop: (_touch, animal) => {
        if (!balance.drop(animal) || balance.tilt !== 0) return;
        this.right(stand, 2.6);
        lion.picture = 'pleased';
        // Now the king wants to be weighed too, and breaks his own law.
        this.after(0.7, () => {
          lion.z = 1;
          lion.run(together(hopTo({ x: -140, y: 35 }, 0.6, { height: 90 }), scaleTo(0.75, 0.6)), () => {
            lion.picture = 'shocked';
            protest.active = true;
            beam.run(turnTo(15, 0.15));
            for (const animal of [dog, mouse, pig, rabbit]) {
              animal.picture = 'laughing';
              animal.run(bob(2));
            }
          });
        });
      },
    });
    balance.put(rabbit, leftPan);
  }
}
