import { area, KaLevel, levelScene, meet, moveTo, picture, pulse, set, wait, wobble } from '#kit';

const scene = levelScene('比武大会，怎样打赢大熊？', {
  ring: picture('bg', { y: -40 }),
  bear: picture(
    { boasting: 'role_2', tickled: 'bearTickled', gloved: 'bearGloved', soaked: 'role_3', bathing: 'bearBathing' },
    { x: 112, y: -125, life: 'breathe' },
  ),
  heroine: picture(
    {
      ready: 'role_1',
      kicking: 'heroineKicking',
      dazed: 'heroineDazed',
      aiming: 'heroineAiming',
      baffled: 'heroineBaffled',
    },
    { x: -145, y: -170, life: 'breathe' },
    {
      pistol: picture(
        'gun',
        { x: -32, y: -66, rotation: 70, scale: 0.65 },
        {
          jet: picture('jet', { x: 152, y: 14, active: false, life: 'flicker' }),
          // Upright, so that its corners leave the dress free.
          grip: area({ width: 115, height: 115, rotation: -70 }),
        },
      ),
    },
  ),
  glove: picture('glove', { x: 5, y: -385 }),
  thanks: picture('thanks', { x: 10, y: 130, active: false }),
  noUse: picture('noUse', { x: -105, y: 50, active: false }),
});

/** The seconds of a charge, and of the way back. */
const CHARGE_SECONDS = 0.5;
/** Where the heroine holds the pistol, from her middle. */
const DRAWN = { x: 110, y: -30 };

/**
 * "A martial-arts contest: how do you beat the bear?" Tap the water pistol on her belt: kicks only tickle him, and he
 * takes the boxing glove for a present.
 */
export class LevelKa9_70 extends KaLevel.on(scene) {
  openTouch() {
    const { glove, thanks, noUse, bear, heroine, pistol, jet, grip } = this;
    const bounceOff = () => {
      this.wrong({ x: bear.x - 80, y: bear.y });
      this.react(heroine, 'dazed', 1);
      this.react(bear, 'tickled');
      bear.runIfIdle(pulse(2, 1.06));
    };

    this.touch([heroine, bear], { when: () => !heroine.busy }, () => {
      this.react(heroine, 'kicking', CHARGE_SECONDS);
      heroine.run(moveTo(bear, CHARGE_SECONDS), bounceOff, moveTo(heroine.startPos, CHARGE_SECONDS));
    });
    this.drag(glove, {
      miss: 'home',
      missed: () => {
        if (meet(glove, heroine) && !meet(glove, bear)) {
          this.react(heroine, 'baffled');
          this.showBriefly(noUse);
          return;
        }
        this.flash(glove, { opacity: 0 }, 2);
        this.react(bear, 'gloved');
        this.showBriefly(thanks);
      },
    });
    this.touch(grip, () => {
      pistol.run(set({ ...DRAWN, rotation: 0, scale: 1 }));
      this.right({ x: heroine.x + DRAWN.x, y: heroine.y + DRAWN.y }, 2.8);
      jet.active = true;
      heroine.run('aiming', wait(1.4), 'baffled');
      // He gives in, and takes the puddle for a bath.
      bear.run('soaked', wobble(5, 4));
      bear.run(wait(1.4), 'bathing', pulse(2, 1.04));
    });
  }
}
