import { area, covers, isTap, levelScene, moveBy, picture, SornLevel, wobble } from '#kit';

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
  speech: picture({ none: null, tooDeep: 'tooDeep', outOfReach: 'outOfReach' }, { x: -95, y: 105 }),
});

/** The units a second by which the plank rises in the rain. */
const PLANK_SPEED = 200;
/** The y at which the plank is level with the road. */
const PLANK_TOP = -107;

/** "Get the car to the finish." Push the rain cloud over the pit: the water rises, and the plank with it. */
export class LevelSorn17_200 extends SornLevel.on(scene) {
  openTouch() {
    const { ground, car, cloud, rain, speech } = this;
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
