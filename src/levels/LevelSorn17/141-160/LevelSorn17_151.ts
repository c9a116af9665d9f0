import { bob, EarlySorn17Level, lengthOf, levelScene, picture, type Touch, upsideDown, wobble } from '#kit';

const scene = levelScene('帮警察找到牌子上的那个字母', {
  playground: picture('playground', { y: -40 }),
  officer: picture(
    { worried: 'officer', lost: 'officerLost', amazed: 'officerAmazed' },
    { x: -135, y: 110, life: 'breathe' },
  ),
  notice: picture('notice', { x: 110, y: 120 }),
  p: picture({ asleep: 'dozer', awake: 'dozerAwake' }, { x: 110, y: 128, life: 'breathe' }),
  snore: picture('snore', { x: 172, y: 165, life: 'float' }),
  ring: picture('circle', { x: 110, y: 128, active: false }),
  lostOfficer: picture('lostOfficer', { x: 110, y: 98, active: false, life: 'breathe' }),
  deputy: picture('deputy', { x: -135, y: 90, active: false, life: 'breathe' }),
  letters: picture(
    { playing: 'letters', denying: 'lettersDenying', laughing: 'lettersLaughing' },
    { y: -250, life: 'breathe' },
  ),
  here: picture('here', { x: 35, y: 312, active: false }),
  search: picture('search', { x: -50, y: 312, active: false }),
  protest: picture({ none: null, turned: 'turned', upsideDown: 'upsideDown' }, { x: 80, y: -38 }),
});

/** How far the p has to be pulled to be found, in units. */
const TAKEN_AWAY = 60;

/**
 * "Help the officer find the letter on the sign." Wake the p on the sign itself, with a tap, a rub or a pull: it is no
 * portrait, it is asleep there. All those in the playground are b, d and q.
 */
export class LevelSorn17_151 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { officer, p, snore, ring, lostOfficer, deputy, letters, here, search, protest } = this;
    this.decoy(letters, 'tap', () => {
      this.react(letters, 'denying');
      letters.run(wobble(2, 2));
      this.react(officer, 'lost');
    });
    const protestAt = (words: 'turned' | 'upsideDown') => {
      this.react(letters, 'denying');
      this.react(protest, words);
      letters.runIfIdle(wobble(2, 4));
    };
    this.touch(letters, 'move', () => protestAt('turned'));
    const answerTurnedPhone = () =>
      this.tilt(upsideDown, { silent: true }, () => {
        protestAt('upsideDown');
        this.after(2, answerTurnedPhone);
      });
    answerTurnedPhone();
    const wake = (touch: Touch) => {
      letters.run(bob(2, 14));
      this.right(touch, 2.6);
      ring.active = true;
      snore.active = false;
      here.active = true;
      p.picture = 'awake';
      officer.picture = 'amazed';
      letters.picture = 'laughing';
      // After a day of searching it is the officer who is lost.
      this.after(1.1, () => {
        for (const part of [officer, p, here, ring]) part.active = false;
        for (const part of [lostOfficer, deputy, search]) part.active = true;
        deputy.run(bob(2));
      });
    };
    this.touch(p, 'tap', wake);
    // It may also be taken to the officer, or to the others.
    this.touch(p, { on: 'lift', silent: true }, (touch) => lengthOf(touch.way) > TAKEN_AWAY && wake(touch));
    this.rub(p, 3, { axis: 'both' }, wake);
  }
}
