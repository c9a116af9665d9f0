import { bob, hopBy, levelScene, picture, WriteLevel, wobble, wobbleAtTouch } from '#kit';

/** A game of hide-and-seek: push the stone aside, and tap the man behind it. */
export function behindTheStone(question: string) {
  const scene = levelScene(question, {
    land: picture('land', { y: -40 }),
    tree: picture('tree', { x: -95, y: 70 }),
    man: picture({ hiding: 'man', found: 'manFound' }, { x: 110, y: -120, life: 'breathe' }),
    stone: picture('stone', { x: 110, y: -105 }),
    giggle: picture('giggle', { x: 130, y: 60, active: false }),
    bigBear: picture(
      { seeking: 'bear_1', insulted: 'bigBearInsulted', glad: 'bigBearGlad' },
      { x: -165, y: -265, life: 'breathe' },
    ),
    smallBear: picture(
      { seeking: 'bear_2', insulted: 'smallBearInsulted', glad: 'smallBearGlad' },
      { x: -10, y: -325, life: 'breathe' },
    ),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { tree, man, stone, giggle, bigBear, smallBear } = this;
      wobbleAtTouch(tree);
      for (const bear of [bigBear, smallBear])
        this.clickTarget({
          elementNode: bear,
          stopPropagation: true,
          singlePoint: true,
          limitedRange: 'visible',
          wrongCallback: () => this.react(bear, 'insulted'),
        });
      this.clickTarget({
        elementNode: stone,
        stopPropagation: true,
        singlePoint: true,
        moveY: false,
        limitedRange: 'default',
        endType: 'crashCallback',
        wrongCallback: () => {
          stone.run(wobble(2));
          this.showBriefly(giggle);
        },
      });
      this.clickCallBack({
        elementNode: man,
        stopPropagation: true,
        endCallback: (event) => {
          this.right(event, 1.5);
          man.z = 1;
          man.picture = 'found';
          man.run(hopBy({ y: 0 }, 0.5, { height: 50 }));
          for (const bear of [bigBear, smallBear]) {
            bear.picture = 'glad';
            bear.run(bob(3));
          }
        },
      });
    }
  };
}
