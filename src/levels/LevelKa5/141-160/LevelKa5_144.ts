import {
  area,
  eased,
  fadeTo,
  hide,
  hopBy,
  KaLevel,
  layer,
  levelScene,
  meet,
  moveTo,
  picture,
  scaleTo,
  show,
  squash,
  type Touch,
  turnBy,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('点车就走，再点就停，干干净净开到终点！', {
  street: picture('scenario', { y: -40 }),
  flagger: picture(
    { waiting: 'flagger', splashed: 'flaggerSplashed', cheering: 'flaggerCheering' },
    { x: -70, y: 0, life: 'breathe' },
  ),
  goal: picture('goal', { x: 190, y: -85 }),
  // The places along the road are measured from here.
  road: layer(
    {
      blast: area({ x: 135, width: 70, height: 160 }),
      balloon: picture({ full: 'bullet', splash: 'explosion' }, { x: 135, y: -18 }),
      car: picture(
        { clean: 'car', worried: 'carWorried', painted: 'carPainted', proud: 'carProud' },
        { x: -112, springy: false },
      ),
      trestle: picture('wooden_stake', { x: 246, y: -20 }),
    },
    { x: -45, y: -300 },
  ),
  onlyMe: picture('onlyMe', { x: 105, y: 215, active: false }),
});

/** Where the car's way ends, and how many units it drives in a second. */
const FINISH_X = 200;
const SPEED = 100;
/** Where the trestle stands beside the road, clear of the finish post, and from which y on it is put there. */
const ROADSIDE = { x: 125, y: 150 };
const OFF_ROAD_Y = 110;
/** The seconds from the first touch of the car to the burst of the balloon. */
const FUSE = 2;

/**
 * "Tap the car to drive and tap it to stop. Get it to the finish, spotless." Carry the trestle away, start the car, and
 * stop it before the balloon full of paint: once that has burst over the dog with the flag, the road is free.
 */
export class LevelKa5_144 extends KaLevel.on(scene) {
  openTouch() {
    const { flagger, blast, balloon, car, trestle, onlyMe } = this;
    this.oneChance();
    let lit = false;
    let drives = false;
    const burst = () => {
      car.stopRuns();
      balloon.stopRuns();
      balloon.scale = 1;
      balloon.picture = 'splash';
      if (!meet(car, blast)) {
        flagger.run('splashed', squash());
        balloon.run(wait(0.2), hide());
        return;
      }
      car.picture = 'painted';
      this.wrong(balloon);
    };
    const arrive = (touch: Touch) => {
      if (meet(car, trestle)) {
        car.picture = 'worried';
        trestle.run(turnBy(75, 0.2));
        this.wrong(trestle);
        return;
      }
      this.right(touch, 2.4);
      if (trestle.y <= OFF_ROAD_Y) trestle.run(fadeTo(0, 0.3));
      car.picture = 'proud';
      // Only then does the dog look down at itself.
      flagger.run('cheering', wait(1), 'splashed');
      onlyMe.run(wait(1), show());
    };

    this.touch([flagger, balloon], (_touch, thing) => thing.runIfIdle(wobble()));
    this.drag(trestle, {
      // A tapped trestle shows how light it is.
      tap: () => trestle.runIfIdle(hopBy({}, 0.35, { height: 26 })),
      miss: 'stay',
      missed: () => {
        if (trestle.y <= OFF_ROAD_Y) return;
        const x = Math.min(trestle.x, ROADSIDE.x);
        trestle.run(eased(moveTo({ x, y: ROADSIDE.y }, 0.3), 'in'), squash());
      },
    });
    this.touch(car, (touch) => {
      if (!lit) {
        lit = true;
        balloon.run(scaleTo(1.45, FUSE));
        this.after(FUSE, burst);
      }
      drives = !drives;
      if (!drives) car.stopRuns();
      else car.run(moveTo({ x: FINISH_X }, (FINISH_X - car.x) / SPEED), () => arrive(touch));
    });
  }
}
