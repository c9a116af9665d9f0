import {
  area,
  hopBy,
  isTap,
  KaLevel,
  leaning,
  levelScene,
  moveTo,
  picture,
  show,
  stir,
  type Touch,
  together,
  turnBy,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** The plank's rotation at the start, and while a tap presses it down, in degrees. */
const TILTED = 22;
const DIPPED = 14;

const scene = levelScene('怎样让小狗和河马保持平衡？', {
  playground: picture('playground', { y: -40 }),
  stand: picture('seesaw2', { y: -310 }),
  plank: picture(
    'seesaw1',
    { y: -225, rotation: TILTED, springy: false },
    { dogSeat: area({ x: -120, y: 82, width: 1, height: 1 }), hippoSeat: area({ x: 114, y: 72, width: 1, height: 1 }) },
  ),
  dog: picture(
    { scared: 'dog', happy: 'dogHappy', tickled: 'dogTickled', sneezing: 'dogSneezing', dizzy: 'dogDizzy' },
    { life: 'shiver' },
  ),
  hippo: picture({ seated: 'hippo', happy: 'hippoHappy', flying: 'hippoFlying' }, { life: 'breathe' }),
  butterfly: picture('butterfly', { x: 200, y: 120, active: false, life: 'float' }),
  remark: picture(
    { help: 'help', heavy: 'heavy', nearly: 'nearly', hold: 'hold', noSneeze: 'noSneeze', airborne: 'airborne' },
    { x: -30, y: 90 },
  ),
});

/** The plank follows only a finger that lies within this many degrees of level, on either side of its pivot. */
const REACH = 40;
/** The tilt below which the plank counts as level, in degrees. */
const LEVEL = 5;
/** The tilt below which a plank that is let go counts as level, in degrees. */
const NEARLY = 13;
/** Where the butterfly sits down, from the middle of the dog. */
const CROWN = { x: 16, y: 80 };
/** How far a rider must be pressed down or lifted, and how far it may slip aside, in units. */
const PRESS = 50;

/**
 * "How do the dog and the hippo stay in balance?" Pull the dog's end of the plank down, or the hippo's end up, or lean
 * the phone towards the dog. Then the dog has to sneeze.
 */
export class LevelKa6_11 extends KaLevel.on(scene) {
  openTouch() {
    const { stand, plank, dogSeat, hippoSeat, dog, hippo, butterfly, remark } = this;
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
    const balance = (touch?: Touch) => {
      plank.rotation = 0;
      dog.stopRuns();
      dog.z = 0;
      seatRiders();
      this.right(touch ?? plank, 3);
      dog.picture = 'happy';
      hippo.picture = 'happy';
      remark.picture = 'hold';
      // Now of all times a butterfly comes to sit on the dog's head.
      butterfly.run(show(), wait(0.3), moveTo({ x: dog.x + CROWN.x, y: dog.y + CROWN.y }, 0.7), () => {
        dog.picture = 'tickled';
        remark.picture = 'noSneeze';
      });
      // So it sneezes, and that takes the hippo off the ground.
      this.after(2.1, () => {
        plank.rotation = -16;
        seatRiders();
        dog.picture = 'sneezing';
        butterfly.run(moveTo({ x: -210, y: 40 }, 0.2));
        hippo.picture = 'flying';
        hippo.life = 'float';
        hippo.run(together(moveTo({ x: 110, y: 130 }, 0.25), turnTo(14, 0.25)));
        remark.position = { x: -40, y: 262 };
        remark.picture = 'airborne';
      });
    };
    /** A mere tap on the dog's end makes it dip for a moment. */
    const dip = () => {
      this.react(remark, 'nearly');
      plank.rotation = DIPPED;
      seatRiders();
      this.after(0.25, () => {
        if (this.gameOver || plank.rotation !== DIPPED) return;
        plank.rotation = TILTED;
        seatRiders();
      });
    };
    this.touch(plank, 'tap', (touch) => touch.x < plank.x && dip());
    const refuse = () => {
      this.react(dog, 'dizzy');
      this.react(remark, 'heavy');
      hippo.runIfIdle(wobble(1));
    };
    /** The hippo plumps down on its seat again, and the dog goes up like a ball. */
    const catapult = () => {
      dog.z = 1;
      dog.runIfIdle(together(hopBy({}, 0.9, { height: 190 }), turnBy(360, 0.9)), () => {
        dog.z = 0;
      });
    };
    stir(stand);
    this.touch(stand, 'move', refuse);
    this.tilt(leaning('left'), () => balance());
    this.drag([dog, hippo], {
      tap: (touch, rider) => {
        if (rider === dog) return dip();
        this.wrong(touch);
        refuse();
        catapult();
      },
      // Who presses the dog down, or lifts the hippo, moves its end of the plank.
      fits: (rider) => {
        const up = rider.y - rider.startPos.y;
        return (rider === dog ? -up : up) > PRESS && Math.abs(rider.x - rider.startPos.x) < PRESS;
      },
      hit: balance,
      missed: (_touch, rider) => {
        refuse();
        if (rider === hippo) catapult();
      },
    });
    this.touch(plank, 'move', (touch) => {
      // The hippo's end goes up as the other one goes down.
      const side = touch.x < plank.x ? 1 : -1;
      const tilt = (Math.atan2(side * (touch.y - plank.y), side * (plank.x - touch.x)) * 180) / Math.PI;
      if (Math.abs(tilt) > REACH) return;
      plank.rotation = Math.abs(tilt) < LEVEL ? 0 : tilt;
      if (plank.rotation === 0) balance(touch);
      else seatRiders();
    });
    this.touch(plank, 'lift', (touch) => {
      if (isTap(touch.event)) return;
      if (Math.abs(plank.rotation) < NEARLY) balance(touch);
      else if (plank.rotation < TILTED - 2) this.react(remark, 'nearly');
    });
  }
}
