import {
  distance,
  EarlySorn17Level,
  fadeTo,
  levelScene,
  meet,
  middleOf,
  moveTo,
  picture,
  scaleTo,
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
      { parched: 'boy1', glad: 'boy2', finished: 'boy3' },
      { x: -115, y: -196, life: 'breathe' },
      { melon: picture('melon', { y: 173 }) },
    ),
    dryToo: picture('dryToo', { x: 120, y: -40, active: false }),
    onPaper: picture('onPaper', { x: -110, y: 130, active: false }),
    sweet: picture('sweet', { x: -100, y: 130, active: false }),
    eatenUp: picture('eatenUp', { x: 10, y: 48, active: false }),
  },
);

/** How far the melon has to be pulled off his head, in units. */
const OFF_HIS_HEAD = 40;

/**
 * "Where in the desert is there really water?" On his head: against the sun he wears half a watermelon. Tap it, or take
 * it off. The oasis is a mirage. The sun waits until he has eaten up his hat.
 */
export class LevelSorn17_122 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { written, desert, sun, mirage, cactus, man, melon, bowl, dryToo, onPaper, sweet, eatenUp } = this;
    widenGrip(written);
    const vanish = () => mirage.runIfIdle(fadeTo(0, 0.3), wait(1.2), fadeTo(255, 0.6));
    const complain = () => {
      this.react(cactus, 'cross');
      this.showBriefly(dryToo);
    };
    this.decoy(written, 'tap', () => this.showBriefly(onPaper));
    this.decoy(desert, 'tap', (touch) => {
      if (touch.over(mirage)) vanish();
    });
    this.decoy(cactus, 'tap', complain);
    this.decoy(man, 'tap');
    const eat = (touch: Touch) => {
      this.right(touch, 3);
      melon.active = false;
      man.picture = 'glad';
      mirage.stopRuns();
      mirage.run(fadeTo(0, 0.3));
      this.after(0.2, () => {
        bowl.picture = 'full';
        sweet.active = true;
      });
      this.after(1.4, () => {
        sweet.active = false;
        man.picture = 'finished';
        sun.picture = 'eager';
        sun.run(together(moveTo({ x: 105, y: 205 }, 0.4), scaleTo(1.8, 0.4)), () => {
          eatenUp.active = true;
        });
      });
    };
    this.drag(melon, {
      tap: 'nothing',
      miss: 'home',
      fits: () => distance(melon, melon.startPos) >= OFF_HIS_HEAD,
      hit: eat,
    });
    this.touch(melon, 'tap', eat);
    this.drag(bowl, {
      to: melon,
      tap: 'nothing',
      hit: (touch) => {
        this.sendHome(bowl);
        eat(touch);
      },
      missed: () => {
        if (meet(bowl, mirage)) vanish();
        else if (meet(bowl, middleOf(cactus, 0.6))) complain();
      },
    });
  }
}
