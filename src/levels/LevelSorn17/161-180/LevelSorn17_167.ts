import {
  area,
  eased,
  inOutline,
  layer,
  levelScene,
  moveBy,
  moveTo,
  picture,
  place,
  SornLevel,
  set,
  stir,
  wait,
  wobble,
} from '#kit';

/** The car with its driver, without the road that is seen beside his head. */
const CAR = [
  [-90, -90],
  [-90, -15],
  [-50, -15],
  [-50, 90],
  [35, 90],
  [35, 5],
  [48, -25],
  [90, -25],
  [90, -90],
] as const;

/** The flag, without the desert beside its pole and the road before its foot. */
const FLAG = [
  [-63, 204],
  [64, 204],
  [64, 70],
  [-15, 70],
  [-15, -100],
  [-63, -100],
] as const;

const scene = levelScene('石头挡路了，帮小车到达终点', {
  desert: picture('desert', { y: -40 }),
  sun: picture({ hot: 'sun', amazed: 'sunAmazed' }, { x: -160, y: 278, life: 'breathe' }),
  road: layer(
    {
      flag: picture('flag', { x: 216, y: -110, life: 'breathe', outline: FLAG, exact: true }),
      line: picture('line', { x: 50, y: -270 }),
      stone: picture(
        { asleep: 'stone', cross: 'stoneCross', amazed: 'stoneAmazed', flying: 'stoneFlying' },
        { x: 70, y: -94, life: 'breathe' },
      ),
      car: picture(
        { waiting: 'car', dizzy: 'carDizzy', flying: 'carFlying', arrived: 'carArrived' },
        { x: -108, y: -235, life: 'shiver', outline: CAR },
        // Without the wing, which widens the box in front too: there the car would arrive before it touches the flag.
        { body: area({ width: 150, height: 180 }) },
      ),
    },
    { x: -50 },
  ),
  remark: picture(
    { none: null, rooted: 'rooted', bumped: 'bumped', flag: 'flagStays', nobodySaid: 'outcry', meToo: 'meToo' },
    { x: 20, y: 165 },
  ),
});

/** The x at which the car's bumper meets the stone. */
const AT_THE_STONE = -56;

/**
 * "A stone blocks the road. Help the car to the finish." Carry the car to the flag: who says that it has to drive? The
 * stone hasn't thought of flying either, for 30,000 years.
 */
export class LevelSorn17_167 extends SornLevel.on(scene) {
  openTouch() {
    const { sun, flag, stone, car, body, remark } = this;
    const grumble = (words: typeof remark.picture) => {
      this.react(stone, 'cross');
      this.react(remark, words);
    };
    const bump = () => {
      this.wrong(car);
      car.picture = 'dizzy';
      stone.run(wobble(2, 2));
      grumble('bumped');
    };

    for (const thing of [stone, flag]) stir(thing, 8);
    this.decoy([stone, flag], 'tap');
    this.touch([stone, flag], { on: 'lift', silent: true }, (_touch, thing) =>
      grumble(thing === stone ? 'rooted' : 'flag'),
    );
    this.drag(car, {
      to: flag,
      by: body,
      when: () => !car.busy,
      moved: () => {
        car.picture = 'flying';
      },
      tap: (touch) => {
        if (!inOutline(car, touch)) return;
        this.play('click');
        car.picture = 'waiting';
        car.run(moveTo({ x: AT_THE_STONE }, 0.7), bump, wait(0.1), place(car.startPos));
      },
      missed: () => {
        car.picture = 'waiting';
      },
      hit: () => {
        this.put(car, { x: flag.x, y: car.startPos.y });
        car.picture = 'arrived';
        sun.picture = 'amazed';
        this.right(flag, 2.8);
        stone.run('amazed', wait(1.1), 'flying', set({ life: 'float' }), eased(moveBy({ y: 150 }, 0.7), 'out'));
        remark.run(place({ x: -40 }), 'nobodySaid', wait(1.1), place({ x: -145, y: -5 }), 'meToo');
      },
    });
    this.touch(car, 'taken', () => {
      if (!car.busy) car.picture = 'waiting';
    });
  }
}
