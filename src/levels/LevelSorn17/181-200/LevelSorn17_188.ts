import {
  area,
  covers,
  distance,
  held,
  hopTo,
  levelScene,
  meet,
  moveTo,
  type Node,
  near,
  outlinesMeet,
  picture,
  SornLevel,
  show,
  snapshot,
  together,
  turnTo,
  wait,
  wobble,
  worldBox,
} from '#kit';

const scene = levelScene('找个车位，把红车停进去', {
  carPark: picture('icon', { y: 65 }),
  asphalt: area({ y: 65, width: 510, height: 610 }),
  parkedCars: [
    picture('greenCar', { x: -180, y: 285 }),
    picture('blueCar', { x: -66, y: 285 }),
    picture('whiteCar', { x: 186, y: 285 }),
    picture('whiteCar', { x: -180, y: -155, rotation: 180 }),
    picture('greenCar', { x: -60, y: -155, rotation: 180 }),
    picture('blueCar', { x: 180, y: -155, rotation: 180 }),
  ],
  bay: area({ x: 60, y: 275, width: 8, height: 60 }),
  car: picture('car', { x: 60, y: -40, rotation: -90 }),
  motorbike: picture({ asleep: 'moto', woken: 'motoWoken', empty: 'motoEmpty' }, { x: 60, y: 272, life: 'breathe' }),
  cat: picture({ leaping: 'catLeaping', purring: 'catPurring' }, { active: false, life: 'breathe' }),
  advice: picture('advice', { x: 60, y: 112, active: false }),
  meow: picture('meow', { x: 60, y: 175, active: false }),
  elsewhere: picture('elsewhere', { x: 60, y: 175, active: false }),
  tailOut: picture('tailOut', { x: 60, y: 90, active: false }),
  honk: picture('honk', { active: false }),
  keepRunning: picture('keepRunning', { x: 60, y: 175, active: false }),
  leftButton: picture(
    'bt',
    { x: -192, y: -325 },
    { leftArrow: picture('arrow', { y: 22, rotation: -90 }), leftWord: picture('leftward', { y: -22 }) },
  ),
  rightButton: picture(
    'bt',
    { x: -76, y: -325 },
    { rightArrow: picture('arrow', { y: 22, rotation: 90 }), rightWord: picture('rightward', { y: -22 }) },
  ),
  forwardButton: picture(
    'bt',
    { x: 76, y: -325 },
    { forwardArrow: picture('arrow', { y: 22 }), forwardWord: picture('forward', { y: -22 }) },
  ),
  backButton: picture(
    'bt',
    { x: 192, y: -325 },
    { backArrow: picture('arrow', { y: 22, rotation: 180 }), backWord: picture('backward', { y: -22 }) },
  ),
});

/** The units that the car drives in a tick. */
const SPEED = 1;
/** The degrees by which the car turns in a tick, also while it stands. */
const STEERING = 1;
/** The units of way, or degrees of turn, below which the car seems not to have answered a button. */
const UNSEEN = 15;
/** The units between the middles of the car and the bay below which the car is half in. */
const HALF_IN = 110;
/** The seconds from a crash until the car is back at the start. */
const CRASH_SECONDS = 0.3;

/** "Find a space, and park the red car." Drag the motorbike out of its bay, then drive in with the four buttons. */
export class LevelSorn17_188 extends SornLevel.on(scene) {
  /** The pedal and the steering button that were pressed last. Each acts while it is held. */
  #pedal: Node | undefined;
  #steering: Node | undefined;
  #crashed = false;
  #putCarBack = () => {};

