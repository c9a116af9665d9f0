import { area, hide, hopBy, hopTo, Ka1Level, levelScene, meet, offer, picture, show, wait, wobble } from '#kit';

/** The scale of a berry in the bush. */
const BERRY = 0.8;

const scene = levelScene('雪人想要大大的红脸蛋', {
  snow: picture('snow', { y: -40 }),
  body: picture('body', { x: 20, y: -330 }),
  face: picture(
    {
      pale: 'face_1',
      pinched1: 'face_2',
      pinched2: 'face_3',
      pinched3: 'face_4',
      pinched4: 'face_5',
      peppered: 'peppered',
      rosy: 'face_9',
    },
    { x: 20, y: 5, springy: false },
  ),
  bird: picture({ perched: 'bird', pecking: 'birdPecking' }, { x: 20, y: 262, life: 'breathe' }),
  cheeks: area({ x: 20, y: -105, width: 330, height: 130 }),
  chilli: picture('chilli', { x: 185, y: -385 }),
  tooHot: picture('tooHot', { x: 98, y: 325, active: false }),
  redder: picture('redder', { x: -105, y: -238, active: false }),
  twig: picture(
    { smug: 'twig', bereft: 'twigBereft', peppered: 'twigPeppered' },
    { x: -140, y: -360, life: 'sway' },
    { berries: [-66, 66].map((x) => picture('face_red', { x, y: -14, scale: BERRY })) },
  ),
});

/** Where the berries sit as cheeks. */
const CHEEKS = [
  { x: -84, y: -112 },
  { x: 124, y: -112 },
];
/** Where the bird reaches a cheek. */
const AT_THE_CHEEK = { x: 205, y: -140 };

/**
 * "The snowman wants big red cheeks." Give him the two berries that a bush wears as its own cheeks: pinching him only
 * hurts his pride, and the chilli makes him red all over, but not for long. The bird on his hat likes the berries too,
 * and the bush has to make do with the chilli.
 */
export class LevelKa2_14 extends Ka1Level.on(scene) {
  openTouch() {
    const { face, bird, cheeks, chilli, tooHot, redder, twig, berries } = this;
    // The bush is proud of its own cheeks.
    const gloat = () => twig.runIfIdle(wobble(3, 5));
    this.decoy(face, () => {
      face.flip(['pinched1', 'pinched2', 'pinched3', 'pinched4'], { fps: 6, times: 1 });
      gloat();
    });
    this.touch(bird, () => bird.runIfIdle(hopBy({ y: 0 }, 0.5, { height: 40 })));
    this.drag(chilli, {
      miss: 'home',
      missed: () => {
        if (!meet(chilli, face)) return;
        this.flash(chilli, { active: false }, 2);
        this.react(face, 'peppered', 2);
        this.showBriefly(tooHot, 2);
        face.runIfIdle(wobble(3, 3));
        gloat();
      },
    });
    this.drag(twig, {
      // The leaves are free.
      tap: (touch) => {
        offer(twig);
        if (berries.some(touch.over)) this.wrong(touch);
      },
      // One berry is enough: the other follows it.
      fits: () => berries.some((berry) => meet(berry, cheeks)),
      hit: (touch) => {
        this.sendHome(twig);
        this.right(touch, 2.9);
        face.picture = 'rosy';
        for (const [i, berry] of berries.entries()) {
          this.node.adopt(berry);
          berry.scale = 1;
          this.put(berry, CHEEKS[i]!);
        }
        bird.run(wait(0.6), hopTo(AT_THE_CHEEK, 0.6, { height: 40 }), 'pecking');
        // The bush looks for new red cheeks, too.
        const { x, y } = twig.startPos;
        chilli.run(wait(1.2), hopTo({ x, y: y + 10 }, 0.5, { height: 90 }), hide());
        twig.run('bereft', wait(1.7), 'peppered', wobble(3, 6));
        redder.run(wait(1.7), show());
      },
    });
  }
}
