import {
  hopBy,
  inTurn,
  KaLevel,
  levelScene,
  meet,
  middleOf,
  moveBy,
  picture,
  pulse,
  scaleTo,
  times,
  together,
  wait,
  wobble,
} from '#kit';

/** How far the car drives before it is on the puddle. */
const TO_PUDDLE = 100;
/** How far it drives from there to the other side. */
const ACROSS = 300;

const scene = levelScene('小汽车怕水，怎么过大水坑？', {
  winter: picture('bg', { y: -40 }),
  chill: picture('chill', { y: -40, active: false }),
  puddle: picture({ flowing: 'water', frozen: 'ice' }, { y: -262 }),
  boat: picture({ afloat: 'boat', stuck: 'boatStuck' }, { x: 35, y: -292, life: 'float' }),
  snowflakes: picture('snowflakes', { y: 60, active: false, life: 'float' }),
  sun: picture({ shining: 'sun', smug: 'sunSmug', asleep: 'sunAsleep' }, { x: 145, y: 225, life: 'breathe' }),
  car: picture(
    { waiting: 'car', soaked: 'carSoaked', dizzy: 'carDizzy', thrilled: 'carThrilled' },
    { x: -185, y: -215, life: 'breathe' },
  ),
  cloud: picture('could', { x: -130, y: 215, life: 'float' }),
  remark: picture({ none: null, raining: 'raining', onceMore: 'onceMore' }, { y: -90 }),
});

/**
 * "The car fears water. How does it cross the big puddle?" Cover the sun with the cloud, then drive over the ice,
 * spinning. The rabbit wants to do it again.
 */
export class LevelKa9_8 extends KaLevel.on(scene) {
  openTouch() {
    const { chill, puddle, boat, snowflakes, sun, car, cloud, remark } = this;
    let frozen = false;
    let driving = false;
    const freeze = (cold: boolean) => {
      frozen = chill.active = snowflakes.active = cold;
      puddle.picture = cold ? 'frozen' : 'flowing';
      boat.picture = cold ? 'stuck' : 'afloat';
      sun.picture = cold ? 'asleep' : 'shining';
    };

    this.decoy(sun, () => this.react(sun, 'smug'));
    this.drag(cloud, {
      when: () => !driving,
      fits: () => !frozen && meet(cloud, middleOf(sun, 0.6)),
      hit: () => freeze(true),
      missed: () => {
        freeze(false);
        if (!meet(cloud, puddle)) return;
        puddle.runIfIdle(pulse(2));
        this.react(car, 'soaked');
        this.react(remark, 'raining', 2.5);
      },
    });
    this.touch(car, { when: () => !driving }, (touch) => {
      driving = true;
      car.run(moveBy({ x: TO_PUDDLE }, 0.5), () => {
        if (frozen) return slide();
        this.wrong(touch);
        this.sendHome(car);
        this.react(car, 'soaked');
        boat.runIfIdle(wobble(3, 20));
        driving = false;
      });
    });
    const slide = () => {
      boat.run(wait(0.3), hopBy({ x: -60 }, 0.7, { height: 190 }));
      const spin = times(3, inTurn(scaleTo({ x: -1 }, 0.25), scaleTo({ x: 1 }, 0.25)));
      car.run(together(moveBy({ x: ACROSS }, 1.5), spin), () => {
        this.right(car, 2.2);
        car.run('dizzy', together(moveBy({ x: -30 }, 0.5), wobble(3)), wait(0.3), 'thrilled');
        remark.run(wait(0.8), 'onceMore');
      });
    };
  }
}
