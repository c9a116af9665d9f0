import { bob, distance, hopBy, layer, levelScene, meet, picture, pulse, WriteLevel, wobble } from '#kit';

const scene = levelScene('风好大，给她穿上厚外套', {
  world: layer({
    park: picture('park', { y: -40 }),
    leaves: picture('leaves', { x: 150, y: 230, life: 'float' }),
    woman: picture({ freezing: 'girl1', warm: 'girl2' }, { x: 20, y: -150, life: 'shiver' }),
    box: picture({ shut: 'box1', peeling: 'boxPeeling', open: 'box2' }, { y: -290 }),
    coat: picture('skirt', { y: -170, active: false }),
    lost: picture('lost', { x: 105, y: 110, life: 'float' }),
    answer: picture({ sticky: 'sticky', heavy: 'heavy' }, { y: -130, active: false }),
  }),
});

/** The seconds for which the box answers. */
const ANSWER = 2.5;
/** A finger that taps moves by up to so many units. */
const TREMBLE = 30;

/**
 * "What a wind! Put a warm coat on her." Her box stands to the right of the screen: slide there, tap it open with five
 * quick taps, catch the coat that the wind snatches, and drag it to her.
 */
export class LevelSorn5_336 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, woman, box, coat, lost, answer } = this;
    this.add_outside_the_window_right(box);
    coat.x = answer.x = box.x;
    const tell = (look: 'sticky' | 'heavy') => {
      if (box.picture === 'open') return;
      answer.picture = look;
      this.showBriefly(answer, ANSWER);
    };
    box.on('move', ({ start, point }) => {
      if (distance(start, point) > TREMBLE) tell('heavy');
    });
    const wireCoat = () => {
      const xMax = 1.5 * this.node.width - coat.width / 2;
      this.clickTarget({
        elementNode: coat,
        stopPropagation: true,
        startCallback: () => coat.stopRuns(),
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
      errorCallback: () => tell('sticky'),
      endCallback: () => {
        box.picture = 'open';
        answer.active = false;
        coat.active = true;
        wireCoat();
        coat.life = 'sway';
        coat.run(hopBy({ x: -60, y: 230 }, 0.8, { height: 90 }));
      },
    });
  }
}
