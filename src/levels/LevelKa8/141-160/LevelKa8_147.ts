import { area, KaLevel, levelScene, meet, moveTo, type Node, picture, scaleTo, together, turnTo, wobble } from '#kit';

const scene = levelScene('用这三个数字，摆出最大的数', {
  room: picture('room', { y: -40 }),
  board: picture('board', { y: 100 }),
  owl: picture({ smug: 'owl', yawning: 'owlYawning', dizzy: 'owlDizzy' }, { x: 110, y: -320, life: 'breathe' }),
  remark: picture({ none: null, tooSmall: 'tooSmall', amazed: 'hundredMillions' }, { x: -80, y: -215 }),
  // A digit comes to rest on the inner lower corner of its place. The places lie more than half a digit apart, so that
  // none is taken on the wrong side of the other, and high enough not to catch a digit that is moved along the row.
  tensPlace: area({ x: -5, y: 195, width: 85, height: 90, anchorX: 1, anchorY: 0 }),
  onesPlace: area({ x: 62, y: 195, width: 120, height: 90, anchorX: 0, anchorY: 0 }),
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
    const { owl, remark, tensPlace, onesPlace, three, one, two, total } = this;
    const places = new Map<Node, Node>([
      [two, tensPlace],
      [one, onesPlace],
    ]);
    const raised = new Set<Node>();
    let moving = false;
    this.drag([one, two, three], {
      when: () => !moving,
      drop: (touch, digit) => {
        const place = places.get(digit);
        if (!place || !meet(digit, place)) {
          raised.delete(digit);
          this.reject(touch, digit);
          this.react(owl, 'yawning');
          this.react(remark, 'tooSmall');
          owl.runIfIdle(wobble(1, 5));
          return;
        }
        moving = true;
        digit.run(together(moveTo(place.position, EXPONENT.seconds), scaleTo(EXPONENT.scale, EXPONENT.seconds)), () => {
          moving = false;
          raised.add(digit);
          if (raised.size < places.size) return;
          this.right(touch, 1.55);
          this.put(three, { x: -95, y: 120 }, 0.3);
          total.active = true;
          owl.picture = 'dizzy';
          owl.run(turnTo(25, 0.3));
          remark.picture = 'amazed';
        });
      },
    });
  }
}
