/*
 * Sets up the night scene and plays its drag puzzle. Taps beside the goal and failed drops lead
 * into two shared reactions, the waking dog and the plea for a lift, while a hit starts the
 * ending. That ending is a set of separate timelines launched together, which keep step only
 * through their matching waits.
 */
import {
  area,
  bob,
  EarlySorn17Level,
  hide,
  levelScene,
  moveTo,
  picture,
  place,
  scaleTo,
  set,
  show,
  together,
  wait,
} from '#kit';

const scene = levelScene('帮圣诞老人把礼物送进屋', {
  snow: picture('snow', { y: -40 }),
  moon: picture({ asleep: 'moon', winking: 'moonWinking' }, { x: -160, y: 270, life: 'float' }),
  house: picture({ shut: 'house', open: 'houseOpen' }, { x: 35, y: -40 }),
  chimney: area({ x: 147, y: 140, width: 110, height: 110 }),
  sootySanta: picture(
    { coughing: 'santaSooty', baffled: 'santaBaffled' },
    { x: -26, y: -158, active: false, life: 'breathe' },
  ),
  dog: picture({ asleep: 'dog', barking: 'dogBarking', withKey: 'dogWithKey' }, { x: 150, y: -340, life: 'breathe' }),
  snore: picture('snore', { x: 190, y: -275, life: 'float' }),
  santa: picture(
    { cheerful: 'santa', startled: 'santaStartled' },
    { x: -140, y: -295, life: 'breathe' },
    { santaBody: area({ x: -5, y: 10, width: 100, height: 260 }) },
  ),
  bark: picture('bark', { x: 95, y: -210, active: false }),
  liftMe: picture('liftMe', { x: -120, y: -125, active: false }),
  cough: picture('cough', { x: -30, y: -15, active: false }),
});

/**
 * "Help Santa get the presents indoors." Drag him to the chimney: he has never used a door. The dog had the key all
 * along.
 */
export class LevelSorn17_148 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { moon, house, chimney, sootySanta, dog, snore, santa, santaBody, bark, liftMe, cough } = this;
    // Shared by a tap on the dog, a tap on the house away from the chimney, and a drop that
    // misses.
    const wakeDog = () => {
      this.react(dog, 'barking');
      dog.run(bob(3, 30));
      this.showBriefly(bark);
      this.flash(snore, { active: false });
      this.react(santa, 'startled');
    };
    this.touch(moon, { on: 'press', silent: true }, () => this.react(moon, 'winking'));
    // The chimney is right, but he can't get up there alone.
    const askForLift = () => {
      santa.runIfIdle(bob(2, 30));
      this.showBriefly(liftMe);
    };
    // The chimney's area overlaps the house picture, so one tap handler serves both and the touch
    // point decides which answer is given.
    this.decoy(house, 'tap', (touch) => (touch.over(chimney) ? askForLift() : wakeDog()));
    this.touch(dog, { silent: true }, wakeDog);
    this.drag(santa, {
      by: santaBody,
      to: chimney,
      // Two moments tie the timelines together. At 0.3 Santa has shrunk into the chimney, so the
      // house opens and his sooty self appears. At 1.2 the cough ends (0.3 + 0.9), just as the
      // snore goes and the dog shows the key. Change one wait and its partners must follow.
      hit: () => {
        this.right(chimney, 3);
        santa.run(together(scaleTo(0, 0.3), moveTo(chimney.position, 0.3)));
        house.run(wait(0.3), 'open');
        moon.run(wait(0.3), 'winking');
        sootySanta.run(wait(0.3), show(), bob(2, 12), wait(0.3), 'baffled', bob(1, 20));
        cough.run(wait(0.3), show(), wait(0.9), hide());
        // The chimney wasn't even needed.
        snore.run(wait(1.2), hide());
        dog.run(wait(1.2), 'withKey', set({ scale: 1.5 }), place({ x: 148, y: -352 }), bob(2, 20));
      },
      miss: 'lose',
      missed: wakeDog,
    });
  }
}
