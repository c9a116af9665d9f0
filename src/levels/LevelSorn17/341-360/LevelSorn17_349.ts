import {
  blink,
  bob,
  button,
  fadeTo,
  hopTo,
  layer,
  levelScene,
  moveTo,
  type Node,
  picture,
  pointsAt,
  SornLevel,
  show,
  stir,
  wait,
  wobble,
} from '#kit';

const BOMB = {
  ball: 'bomb',
  smoke1: 'smoke1',
  smoke2: 'smoke2',
  smoke3: 'smoke3',
  smoke4: 'smoke4',
  smoke5: 'smoke5',
} as const;
const SMOKE = ['smoke1', 'smoke2', 'smoke3', 'smoke4', 'smoke5'] as const;

const scene = levelScene('还剩两发颜料弹，怎样谁都不弄脏？', {
  village: picture('village', { y: 20 }),
  forts: picture('forts', { y: -178 }),
  soldier1: picture(
    { clean: 'soldier1', splashed: 'soldier1Splashed', glad: 'soldier1Glad' },
    { x: 179, y: -205, life: 'breathe' },
  ),
  soldier2: picture(
    { clean: 'soldier2', splashed: 'soldier2Splashed', glad: 'soldier2Glad' },
    { x: -180, y: -15, life: 'breathe' },
  ),
  mainLayer: layer(
    {
      shelf1: picture('shelf', { x: -140, y: -118 }),
      shelf2: picture('shelf', { x: 140, y: 30 }),
      layer1: layer(
        {
          bomb1: picture(BOMB, { x: 70, active: false }),
          fire1: picture('fire', { x: 118, opacity: 0 }),
          gun1: picture('gun1', { x: 22 }),
        },
        { x: -140, y: -74, width: 250, height: 120, rotation: -6 },
      ),
      layer2: layer(
        {
          bomb2: picture(BOMB, { x: -70, active: false }),
          fire2: picture('fire', { x: -118, scaleX: -1, opacity: 0 }),
          gun2: picture('gun2', { x: -22 }),
        },
        { x: 140, y: 74, width: 250, height: 120, rotation: 4 },
      ),
    },
    { y: -105 },
  ),
  rainbow: picture('rainbow', { x: 35, y: 240, active: false }),
  remark: picture(
    { worried: 'worried', tooHigh: 'tooHigh', splashed: 'splat', glad: 'pretty' },
    { x: -80, y: 108, life: 'float' },
  ),
  bird: picture({ crow: 'crow', parrot: 'parrot' }, { x: 210, y: 130, active: false }),
  makeover: picture('makeover', { x: 25, y: 190, active: false }),
  bt: button('开火', { y: -400 }),
});

/** The steepest angle of both cannons, in degrees: there they point at each other. */
const STEEPEST = -30;
/** The middle of the angles at which a cannon points at the other, and the tolerance to either side. */
const AT_OTHER = -24;
const TOLERANCE = 6;

/**
 * "Two paint balls are left. How does nobody get dirty?" Turn the cannons towards each other and fire: the balls meet
 * in the air.
 */
export class LevelSorn17_349 extends SornLevel.on(scene) {
  openTouch() {
    const {
      soldier1,
      soldier2,
      mainLayer,
      layer1,
      layer2,
      gun1,
      gun2,
      bomb1,
      bomb2,
      fire1,
      fire2,
      rainbow,
      remark,
      bird,
      makeover,
      bt,
    } = this;
    let firing = false;
    const reload = () => {
      firing = false;
    };
    const shoot = (
      bomb: typeof bomb1,
      flash: Node,
      target: Node,
      seconds: number,
      height: number,
      then: () => void,
    ) => {
      flash.run(fadeTo(255, 0.2), fadeTo(0, 0.2));
      bomb.position = bomb.startPos;
      bomb.picture = 'ball';
      bomb.active = true;
      const burst = () => {
        bomb.flip(SMOKE);
      };
      const clear = () => {
        bomb.active = false;
        bomb.picture = 'ball';
        then();
      };
      bomb.run(hopTo(target.placeIn(bomb.parent!), seconds, { height }), burst, wait(0.6), clear);
    };
    const splash = (soldier: typeof soldier1 | typeof soldier2) => {
      this.react(soldier, 'splashed');
      soldier.run(blink(1, 0.2), reload);
    };
    const miss = (soldier: typeof soldier1 | typeof soldier2) => () => {
      this.wrong(mainLayer);
      this.react(remark, 'splashed');
      splash(soldier);
    };
    const celebrate = () => {
      this.right(mainLayer, 2.6);
      rainbow.active = true;
      soldier1.picture = 'glad';
      soldier2.picture = 'glad';
      soldier1.run(bob());
      soldier2.run(bob());
      remark.picture = 'glad';
      // A crow comes through the last of the paint.
      bird.run(wait(0.6), show(), moveTo({ x: 30, y: -30 }, 0.4), () => {
        bird.picture = 'parrot';
        bird.run(moveTo({ x: 25, y: 75 }, 0.3));
        remark.active = false;
        makeover.active = true;
      });
    };
    const facing = (cannon: Node) => pointsAt(cannon, AT_OTHER, TOLERANCE);

    for (const soldier of [soldier1, soldier2]) stir(soldier);
    // Neither can be brought out of the line of fire.
    this.touch([soldier1, soldier2], { on: 'press', silent: true }, () => {
      if (!firing) this.react(remark, 'tooHigh');
    });
    for (const bomb of [bomb1, bomb2]) bomb.startPos = bomb.position;
    // A tapped cannon shows that it turns.
    this.touch([layer1, layer2], { on: 'tap', silent: true }, (_touch, cannon) =>
      (cannon === layer1 ? gun1 : gun2).runIfIdle(wobble(1, 5)),
    );
    this.turn(layer1, { when: () => !firing, within: (angle) => angle >= STEEPEST && angle < 0 });
    this.turn(layer2, { when: () => !firing, within: (angle) => Math.abs(angle) <= -STEEPEST });
    this.touch(bt, { on: 'press', when: () => !firing }, () => {
      firing = true;
      const [first, second] = [facing(layer1), facing(layer2)];
      if (first && second) {
        shoot(bomb1, fire1, mainLayer, 0.2, 0, () => {});
        shoot(bomb2, fire2, mainLayer, 0.2, 0, celebrate);
      } else if (first) {
        shoot(bomb1, fire1, layer2, 0.7, 0, () => {});
        shoot(bomb2, fire2, soldier2, 0.7, 20, miss(soldier2));
      } else if (second) {
        shoot(bomb1, fire1, soldier1, 0.7, 20, miss(soldier1));
        shoot(bomb2, fire2, layer1, 0.7, 0, () => {});
      } else {
        shoot(bomb1, fire1, soldier1, 0.7, 20, miss(soldier1));
        shoot(bomb2, fire2, soldier2, 0.7, 20, () => splash(soldier2));
      }
    });
  }
}
