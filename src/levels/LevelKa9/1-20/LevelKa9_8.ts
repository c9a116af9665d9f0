import {
  area,
  hide,
  hopBy,
  inTurn,
  KaLevel,
  levelScene,
  meet,
  moveBy,
  moveTo,
  offer,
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
/** How near the sun's middle comes to the edge of the screen or of the sky, in units, when it is dropped as gone. */
const GONE = 45;
/** The y at which the sky ends above. */
const SKY_TOP = 370;

const scene = levelScene('小汽车怕水，怎么过大水坑？', {
  winter: picture('bg', { y: -40 }),
  chill: picture('chill', { y: -40, active: false }),
  puddle: picture({ flowing: 'water', frozen: 'ice' }, { y: -262 }),
  boat: picture({ afloat: 'boat', stuck: 'boatStuck' }, { x: 35, y: -292, life: 'float' }),
  snowflakes: picture('snowflakes', { y: 60, active: false, life: 'float' }),
  sun: picture({ shining: 'sun', smug: 'sunSmug', asleep: 'sunAsleep' }, { x: 145, y: 225, life: 'breathe' }),
  car: picture(
    { waiting: 'car', soaked: 'carSoaked', dizzy: 'carDizzy', stranded: 'carStranded' },
    { x: -185, y: -215, life: 'breathe' },
  ),
  cloud: picture('could', { x: -130, y: 215, life: 'float' }, { shade: area({ width: 150, height: 100 }) }),
  remark: picture({ none: null, melting: 'melting', raining: 'raining' }, { x: -60, y: -95 }),
  wrongSide: picture('wrongSide', { x: 95, y: -85, active: false }),
});

/**
 * "The car fears water. How does it cross the big puddle?" Cover the sun with the cloud, then drive over the ice,
 * spinning. Then the sun comes out again, and the rabbit's home is on the other side. A sun that is brought under the
 * cloud, or out of the picture, warms the puddle no more either.
 */
export class LevelKa9_8 extends KaLevel.on(scene) {
  openTouch() {
    const { chill, puddle, boat, snowflakes, sun, car, cloud, shade, remark, wrongSide } = this;
    let frozen = false;
    let driving = false;
    const freeze = (cold: boolean) => {
      frozen = chill.active = snowflakes.active = cold;
      puddle.picture = cold ? 'frozen' : 'flowing';
      boat.picture = cold ? 'stuck' : 'afloat';
      sun.picture = cold ? 'asleep' : 'shining';
    };
    const arrive = () => {
      this.right(car, 2.9);
      // It is across, but it can't stop.
      car.picture = 'dizzy';
      car.run(together(moveBy({ x: -30 }, 0.5), wobble(3)));
      // The sun comes out again, and the way home is water.
      this.after(0.9, () => {
        sun.active = true;
        sun.run(moveTo(sun.startPos, 0.4));
        cloud.run(moveTo(cloud.startPos, 0.4));
      });
      this.after(1.3, () => {
        freeze(false);
        sun.picture = 'smug';
        car.picture = 'stranded';
        wrongSide.active = true;
      });
    };

    const fillPuddle = (why: 'melting' | 'raining') => {
      puddle.runIfIdle(pulse(2));
      boat.runIfIdle(wobble(3, 20));
      this.react(car, 'soaked');
      this.react(remark, why, 2.5);
    };
    const sunIsOut = () => Math.abs(sun.x) > this.node.width / 2 - GONE || sun.y > SKY_TOP - GONE;

    this.drag(sun, {
      when: () => !driving && !frozen,
      staysOutOfReach: true,
      tap: (touch) => {
        this.wrong(touch);
        this.react(sun, 'smug');
        offer(sun);
      },
      drop: (touch) => {
        if (sunIsOut()) {
          freeze(true);
          const side = Math.sign(sun.x);
          sun.run(moveTo({ x: (side * (this.node.width + sun.width)) / 2 }, 0.3), hide());
        } else if (meet(shade, sun)) {
          freeze(true);
          this.sendHome(sun);
          this.put(cloud, { x: sun.startPos.x - 5, y: sun.startPos.y - 10 }, 0.2);
        } else {
          if (meet(sun, puddle)) fillPuddle('melting');
          this.react(sun, 'smug');
          this.reject(touch, sun);
        }
      },
    });
    this.drag(cloud, {
      when: () => !driving,
      drop: (touch) => {
        if (frozen && sunIsOut()) return this.sendHome(cloud);
        freeze(!frozen && meet(shade, sun));
        if (frozen) return;
        if (meet(shade, puddle)) fillPuddle('raining');
        this.reject(touch, cloud);
      },
    });
    this.touch(car, { when: () => !driving }, (touch) => {
      driving = true;
      car.run(moveBy({ x: TO_PUDDLE }, 0.5), () => {
        if (frozen) {
          boat.run(wait(0.3), hopBy({ x: -60 }, 0.7, { height: 190 }));
          const spin = times(3, inTurn(scaleTo({ x: -1 }, 0.25), scaleTo({ x: 1 }, 0.25)));
          return car.run(together(moveBy({ x: ACROSS }, 1.5), spin), arrive);
        }
        this.wrong(touch);
        this.sendHome(car);
        this.react(car, 'soaked');
        boat.runIfIdle(wobble(3, 20));
        driving = false;
      });
    });
  }
}
