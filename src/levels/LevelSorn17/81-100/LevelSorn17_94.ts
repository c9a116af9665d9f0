import {
  area,
  bob,
  EarlySorn17Level,
  hide,
  hopTo,
  levelScene,
  type Motion,
  onSide,
  picture,
  set,
  show,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('车没油了，想办法让它溜到终点', {
  track: picture('track', { y: -40 }),
  line: picture('line', { x: 130, y: -278 }),
  flag: picture('flag', { x: 130, y: 42, life: 'sway' }),
  car: picture(
    { stalled: 'car', coughing: 'carCoughing', rolling: 'carRolling', winning: 'carWinning' },
    { x: -28, y: -112 },
    {
      balloon: picture('balloon', { x: -92, y: -60, anchorY: 0, life: 'sway' }),
      soot: picture('soot', { x: -138, y: -30, active: false }),
    },
  ),
  friend: picture(
    { pushing: 'friend', sooty: 'friendSooty', left: 'friendLeft', riding: 'friendRiding' },
    { x: -154, y: -158, life: 'shiver' },
    // Without his arms, and narrower beside the wheel, so that the car is touched where it is seen.
    {
      friendBody: [area({ x: -16, y: 53, width: 164, height: 160 }), area({ x: -45, y: -80, width: 106, height: 106 })],
    },
  ),
  snail: picture({ smug: 'snail', shocked: 'snailShocked', laden: 'snailLaden' }, { x: 20, y: -335, life: 'breathe' }),
  plea: picture('plea', { x: -130, y: 65, active: false }),
  follow: picture('follow', { x: -158, y: -165, active: false }),
  groan: picture('groan', { x: -110, y: 65, active: false }),
  confetti: picture('confetti', { x: 0, y: 280, active: false, life: 'float' }),
});

/** The units that the car creeps at a pull of 1 g to the right, and to the left. */
const CREEP = { right: 30, left: 8 };

/** Where the friend sits on the snail. */
const ON_SNAIL = { x: -9, y: -235 };

/**
 * "The car is out of fuel. Get it to roll to the finish." Turn the phone onto its right edge: pushing won't move it,
 * but the road now goes downhill.
 */
export class LevelSorn17_94 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { car, flag, balloon, soot, friend, friendBody, snail, plea, follow, confetti } = this;
    this.decoy([car, flag]);
    // They answer the press, so that a pull, which costs nothing, isn't met with silence.
    this.touch(car, { on: 'press', silent: true }, () => {
      this.react(car, 'coughing');
      this.react(friend, 'sooty');
      this.showBriefly(soot);
      car.run(wobble(2, 3));
    });
    this.touch([flag, snail], { on: 'press', silent: true }, (_touch, thing) => thing.runIfIdle(wobble()));
    this.touch(friendBody, { on: 'press', silent: true }, () => friend.runIfIdle(wobble()));
    this.touch(friendBody, 'move', () => this.#squeeze());
    this.tilt(onSide('right'), () => {
      this.right(undefined, 2.8);
      car.picture = 'winning';
      this.put(car, { x: flag.x }, 1);
      balloon.rotation = -25;
      confetti.active = true;
      plea.run(show(), wait(1.2), hide());
      // Whoever is left behind takes a taxi.
      friend.run(
        'left',
        set({ x: friend.x + 30, life: undefined }),
        wait(1.2),
        'riding',
        set({ z: 1 }),
        hopTo(ON_SNAIL, 0.5, { height: 90 }),
      );
      snail.run('shocked', bob(), wait(1.3), 'laden', wobble(2, 4));
      follow.run(wait(1.7), show());
    });
  }

  /** Lets the car creep and the balloon lean, so that a timid tilt shows the way. A full pull to the right is 1. */
  #lean(by: number) {
    const { car, balloon } = this;
    const pull = Math.max(-1, Math.min(1, by));
    this.put(car, { x: car.startPos.x + pull * (pull > 0 ? CREEP.right : CREEP.left) }, 0.15);
    balloon.rotation = -40 * pull;
    if (car.picture !== 'coughing') car.picture = pull > 0.3 ? 'rolling' : 'stalled';
  }

  /** The car rolls against whoever pushes it. */
  #squeeze() {
    this.react(this.friend, 'sooty');
    this.showBriefly(this.groan);
  }

  override onAccelerometerChange(reading: Motion) {
    super.onAccelerometerChange(reading);
    if (this.gameOver) return;
    this.#lean(reading.x);
    if (reading.x < -0.7) this.#squeeze();
  }
}
