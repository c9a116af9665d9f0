import {
  area,
  bob,
  KaLevel,
  levelScene,
  meet,
  moveTo,
  type Node,
  picture,
  scaleTo,
  show,
  together,
  turnTo,
  wait,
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
  tensPlace: area({ x: -5, y: 195, width: 1, height: 1 }),
  onesPlace: area({ x: 62, y: 195, width: 1, height: 1 }),
  three: picture({ plain: 'text_3', groaning: 'threeGroans' }, { x: -130, y: 55 }),
  one: picture({ plain: 'text_2', merry: 'oneMerry' }, { x: 10, y: 55 }),
  two: picture({ plain: 'text_1', merry: 'twoMerry' }, { x: 150, y: 55 }),
  total: picture('total', { x: 20, y: -20, active: false }),
  groan: picture('groan', { x: 88, y: 62, active: false }),
});

/** The scale of a digit in the exponent, and the seconds in which it gets there. */
const EXPONENT = { scale: 0.5, seconds: 0.5 };

/**
 * "Make the largest number of these three digits." Lift the 2 and the 1 to the 3's shoulder: 3 to the 21st beats 321.
 */
export class LevelKa8_147 extends KaLevel.on(scene) {
  openTouch() {
    const { owl, remark, tensPlace, onesPlace, three, one, two, total, groan } = this;
    const places = new Map<Node, Node>([
      [two, tensPlace],
      [one, onesPlace],
    ]);
    const raised = new Set<Node>();
    let isRising = () => false;
    const yawn = (words: 'tooSmall' | 'larger') => {
      this.react(owl, 'yawning');
      this.react(remark, words);
      owl.runIfIdle(wobble(1, 5));
    };
    this.touch(owl, () => yawn('tooSmall'));
    this.drag([one, two, three], {
      picked: (_touch, digit) => {
        digit.stopRuns();
        raised.delete(digit);
      },
      fits: (digit) => places.has(digit) && meet(digit, places.get(digit)!),
      miss: 'home',
      missed: (touch, digit) => {
        // In the place of the other, it would make 3 to the 12th, which is less.
        const isTwelve =
          digit !== three && raised.size > 0 && [tensPlace, onesPlace].some((place) => meet(digit, place));
        digit.scale = 1;
        // A mistake costs nothing while another digit is on its way up.
        if (isRising()) return;
        this.wrong(touch);
        yawn(isTwelve ? 'larger' : 'tooSmall');
      },
      hit: (touch, digit) => {
        raised.add(digit);
        const { seconds, scale } = EXPONENT;
        const rise = digit.run(together(moveTo(places.get(digit)!.position, seconds), scaleTo(scale, seconds)));
        isRising = () => !rise.over;
        if (raised.size < places.size) return;
        this.right(touch, 2.4);
        total.run(show(), wait(1), moveTo({ y: -40 }, 0.2));
        owl.run('dizzy', turnTo(25, 0.3));
        remark.picture = 'amazed';
        // Somebody has to carry the two.
        three.run(
          moveTo({ x: -95, y: 120 }, 0.3),
          wait(0.7),
          'groaning',
          together(moveTo({ x: -105, y: 105 }, 0.2), scaleTo(1.3, 0.2)),
          wobble(4, 5),
        );
        for (const rider of [one, two]) rider.run(wait(1), 'merry', bob(2, 14));
        groan.run(wait(1), show());
      },
    });
  }
}
