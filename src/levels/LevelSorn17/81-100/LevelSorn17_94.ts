import { area, bob, EarlySorn17Level, hopTo, levelScene, type Motion, picture, wobble } from '#kit';

const scene = levelScene('车没油了，想办法让它溜到终点', {
  track: picture('track', { y: -40 }),
  road: area({ y: -40, width: 510, height: 820 }),
  line: picture('line', { x: 130, y: -278 }),
  flag: picture('flag', { x: 130, y: 42, life: 'sway' }),
  friend: picture(
    { pushing: 'friend', sooty: 'friendSooty', left: 'friendLeft', riding: 'friendRiding' },
    { x: -156, y: -125, life: 'shiver' },
  ),
  car: picture(
    { stalled: 'car', coughing: 'carCoughing', rolling: 'carRolling', winning: 'carWinning' },
    { x: -28, y: -112 },
    {
      balloon: picture('balloon', { x: -92, y: -60, anchorY: 0, life: 'sway' }),
      soot: picture('soot', { x: -138, y: -30, active: false }),
    },
  ),
  snail: picture({ smug: 'snail', shocked: 'snailShocked', laden: 'snailLaden' }, { x: 20, y: -335, life: 'breathe' }),
  plea: picture('plea', { x: -130, y: 65, active: false }),
  follow: picture('follow', { x: -125, y: -165, active: false }),
  groan: picture('groan', { x: -110, y: 65, active: false }),
  confetti: picture('confetti', { x: 0, y: 280, active: false, life: 'float' }),
});

/** The units that the car creeps at a pull of 1 g to the right, and to the left. */
const CREEP = { right: 70, left: 8 };

/** Where the friend sits on the snail. */
const ON_SNAIL = { x: 25, y: -235 };

/** The degrees by which a finger has to turn the road, clockwise. */
const TURNED = 40;

/** The pose of a phone whose right edge is well below the left one, whether it stands or lies. */
const downhill = ({ x, y }: Motion) => x > 0.75 && y < 0.3;

/**
 * "The car is out of fuel. Get it to roll to the finish." Turn the phone onto its right edge: pushing won't move it,
 * but the road now goes downhill. A finger can turn the road, too.
 */
export class LevelSorn17_94 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { road, car, flag, balloon, soot, friend, snail, plea, follow, groan, confetti } = this;
    this.decoy([car, flag]);
    // They answer the press, so that a pull, which costs nothing, isn't met with silence.
    this.touch(car, { on: 'press', silent: true }, () => {
      this.react(car, 'coughing');
      this.react(friend, 'sooty');
      this.showBriefly(soot);
      car.run(wobble(2, 3));
    });
    this.touch(flag, { on: 'press', silent: true }, () => flag.runIfIdle(wobble()));
    this.touch([friend, snail], { on: 'press', silent: true }, (_touch, thing) => thing.runIfIdle(wobble()));
    this.touch(friend, 'move', () => {
      this.react(friend, 'sooty');
      this.showBriefly(groan);
    });
    const rollDown = () => {
      this.right(undefined, 2.8);
      car.picture = 'winning';
      balloon.rotation = -25;
      snail.picture = 'shocked';
      snail.run(bob());
      friend.life = undefined;
      friend.picture = 'left';
      friend.x += 30;
      plea.active = true;
      this.put(car, { x: flag.x }, 1);
      confetti.active = true;
      // Whoever is left behind takes a taxi.
      this.after(1.2, () => {
        plea.active = false;
        friend.picture = 'riding';
        friend.z = 1;
        friend.run(hopTo(ON_SNAIL, 0.5, { height: 90 }), () => {
          snail.picture = 'laden';
          snail.run(wobble(2, 4));
          follow.active = true;
        });
      });
    };
    this.tilt(downhill, rollDown);
    let angle = 0;
    const lean = (by: number) => {
      angle = by;
      const pull = Math.max(-1, Math.min(1, angle / TURNED));
      this.put(car, { x: car.startPos.x + pull * (pull > 0 ? CREEP.right : CREEP.left) }, 0.15);
      balloon.rotation = -40 * pull;
      car.picture = pull > 0.3 ? 'rolling' : 'stalled';
    };
    this.turn(road, {
      turned: (by) => {
        if (this.gameOver) return;
        lean(angle + by);
        if (angle >= TURNED) rollDown();
      },
    });
    this.touch(road, { on: 'lift', silent: true }, () => {
      if (!this.gameOver) lean(0);
    });
  }

  /** Lets the car creep and the balloon lean with the phone, so that a timid tilt shows the way. */
  override onAccelerometerChange(reading: Motion) {
    super.onAccelerometerChange(reading);
    if (this.gameOver) return;
    const { car, balloon, friend, groan } = this;
    const pull = Math.max(-1, Math.min(1, reading.x));
    this.put(car, { x: car.startPos.x + pull * (pull > 0 ? CREEP.right : CREEP.left) }, 0.15);
    balloon.rotation = -40 * pull;
    // The other way, the car rolls against whoever pushes it.
    if (pull < -0.7) {
      this.react(friend, 'sooty');
      this.showBriefly(groan);
    }
    if (car.picture !== 'coughing') car.picture = pull > 0.3 ? 'rolling' : 'stalled';
  }
}
