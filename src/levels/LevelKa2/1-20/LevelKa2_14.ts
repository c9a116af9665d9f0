import { area, hopBy, hopTo, Ka1Level, levelScene, meet, picture, wait, wobble } from '#kit';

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
      tickled: 'face_2',
    },
    { x: 20, y: 5, springy: false },
  ),
  bird: picture({ perched: 'bird', pecking: 'birdPecking' }, { x: 20, y: 262, life: 'breathe' }),
  cheeks: area({ x: 20, y: -40, width: 330, height: 190 }),
  chilli: picture('chilli', { x: 185, y: -385 }),
  tooHot: picture('tooHot', { x: 98, y: 325, active: false }),
  twig: picture(
    'twig',
    { x: -145, y: -350, life: 'sway' },
    { berries: [picture('face_red', { x: -32, y: 20 }), picture('face_red', { x: 42, y: 34 })] },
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
 * "The snowman wants big red cheeks." Give him the two berries from the bush: pinching him only hurts his pride, and
 * the chilli makes him red all over, but not for long. The bird
 * on his hat likes them too.
 */
export class LevelKa2_14 extends Ka1Level.on(scene) {
  openTouch() {
    const { face, bird, cheeks, chilli, tooHot, twig, berries } = this;
    this.decoy(face, () => face.flip(['pinched1', 'pinched2', 'pinched3', 'pinched4'], { fps: 6, times: 1 }));
    this.touch(bird, () => bird.runIfIdle(hopBy({ y: 0 }, 0.5, { height: 40 })));
    this.drag(chilli, {
      miss: 'home',
      missed: () => {
        if (!meet(chilli, face)) return;
        this.flash(chilli, { active: false }, 2);
        this.react(face, 'peppered', 2);
        this.showBriefly(tooHot, 2);
        face.runIfIdle(wobble(3, 3));
        bird.runIfIdle(hopBy({ y: 0 }, 0.5, { height: 60 }));
      },
    });
    this.drag(twig, {
      fits: () => berries.some((berry) => meet(berry, cheeks)),
      hit: (touch) => {
        this.sendHome(twig);
        this.right(touch, 2.2);
        bird.run(wait(0.6), hopTo(AT_THE_CHEEK, 0.6, { height: 40 }), () => {
          bird.picture = 'pecking';
          face.picture = 'tickled';
        });
        face.picture = 'rosy';
        for (const [i, berry] of berries.entries()) {
          this.node.adopt(berry);
          this.put(berry, CHEEKS[i]!);
        }
      },
    });
  }
}
