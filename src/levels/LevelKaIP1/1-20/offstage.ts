import { bob, hopTo, layer, levelScene, moveTo, picture, WriteLevel, wobble, wobbleAtTouch } from '#kit';

/** How far the culprit peeps in at the right edge of the screen, in units. */
const PEEPS_IN = 35;

/** A level with two innocent bears, whose culprit stands beyond the right edge: pan the scene, and tap him. */
export function offstage(question: string) {
  const scene = levelScene(question, {
    world: layer({
      land: picture('land', { y: -40 }),
      trail: picture('trail', { x: 260, y: -372 }),
      leftovers: picture('leftovers', { x: -75, y: -355 }),
      bigBear: picture(
        { calm: 'bear_1', insulted: 'bigBearInsulted', glad: 'bigBearGlad' },
        { x: -170, y: -130, life: 'breathe' },
      ),
      smallBear: picture(
        { calm: 'bear_2', insulted: 'smallBearInsulted', glad: 'smallBearGlad' },
        { x: 0, y: -155, life: 'breathe' },
      ),
      man: picture({ sneaking: 'man', caught: 'manCaught' }, { y: -135, life: 'breathe' }),
      notMe: picture('notMe', { x: -60, y: 120, active: false }),
    }),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { world, leftovers, bigBear, smallBear, man, notMe } = this;
      this.add_outside_the_window_right(man, -PEEPS_IN);
      this.clickMainLayer(world);
      wobbleAtTouch(leftovers);
      for (const bear of [bigBear, smallBear])
        this.clickTarget({
          elementNode: bear,
          stopPropagation: true,
          singlePoint: true,
          limitedRange: 'visible',
          wrongCallback: () => {
            this.react(bear, 'insulted');
            bear.run(wobble(2));
            this.showBriefly(notMe);
          },
        });
      this.clickCallBack({
        elementNode: man,
        endCallback: (event) => {
          this.right(event, 1.5);
          man.picture = 'caught';
          world.run(moveTo({ x: 0 }, 0.3));
          man.run(hopTo({ x: 160 }, 0.6, { height: 40, hops: 2 }));
          for (const bear of [bigBear, smallBear]) {
            bear.picture = 'glad';
            bear.run(bob(2));
          }
        },
      });
    }
  };
}
