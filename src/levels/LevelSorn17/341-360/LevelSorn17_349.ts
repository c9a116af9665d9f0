import {
  blink,
  bob,
  button,
  fadeTo,
  hide,
  hopTo,
  layer,
  levelScene,
  moveTo,
  picture,
  place,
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

const scene = levelScene('还剩两发颜料弹，怎么打才不会弄脏人？', {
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
    { worried: 'worried', tooHigh: 'tooHigh', splashed: 'splat', nearly: 'nearly', glad: 'pretty' },
    { x: -80, y: 108, life: 'float' },
  ),
  bird: picture({ crow: 'crow', parrot: 'parrot' }, { x: 210, y: 130, active: false }),
  makeover: picture('makeover', { x: 25, y: 190, active: false }),
  bt: button('开火', { y: -400 }),
});

/** The steepest angle of both cannons, in degrees: there they point at each other. */
const STEEPEST = -30;
/** The middle of the angles at which a cannon counts as pointing at the other, and the tolerance to either side. */
const AT_OTHER = -27.5;
const TOLERANCE = 2.5;
/** The tolerance within which the two balls seem to miss each other only just. */
const NEARLY = 14;

/**
 * "Two paint balls are left. How does nobody get dirty?" Turn the cannons towards each other and fire: the balls meet
 * in the air.
 */
export class LevelSorn17_349 extends SornLevel.on(scene) {
  openTouch() {
    const { soldier1, soldier2, mainLayer, layer1, layer2, gun1, gun2, bomb1, bomb2, fire1, fire2 } = this;
    const { rainbow, remark, bird, makeover, bt } = this;
    const soldiers = [soldier1, soldier2];
    let firing = false;
    const miss = () => {
      this.wrong(mainLayer);
      const nearly = [layer1, layer2].every((cannon) => pointsAt(cannon, AT_OTHER, NEARLY));
      this.react(remark, nearly ? 'nearly' : 'splashed');
      this.after(0.2, () => {
        firing = false;
      });
    };
    const celebrate = () => {
      this.right(mainLayer, 2.6);
      // A crow comes through the last of the paint.
      rainbow.active = true;
      for (const soldier of soldiers) soldier.run('glad', bob());
      remark.run('glad', wait(1), hide());
      bird.run(wait(0.6), show(), moveTo({ x: 30, y: -30 }, 0.4), 'parrot', moveTo({ x: 25, y: 75 }, 0.3));
      makeover.run(wait(1), show());
    };

    for (const soldier of soldiers) stir(soldier);
    // Neither can be brought out of the line of fire.
    this.touch(soldiers, { on: 'press', silent: true }, () => {
      if (!firing) this.react(remark, 'tooHigh');
    });
    // A tapped cannon shows that it turns.
    this.touch([layer1, layer2], { on: 'tap', silent: true }, (_touch, cannon) =>
      (cannon === layer1 ? gun1 : gun2).runIfIdle(wobble(1, 5)),
    );
    this.turn(layer1, { when: () => !firing, within: (angle) => angle >= STEEPEST && angle < 0 });
    this.turn(layer2, { when: () => !firing, within: (angle) => Math.abs(angle) <= -STEEPEST });
    const shots = [
      { cannon: layer1, ball: bomb1, flash: fire1, opposite: layer2, soldier: soldier1 },
      { cannon: layer2, ball: bomb2, flash: fire2, opposite: layer1, soldier: soldier2 },
    ];
    this.touch(bt, { on: 'press', when: () => !firing }, () => {
      firing = true;
      const aimed = shots.map(({ cannon }) => pointsAt(cannon, AT_OTHER, TOLERANCE));
      const meeting = !aimed.includes(false);
      const seconds = meeting ? 0.2 : 0.7;
      for (const [i, { cannon, ball, flash, opposite, soldier }] of shots.entries()) {
        const target = meeting ? mainLayer : aimed[i] ? opposite : soldier;
        const flight = hopTo(target.placeIn(cannon), seconds, { height: target === soldier ? 20 : 0 });
        const burst = () => ball.flip(SMOKE);
        flash.run(fadeTo(255, 0.2), fadeTo(0, 0.2));
        ball.run('ball', show(), flight, burst, wait(0.6), hide(), place(ball.position));
        if (target === soldier) soldier.run(wait(seconds + 0.6), () => this.react(soldier, 'splashed'), blink(1, 0.2));
      }
      this.after(seconds + 0.6, meeting ? celebrate : miss);
    });
  }
}
