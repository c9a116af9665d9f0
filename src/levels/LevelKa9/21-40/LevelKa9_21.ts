import {
  area,
  bob,
  eased,
  hide,
  hopTo,
  KaLevel,
  levelScene,
  mask,
  meet,
  moveBy,
  moveTo,
  picture,
  pulse,
  show,
  wait,
  wobble,
} from '#kit';

/** Where she takes off, where the balloon bursts, and where she lands among the flowers. */
const HER_SEAT = { x: -121, y: -45 };
const ALOFT = { x: -131, y: 85 };
const AMONG_FLOWERS = { x: 59, y: -303 };

const scene = levelScene('堵在路上，怎样浪漫一下？', {
  street: picture('bg', { y: -40 }),
  sign: picture({ far: 'signFar', farther: 'signFarther', clear: 'signClear' }, { x: 90, y: 178 }),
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
  flyer: picture('flyer', { ...HER_SEAT, active: false }, { heldBalloon: picture('balloon', { x: 74, y: 153 }) }),
  // The bear in the queue tries the balloon, too.
  bear: picture('bearAloft', { x: -143, y: 40, active: false, life: 'sway' }),
  hearts: picture('hearts', { x: -40, y: 28, active: false, life: 'float' }),
  stay: picture('stay', { x: 25, y: 75, active: false }),
  myCar: picture('myCar', { x: -194, y: 262, active: false }),
  tulip: picture('flower_1', { x: -155, y: -380, life: 'sway' }),
  rose: picture('flower_2', { x: 5, y: -380, life: 'sway' }),
  sunflower: picture('flower_3', { x: 162, y: -380, life: 'sway' }),
  hedge: picture('hedge', { y: -40 }),
});

/**
 * "Stuck in traffic: how about some romance?" Hand a flower from the roadside into the car: the dinner is far away, and
 * the balloon carries her off. At once the road is clear, and now the two of them would like to be stuck a little
 * longer. The bear's car leaves without him: he has reached for the balloon.
 */
export class LevelKa9_21 extends KaLevel.on(scene) {
  openTouch() {
    const { street, sign, balloon, queue, couple, seats, honk, flyer, heldBalloon, bear, hearts, stay, myCar } = this;
    const flowers = [this.tulip, this.rose, this.sunflower];
    const crossLook = () => couple.picture !== 'apart' && this.react(couple, 'cross');
    this.decoy([street, sign], (_touch, thing) => {
      if (thing === sign) this.react(sign, 'farther');
      crossLook();
      this.showBriefly(honk);
      couple.runIfIdle(bob(2, 12));
    });
    // A balloon is romantic until it rises and bursts. She comes down where the flowers are.
    this.drag(balloon, {
      missed: () => {
        balloon.active = false;
        couple.picture = 'apart';
        heldBalloon.run(wait(1), hide());
        for (const flower of flowers) flower.run(wait(1.6), wobble(3));
        flyer.run(
          show(),
          eased(moveTo(ALOFT, 0.8), 'in'),
          wait(0.2),
          hopTo(AMONG_FLOWERS, 0.6, { height: 40 }),
          wait(0.9),
          hopTo(HER_SEAT, 0.4, { height: 60 }),
          hide(),
          () => {
            couple.picture = 'bored';
            this.react(couple, 'cross', 1);
          },
        );
      },
    });
    this.drag(flowers, {
      moved: (touch, flower) => {
        flower.z = 1;
        if (!meet(flower, seats)) return;
        this.right(touch, 2.8);
        this.put(flower, seats, 0.5);
        flyer.stopRuns();
        flyer.active = false;
        couple.picture = 'inLove';
        hearts.run(show(), pulse(4), hide());
        sign.run(wait(0.5), 'clear');
        queue.run(wait(0.5), 'moved', eased(moveBy({ x: 345 }, 0.9), 'in'));
        stay.run(wait(0.5), show(), pulse());
        balloon.run(wait(0.5), hide());
        bear.run(wait(0.5), show(), eased(moveBy({ y: 102 }, 1.2), 'out'));
        myCar.run(wait(1.4), show());
      },
      missed: (_touch, flower) => {
        flower.z = 0;
        crossLook();
      },
    });
  }
}
