import {
  area,
  bob,
  fadeTo,
  hide,
  hopTo,
  KaLevel,
  levelScene,
  meet,
  moveTo,
  picture,
  show,
  together,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('小熊忘了带钱包，怎么买冰淇淋？', {
  beach: picture('beach', { y: -40 }),
  tail: picture('tail', { x: -95, y: 160 }),
  boat: picture('boat', { x: -155, y: -10 }),
  cart: picture('cart', { x: 128, y: 5 }),
  seller: picture(
    {
      waiting: 'role',
      refusing: 'roleRefusing',
      laughing: 'roleLaughing',
      serving: 'roleServing',
      refuted: 'roleRefuted',
    },
    { x: 130, y: -20, life: 'breathe' },
  ),
  cartFront: picture('cartFront', { x: 130, y: -190 }),
  till: area({ x: 164, y: -56, width: 168, height: 312 }),
  bear: picture(
    { longing: 'bear', pointing: 'bearPointing', licking: 'bearLicking' },
    { x: -32, y: -310, life: 'breathe' },
  ),
  castle: picture('castle', { x: -172, y: -326 }),
  kite: picture({ cloth: 'kite', money: 'money_3' }, { x: -130, y: 240, rotation: -48, life: 'float' }),
  sail: picture({ cloth: 'sail', money: 'money_2' }, { x: -170, y: 68, rotation: -90 }),
  flag: picture({ cloth: 'flag', money: 'money_1' }, { x: -158, y: -223, rotation: 6, life: 'sway' }),
  shell: picture({ empty: 'shell', lodger: 'shellLodger' }, { x: 140, y: -385 }),
  laugh: picture('laugh', { x: 110, y: 165, active: false }),
  refusal: picture('refusal', { x: 110, y: 165, active: false }),
  notChange: picture('notChange', { x: 165, y: -275, active: false }),
  change: picture('change', { x: 100, y: 165, active: false }),
});

/** The seconds in which a banknote glides to the till or back. */
const GLIDE = 0.5;
/** Where it then lies. */
const ON_COUNTER = { x: 142, y: -110 };
const AT_BEARS_FEET = { x: 95, y: -388 };

/**
 * "The bear has left his purse at home. How does he get an ice cream?" Pay with one of the banknotes that are about:
 * the kite, the sail and the flag are all money, which shows as soon as a finger takes one. The change is a shell, in
 * which lives a crab with an ice cream of its own.
 */
export class LevelKa5_105 extends KaLevel.on(scene) {
  openTouch() {
    const { tail, kite, sail, flag, seller, till, bear, refusal, shell, laugh, notChange, change } = this;
    this.decoy(seller, () => {
      this.react(seller, 'refusing');
      this.showBriefly(refusal);
    });
    const notes = [kite, sail, flag];
    this.drag(notes, {
      picked: (_touch, note) => this.react(note, 'money', 60),
      moved: (_touch, note) => {
        if (note !== kite) return;
        tail.x = tail.startPos.x + kite.x - kite.startPos.x;
        tail.y = tail.startPos.y + kite.y - kite.startPos.y;
      },
      drop: (touch, note) => {
        if (!meet(note, till)) {
          this.wrong(touch);
          this.put(note, note.startPos, GLIDE);
          if (note === kite) this.put(tail, tail.startPos, GLIDE);
          this.react(note, 'money');
          this.react(bear, 'pointing');
          return;
        }
        this.right(touch, 3);
        shell.position = shell.startPos;
        // He gives change, as one does on a beach. But somebody lives in it.
        note.run('money', together(moveTo(ON_COUNTER, GLIDE), turnTo(0, GLIDE)));
        if (note === kite) tail.run(fadeTo(0, GLIDE));
        bear.picture = 'licking';
        seller.run('serving', wait(0.6), 'laughing', wait(0.8), 'refuted');
        change.run(wait(0.6), show(), wait(0.8), hide());
        shell.run(wait(0.6), hopTo(AT_BEARS_FEET, 0.5, { height: 60, hops: 2 }), wait(0.3), 'lodger', bob(2, 16));
        notChange.run(wait(1.4), show());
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
