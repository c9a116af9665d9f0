import { bob, layer, levelScene, mask, meet, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('小狗淋成落汤鸡，快帮它擦干', {
  frame: picture('frame', { y: -40 }),
  view: mask(
    { y: -40, width: 504, height: 814, cornerRadius: 26 },
    {
      world: layer({
        garden: picture('garden'),
        towel: picture('towel', { y: 555, life: 'sway' }),
        dog: picture({ wet: 'girl1', dry: 'girl2' }, { y: -175, life: 'shiver' }),
      }),
    },
  ),
});

/** "The dog is soaked. Dry it, quick." Slide the garden down: high on the washing line hangs a towel for the dog. */
export class LevelSorn5_338 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, towel, dog } = this;
    this.clickMainLayer_2({ elementNode: world, direction: 'y' });
    this.clickTarget({ elementNode: dog, endType: 'error', endCallback: () => dog.runIfIdle(wobble(3, 3)) });
    const yMax = 1.5 * this.node.height - towel.height / 2;
    this.clickTarget({
      elementNode: towel,
      stopPropagation: true,
      limitedRange: 'custom',
      limitedCustomArr: { yMin: -yMax, yMax },
      endType: 'crashCallbackNotBack',
      crashResultFun: () => meet(towel, dog),
      endCallback: () => {
        towel.active = false;
        dog.picture = 'dry';
        dog.life = 'breathe';
        dog.run(bob());
        this.moveTargetTo(world, { x: 0, y: 0 });
        this.right({ x: 0, y: 0 });
      },
    });
  }
}
