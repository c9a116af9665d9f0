import { area, Balance, bob, KaLevel, levelScene, type Node, picture } from '#kit';

/** The seats of the seesaw, as places on its plank. */
const seat = (x: number) => area({ x, y: 108, width: 120, height: 150 });

/**
 * A seesaw for three whose weights never match. Take both bears off: an empty seesaw is level.
 */
export function emptySeesaw(question: string) {
  const scene = levelScene(question, {
    land: picture('land', { y: -40 }),
    stand: picture('fulcrum', { y: 30 }),
    plank: picture('board', { y: 30, springy: false }, { leftSeat: seat(-165), rightSeat: seat(165) }),
    bigBear: picture(
      { keen: 'bear_1', dizzy: 'bigBearDizzy', glad: 'bigBearGlad' },
      { x: -165, y: -310, life: 'breathe' },
    ),
    smallBear: picture(
      { keen: 'bear_2', dizzy: 'smallBearDizzy', glad: 'smallBearGlad' },
      { x: 165, y: -310, life: 'breathe' },
    ),
    man: picture({ keen: 'man', dizzy: 'manDizzy', glad: 'manGlad' }, { y: -310, life: 'breathe' }),
  });

  return class extends KaLevel.on(scene) {
    openTouch() {
      const { stand, plank, leftSeat, rightSeat, bigBear, smallBear, man } = this;
      const riders = [bigBear, smallBear, man];
      const weights = new Map<Node, number>([
        [bigBear, 8],
        [smallBear, 12],
        [man, 6],
      ]);
      const seesaw = new Balance<Node>(plank, leftSeat, rightSeat, (rider) => weights.get(rider) ?? 0);
      const weigh = (rider: (typeof riders)[number]) => {
        const weighs = seesaw.drop(rider);
        if (!weighs) return;
        if (seesaw.tilt !== 0) {
          this.react(rider, 'dizzy', 1);
          return;
        }
        this.right(stand);
        for (const one of riders) {
          one.picture = 'glad';
          one.run(bob(3));
        }
      };

      seesaw.put(bigBear, leftSeat);
      seesaw.put(smallBear, rightSeat);
      this.drag(riders, {
        when: () => !plank.busy,
        tap: (touch, rider) => {
          this.wrong(touch);
          weigh(rider);
        },
        drop: (_touch, rider) => weigh(rider),
      });
    }
  };
}
