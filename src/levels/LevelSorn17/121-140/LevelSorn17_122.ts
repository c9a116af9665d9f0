/*
 * Builds a desert scene whose single winning move is a tap on the melon, a part nested in the
 * man's picture. The other touches lead to short replies: the written word and the man answer for
 * themselves, the cactus complains, and the bowl's reply depends on what it meets when dropped.
 * Winning starts parallel timelines on several pictures, which stay in step only through their
 * matching waits.
 */
import {
  EarlySorn17Level,
  fadeTo,
  levelScene,
  meet,
  moveTo,
  picture,
  scaleTo,
  show,
  stir,
  type Touch,
  together,
  wait,
  widenGrip,
} from '#kit';

const scene = levelScene(
  { before: '沙漠里哪里真的有', written: '水', rest: '？' },
  {
    desert: picture('desert', { y: -40 }),
    sun: picture({ smug: 'sun', eager: 'sunEager' }, { x: 150, y: 270, life: 'breathe' }),
    mirage: picture('mirage', { x: 110, y: 60, life: 'float' }),
    cactus: picture({ plump: 'cactus', cross: 'cactusCross' }, { x: 160, y: -230, life: 'sway' }),
    bowl: picture({ empty: 'bowl1', full: 'bowl2' }, { x: 22, y: -378 }),
    man: picture(
      { parched: 'boy1', weeping: 'boyWeeping', glad: 'boy2', finished: 'boy3' },
      { x: -115, y: -196, life: 'breathe' },
      { melon: picture('melon', { y: 173, emptyCorners: { upper: [60, 60] } }) },
    ),
    dryToo: picture('dryToo', { x: 120, y: -40, active: false }),
    manSays: picture({ nothing: null, onPaper: 'onPaper', knock: 'knock', sweet: 'sweet' }, { x: -95, y: 130 }),
    eatenUp: picture('eatenUp', { x: 10, y: 48, active: false }),
  },
);

/**
 * "Where in the desert is there really water?" On his head: against the sun he wears half a watermelon. Tap it. The
 * oasis is a mirage. The sun waits until he has eaten up his hat.
 */
export class LevelSorn17_122 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { written, desert, sun, mirage, cactus, man, melon, bowl, dryToo, manSays, eatenUp } = this;
    // Gone and back in 2.1 seconds: 0.3 fading out, 1.2 hidden, 0.6 fading in.
    const vanish = () => mirage.runIfIdle(fadeTo(0, 0.3), wait(1.2), fadeTo(255, 0.6));
    const complain = () => {
      this.react(cactus, 'cross');
      this.showBriefly(dryToo);
    };
    const eat = (touch: Touch) => {
      this.right(touch, 3);
      // The 'glad' picture already holds the half melon in front of him, so the hat must go or
      // there would be two.
      melon.active = false;
      man.run('glad', wait(1.4), 'finished');
      bowl.run(wait(0.2), 'full');
      manSays.run(wait(0.2), 'sweet', wait(1.2), 'nothing');
      mirage.run(fadeTo(0, 0.3));
      // The 1.4 matches the man's wait, so the sun moves in just as only the rind is left. Its
      // move takes 0.4, hence the 1.8 before its remark.
      sun.run(wait(1.4), 'eager', together(moveTo({ x: 105, y: 205 }, 0.4), scaleTo(1.8, 0.4)));
      eatenUp.run(wait(1.8), show());
    };

    widenGrip(written);
    this.touch(written, { silent: true }, () => this.react(manSays, 'onPaper'));
    this.decoy(desert, 'tap', (touch) => touch.over(mirage) && vanish());
    this.decoy(cactus, 'tap', complain);
    this.decoy(man, 'tap', () => this.react(man, 'weeping'));
    this.drag(bowl, {
      // No target is given, so the bowl never wins. The mirage is tested first and takes
      // precedence if the bowl meets both.
      missed: () => (meet(bowl, mirage) ? vanish() : meet(bowl, melon) && this.react(manSays, 'knock')),
    });
    // Nobody buys a melon without a knock.
    stir(melon);
    this.touch(melon, { on: 'lift', silent: true }, () => this.react(manSays, 'knock'));
    this.touch(melon, 'tap', eat);
  }
}
