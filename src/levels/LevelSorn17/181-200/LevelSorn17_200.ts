import {
  area,
  bob,
  covers,
  eased,
  fadeTo,
  hide,
  levelScene,
  moveBy,
  moveTo,
  picture,
  place,
  SornLevel,
  show,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('让小车开到终点', {
  savannah: picture('savannah', { y: -40 }),
  ground: picture('ground', { y: -271, springy: false }),
  water: picture('water', { y: -207, fill: 'up', share: 0.25 }),
  fish: picture({ cramped: 'fish', happy: 'fishHappy' }, { x: 30, y: -286, life: 'float' }),
  plank: picture('wood', { y: -253 }),
  overPit: area({ y: 215, width: 30, height: 30 }),
  balloon: picture({ tied: 'balloon', popped: 'balloonPopped' }, { x: -60, y: 200, life: 'float' }),
  cloud: picture(
    { asleep: 'cloudAsleep', crying: 'cloud', proud: 'cloudProud' },
    { x: 138, y: 215, life: 'float' },
    { rain: picture({ first: 'rain1', second: 'rain2', third: 'rain3' }, { y: -185, active: false }) },
  ),
  flag: picture('target', { x: 195, y: 20 }),
  car: picture({ worried: 'car', scared: 'carScared', happy: 'carHappy' }, { x: -200, y: -38, life: 'shiver' }),
  speech: picture(
    { none: null, tooDeep: 'tooDeep', outOfReach: 'outOfReach', popped: 'popped', moved: 'moved' },
    { x: -95, y: 105 },
  ),
});

/** The units a second by which the plank rises in the rain. */
const PLANK_SPEED = 200;
/** The y at which the plank is level with the road. */
const PLANK_TOP = -107;
/** How high the balloon lifts the car, in units. */
const LIFT = 130;
/** How far from the middle of the cloud the balloon floats at least, in units. */
const BESIDE_CLOUD = 135;
/** Where the car stands at the finish. */
const FINISH = { x: 165, y: -38 };

/**
 * "Get the car to the finish." Push the rain cloud over the pit: the water rises, and the plank with it. A balloon
 * bursts. The cloud sleeps until something makes a noise, or a finger touches it.
 */
export class LevelSorn17_200 extends SornLevel.on(scene) {
  openTouch() {
    const { ground, car, cloud, rain, balloon, speech } = this;
    // Any noise or touch wakes the cloud, and it cries from then on.
    const wake = () => {
      if (this.gameOver) return;
      cloud.picture = 'crying';
      rain.active = true;
    };
    const cry = (remark: 'tooDeep' | 'outOfReach') => {
      wake();
      this.react(car, 'scared');
      car.run(wobble());
      this.react(speech, remark);
    };
    rain.flip(['first', 'second', 'third'], { fps: 10, times: Infinity });
    this.touch(car, { on: 'lift', silent: true }, () => cry('tooDeep'));
    this.decoy(car);
    this.decoy(ground, () => cry('outOfReach'));
    // It lifts the car a little, and bursts. The bang makes the cloud jump.
    const fly = () => {
      this.put(balloon, { x: car.x + 22, y: car.y + 120 }, 0.2);
      const up = moveBy({ y: LIFT }, 0.7);
      balloon.run(
        wait(0.25),
        () => {
          car.run(up);
        },
        up,
        () => {
          balloon.picture = 'popped';
          this.react(car, 'scared');
          this.react(speech, 'popped');
          car.run(eased(moveBy({ y: -LIFT }, 0.3), 'in'), wobble());
          wake();
          cloud.runIfIdle(bob(2, 30));
        },
        wait(0.5),
        fadeTo(0, 0.2),
        () => {
          balloon.picture = 'tied';
        },
        place(balloon.startPos),
        fadeTo(255, 0.3),
      );
    };
    this.drag(balloon, {
      when: () => !balloon.busy,
      to: car,
      tap: () => balloon.runIfIdle(bob(1, 20)),
      miss: 'home',
      hit: fly,
    });
    this.touch(cloud, { on: 'press', silent: true }, wake);
    this.drag(cloud, {
      axis: 'x',
      within: 'middle',
      miss: 'stay',
      // It pushes the balloon along.
      moved: () => {
        if (!balloon.busy) balloon.x = Math.max(-215, Math.min(balloon.x, cloud.x - BESIDE_CLOUD));
      },
    });
  }

  override update(seconds: number) {
    const { water, fish, plank, car, overPit, cloud, rain, balloon, speech } = this;
    if (this.gameOver || !covers(cloud, overPit)) return;
    water.share = Math.min(1, water.share + seconds);
    plank.y = Math.min(PLANK_TOP, plank.y + PLANK_SPEED * seconds);
    if (water.share < 1) return;
    speech.picture = 'none';
    cloud.picture = 'proud';
    fish.picture = 'happy';
    this.put(fish, { y: -210 }, 0.5);
    car.picture = 'happy';
    this.right(undefined, 2.6);
    for (const one of [car, balloon]) one.stopRuns();
    car.rotation = 0;
    car.run(moveTo({ x: car.x, y: FINISH.y }, 0.1), moveTo(FINISH, 0.7), wait(0.5), wobble());
    balloon.picture = 'tied';
    balloon.opacity = 255;
    balloon.run(moveTo({ y: balloon.startPos.y }, 0.3));
    // The cloud comes to congratulate, and is moved to tears.
    cloud.run(wait(0.5), moveTo({ x: FINISH.x - 20 }, 0.6), 'crying');
    rain.run(hide(), wait(1.1), show());
    speech.run(wait(1.1), place({ x: 70, y: 316 }), 'moved');
  }
}
