/*
 * Runs the level in which two equal blue halves must be pushed together into a butterfly. The
 * other three shapes only earn a frown and a fold line, whether tapped or dropped. When the halves
 * meet at nearly the same height, they snap to a common middle, and a moment later they and the
 * body move into one layer, which then flies and flaps as a whole.
 */
import {
  bob,
  fadeTo,
  inTurn,
  layer,
  levelScene,
  meet,
  moveTo,
  type Node,
  picture,
  SornLevel,
  scaleTo,
  show,
  type Touch,
  times,
  wait,
} from '#kit';

const scene = levelScene('找出轴对称图形', {
  classroom: picture('classroom', { y: -40 }),
  teacher: picture(
    { waiting: 'teacher', frowning: 'teacherFrowning', amazed: 'teacherAmazed' },
    { x: -130, y: -449, anchorY: 0, life: 'breathe' },
  ),
  flowers: picture('flowers', { y: -92, active: false }),
  heart: picture('heart', { x: -105, y: 215 }),
  star: picture('star', { x: 105, y: 215 }),
  leaf: picture({ nibbled: 'leaf', matched: 'leafMatched' }, { y: -10 }),
  leftWing: picture('puzzle', { x: -150, y: -10 }),
  rightWing: picture('puzzle', { x: 150, y: -10, scaleX: -1 }),
  fold: picture('fold', { active: false }),
  body: picture('body', { active: false }),
  butterfly: layer({}),
  verdict: picture({ none: null, lopsided: 'lopsided', nearly: 'nearly', fullMarks: 'fullMarks' }, { x: 105, y: -260 }),
});

/** The wings join only if their heights differ by less than this, in units. */
const JOIN_HEIGHT = 10;

/** "Find the symmetric figure." All five are lopsided: push the two blue ones together, and they make a butterfly. */
export class LevelSorn17_286 extends SornLevel.on(scene) {
  openTouch() {
    const { teacher, heart, star, leaf, leftWing, rightWing, fold, body, butterfly, flowers, verdict } = this;
    const frown = (_touch: Touch, shape: Node) => {
      fold.position = shape.position;
      this.showBriefly(fold);
      this.react(teacher, 'frowning');
      this.react(verdict, 'lopsided');
    };
    // The layer is put on the body before it adopts the parts, so that the flapping folds the
    // wings about the body. Two flaps of 0.3 seconds and the growth of 0.2 take 0.8 together, as
    // long as the flight up.
    const flutter = () => {
      butterfly.position = body.position;
      for (const part of [leftWing, rightWing, body]) butterfly.adopt(part);
      this.put(butterfly, { x: 0, y: 130 }, 0.8);
      butterfly.run(times(2, inTurn(scaleTo({ x: 0.5 }, 0.15), scaleTo({ x: 1 }, 0.15))), scaleTo(1.5, 0.2));
      flowers.run(show(), bob());
    };
    const join = () => {
      const middle = { x: (leftWing.x + rightWing.x) / 2, y: leftWing.y };
      // The halves may have been dragged past each other, so the sides are decided by where they
      // lie now and not by their names.
      const [left, right] = leftWing.x < middle.x ? [leftWing, rightWing] : [rightWing, leftWing];
      for (const [wing, side] of [
        [left, -1],
        [right, 1],
      ] as const) {
        // The picture is a left half: side -1 gives a scale of 1, and side 1 gives -1, which
        // mirrors it.
        wing.scaleX = -side;
        // Half a width from the middle makes the inner edges touch: a wing 110 wide has its centre
        // 55 units out.
        this.put(wing, { x: middle.x + (side * wing.width) / 2, y: middle.y }, 0.1);
      }
      this.right(middle, 2);
      body.position = middle;
      body.active = true;
      // The wings need 0.1 seconds to snap into place, so this delay must stay longer than that.
      this.after(0.15, flutter);
      for (const shape of [heart, star]) shape.run(fadeTo(0, 0.3));
      // The hungry butterfly bites the leaf on its other side, and makes it symmetric too.
      leaf.run(moveTo({ x: 0, y: -84 }, 0.3), wait(0.5), 'matched');
      teacher.picture = 'amazed';
      verdict.picture = 'fullMarks';
    };

    this.touch(teacher, { on: 'press', silent: true }, () => this.react(teacher, 'frowning'));
    this.drag([heart, star, leaf], {
      tap: (touch, shape) => {
        this.wrong(touch, 'click');
        frown(touch, shape);
      },
      miss: 'wrong',
      missed: frown,
    });
    this.drag([leftWing, rightWing], {
      // Both halves are compared, so it doesn't matter which one was dragged. Heights of -10 and
      // -1 join, while -10 and 0 do not. The two start level, so a straight push sideways is
      // enough.
      fits: () => Math.abs(leftWing.y - rightWing.y) < JOIN_HEIGHT && meet(leftWing, rightWing),
      hit: join,
      miss: 'wrong',
      missed: () => this.react(verdict, 'nearly'),
    });
  }
}
