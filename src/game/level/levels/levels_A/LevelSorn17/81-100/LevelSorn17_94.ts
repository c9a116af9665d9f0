import { bob, EarlySorn17Level, levelScene, type Motion, onSide, picture, wobble } from '#kit';

const scene = levelScene('车没油了，想办法让它溜到终点', {
  desert: picture('desert', { y: -40 }),
  line: picture('line', { x: 135, y: -225 }),
  flag: picture('flag', { x: 135, y: 45, life: 'sway' }),
  car: picture(
    { stalled: 'car', coughing: 'carCoughing', rolling: 'carRolling', winning: 'carWinning' },
    { x: -130, y: -105 },
    {
      balloon: picture('balloon', { x: -80, y: -68, anchorY: 0, life: 'sway' }),
      soot: picture('soot', { x: -72, y: -82, active: false }),
    },
  ),
  snail: picture({ smug: 'snail', shocked: 'snailShocked' }, { x: 10, y: -288, life: 'breathe' }),
  can: picture('can', { x: -150, y: -392 }),
  confetti: picture('confetti', { x: 0, y: 265, active: false, life: 'float' }),
});

/** The units that the car creeps at a pull of 1 g to the right, and to the left. */
const CREEP = { right: 90, left: 12 };

/** "The car is out of fuel. Get it to roll to the finish." Turn the phone onto its right edge: the road goes downhill. */
export class LevelSorn17_94 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { car, flag, balloon, soot, snail, can, confetti } = this;
    this.decoy(car, () => {
      this.react(car, 'coughing');
      this.showBriefly(soot);
      car.run(wobble(2, 3));
    });
    this.decoy(flag, () => flag.run(wobble()));
    this.touch([can, snail], { silent: true }, (_touch, thing) => thing.runIfIdle(wobble()));
    this.tilt(onSide('right'), () => {
      car.picture = 'winning';
      balloon.rotation = -25;
      snail.picture = 'shocked';
      snail.run(bob());
      this.put(car, { x: flag.x }, 1);
      confetti.active = true;
      this.right();
    });
  }

  /** Lets the car creep and the balloon lean with the phone, so that a timid tilt shows the way. */
  override onAccelerometerChange(reading: Motion) {
    super.onAccelerometerChange(reading);
    if (this.gameOver) return;
    const { car, balloon } = this;
    const pull = Math.max(-1, Math.min(1, reading.x));
    this.put(car, { x: car.startPos.x + pull * (pull > 0 ? CREEP.right : CREEP.left) }, 0.15);
    balloon.rotation = -40 * pull;
    if (car.picture !== 'coughing') car.picture = pull > 0.3 ? 'rolling' : 'stalled';
  }
}