  openTouch() {
    const { car, parkedCars, bay, motorbike, advice, meow, elsewhere, tailOut, honk } = this;
    const { leftButton, rightButton, forwardButton, backButton } = this;
    let from = car.position;
    let heading = car.rotation;
    this.#putCarBack = snapshot(car);
    const buttons = [leftButton, rightButton, forwardButton, backButton];
    this.touch(buttons, { on: 'press', silent: true }, () => {
      from = car.position;
      heading = car.rotation;
    });
    this.touch([forwardButton, backButton], 'press', (_touch, button) => {
      this.#pedal = button;
    });
    this.touch([leftButton, rightButton], 'press', (_touch, button) => {
      this.#steering = button;
    });
    // A short tap hardly moves the car.
    this.touch(buttons, { on: 'lift', silent: true }, (_touch, button) => {
      if (near(car, bay, HALF_IN)) return this.showBriefly(tailOut);
      if (button !== this.#pedal && button !== this.#steering) return;
      if (distance(car, from) < UNSEEN && Math.abs(car.rotation - heading) < UNSEEN) this.showBriefly(advice);
    });
    this.touch(car, { on: 'press', silent: true }, () => this.showBriefly(advice));
    // The other cars are here to stay.
    this.touch(parkedCars, { on: 'press', silent: true }, (_touch, parked) => {
      honk.position = { x: 0.7 * parked.x, y: parked.y - 105 };
      this.showBriefly(honk, 1);
      parked.runIfIdle(wobble(3, 4));
    });
    this.drag(motorbike, {
      tap: () => {
        this.react(motorbike, 'woken');
        this.showBriefly(meow);
        motorbike.runIfIdle(wobble(2, 5));
      },
      drop: () => {
        if (!meet(motorbike, car)) return;
        this.wrong();
        this.react(motorbike, 'woken');
        this.showBriefly(elsewhere);
        this.#startAgain();
      },
    });
  }

  override update() {
    if (this.gameOver || this.#crashed) return;
    const { car, bay, parkedCars, motorbike } = this;
    const forwards = directionOf(this.#pedal, this.forwardButton);
    const clockwise = directionOf(this.#steering, this.rightButton);
    if (forwards === 0 && clockwise === 0) return;
    const heading = (-car.rotation * Math.PI) / 180;
    car.x += forwards * SPEED * Math.cos(heading);
    car.y += forwards * SPEED * Math.sin(heading);
    car.rotation += clockwise * STEERING;
    this.#keepOnAsphalt();

    const obstacle = [...parkedCars, motorbike].find((thing) => outlinesMeet(car, thing));
    if (obstacle) this.#crashInto(obstacle);
    else if (covers(car, bay)) this.#park();
  }

  /** Stops the car at the edge of the car park. If it turns there, the kerb pushes it back. */
  #keepOnAsphalt() {
    const [edge, box] = [worldBox(this.asphalt), worldBox(this.car)];
    this.car.x += Math.max(0, edge.x - box.x) - Math.max(0, box.x + box.width - edge.x - edge.width);
    this.car.y += Math.max(0, edge.y - box.y) - Math.max(0, box.y + box.height - edge.y - edge.height);
  }

  #crashInto(obstacle: Node) {
    this.wrong();
    this.#crashed = true;
    if (obstacle === this.motorbike) {
      this.react(this.motorbike, 'woken');
      this.showBriefly(this.meow);
    }
    this.after(CRASH_SECONDS, () => this.#startAgain());
  }

  #startAgain() {
    this.sendHome(this.motorbike);
    this.#putCarBack();
    this.#crashed = false;
    this.#pedal = undefined;
    this.#steering = undefined;
  }

  #park() {
    const { car, bay, motorbike, cat, keepRunning } = this;
    this.right(undefined, 1.8);
    const straight = 90 + 180 * Math.round((car.rotation - 90) / 180);
    car.run(together(moveTo({ x: bay.x, y: 285 }, 0.4), turnTo(straight, 0.4)));
    // The cat moves to where it is warm.
    motorbike.picture = 'empty';
    cat.position = motorbike.position;
    cat.active = true;
    cat.run(hopTo({ x: bay.x, y: 300 }, 0.6, { height: 60 }), 'purring');
    keepRunning.run(wait(0.6), show());
  }
}

/** 1 while `pressed` is held and is the `positive` button of its pair, -1 while it is the other one, and else 0. */
function directionOf(pressed: Node | undefined, positive: Node): number {
  if (!pressed || !held(pressed)) return 0;
  return pressed === positive ? 1 : -1;
}
