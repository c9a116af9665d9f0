import {
  area,
  bob,
  hide,
  hopBy,
  hopTo,
  levelScene,
  meetAlone,
  moveTo,
  picture,
  scaleTo,
  set,
  show,
  stir,
  together,
  turnBy,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('她有个心愿，快帮她实现', {
  night: picture('night', { y: -40 }),
  shower: picture('shower', { x: -30, y: 270, active: false, life: 'flicker' }),
  moon: picture({ smiling: 'moon', dizzy: 'moonDizzy' }, { x: 162, y: 275, life: 'float' }),
  house: picture(
    'doorBG',
    { x: -120, y: -64 },
    {
      neighbour: picture('girl1', { x: 10, y: -104 }),
      door: picture({ shut: 'door1', open: 'door2' }, { y: -92, springy: false }),
      doorway: area({ y: -92, width: 170, height: 320 }),
    },
  ),
  woman: picture(
    { sad: 'girl2', puzzled: 'womanPuzzled', delighted: 'womanWishing', feasting: 'womanFeasting' },
    { x: 140, y: -135, life: 'breathe' },
  ),
  wish: picture('wish', { x: 55, y: 165, life: 'float' }),
  goldenKey: picture('key', { x: 124, y: 275, active: false }),
  rocket: picture('rocket', { x: 20, y: -350, rotation: -45 }),
  newWish: picture({ asked: 'newWish', granted: 'granted' }, { x: 28, y: 88, active: false }),
  drumstick: picture('drumstick', { x: 20, y: 330, scale: 0.5, active: false }),
  notThat: picture('notThat', { x: 60, y: 60, active: false }),
  star: picture({ still: 'star1', shy: 'starShy', shooting: 'star2' }, { x: -120, y: 258, life: 'breathe' }),
});

/** The y at which the key lands, the highest point of the rocket, and the way of the shooting star. */
const GROUND = -296;
const BELOW_STAR = { x: -75, y: 165 };
const FLIGHT_END = { x: 63, y: 170 };
/** Where the rocket turns off, clear of her face, and where it bumps into the moon. */
const ABOVE_HER = { x: 0, y: 130 };
const AT_MOON = { x: 115, y: 200 };
/** Where her supper lands. */
const IN_HANDS = { x: 85, y: -165 };

/**
 * "She has a wish: make it come true." She wishes for a shooting star, so swipe the star to the right: it shoots across
 * the sky. The moon, tapped five times, drops a key, but behind the door there is only a sleepy neighbour. The toy
 * rocket gets no further than the star, which sits on the roof like an ornament. Once she has her shooting star, she
 * wishes for a drumstick.
 */
export class LevelSorn5_132 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      shower,
      moon,
      house,
      neighbour,
      door,
      doorway,
      woman,
      wish,
      goldenKey,
      rocket,
      newWish,
      drumstick,
      notThat,
      star,
    } = this;
    for (const thing of [woman, house])
      this.clickError({ elementNode: thing, wrongCallback: () => this.react(woman, 'puzzled') });
    this.tapMoreTarget({
      elementNode: moon,
      progressCallback: (share) => {
        if (share > 0) this.react(moon, 'dizzy', 0.6);
      },
      endCallback: () => {
        const landing = { x: goldenKey.x, y: GROUND };
        goldenKey.active = true;
        goldenKey.startPos = landing;
        goldenKey.run(moveTo(landing, 0.4));
      },
    });
    this.clickTarget({
      elementNode: goldenKey,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(goldenKey, doorway),
      endCallback: () => {
        goldenKey.active = false;
        door.picture = 'open';
        neighbour.life = 'breathe';
        this.react(woman, 'puzzled');
      },
    });
    // Pulled at, they answer as well, at no cost.
    moon.on('move', () => this.react(moon, 'dizzy', 0.6));
    for (const thing of [woman, house]) thing.on('move', () => this.react(woman, 'puzzled'));
    house.on('start', () => door.runIfIdle(wobble(1, 2)));
    const tryToFly = () => {
      this.react(star, 'shy');
      star.runIfIdle(hopBy({ x: 45, y: -20 }, 0.3, { height: 25 }), hopBy({ x: -45, y: 20 }, 0.3, { height: 10 }));
    };
    const wakeStar = () => {
      if (this.gameOver) return;
      tryToFly();
      this.react(woman, 'puzzled');
      this.showBriefly(notThat);
    };
    // The toy rocket only flies up to the star, wakes it, and drops.
    this.clickTarget({
      elementNode: rocket,
      endType: 'userCallback',
      endCallback: () => {
        if (rocket.busy) return;
        rocket.runUntouched(
          moveTo(BELOW_STAR, 0.7),
          wakeStar,
          turnBy(180, 0.3),
          moveTo(rocket.startPos, 0.7),
          turnBy(180, 0.2),
        );
      },
    });
    const shoot = () => {
      this.right(star, 3.4);
      // The head of the shooting star is where the star was.
      star.run(
        'shooting',
        set({ anchorX: 0.82, anchorY: 0.22, life: undefined }),
        hopTo(FLIGHT_END, 0.6, { height: 30 }),
      );
      wish.run(hide());
      shower.run(show());
      woman.run('delighted', wait(2.6), 'feasting');
      // The rocket wants to shoot along, and hits the moon.
      rocket.stopRuns();
      rocket.run(wait(0.5), moveTo(ABOVE_HER, 0.45), turnBy(25, 0), moveTo(AT_MOON, 0.15));
      moon.run(wait(1.1), 'dizzy', wobble(3, 12));
      newWish.run(wait(1.4), show(), wait(1.2), 'granted');
      drumstick.run(wait(2.1), show(), together(moveTo(IN_HANDS, 0.5), scaleTo(1, 0.5)), bob(2, 20));
    };
    stir(star);
    this.slideTarget({ elementNode: star, endCallback: shoot, missCallback: tryToFly, wrongCallback: tryToFly });
  }
}
