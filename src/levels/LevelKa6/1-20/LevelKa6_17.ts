import { area, bob, held, KaLevel, levelScene, meet, picture, show, turnTo, wait, wobble } from '#kit';

const scene = levelScene('二楼还有空位，帮小猪把车停好', {
  street: picture('street', { y: -40 }),
  garage: picture('parkinglot', { y: 90 }),
  bear: picture({ asleep: 'bear', awake: 'bearAwake' }, { x: -112, y: 180, life: 'breathe' }),
  parking: area({ x: 112, y: 185, width: 150, height: 120 }),
  walls: [-232, 232].map((x) => area({ x, y: -60, width: 26, height: 170 })),
  liftDoor: area({ x: 135, y: -55, width: 130, height: 186 }),
  liftSign: picture('liftSign', { x: 135, y: 10 }),
  car: picture(
    { calm: 'car', shocked: 'carShocked', flying: 'carFlying', happy: 'carHappy' },
    { x: -70, y: -58, life: 'breathe' },
  ),
  leftButton: picture('left', { x: -110, y: -340 }),
  rightButton: picture('right', { x: 110, y: -340 }),
  words: picture({ bump: 'bump', light: 'light', ifOnly: 'ifOnly' }, { y: -185, active: false }),
  licence: picture('licence', { x: -62, y: -5, active: false }),
});

/** The units that the car drives in each tick. */
const STEP = 3;

/** "There is a free space upstairs. Park the pig's car." Lift the car in: it can't drive up. */
export class LevelKa6_17 extends KaLevel.on(scene) {
  /** The car's step in each tick while it drives. Negative is left. */
  #step = -STEP;
  #driving = false;

  openTouch() {
    const { bear, parking, liftDoor, liftSign, car, leftButton, rightButton, licence } = this;
    for (const [pedal, step] of [
      [leftButton, -STEP],
      [rightButton, STEP],
    ] as const) {
      this.touch(pedal, () => {
        if (this.#driving) return;
        this.#driving = true;
        this.#step = step;
      });
      for (const end of ['lift', 'taken'] as const)
        this.touch(pedal, end, () => {
          if (this.#step === step) this.#driving = false;
        });
    }

    this.touch([liftDoor, liftSign], 'lift', () => {
      liftSign.runIfIdle(wobble(2));
      this.#say('light');
    });
    this.touch(parking, 'lift', () => this.#say('ifOnly'));
    this.touch(bear, 'lift', () => this.react(bear, 'awake', 1.2));
    this.drag(car, {
      to: parking,
      picked: () => {
        car.picture = 'flying';
      },
      hit: (touch) => {
        this.right(touch, 2.4);
        this.put(car, parking);
        car.picture = 'happy';
        bear.run('awake', bob(2));
        licence.run(wait(1), show());
      },
      missed: () => this.react(car, 'shocked'),
    });
  }

  #say(what: 'bump' | 'light' | 'ifOnly') {
    const { car, words } = this;
    words.picture = what;
    words.x = car.x;
    this.showBriefly(words);
    car.runIfIdle(wobble(2));
  }

  override update() {
    const { car, walls, liftSign } = this;
    if (this.gameOver || held(car)) return;
    if (walls.some((wall) => meet(car, wall))) {
      car.x -= this.#step;
      this.#driving = false;
      if (this.#step > 0) liftSign.run(wobble(2), turnTo(16, 0.1));
      this.react(car, 'shocked');
      this.#say('bump');
    } else if (this.#driving) {
      car.scaleX = Math.sign(this.#step);
      car.x += this.#step;
    }
  }
}
