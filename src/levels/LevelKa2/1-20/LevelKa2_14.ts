import { area, Ka1Level, levelScene, meet, picture } from '#kit';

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
      rosy: 'rosy',
    },
    { x: 20, y: 5, springy: false },
  ),
  cheeks: area({ x: 20, y: -40, width: 330, height: 190 }),
  twig: picture(
    'twig',
    { x: -145, y: -350, life: 'sway' },
    { berries: [picture('face_red', { x: -32, y: 20 }), picture('face_red', { x: 42, y: 34 })] },
  ),
});

/** Where the berries sit as cheeks. */
const CHEEKS = [
  { x: -76, y: -104 },
  { x: 116, y: -104 },
];

/** "The snowman wants big red cheeks." Give him the two berries from the bush: pinching him only hurts his pride. */
export class LevelKa2_14 extends Ka1Level.on(scene) {
  openTouch() {
    const { face, cheeks, twig, berries } = this;
    this.decoy(face, () => face.flip(['pinched1', 'pinched2', 'pinched3', 'pinched4'], { fps: 6, times: 1 }));
    this.drag(twig, {
      fits: () => berries.some((berry) => meet(berry, cheeks)),
      hit: (touch) => {
        this.sendHome(twig);
        this.right(touch, 1.55);
        face.picture = 'rosy';
        for (const [i, berry] of berries.entries()) {
          this.node.adopt(berry);
          this.put(berry, CHEEKS[i]!);
        }
      },
    });
  }
}
