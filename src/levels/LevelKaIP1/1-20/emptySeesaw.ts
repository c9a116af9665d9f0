import {
  area,
  Balance,
  bob,
  fingersOn,
  KaLevel,
  leaning,
  levelScene,
  meet,
  middleOf,
  type Node,
  picture,
  show,
  wait,
} from '#kit';

/** The seconds in which the plank comes to rest. */
const LEVEL_AFTER = 1;

/** How far apart riders sit who share a seat, in units. */
const ELBOW_ROOM = 88;

/** The seats of the seesaw, as places on its plank: from its lower edge up. The anchor is the middle of a rider. */
const seat = (x: number) => area({ x, y: 108, anchorY: 1.3, width: 120, height: 92 });

/**
 * A seesaw for three whose weights never match. Take both riders off: an empty seesaw is level. Smaller guests take the
 * free seats, and many more wait for them.
 * @param toss How high the end that rises throws its riders, in units. Default: 0.
 */
export function emptySeesaw(question: string, toss = 0) {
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
    queue: picture('queue', { y: -120, active: false }),
    leftRider: picture({ keen: 'bear_1', dizzy: 'leftDizzy', glad: 'leftGlad' }, { x: -165, y: -310, life: 'breathe' }),
    rightRider: picture(
      { keen: 'bear_2', dizzy: 'rightDizzy', glad: 'rightGlad' },
      { x: 165, y: -310, life: 'breathe' },
    ),
    remark: picture({ none: null, noSeat: 'noSeat', rooted: 'rooted', patience: 'patience' }),
    thirdRider: picture({ keen: 'man', dizzy: 'thirdDizzy', glad: 'thirdGlad' }, { y: -310, life: 'breathe' }),
  });

  return class extends KaLevel.on(scene) {
    openTouch() {
      const { stand, plank, leftSeat, rightSeat, guests, queue, leftRider, rightRider, thirdRider, remark } = this;
      const riders = [leftRider, rightRider, thirdRider];
      const weights = new Map<Node, number>([
        [leftRider, 8],
        [rightRider, 12],
        [thirdRider, 6],
      ]);
      const seesaw = new Balance<Node>(plank, leftSeat, rightSeat, (rider) => weights.get(rider) ?? 0);
      /**
       * Places the riders at a progress of the plank's turn, from 0 to 1. Those who share a seat sit side by side, and
       * those on the end that rises fly up, and come down again.
       */
      const seatRiders = (progress: number) => {
        for (const [pan, inwards] of [
          [leftSeat, 1],
          [rightSeat, -1],
        ] as const) {
          const height = seesaw.tilt * inwards > 0 ? toss * Math.sin(Math.PI * progress) : 0;
          const slope = (plank.rotation * Math.PI) / 180;
          for (const [i, rider] of seesaw.loadsOn(pan).entries()) {
            const { x, y } = pan.placeIn(this.node);
            const aside = inwards * ELBOW_ROOM * i;
            rider.position = { x: x + aside * Math.cos(slope), y: y - aside * Math.sin(slope) + height };
          }
        }
      };
      const weigh = (rider: (typeof riders)[number], seat?: Node) => {
        if (seat) seesaw.put(rider, seat);
        else if (!seesaw.drop(rider)) return;
        // Begun after the turn itself, so that it has the last word in each tick.
        plank.runAs('seat', {
          begin: () => {
            let time = 0;
            return (seconds) => {
              time += seconds;
              seatRiders(Math.min(time / LEVEL_AFTER, 1));
              return time < LEVEL_AFTER - 1e-9 ? undefined : Math.max(0, time - LEVEL_AFTER);
            };
          },
        });
        if (seesaw.tilt !== 0) {
          this.react(rider, 'dizzy', 1);
          return;
        }
        this.right(stand, 3);
        guests.run(wait(LEVEL_AFTER), show());
        queue.run(wait(LEVEL_AFTER + 0.9), show(), bob(2));
        for (const one of riders) one.run('glad', bob(3));
      };

      seesaw.put(leftRider, leftSeat);
      seesaw.put(rightRider, rightSeat);
      const seatOf = (rider: Node) => [leftSeat, rightSeat].find((one) => seesaw.loadsOn(one).includes(rider));
      const say = (rider: (typeof riders)[number], words: 'noSeat' | 'rooted' | 'patience') => {
        remark.position = { x: rider.x * 0.6, y: rider.y + 148 };
        this.react(remark, words);
      };
      // Whoever leans on the plank, or tilts the phone, shakes those who sit on it.
      const shake = () => {
        for (const rider of [...seesaw.loadsOn(leftSeat), ...seesaw.loadsOn(rightSeat)]) {
          this.react(rider as typeof leftRider, 'dizzy', 0.8);
          rider.runIfIdle(bob(2, 10));
        }
      };
      this.touch(plank, 'press', shake);
      for (const side of ['left', 'right'] as const) this.tilt(leaning(side), { silent: true }, shake);
      this.touch(stand, { silent: true }, () => {
        shake();
        say(thirdRider, 'rooted');
      });
      this.touch(riders, { when: () => plank.busy }, (_touch, rider) => say(rider, 'patience'));
      this.drag(riders, {
        when: () => !plank.busy,
        tap: (touch, rider) => {
          this.wrong(touch);
          // Whoever is tapped stays seated, even where a full seat reaches over to the other one.
          weigh(rider, seatOf(rider));
        },
        drop: (_touch, rider) => {
          const onTheMiddle = meet(middleOf(rider, 0.5), stand);
          // Whoever is held in the air by another finger has left the plank too.
          for (const other of riders) if (other !== rider && seatOf(other) && fingersOn(other) > 0) seesaw.drop(other);
          weigh(rider);
          if (!onTheMiddle || seatOf(rider) || this.gameOver) return;
          // The middle is level, but it has no seat.
          rider.runIfIdle(bob());
          this.react(rider, 'dizzy');
          say(rider, 'noSeat');
        },
      });
    }
  };
}
