import {
  bob,
  hopTo,
  isTap,
  layer,
  levelScene,
  type Motion,
  mask,
  meet,
  offer,
  picture,
  set,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('小狗淋成落汤鸡，快帮它擦干', {
  frame: picture('frame', { y: -40 }),
  view: mask(
    { y: -40, width: 504, height: 814, cornerRadius: 26 },
    {
      world: layer({
        garden: picture('garden'),
        dog: picture({ wet: 'girl1', longing: 'dogLonging', dry: 'girl2' }, { y: -175, life: 'shiver' }),
        towel: picture('towel', { y: 488, life: 'sway' }),
        sponge: picture('sponge', { x: 172, y: -335 }),
        splashes: picture('splashes', { y: -110, active: false }),
        lion: picture('lion', { x: 420, y: -285, active: false }),
        whichBarber: picture('whichBarber', { x: 135, y: -145, active: false }),
        roar: picture('roar', { x: -40, y: 130, active: false }),
        plea: picture({ hand: 'plea', sponge: 'pleaSponge' }, { y: 92, active: false }),
      }),
    },
  ),
});

/** The units that a finger moves sideways on the dog before it counts as rubbing. */
const RUBBING = 25;

/**
 * "The dog is soaked. Dry it, quick." Slide the garden down: high on the washing line hangs a towel for the dog. The
 * sponge at its feet is wetter than the dog. Dried, it looks like a lion, and a lion thinks so too.
 */
export class LevelSorn5_338 extends WriteLevel.on(scene) {
  openTouch() {
    const { lion, whichBarber, view, world, towel, dog, sponge, plea, roar } = this;
    view.clips = true; // What it hides can't be touched.
    this.clickMainLayer_2({ elementNode: world, direction: 'y' });
    this.clickTarget({
      elementNode: dog,
      limitedRange: 'callback',
      endType: 'error',
      moveCallback: ({ start, point }) => {
        if (Math.abs(point.x - start.x) > RUBBING) this.longForTowel();
      },
      endCallback: () => this.longForTowel(),
    });
    this.clickTarget({
      elementNode: sponge,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'userCallback',
      moveCallback: () => {
        if (!meet(sponge, dog) || plea.active) return;
        this.longForTowel();
        plea.picture = 'sponge';
      },
      endCallback: (event) => {
        if (isTap(event)) offer(sponge);
        else this.moveTargetTo(sponge);
      },
    });
    this.setAccelerometerEnabled(true);
    const yMax = 1.5 * this.node.height - towel.height / 2;
    this.clickTarget({
      elementNode: towel,
      stopPropagation: true,
      limitedRange: 'custom',
      limitedCustomArr: { yMin: -yMax, yMax },
      endType: 'crashCallbackNotBack',
      crashResultFun: () => meet(towel, dog),
      endCallback: () => {
        this.right({ x: 0, y: 0 }, 3.2);
        this.moveTargetTo(world, { x: 0, y: 0 });
        towel.active = sponge.active = false;
        dog.run('dry', set({ life: 'breathe' }), bob());
        // The roar is heard.
        roar.run(wait(0.6), show());
        lion.run(wait(1.2), show(), hopTo({ x: 136, y: -285 }, 0.7, { height: 40, hops: 2 }));
        whichBarber.run(wait(1.9), show());
      },
    });
  }

  override onAccelerometerChange(accEvent: Motion) {
    this.onShake({ accEvent, progressCallback: () => this.longForTowel(), winCallback: () => this.longForTowel() });
  }

  /** A bare hand only makes the water splash about: the dog shakes itself, and looks up for a towel. */
  longForTowel() {
    const { dog, splashes, plea } = this;
    if (this.gameOver || plea.active) return;
    dog.runIfIdle(wobble(4, 6));
    this.react(dog, 'longing');
    this.showBriefly(splashes, 0.8);
    plea.picture = 'hand';
    this.showBriefly(plea);
  }
}
