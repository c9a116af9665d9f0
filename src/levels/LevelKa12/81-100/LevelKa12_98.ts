import { area, levelScene, moveBy, moveTo, picture, stir, together, turnBy, WriteLevel, wobble } from '#kit';

const scene = levelScene('小猴赖着不走，怎样送走它？', {
  forest: picture('meadow', { y: -40 }),
  mum: picture({ helpless: 'girl_1', happy: 'mumHappy' }, { x: -170, y: -40, life: 'breathe' }),
  girl: picture({ pouting: 'girl_2', happy: 'girlHappy' }, { x: 170, y: -80, life: 'breathe' }),
  basket: picture('basket', { y: -120 }),
  monkey: picture(
    { sulking: 'boy', refusing: 'monkeyRefusing', delighted: 'monkeyDelighted' },
    { y: 20, life: 'breathe' },
  ),
  remark: picture({ none: null, refusal: 'refusal', heavy: 'heavy', noBread: 'noBread' }, { y: 185 }),
  loaf: picture('bowie', { x: -165, y: -350 }),
  plank: picture({ loaded: 'plank', tipped: 'plankTipped' }, { x: 85, y: -330, springy: false }),
  sweet: picture('sweet', { x: 195, y: -325 }),
  catapult: area({ x: 85, y: -325, width: 330, height: 150 }),
});

/**
 * "The monkey won't leave. How do you send it off?" Tap the plank on which the sweet lies: it works like a catapult, and the
 * monkey flies off with the sweet.
 */
export class LevelKa12_98 extends WriteLevel.on(scene) {
  openTouch() {
    const { mum, girl, monkey, remark, loaf, plank, sweet, catapult } = this;

    const refuse = () => {
      this.react(monkey, 'refusing');
      this.react(remark, 'refusal');
    };
    stir(monkey);
    this.clickTarget({ elementNode: monkey, limitedRange: 'callback', endType: 'none', moveCallback: refuse });
    this.clickError({ elementNode: monkey, wrongCallback: refuse });
    this.clickError({ elementNode: mum });
    let pushed = false;
    this.clickTarget({
      elementNode: loaf,
      singlePoint: true,
      twoFinger: true,
      moveY: false,
      limitedRange: 'visible',
      startCallback: () => {
        pushed = false;
        loaf.runIfIdle(wobble(1));
      },
      moveCallback: () => {
        pushed = true;
      },
      wrongCallback: () => this.react(remark, pushed ? 'noBread' : 'heavy'),
    });
    // Whoever pulls at the sweet sets the plank off too.
    this.clickTarget({
      elementNode: catapult,
      endType: 'userCallback',
      endCallback: () => {
        if (this.gameOver) return;
        this.play('click');
        this.win(2.5);
        plank.picture = 'tipped';
        sweet.run(moveTo(monkey, 0.5), () => {
          this.showTick(sweet);
          sweet.active = false;
          monkey.picture = 'delighted';
          monkey.run(together(moveBy({ x: -300, y: 300 }, 1), turnBy(720, 1)));
          mum.picture = 'happy';
          girl.picture = 'happy';
        });
      },
    });
  }
}
