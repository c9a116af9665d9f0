import {
  area,
  hopBy,
  KaLevel,
  leaning,
  levelScene,
  moveTo,
  type Node,
  picture,
  set,
  show,
  type Touch,
  together,
  turnBy,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('怎样让小狗和河马保持平衡？', {
  playground: picture('playground', { y: -40 }),
  stand: picture('seesaw2', { y: -310 }),
  plank: picture(
    'seesaw1',
    { y: -225, rotation: 22, springy: false },
    {
      dogSeat: area({ x: -120, y: 82, width: 1, height: 1 }),
      hippoSeat: area({ x: 114, y: 72, width: 1, height: 1 }),
    },
  ),
  dog: picture({ scared: 'dog', happy: 'dogHappy', tickled: 'dogTickled', dizzy: 'dogDizzy' }, { life: 'shiver' }),
  hippo: picture(
    { seated: 'hippo', happy: 'hippoHappy', alarmed: 'hippoAlarmed' },
    { life: 'breathe', emptyCorners: { lower: [245, 25] } },
  ),
  butterfly: picture('butterfly', { x: 200, y: 120, active: false, life: 'float' }),
  remark: picture(
    {
      help: 'help',
      heavy: 'heavy',
      nearly: 'nearly',
      tooFar: 'tooFar',
      tooHeavy: 'tooHeavy',
      none: null,
      noSneeze: 'noSneeze',
    },
    { x: -30, y: 90 },
  ),
});

/** The plank's left end follows only a finger that lies within this many degrees of level. */
const REACH = 40;
/** The tilt to either side below which the plank counts as level, in degrees. */
const LEVEL = 5;
/** Where the butterfly sits down, from the middle of the dog. */
const CROWN = { x: 16, y: 80 };

/**
 * "How do the dog and the hippo stay in balance?" Pull the dog's end of the plank down, or lean the phone towards the
 * dog. Then the dog mustn't sneeze.
 */
export class LevelKa6_11 extends KaLevel.on(scene) {
  openTouch() {
    const { plank, dogSeat, hippoSeat, dog, hippo, butterfly, remark } = this;
    /** Sets the two onto the plank, as it lies now. */
    const seatRiders = () => {
      for (const [rider, seat] of [
        [dog, dogSeat],
        [hippo, hippoSeat],
      ] as const) {
        rider.position = seat.placeIn(this.node);
        rider.startPos = rider.position;
        rider.rotation = plank.rotation;
      }
    };

    seatRiders();
    const balance = (at: Touch | Node) => {
      this.right(at, 3);
      dog.stopRuns();
      plank.rotation = 0;
      seatRiders();
      // Now of all times a butterfly comes to sit on the dog's head.
      butterfly.run(show(), wait(0.3), moveTo({ x: dog.x + CROWN.x, y: dog.y + CROWN.y }, 0.7));
      dog.run('happy', wait(1), 'tickled');
      hippo.run('happy', wait(1.2), 'alarmed');
      remark.run('none', wait(1.2), 'noSneeze');
    };
    this.tilt(leaning('left'), () => balance(plank));
    this.drag([dog, hippo], {
      missed: (_touch, rider) => {
        this.react(dog, 'dizzy');
        this.react(remark, 'heavy');
        hippo.runIfIdle(wobble(1));
        // The hippo plumps down on its seat again, and the dog goes up like a ball.
        if (rider === hippo) dog.runIfIdle(set({ z: 1 }), together(hopBy({}, 0.9, { height: 190 }), turnBy(360, 0.9)));
      },
    });
    this.touch(plank, 'move', (touch) => {
      const tilt = (Math.atan2(touch.y - plank.y, plank.x - touch.x) * 180) / Math.PI;
      if (Math.abs(tilt) > REACH) return;
      if (Math.abs(tilt) < LEVEL) return balance(touch);
      plank.rotation = tilt;
      seatRiders();
    });
    this.touch(plank, 'lift', (touch) => {
      if (touch.x < plank.x) this.react(remark, plank.rotation > 0 ? 'nearly' : 'tooFar');
      else {
        hippo.runIfIdle(wobble(1));
        this.react(remark, 'tooHeavy');
      }
    });
  }
}
