import {
  bob,
  eased,
  forever,
  hopTo,
  inTurn,
  layer,
  levelScene,
  meet,
  moveTo,
  type Node,
  picture,
  place,
  pulse,
  set,
  show,
  together,
  turnBy,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('风好大，给她穿上厚外套', {
  world: layer({
    park: picture('park', { y: -40 }),
    gusts: [260, 60, 190].map((y, i) => picture('gust', { x: 120 - 170 * i, y })),
    leaves: [250, 120, 20, -90, 190].map((y, i) => picture(i % 2 ? 'redLeaf' : 'leaves', { x: 230 - 110 * i, y })),
    woman: picture({ freezing: 'girl1', warm: 'girl2' }, { x: 20, y: -150, life: 'shiver' }),
    puppy: picture('puppy', { x: -185, y: -300, life: 'shiver' }),
    box: picture(
      { shut: 'box1', open: 'box2' },
      { y: -290 },
      { blownShut: picture('blownShut', { x: -45, y: 190, active: false }) },
    ),
    useless: ['sunglasses', 'fan', 'iceCream', 'beachBall'].map((key) => picture(key, { active: false })),
    coat: picture('skirt', { y: -170, active: false }),
    lastLeaf: picture('leafHat', { x: 420, y: 180, active: false }),
    lost: picture('lost', { x: 105, y: 110, life: 'float' }),
  }),
});

/** How far beside the middle of the screen the wind brings leaves in, and takes them out, in units. */
const OFF_SCREEN = 480;
/** Where the last leaf lands: over one ear of the puppy in her coat. */
const PUPPY_HEAD = { x: 45, y: -105 };
/** Where the first useless thing lands, from the middle of the box, and how far apart they lie, in units. */
const FIRST_USELESS = { x: -190, y: -112 };
const USELESS_GAP = 70;
/** How high the coat lies on the open box, above the box's middle. */
const ON_THE_BOX = 75;

/**
 * "What a wind! Put a warm coat on her." Her box stands to the right of the screen: slide there, tap it five times
 * quickly, and drag the coat to her. The first four taps only throw out what is good for a hot day. The freezing puppy
 * finds room in the coat too.
 */
export class LevelSorn5_336 extends WriteLevel.on(scene) {
  /** Lets the wind carry `thing` over the screen, again and again, and turn it by `spin` degrees on its way. */
  #blow(thing: Node, seconds: number, spin: number) {
    const { y } = thing;
    const across = together(moveTo({ x: -OFF_SCREEN }, seconds), turnBy(spin, seconds));
    thing.run(across, forever(inTurn(place({ x: OFF_SCREEN, y }), across)));
  }

  openTouch() {
    const { world, gusts, leaves, woman, puppy, box, blownShut, useless, coat, lastLeaf, lost } = this;
    for (const [i, leaf] of leaves.entries()) this.#blow(leaf, 1.7 + 0.19 * i, -540);
    for (const [i, gust] of gusts.entries()) this.#blow(gust, 1.1 + 0.2 * i, 0);
    this.add_outside_the_window_right(box);
    coat.position = { x: box.x, y: box.y + ON_THE_BOX };

    this.clickMainLayer(world);
    this.clickTarget({
      elementNode: woman,
      stopPropagation: true,
      endType: 'error',
      wrongCallback: () => woman.runIfIdle(wobble(2, 3)),
    });
    this.clickCallBack({ elementNode: puppy, endCallback: () => puppy.runIfIdle(bob()) });

    const bringCoat = () => {
      coat.run(place(box.position), show(), hopTo(coat.startPos, 0.6, { height: 150 }));
    };
    this.tapMoreTarget({
      elementNode: box,
      stopPropagation: true,
      progressCallback: (share) => {
        box.picture = share > 0 ? 'open' : 'shut';
        box.runIfIdle(pulse(1, 1.08));
        blownShut.active = share === 0;
        for (const [i, thing] of useless.entries()) {
          const isOut = share > i / (useless.length + 1);
          if (isOut === thing.active) continue;
          thing.stopRuns();
          thing.active = isOut;
          if (!isOut) continue;
          const landing = { x: box.x + FIRST_USELESS.x + USELESS_GAP * i, y: box.y + FIRST_USELESS.y };
          thing.run(place(box.position), hopTo(landing, 0.4, { height: 170 }));
        }
      },
      endCallback: bringCoat,
    });
    this.clickTarget({
      elementNode: coat,
      stopPropagation: true,
      startCallback: () => coat.stopRuns(),
      limitedRange: 'default',
      endType: 'crashCallbackNotBack',
      crashResultFun: () => meet(coat, woman),
      endCallback: () => {
        this.right({ x: 0, y: 0 }, 2.4);
        world.position = { x: 0, y: 0 };
        for (const done of [coat, lost, puppy, ...useless]) done.active = false;
        woman.run('warm', set({ life: 'breathe' }), bob());
        // One more gust, and the puppy has a hat.
        lastLeaf.run(show(), wait(0.4), together(eased(moveTo(PUPPY_HEAD, 1), 'out'), turnBy(-345, 1)));
      },
    });
  }
}
