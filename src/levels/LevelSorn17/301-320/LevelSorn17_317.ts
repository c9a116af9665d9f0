import {
  area,
  bob,
  hide,
  levelScene,
  meet,
  moveBy,
  moveTo,
  near,
  picture,
  place,
  SornLevel,
  scaleTo,
  show,
  stir,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** The size of the two and their cloud, high up in the sky. */
const FAR = 0.6;

const scene = levelScene('他俩最爱干净，怎样才能飞上天？', {
  hills: picture('hills', { y: -40 }),
  airborne: picture(
    { relieved: 'airborne', aghast: 'airborneAghast' },
    { y: 182, scale: FAR, active: false, life: 'breathe' },
  ),
  cloud: picture('cloud', { y: 175, life: 'float' }),
  rocket: picture('rocket', { y: -95, life: 'sway' }),
  cat: picture(
    { prim: 'boy', scrubbing: 'catScrubbing', disgusted: 'catDisgusted' },
    { x: -162, y: -118, life: 'breathe' },
  ),
  rabbit: picture(
    { prim: 'girl', scrubbing: 'rabbitScrubbing', disgusted: 'rabbitDisgusted' },
    { x: 162, y: -118, life: 'breathe' },
  ),
  stick: picture(
    { smelly: 'shit', bare: 'stickBare' },
    { x: -78, y: -352, emptyCorners: { upperLeft: [215, 130], upperRight: [45, 60] } },
    { tip: area({ x: 78, y: 0, width: 100, height: 100 }) },
  ),
  noFuel: picture('noFuel', { y: 35, active: false }),
  pursuer: picture('pursuer', { y: -95, active: false, life: 'sway' }),
  relief: picture({ relief: 'relief', waitForMe: 'waitForMe' }, { y: 325, active: false }),
});

/** From this near, the two can smell the stick. */
const SMELLS_FROM = 235;
/** Where the rocket catches up with the two. */
const BESIDE_CLOUD = { x: 180, y: 40 };
/** Seconds that a flight takes. */
const FLIGHT = 0.5;

/**
 * "These two love to be clean. How do they get up to the sky?" Bring the smelly stick to each of them: nothing gets
 * them off the ground faster. Then it follows them in the rocket.
 */
export class LevelSorn17_317 extends SornLevel.on(scene) {
  openTouch() {
    const { airborne, cloud, relief, pursuer, rocket, noFuel, cat, rabbit, stick, tip } = this;
    const grounded = new Set([cat, rabbit]);
    const takeOff = (figure: typeof cat) => {
      grounded.delete(figure);
      figure.picture = 'disgusted';
      figure.run(together(turnTo(1440, FLIGHT), moveTo({ y: (this.node.height + figure.height) / 2 }, FLIGHT)), hide());
    };

    stir(rocket);
    this.touch(cloud, { silent: true }, () => cloud.runIfIdle(bob(1, 20)));
    const sputter = () => {
      rocket.runIfIdle(wobble());
      this.showBriefly(noFuel);
    };
    this.touch(rocket, { silent: true }, sputter);
    this.touch(rocket, 'move', sputter);
    for (const figure of [cat, rabbit]) stir(figure);
    const follow = () => {
      this.right(undefined, 3.5);
      // What they ran away from takes the rocket.
      cloud.run(together(moveBy({ y: -107 }, FLIGHT), scaleTo(FAR, FLIGHT)));
      airborne.run(wait(FLIGHT), show(), wait(2), 'aghast', bob(1));
      relief.run(wait(FLIGHT), show(), wait(2), 'waitForMe', place({ x: 155, y: -135 }));
      this.sendHome(stick, FLIGHT);
      stick.run(wait(1.5), 'bare');
      rocket.run(wait(1.5), hide());
      pursuer.run(wait(1.5), show(), wobble(2, 5), moveTo(BESIDE_CLOUD, 0.5));
    };
    this.touch([cat, rabbit], { on: 'lift', silent: true }, (touch) => touch.over(rocket) && sputter());
    this.decoy([cat, rabbit], (_touch, figure) => this.react(figure, 'scrubbing'));
    this.drag(stick, {
      miss: 'stay',
      moved: () => {
        const touched = [...grounded].find((figure) => meet(tip, figure));
        if (touched) takeOff(touched);
        for (const figure of grounded) figure.picture = near(stick, figure, SMELLS_FROM) ? 'disgusted' : 'prim';
        if (grounded.size === 0) follow();
      },
    });
  }
}
