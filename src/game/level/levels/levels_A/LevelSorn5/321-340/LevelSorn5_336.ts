import { bob, layer, levelScene, meet, picture, pulse, WriteLevel, wobble } from '#kit';

const scene = levelScene('风好大，给她穿上厚外套', {
  world: layer({
    park: picture('park', { y: -40 }),
    leaves: picture('leaves', { x: 150, y: 230, life: 'float' }),
    woman: picture({ freezing: 'girl1', warm: 'girl2' }, { x: 20, y: -150, life: 'shiver' }),
    box: picture({ shut: 'box1', peeling: 'boxPeeling', open: 'box2' }, { y: -290 }),
    coat: picture('skirt', { y: -170, active: false }),
    lost: picture('lost', { x: 105, y: 110, life: 'float' }),
    sticky: picture('sticky', { y: -130, active: false }),
  }),
});

/**
 * "What a wind! Put a warm coat on her." Her box stands to the right of the screen: slide there, tap it open with five
 * quick taps, and drag the coat to her.
 */
export class LevelSorn5_336 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, woman, box, coat, lost, sticky } = this;
    this.add_outside_the_window_right(box);
    coat.x = sticky.x = box.x;
    const wireCoat = () => {
      const xMax = 1.5 * this.node.width - coat.width / 2;
      this.clickTarget({
        elementNode: coat,
        stopPropagation: true,
        limitedRange: 'custom',
        limitedCustomArr: { xMin: -xMax, xMax },
        endType: 'crashCallbackNotBack',
        crashResultFun: () => meet(coat, woman),
        endCallback: () => {
          coat.active = false;
          lost.active = false;
          woman.picture = 'warm';
          woman.life = 'breathe';
          woman.run(bob());
          world.position = { x: 0, y: 0 };
          this.right({ x: 0, y: 0 });
        },
      });
    };

    this.clickMainLayer(world);
    this.clickTarget({
      elementNode: woman,
      stopPropagation: true,
      endType: 'error',
      endCallback: () => woman.runIfIdle(wobble(2, 3)),
    });
    this.tapMoreTarget({
      elementNode: box,
      stopPropagation: true,
      progressCallback: (share) => {
        box.picture = share > 0 ? 'peeling' : 'shut';
        box.runIfIdle(pulse(1, 1.08));
      },
      errorCallback: () => {
        if (box.picture === 'shut') this.showBriefly(sticky);
      },
      endCallback: () => {
        box.picture = 'open';
        coat.active = true;
        wireCoat();
      },
    });
  }
}
