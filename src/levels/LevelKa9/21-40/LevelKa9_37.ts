import { hopTo, KaLevel, levelScene, moveBy, picture, pulse, set, show, wait, wobble } from '#kit';

/** Where the boy hangs on the balloon's string. */
const ON_STRING = { x: 160, y: -125 };

/** The giraffe, without the park that is seen beside its neck. */
const GIRAFFE = [
  [-95, 254],
  [129, 254],
  [129, 140],
  [85, 80],
  [85, -254],
  [-129, -254],
  [-129, -90],
  [-40, -45],
  [-45, 100],
  [-95, 150],
] as const;

const scene = levelScene('猜猜谁最高？', {
  park: picture('park', { y: -40 }),
  giraffe: picture(
    { proud: 'giraffe', stretching: 'giraffeStretching', gaping: 'giraffeGaping' },
    { x: -118, y: -130, life: 'breathe', outline: GIRAFFE, exact: true },
  ),
  ostrich: picture(
    { proud: 'ostrich', stretching: 'ostrichStretching', gaping: 'ostrichGaping' },
    { x: 98, y: -75, life: 'breathe' },
  ),
  boy: picture({ proud: 'role', stretching: 'boyJumping', gaping: 'boyGaping' }, { x: 25, y: -325, life: 'breathe' }),
  balloon: picture(
    { tied: 'balloon', flying: 'balloonFlying' },
    { x: 190, y: -275, life: 'sway' },
    { crown: picture('crown', { y: 172, active: false }) },
  ),
  news: picture('news', { x: 40, y: -275, active: false, life: 'float' }),
  stone: picture('stone', { x: 190, y: -405 }),
  tooHeavy: picture('tooHeavy', { x: 25, y: -195, active: false }),
});

/**
 * "Guess who is the highest?" Tap the balloon: it flies up above the giraffe. Chinese has one word for "tall" and
 * "high".
 */
export class LevelKa9_37 extends KaLevel.on(scene) {
  openTouch() {
    const { giraffe, ostrich, boy, balloon, stone, crown, news, tooHeavy } = this;
    const rivals = [giraffe, ostrich, boy];
    const stillTied = () => balloon.picture === 'tied';
    this.decoy(rivals, { when: stillTied }, (_, rival) => this.react(rival, 'stretching', 1.2));
    this.touch(stone, () => stone.runIfIdle(wobble()));
    // The stone is too heavy, but the balloon tugs at its string.
    this.touch(stone, 'move', () => {
      balloon.runIfIdle(wobble());
      if (stillTied()) this.showBriefly(tooHeavy, 1.5);
    });
    this.touch(balloon, { when: stillTied }, () => {
      for (const rival of rivals) rival.picture = 'gaping';
      balloon.run('flying', moveBy({ y: 400 }, 1), () => this.right(balloon, 1.5));
      crown.run(wait(1), show(), pulse(2));
      // The shortest of them has an idea.
      boy.run(wait(1.2), set({ z: 1 }), hopTo(ON_STRING, 0.6, { height: 60 }));
      news.run(wait(1.8), show());
    });
  }
}
