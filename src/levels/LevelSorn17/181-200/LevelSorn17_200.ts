import {
  area,
  bob,
  covers,
  eased,
  fadeTo,
  isTap,
  levelScene,
  moveBy,
  picture,
  place,
  SornLevel,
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
  cloud: picture(
    { crying: 'cloud', proud: 'cloudProud' },
    { x: 138, y: 215, life: 'float' },
    { rain: picture({ first: 'rain1', second: 'rain2', third: 'rain3' }, { y: -185 }) },
  ),
  flag: picture('target', { x: 195, y: 20 }),
  car: picture({ worried: 'car', scared: 'carScared', happy: 'carHappy' }, { x: -200, y: -38, life: 'shiver' }),
  balloon: picture({ tied: 'balloon', popped: 'balloonPopped' }, { x: -60, y: 200, life: 'float' }),
  speech: picture({ none: null, tooDeep: 'tooDeep', outOfReach: 'outOfReach', popped: 'popped' }, { x: -95, y: 105 }),
});

/** The units a second by which the plank rises in the rain. */
const PLANK_SPEED = 200;
/** The y at which the plank is level with the road. */
const PLANK_TOP = -107;
/** How high the balloon lifts the car, in units. */
const LIFT = 130;

/** "Get the car to the finish." Push the rain cloud over the pit: the water rises, and the plank with it. A balloon bursts. */
export class LevelSorn17_200 extends SornLevel.on(scene) {
  openTouch() {
    const { ground, car, cloud, rain, balloon, speech } = this;
    const cry = (remark: 'tooDeep' | 'outOfReach') => {
      this.react(car, 'scared');
      car.run(wobble());
      this.react(speech, remark);
    };
    rain.flip(['first', 'second', 'third'], { fps: 10, times: Infinity });
    this.decoy(car, 'tap', () => cry('tooDeep'));
    this.touch(car, { on: 'lift', silent: true }, ({ event }) => {
      if (!isTap(event)) cry('tooDeep');
    });
    this.decoy(ground, () => cry('outOfReach'));
    // It lifts the car a little, and bursts. The bang makes the cloud jump.
    const fly = () => {
      this.put(balloon, { x: car.x, y: car.y + 120 }, 0.2);
      const up = moveBy({ y: LIFT }, 0.7);
      this.playOut(
        balloon,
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
      to: car,
      orBring: car,
      tap: () => balloon.runIfIdle(bob(1, 20)),
      miss: 'home',
      hit: fly,
    });
    // A tap only shows that it is loose.
    this.drag(cloud, { axis: 'x', within: 'middle', miss: 'stay', tap: () => cloud.runIfIdle(wobble()) });
  }

  override update(seconds: number) {
    const { water, fish, plank, car, overPit, cloud, speech } = this;
    if (this.gameOver || !covers(cloud, overPit)) return;
    water.share = Math.min(1, water.share + seconds);
    plank.y = Math.min(PLANK_TOP, plank.y + PLANK_SPEED * seconds);
    if (water.share < 1) return;
    speech.picture = 'none';
    cloud.picture = 'proud';
    fish.picture = 'happy';
    this.put(fish, { y: -210 }, 0.5);
    car.picture = 'happy';
    car.run(moveBy({ x: 400 }, 0.5));
    this.right();
  }
}
