import {
  bob,
  counter,
  eased,
  fadeTo,
  levelScene,
  moveTo,
  picture,
  SornLevel,
  show,
  spinAway,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('照这个规律，切4刀能得到几块饼？', {
  examples: picture({ uncounted: 'icon', counted: 'iconCounted' }, { y: 255 }),
  guest: picture('guest', { x: -120, y: -55, active: false }),
  pancake: picture('cutUp', { x: -88, y: -55 }),
  lid: picture('lid', { x: -88, y: -55, life: 'breathe' }),
  cook: picture(
    { smug: 'cook', puzzled: 'cookPuzzled', scolding: 'cookScolding', cheering: 'cookCheering' },
    { x: 160, y: -60, life: 'breathe' },
  ),
  remark: picture({ none: null, noPeeping: 'noPeeping', notDoubled: 'notDoubled' }, { x: 12, y: 100 }),
  offer: picture('offer', { x: 122, y: 140, active: false }),
  complaint: picture('complaint', { y: 315, active: false }),
  pieceCount: counter(),
});

const PIECES = 11;
/** The answers of players who see 1, 2, 4 and double on, once or twice. */
const DOUBLED = ['8', '16'];

/**
 * "By this pattern, how many pieces do four cuts give?" Answer 11: each cut adds one piece more than the last did. 1, 2
 * and 4 invite to double on, but the pancake with three cuts has 7 pieces, as a mistake tells who hasn't counted them.
 * A guest finds his piece too small, and is offered one more cut.
 */
export class LevelSorn17_248 extends SornLevel.on(scene) {
  openTouch() {
    const { examples, guest, complaint, lid, cook, remark, offer, pieceCount } = this;
    this.touch([lid, cook], { on: 'press', silent: true }, () => {
      lid.runIfIdle(wobble(2));
      this.react(cook, 'scolding');
      this.react(remark, 'noPeeping');
    });
    this.answer(pieceCount, PIECES, {
      delay: 2.8,
      solved: () => {
        lid.run(spinAway({ x: 160, y: 110 }, 0.5));
        examples.run(fadeTo(0, 0.3));
        guest.run(wait(0.3), show(), eased(moveTo({ y: 160 }, 0.3), 'out'));
        complaint.run(wait(0.6), show());
        cook.run('cheering', bob());
        offer.run(wait(1.5), show());
      },
      missed: () => {
        this.react(cook, 'puzzled');
        if (DOUBLED.includes(pieceCount.value)) this.react(remark, 'notDoubled');
        examples.picture = 'counted';
        examples.runIfIdle(bob(1, 14));
        lid.run(wobble(3));
      },
    });
  }
}
