import {
  area,
  hopTo,
  isTap,
  levelScene,
  meet,
  middleOf,
  offer,
  picture,
  scaleTo,
  stir,
  together,
  WriteLevel,
  wobble,
} from '#kit';

const scene = levelScene('小猴赖在野餐篮上，怎样请走它？', {
  forest: picture('meadow', { y: -40 }),
  mum: picture({ helpless: 'girl_1', happy: 'mumHappy' }, { x: -160, y: -40, life: 'breathe' }),
  girl: picture(
    { pouting: 'girl_2', happy: 'girlHappy', startled: 'girlStartled' },
    { x: 152, y: -80, life: 'breathe' },
  ),
  basket: picture('basket', { y: -120 }),
  monkey: picture(
    { sulking: 'boy', refusing: 'monkeyRefusing', leaping: 'monkeyLeaping', delighted: 'monkeyDelighted' },
    { y: 20, life: 'breathe' },
  ),
  remark: picture(
    {
      none: null,
      refusal: 'refusal',
      light: 'light',
      more: 'more',
      dirty: 'dirty',
      dessert: 'dessert',
      yourTurn: 'yourTurn',
    },
    { y: 185 },
  ),
  balloon: picture('bowie', { x: -185, y: -335, life: 'float' }),
  plank: picture({ loaded: 'plank', tipped: 'plankTipped' }, { x: 82, y: -330, springy: false }),
  banana: picture('sweet', { x: 190, y: -325 }),
  // All of the plank but the end with the banana.
  catapult: area({ x: 30, y: -325, width: 220, height: 150 }),
});

/** Where the monkey sits in the tree. */
const ON_BOUGH = { x: -150, y: 250 };
/** Where the girl lands there, and where the monkey jumps onto the plank to send her up. */
const GIRL_ON_BOUGH = { x: -165, y: 250 };
const ON_RAISED_END = { x: 195, y: -200 };
/** Where its remark from up there stands. */
const FROM_BOUGH = { x: 75, y: 290 };
/** The least height at which a banana counts as hung into the trees. */
const TREES_Y = 130;

/** Where the girl lands on the raised end of the plank, and how far it sinks under her, in units. */
const ON_PLANK = { x: -42, y: -175 };
const DIP = 70;

/**
 * "The monkey won't get off the picnic basket. How do you see it off?" Tap the plank on which the banana lies: the girl
 * jumps on its other end, the banana flies up into the tree, and the monkey leaps after it. Who hangs the banana there
 * has the same idea. Fed where it sits, the monkey only asks for more. In the tree it thinks of the sandwiches, and
 * sends the girl up in its place in the same way.
 */
export class LevelKa12_98 extends WriteLevel.on(scene) {
  openTouch() {
    const { mum, girl, monkey, remark, balloon, plank, banana, catapult } = this;

    const refuse = () => {
      this.react(monkey, 'refusing');
      this.react(remark, 'refusal');
    };
    stir(monkey);
    this.clickTarget({ elementNode: monkey, limitedRange: 'callback', endType: 'none', moveCallback: refuse });
    this.clickError({ elementNode: monkey, wrongCallback: refuse });
    this.clickError({ elementNode: mum });
    this.clickTarget({
      elementNode: balloon,
      singlePoint: true,
      limitedRange: 'visible',
      wrongCallback: () => {
        this.react(remark, 'light');
        plank.runIfIdle(wobble(2, 2));
      },
    });
    const leapToTree = () => {
      monkey.picture = 'leaping';
      monkey.run(hopTo(ON_BOUGH, 0.5, { height: 60 }), () => {
        banana.active = false;
        monkey.picture = 'delighted';
        remark.position = FROM_BOUGH;
        remark.picture = 'dessert';
      });
      mum.picture = 'happy';
    };
    // What a plank can do, it has seen from up there.
    const leapBack = () => {
      remark.picture = 'none';
      monkey.picture = 'leaping';
      monkey.run(
        hopTo(ON_RAISED_END, 0.35, { height: 40 }),
        () => {
          plank.picture = 'loaded';
          girl.picture = 'startled';
          girl.run(together(hopTo(GIRL_ON_BOUGH, 0.45, { height: 40 }), scaleTo(0.75, 0.45)));
        },
        hopTo(monkey.startPos, 0.4, { height: 80 }),
        () => {
          monkey.picture = 'delighted';
          mum.picture = 'helpless';
          remark.position = remark.startPos;
          remark.picture = 'yourTurn';
        },
      );
    };
    const launch = () => {
      this.play('click');
      this.win(3.9);
      banana.opacity = 255;
      girl.z = 1;
      girl.picture = 'happy';
      girl.run(hopTo(ON_PLANK, 0.35, { height: 90 }), () => {
        plank.picture = 'tipped';
        girl.y -= DIP;
        banana.run(hopTo(ON_BOUGH, 0.6, { height: 60 }), () => {
          this.showTick(banana);
          leapToTree();
          this.after(1.3, leapBack);
        });
      });
    };
    this.clickTarget({
      elementNode: banana,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) return offer(banana);
        const eaten = meet(middleOf(banana, 0.5), middleOf(monkey, 0.8));
        if (!eaten && banana.y > TREES_Y) {
          this.right(event, 3.6);
          banana.position = ON_BOUGH;
          girl.z = 1;
          girl.picture = 'happy';
          // She rejoices on the wrong spot.
          girl.run(hopTo({ x: ON_PLANK.x, y: ON_PLANK.y - DIP }, 0.5, { height: 90 }), () => {
            plank.picture = 'tipped';
          });
          this.after(1.3, leapBack);
          return leapToTree();
        }
        banana.position = banana.startPos;
        this.react(remark, eaten ? 'more' : 'dirty');
        if (!eaten) return this.react(monkey, 'refusing');
        this.react(monkey, 'delighted', 1.2);
        this.flash(banana, { opacity: 0 }, 1.2);
      },
    });
    this.clickTarget({ elementNode: catapult, endType: 'userCallback', endCallback: launch });
    this.clickTarget({
      elementNode: girl,
      limitedRange: 'visible',
      startCallback: () => {
        girl.z = 1;
      },
      endType: 'crashCallbackNotClick',
      crashResultFun: () => meet(middleOf(girl, 0.5), plank),
      endCallback: launch,
    });
  }
}
