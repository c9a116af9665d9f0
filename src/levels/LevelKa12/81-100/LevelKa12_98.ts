import {
  hide,
  hopTo,
  isTap,
  levelScene,
  meet,
  middleOf,
  moveBy,
  moveTo,
  offer,
  picture,
  scaleTo,
  set,
  together,
  turnTo,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('小猴赖在野餐篮上，怎样请走它？', {
  forest: picture('meadow', { y: -40 }),
  mum: picture(
    { helpless: 'girl_1', shrugging: 'mumShrugging', happy: 'mumHappy', startled: 'mumStartled' },
    { x: -160, y: -40, life: 'breathe' },
  ),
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
      yourTurn: 'yourTurn',
    },
    { y: 185 },
  ),
  balloon: picture('bowie', { x: -185, y: -335, life: 'float' }),
  plank: picture({ loaded: 'plank', tipped: 'plankTipped' }, { x: 82, y: -330, springy: false }),
  banana: picture('sweet', { x: 190, y: -325 }),
});

/** Where the monkey sits in the tree. */
const ON_BOUGH = { x: -150, y: 250 };
/** Where the balloon flies to the girl in the tree. */
const IN_HER_HAND = { x: -66, y: 299 };
/** Where the monkey jumps onto the raised end of the plank, to send the girl up in its place. */
const ON_RAISED_END = { x: 170, y: -195 };
/** The least height at which a banana counts as hung into the trees. */
const TREES_Y = 130;

/** Where the girl lands on the raised end of the plank, and how far it sinks under her, in units. */
const ON_PLANK = { x: -42, y: -175 };
const DIP = 70;

/**
 * "The monkey won't get off the picnic basket. How do you see it off?" Tap the plank on which the banana lies: the girl
 * jumps on its other end, the banana flies up into the tree, and the monkey leaps after it. Who hangs the banana there
 * has the same idea. Fed where it sits, the monkey only asks for more. From up there it has seen what a plank can do,
 * and sends the girl up in the same way.
 */
export class LevelKa12_98 extends WriteLevel.on(scene) {
  openTouch() {
    const { mum, girl, monkey, remark, balloon, plank, banana } = this;

    const refuse = () => {
      this.react(monkey, 'refusing');
      this.react(remark, 'refusal');
    };
    this.clickError({ elementNode: monkey, wrongCallback: refuse });
    this.clickError({ elementNode: mum, wrongCallback: () => this.react(mum, 'shrugging') });
    this.clickTarget({
      elementNode: balloon,
      singlePoint: true,
      twoFinger: true,
      moveY: false,
      limitedRange: 'visible',
      wrongCallback: () => {
        this.react(remark, 'light');
        plank.runIfIdle(wobble(2, 2));
      },
    });
    /** Sends the monkey after the banana, and the girl after the monkey. */
    const leapToTree = () => {
      mum.run('happy', wait(1.35), 'startled');
      banana.run(wait(0.5), hide());
      monkey.run('leaping', hopTo(ON_BOUGH, 0.5, { height: 60 }), 'delighted');
      monkey.run(wait(1), 'leaping', hopTo(ON_RAISED_END, 0.35, { height: 40 }));
      monkey.run(wait(1.35), 'delighted', moveBy({ y: -DIP }, 0.1));
      plank.run(wait(1.35), 'loaded');
      girl.run(wait(1.35), 'startled', together(hopTo(ON_BOUGH, 0.45, { height: 40 }), scaleTo(0.75, 0.45)));
      balloon.run(wait(1.8), together(moveTo(IN_HER_HAND, 0.5), scaleTo(0.6, 0.5), turnTo(40, 0.5)));
      remark.run(wait(1.6), set({ x: 160, y: -105 }), 'yourTurn');
    };
    const launch = () => {
      this.win(3.5);
      banana.opacity = 255;
      girl.z = 1;
      girl.picture = 'happy';
      girl.run(hopTo(ON_PLANK, 0.35, { height: 90 }), () => {
        plank.picture = 'tipped';
        girl.y -= DIP;
        banana.run(hopTo(ON_BOUGH, 0.6, { height: 60 }), () => {
          this.showTick(banana);
          leapToTree();
        });
      });
    };
    this.clickTarget({
      elementNode: banana,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) return offer(banana);
        if (banana.y > TREES_Y) {
          this.right(event, 3.2);
          banana.position = ON_BOUGH;
          girl.z = 1;
          girl.picture = 'happy';
          // She rejoices on the wrong spot.
          girl.run(hopTo({ x: ON_PLANK.x, y: ON_PLANK.y - DIP }, 0.5, { height: 90 }), () => {
            plank.picture = 'tipped';
          });
          return leapToTree();
        }
        const eaten = meet(banana, monkey);
        banana.position = banana.startPos;
        this.react(remark, eaten ? 'more' : 'dirty');
        if (!eaten) return this.react(monkey, 'refusing');
        this.react(monkey, 'delighted', 1.2);
        this.flash(banana, { opacity: 0 }, 1.2);
      },
    });
    this.clickCallBack({ elementNode: plank, endCallback: launch });
    this.clickTarget({
      elementNode: girl,
      limitedRange: 'visible',
      startCallback: () => {
        girl.z = 1;
      },
      endType: 'crashCallbackNotClick',
      crashResultFun: () => meet(middleOf(girl, 0.6, 1), plank),
      crashOtherEndCallback: () => this.react(girl, 'happy', 1),
      endCallback: launch,
    });
  }
}
