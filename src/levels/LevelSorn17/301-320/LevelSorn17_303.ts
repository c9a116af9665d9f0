import { area, bob, levelScene, picture, pulse, SornLevel } from '#kit';

const scene = levelScene('怎样让他一秒钟就瘦下来？', {
  snow: picture('snow', { y: -40 }),
  wearer: picture(
    { bundled: 'wearer', slim: 'wearerSlim' },
    { y: -20, life: 'breathe' },
    {
      jacket: picture('man1', {}, { feather: picture('feather', { x: 172, y: 20, life: 'sway' }) }),
      head: picture(
        { calm: 'head', hot: 'headHot', tickled: 'headTickled', squeezed: 'headSqueezed' },
        { springy: false },
      ),
    },
  ),
  feathers: picture('feathers', { active: false, life: 'float' }),
  aroundMan: area({ y: -20, width: 510, height: 560 }),
  tooSlow: picture('tooSlow', { x: -135, y: 235, active: false }),
  barbell: picture('barbell', { x: -135, y: -375 }),
  baseball: picture('baseball', { x: 40, y: -380 }),
  basketball: picture('basketball', { x: 170, y: -365 }),
});

const NARROWEST = 0.3;
/** At this share of his width or less he is slim. */
const SLIM = 0.4;

/** "How does he get slim in one second?" Squeeze him between two fingers: it is all air in his down jacket. */
export class LevelSorn17_303 extends SornLevel.on(scene) {
  openTouch() {
    const { wearer, jacket, head, feathers, aroundMan, tooSlow, barbell, baseball, basketball } = this;
    let squeezing = false;
    const showOff = () => {
      wearer.picture = 'slim';
      wearer.run(bob());
      for (const thing of [jacket, head]) thing.active = false;
    };

    this.pinch(jacket, {
      where: aroundMan,
      axis: 'x',
      min: NARROWEST,
      max: 1,
      scaled: (scale) => {
        squeezing = true;
        head.picture = scale < 1 ? 'squeezed' : 'calm';
        feathers.active = scale < 1;
        if (scale > SLIM) return;
        this.right(wearer);
        showOff();
      },
    });
    // A finger that rests while the other squeezes never moves, but it is no tap.
    this.touch(aroundMan, { on: 'press', silent: true }, () => {
      squeezing = false;
    });
    this.decoy(aroundMan, { on: 'tap', when: () => !squeezing }, () => {
      this.react(head, 'tickled');
      wearer.runIfIdle(pulse(1, 0.94));
    });
    this.drag([barbell, baseball, basketball], {
      missed: () => {
        this.react(head, 'hot');
        this.showBriefly(tooSlow);
        wearer.runIfIdle(bob(3, 16));
      },
    });
  }
}
