import { area, KaLevel, levelScene, meet, moveTo, type Node, picture, scaleTo, together, turnTo, wobble } from '#kit';

const scene = levelScene('用这三个数字，摆出最大的数', {
  room: picture('room', { y: -40 }),
  board: picture('board', { y: 100 }),
  owl: picture({ smug: 'owl', yawning: 'owlYawning', dizzy: 'owlDizzy' }, { x: 110, y: -320, life: 'breathe' }),
  remark: picture({ none: null, tooSmall: 'tooSmall', amazed: 'hundredMillions' }, { x: -80, y: -215 }),
  // High enough not to catch a digit that is moved along the row.
  exponent: area({ x: 40, y: 240, width: 290, height: 90 }),
  tensPlace: area({ x: -5, y: 195, width: 1, height: 1 }),
  onesPlace: area({ x: 62, y: 195, width: 1, height: 1 }),
  three: picture('text_3', { x: -130, y: 55 }),
  one: picture('text_2', { x: 10, y: 55 }),
  two: picture('text_1', { x: 150, y: 55 }),
  total: picture('total', { x: 20, y: -20, active: false }),
});

/** The scale of a digit in the exponent, and the seconds in which it gets there. */
const EXPONENT = { scale: 0.5, seconds: 0.5 };

/** "Make the largest number of these three digits." Lift the 2 and the 1 to the 3's shoulder: 3 to the 21st beats 321. */
export class LevelKa8_147 extends KaLevel.on(scene) {
  openTouch() {
    const { owl, remark, exponent, tensPlace, onesPlace, three, one, two, total } = this;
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
    this.drag([one, two, three], {
      tap: 'offer',
      picked: (_touch, digit) => digit.stopRuns(),
      drop: (touch, digit) => {
        const place = places.get(digit);
        if (place && meet(digit, exponent)) raised.add(digit);
        else raised.delete(digit);
        if (!place || !raised.has(digit) || isTwelve()) {
          raised.delete(digit);
          digit.scale = 1;
          this.reject(touch, digit);
          yawn();
          return;
        }
        digit.run(together(moveTo(place.position, EXPONENT.seconds), scaleTo(EXPONENT.scale, EXPONENT.seconds)));
        if (raised.size < places.size) return;
        this.right(touch, 1.55);
        this.put(three, { x: -95, y: 120 }, 0.3);
        total.active = true;
        owl.picture = 'dizzy';
        owl.run(turnTo(25, 0.3));
        remark.picture = 'amazed';
      },
    });
  }
}
