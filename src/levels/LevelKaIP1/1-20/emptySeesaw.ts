import { area, Balance, bob, KaLevel, levelScene, type Node, picture } from '#kit';

/** The seconds in which the plank comes to rest. */
const LEVEL_AFTER = 1;

/** The seats of the seesaw, as places on its plank. */
const seat = (x: number) => area({ x, y: 108, width: 120, height: 150 });

/** A seesaw for three whose weights never match. Take both riders off: an empty seesaw is level. */
export function emptySeesaw(question: string) {
  const scene = levelScene(question, {
    land: picture('land', { y: -40 }),
    stand: picture('fulcrum', { y: 30 }),
    plank: picture(
      'board',
      { y: 30, springy: false },
      {
        leftSeat: seat(-165),
        rightSeat: seat(165),
        guests: picture('guests', { y: 52, active: false }),
      },
    ),
    leftRider: picture({ keen: 'bear_1', dizzy: 'leftDizzy', glad: 'leftGlad' }, { x: -165, y: -310, life: 'breathe' }),
    rightRider: picture(
      { keen: 'bear_2', dizzy: 'rightDizzy', glad: 'rightGlad' },
      { x: 165, y: -310, life: 'breathe' },
    ),
    thirdRider: picture({ keen: 'man', dizzy: 'thirdDizzy', glad: 'thirdGlad' }, { y: -310, life: 'breathe' }),
  });

  return class extends KaLevel.on(scene) {
    openTouch() {
      const { stand, plank, leftSeat, rightSeat, guests, leftRider, rightRider, thirdRider } = this;
      const riders = [leftRider, rightRider, thirdRider];
      const weights = new Map<Node, number>([
        [leftRider, 8],
        [rightRider, 12],
        [thirdRider, 6],
      ]);
      const seesaw = new Balance<Node>(plank, leftSeat, rightSeat, (rider) => weights.get(rider) ?? 0);
      const weigh = (rider: (typeof riders)[number]) => {
        const weighs = seesaw.drop(rider);
        if (!weighs) return;
        if (seesaw.tilt !== 0) {
          this.react(rider, 'dizzy', 1);
          return;
        }
        this.win(2.2);
        this.after(LEVEL_AFTER, () => {
          guests.active = true;
          this.showTick(stand);
        });
        for (const one of riders) {
          one.picture = 'glad';
          one.run(bob(3));
        }
      };

      seesaw.put(leftRider, leftSeat);
      seesaw.put(rightRider, rightSeat);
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
