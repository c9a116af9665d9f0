import {
  area,
  bob,
  eased,
  hopTo,
  KaLevel,
  levelScene,
  mask,
  meet,
  moveBy,
  moveTo,
  type Node,
  picture,
  pulse,
  type Touch,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('堵在路上，怎样浪漫一下？', {
  street: picture('bg', { y: -40 }),
  sign: picture({ far: 'signFar', farther: 'signFarther', clear: 'signClear' }, { x: 90, y: 195 }),
  balloon: picture('balloon', { x: -180, y: 215, life: 'float' }),
  // The cars in front drive off behind the picture's edge.
  road: mask(
    { width: 506, height: 280, y: 55 },
    { queue: picture({ waiting: 'queue', moved: 'queueMoved' }, { life: 'breathe' }) },
  ),
  couple: picture(
    { bored: 'car_role', cross: 'coupleCross', inLove: 'coupleInLove', apart: 'coupleApart' },
    { y: -165 },
    { seats: area({ x: -36, y: 20, width: 300, height: 170 }) },
  ),
  honk: picture('honk', { x: 165, y: -75, active: false, life: 'shiver' }),
  flyer: picture('flyer', { active: false }, { heldBalloon: picture('balloon', { x: 74, y: 153 }) }),
  // The bear in the queue tries the balloon, too.
  bear: picture('bearAloft', { x: -158, y: 40, active: false, life: 'sway' }),
  hearts: picture('hearts', { x: -40, y: 28, active: false, life: 'float' }),
  stay: picture('stay', { x: 165, y: -52, active: false }),
  myCar: picture('myCar', { x: -10, y: 98, active: false }),
  tulip: picture('flower_1', { x: -155, y: -380, life: 'sway' }),
  rose: picture('flower_2', { x: 5, y: -380, life: 'sway' }),
  sunflower: picture('flower_3', { x: 162, y: -380, life: 'sway' }),
  hedge: picture('hedge', { y: -40 }),
});

/** Where she takes off, where the balloon bursts, and where she lands among the flowers. */
const HER_SEAT = { x: -121, y: -45 };
const ALOFT = { x: -131, y: 85 };
const AMONG_FLOWERS = { x: 59, y: -303 };

/**
 * "Stuck in traffic: how about some romance?" Hand a flower from the roadside into the car, or pick it: the dinner is
 * far away, and the balloon carries her off. At once the road is clear, and now the two of them would like to be stuck
 * a little longer. The bear's car leaves without him: he has reached for the balloon.
 */
export class LevelKa9_21 extends KaLevel.on(scene) {
  openTouch() {
    const {
      balloon,
      flyer,
      heldBalloon,
      street,
      sign,
      queue,
      couple,
      seats,
      honk,
      bear,
      hearts,
      stay,
      myCar,
      tulip,
      rose,
      sunflower,
    } = this;
    this.decoy([street, sign], (_touch, thing) => {
      if (thing === sign) this.react(sign, 'farther');
      this.react(couple, 'cross');
      this.showBriefly(honk);
      couple.runIfIdle(bob(2, 12));
    });
    // A balloon is romantic until it rises. She comes down where the flowers are.
    const takeOff = () => {
      balloon.active = false;
      couple.picture = 'apart';
      Object.assign(flyer, { ...HER_SEAT, active: true });
      this.playOut(
        flyer,
        eased(moveTo(ALOFT, 0.8), 'in'),
        wait(0.2),
        () => {
          heldBalloon.active = false;
        },
        hopTo(AMONG_FLOWERS, 0.6, { height: 40 }),
        () => {
          for (const flower of [tulip, rose, sunflower]) flower.run(wobble(3));
        },
        wait(0.9),
        hopTo(HER_SEAT, 0.4, { height: 60 }),
        () => {
          flyer.active = false;
          couple.picture = 'bored';
          this.react(couple, 'cross', 1);
        },
      );
    };
    this.drag(balloon, { to: seats, tap: takeOff, miss: 'home', hit: takeOff });
    const give = (touch: Touch, flower: Node) => {
      flower.z = 1;
      this.right(touch, 2.8);
      this.put(flower, seats, 0.5);
      couple.picture = 'inLove';
      queue.run(
        wait(0.5),
        () => {
          sign.picture = 'clear';
          queue.picture = 'moved';
          stay.active = true;
          stay.run(pulse());
          balloon.active = false;
          bear.active = true;
          bear.run(eased(moveBy({ y: 85 }, 1.2), 'out'));
        },
        eased(moveBy({ x: 345 }, 0.9), 'in'),
        () => {
          hearts.active = false;
          myCar.active = true;
        },
      );
      hearts.active = true;
      hearts.run(pulse(4));
    };
    this.drag([tulip, rose, sunflower], {
      tap: give,
      missed: (_touch, flower) => {
        flower.z = 0;
      },
      moved: (touch, flower) => {
        flower.z = 1;
        if (meet(flower, seats)) give(touch, flower);
      },
    });
  }
}
