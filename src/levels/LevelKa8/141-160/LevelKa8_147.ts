import {
  area,
  bob,
  KaLevel,
  levelScene,
  meet,
  middleOf,
  moveTo,
  type Node,
  picture,
  scaleTo,
  type Touch,
  together,
  turnTo,
  wobble,
} from '#kit';

const scene = levelScene('用这三个数字，摆出最大的数', {
  room: picture('room', { y: -40 }),
  board: picture('board', { y: 100 }),
  owl: picture({ smug: 'owl', yawning: 'owlYawning', dizzy: 'owlDizzy' }, { x: 110, y: -320, life: 'breathe' }),
  remark: picture(
    { none: null, tooSmall: 'tooSmall', larger: 'larger', amazed: 'hundredMillions' },
    { x: -80, y: -215 },
  ),
  // High enough not to catch a digit that is moved along the row.
  exponent: area({ x: 40, y: 240, width: 290, height: 90 }),
  tensPlace: area({ x: -5, y: 195, width: 1, height: 1 }),
  onesPlace: area({ x: 62, y: 195, width: 1, height: 1 }),
  three: picture({ plain: 'text_3', groaning: 'threeGroans' }, { x: -130, y: 55 }),
  one: picture({ plain: 'text_2', merry: 'oneMerry' }, { x: 10, y: 55 }),
  two: picture({ plain: 'text_1', merry: 'twoMerry' }, { x: 150, y: 55 }),
  total: picture('total', { x: 20, y: -20, active: false }),
  groan: picture('groan', { x: 70, y: 55, active: false }),
});

/** The scale of a digit in the exponent, and the seconds in which it gets there. */
const EXPONENT = { scale: 0.5, seconds: 0.5 };

/** How far the 3 has to be pulled down for the others to be its exponent, in units. */
const LOWERED = 45;

/**
 * "Make the largest number of these three digits." Lift the 2 and the 1 to the 3's shoulder, or swap them and lower the
 * 3: 3 to the 21st beats 321.
 */
export class LevelKa8_147 extends KaLevel.on(scene) {
  openTouch() {
    const { owl, remark, exponent, tensPlace, onesPlace, three, one, two, total, groan } = this;
    const places = new Map<Node, Node>([
      [two, tensPlace],
      [one, onesPlace],
    ]);
    const raised = new Set<Node>();
    const yawn = () => {
      this.react(owl, 'yawning');
      this.react(remark, 'tooSmall');
      owl.runIfIdle(wobble(1, 5));
    };
    /** Whether the 1 would now stand before the 2: 3 to the 12th is less. */
    const isTwelve = () => raised.size === places.size && one.x < two.x;
    const showTotal = (touch: Touch) => {
      this.right(touch, 2.4);
      this.put(three, { x: -95, y: 120 }, 0.3);
      total.active = true;
      owl.picture = 'dizzy';
      owl.run(turnTo(25, 0.3));
      remark.picture = 'amazed';
      // Somebody has to carry the two.
      this.after(1, () => {
        three.picture = 'groaning';
        one.picture = 'merry';
        two.picture = 'merry';
        three.run(together(moveTo({ x: -105, y: 105 }, 0.2), scaleTo(1.3, 0.2)), wobble(4, 5));
        for (const rider of [one, two]) rider.run(bob(2, 14));
        total.run(moveTo({ x: 20, y: -40 }, 0.2));
        groan.active = true;
      });
    };
    const shrinkInto = (digit: Node, place: Node) =>
      digit.run(together(moveTo(place.position, EXPONENT.seconds), scaleTo(EXPONENT.scale, EXPONENT.seconds)));
    /** Makes the 1 and the 2 change places for good, if the one is dropped on the other. */
    const swap = () => {
      if (raised.size > 0 || !meet(middleOf(one, 0.5), middleOf(two, 0.5))) return;
      const { startPos } = one;
      one.startPos = two.startPos;
      two.startPos = startPos;
      for (const digit of [one, two]) this.put(digit, digit.startPos, 0.2);
    };
    this.drag([one, two, three], {
      picked: (_touch, digit) => digit.stopRuns(),
      drop: (touch, digit) => {
        if (digit === three && raised.size === 0 && three.startPos.y - three.y > LOWERED) {
          if (two.startPos.x < one.startPos.x) {
            for (const [small, place] of places) shrinkInto(small, place);
            showTotal(touch);
            return;
          }
          this.sendHome(three);
          this.react(remark, 'larger');
          return;
        }
        const place = places.get(digit);
        if (place && meet(digit, exponent)) raised.add(digit);
        else raised.delete(digit);
        if (!place || !raised.has(digit) || isTwelve()) {
          raised.delete(digit);
          digit.scale = 1;
          swap();
          this.reject(touch, digit);
          yawn();
          return;
        }
        shrinkInto(digit, place);
        if (raised.size < places.size) return;
        showTotal(touch);
      },
    });
  }
}
