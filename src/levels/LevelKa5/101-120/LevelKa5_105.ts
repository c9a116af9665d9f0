import { area, fadeTo, KaLevel, levelScene, meet, middleOf, moveTo, picture, together, turnTo } from '#kit';

const scene = levelScene('小熊忘了带钱包，怎么买冰淇淋？', {
  beach: picture('beach', { y: -40 }),
  tail: picture('tail', { x: -95, y: 160 }),
  boat: picture('boat', { x: -155, y: -10 }),
  cart: picture('cart', { x: 128, y: 5 }),
  seller: picture(
    { waiting: 'role', refusing: 'roleRefusing', laughing: 'roleLaughing', serving: 'roleServing' },
    { x: 130, y: -20, life: 'breathe' },
  ),
  cartFront: picture('cartFront', { x: 130, y: -190 }),
  till: area({ x: 142, y: -110, width: 210, height: 340 }),
  bear: picture(
    { longing: 'bear', pointing: 'bearPointing', licking: 'bearLicking' },
    { x: -32, y: -310, life: 'breathe' },
  ),
  castle: picture('castle', { x: -172, y: -326 }),
  kite: picture({ cloth: 'kite', money: 'money_3' }, { x: -130, y: 240, rotation: -48, life: 'float' }),
  sail: picture({ cloth: 'sail', money: 'money_2' }, { x: -170, y: 68, rotation: -90 }),
  flag: picture({ cloth: 'flag', money: 'money_1' }, { x: -158, y: -223, rotation: 6, life: 'sway' }),
  shell: picture('shell', { x: 140, y: -385 }),
  laugh: picture('laugh', { x: 110, y: 165, active: false }),
  refusal: picture('refusal', { x: 110, y: 165, active: false }),
});

/** The seconds in which a banknote glides to the till or back. */
const GLIDE = 0.5;
/** Where it then lies. */
const ON_COUNTER = { x: 142, y: -110 };

/**
 * "The bear has left his purse at home. How does he get an ice cream?" Pay with one of the banknotes that are about:
 * the kite, the sail and the flag are all money, which shows as soon as a finger takes one. Given to the bear, it is
 * paid as well.
 */
export class LevelKa5_105 extends KaLevel.on(scene) {
  openTouch() {
    const { tail, kite, sail, flag, seller, till, bear, refusal, shell, laugh } = this;
    this.decoy(seller, () => {
      this.react(seller, 'refusing');
      this.showBriefly(refusal);
    });
    this.drag([kite, sail, flag], {
      picked: (_touch, note) => this.react(note, 'money', 60),
      drop: (touch, note) => {
        if (!meet(middleOf(note, 0.5), till) && !meet(middleOf(note, 0.5), bear)) {
          this.wrong(touch);
          this.put(note, note.startPos, GLIDE);
          this.react(note, 'money', 2);
          this.react(bear, 'pointing');
          return;
        }
        note.run(together(moveTo(ON_COUNTER, GLIDE), turnTo(0, GLIDE)));
        if (note === kite) tail.run(fadeTo(0, GLIDE));
        this.right(touch);
        note.picture = 'money';
        this.sendHome(shell, GLIDE);
        seller.picture = 'serving';
        bear.picture = 'licking';
      },
    });
    this.drag(shell, {
      tap: 'nothing',
      miss: 'stay',
      missed: () => {
        this.sendHome(shell, GLIDE);
        if (!meet(shell, till)) return;
        this.react(seller, 'laughing');
        this.showBriefly(laugh);
      },
    });
  }
}
