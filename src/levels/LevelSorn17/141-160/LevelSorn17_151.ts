import { bob, EarlySorn17Level, hide, levelScene, picture, pulse, show, upsideDown, wait, wobble } from '#kit';

const scene = levelScene('帮警察找到牌子上的那个字母', {
  playground: picture('playground', { y: -40 }),
  officer: picture(
    { worried: 'officer', lost: 'officerLost', amazed: 'officerAmazed', glad: 'officerGlad' },
    { x: -135, y: 110, life: 'breathe' },
  ),
  notice: picture('notice', { x: 110, y: 120 }),
  p: picture({ asleep: 'dozer', awake: 'dozerAwake' }, { x: 110, y: 128, life: 'breathe' }),
  snore: picture('snore', { x: 172, y: 165, active: false, life: 'float' }),
  ring: picture('circle', { x: 110, y: 128, active: false }),
  deputy: picture('deputy', { x: 110, y: 90, active: false, life: 'breathe' }),
  letters: picture(
    { playing: 'letters', denying: 'lettersDenying', laughing: 'lettersLaughing' },
    { y: -250, life: 'breathe' },
  ),
  here: picture('here', { x: 35, y: 312, active: false }),
  recruit: picture('recruit', { x: 35, y: 312, active: false }),
  protest: picture({ none: null, turned: 'turned', upsideDown: 'upsideDown' }, { x: 80, y: -38 }),
});

/**
 * "Help the officer find the letter on the sign." Tap the p on the sign itself: it is no portrait, it is asleep there.
 * All those in the playground are b, d and q.
 */
export class LevelSorn17_151 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { officer, notice, p, snore, ring, deputy, letters, here, recruit, protest } = this;
    // However noisy the playground is, it sleeps on.
    const snoreOn = () => snore.runIfIdle(show(), pulse(1, 1.6));
    this.decoy(letters, 'tap', () => {
      snoreOn();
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
    // A pose that is never reached, so that it answers each time.
    this.tilt(
      (reading) => {
        if (upsideDown(reading) && protest.picture === 'none') protestAt('upsideDown');
        return false;
      },
      () => {},
    );
    this.touch(officer, { on: 'press', silent: true }, () => this.react(officer, 'lost'));
    this.touch(p, 'move', snoreOn);
    this.touch(p, 'tap', (touch) => {
      this.right(touch, 2.6);
      snore.active = false;
      letters.run('laughing', bob(2, 14));
      for (const part of [ring, here]) part.run(show(), wait(1.1), hide());
      p.run('awake', wait(1.1), hide());
      notice.run(wait(1.1), hide());
      officer.run('amazed', wait(1.1), 'glad');
      recruit.run(wait(1.1), show());
      deputy.run(wait(1.1), show(), bob(2));
    });
  }
}
