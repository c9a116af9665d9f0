import {
  area,
  label,
  levelScene,
  meet,
  middleOf,
  type Node,
  picture,
  pulse,
  Slots,
  SornLevel,
  turnBy,
  WHITE,
} from '#kit';
import { rightLines, solved } from './sumOfLines';

/** The middles of the circles in the figure, numbered row by row. */
const CIRCLES = [
  { x: -90, y: 150 },
  { x: 90, y: 150 },
  { x: -180, y: 0 },
  { x: 0, y: 0 },
  { x: 180, y: 0 },
  { x: -90, y: -150 },
  { x: 90, y: -150 },
];
const FIGURE_Y = 130;
const NUMBERS = [1, 2, 3, 4, 5, 6, 7];

const scene = levelScene('把1到7放进圆圈，每条线上三个数加起来得12', {
  stand: picture('stand', { y: -85, active: false }),
  graphic: picture('graphic', { y: FIGURE_Y }),
  circles: CIRCLES.map(({ x, y }) => area({ x, y: y + FIGURE_Y, width: 100, height: 100 })),
  discs: NUMBERS.map((number) =>
    picture(
      { calm: 'circle', happy: 'circleHappy', cross: 'circleCross' },
      { x: number < 5 ? 118 * (number - 2.5) : 118 * (number - 6), y: number < 5 ? -230 : -345 },
      { digit: label(String(number), { y: 18, fontSize: 54, tint: WHITE }) },
    ),
  ),
  ticket: picture('ticket', { y: 42, active: false }),
});

/** The seconds of one turn of the wheel. */
const ROUND = 9;

/**
 * "Put 1 to 7 into the circles, so that each line adds up to 12." 4 goes into the middle; the ends make 8. Then the
 * figure turns: it is a Ferris wheel, and 4 doesn't get anywhere.
 */
export class LevelSorn18_23 extends SornLevel.on(scene) {
  openTouch() {
    const { stand, graphic, circles, discs, ticket } = this;
    const turnTheWheel = () => {
      stand.active = true;
      graphic.run(turnBy(360, ROUND));
      for (const disc of discs) {
        graphic.adopt(disc);
        disc.run(turnBy(-360, ROUND));
      }
    };
    const slots = new Slots<(typeof discs)[number]>(circles, { seconds: 0.15 });
    /** The disc that a tap has chosen, for the circle that is tapped next. */
    let chosen: (typeof discs)[number] | undefined;
    const place = (disc: (typeof discs)[number], target: Node) => {
      slots.put(disc, target);
      const numbers = slots.things.map((thing) => thing && discs.indexOf(thing) + 1);
      if (solved(numbers)) {
        this.right(graphic, 2.8);
        for (const one of discs) one.picture = 'happy';
        this.after(0.3, turnTheWheel);
        this.after(1.4, () => {
          const inTheMiddle = slots.things[3];
          if (inTheMiddle) inTheMiddle.picture = 'cross';
          ticket.active = true;
          ticket.z = 1;
        });
        return;
      }
      const circle = circles.indexOf(target);
      for (const line of rightLines(numbers))
        if (line.includes(circle)) for (const i of line) slots.things[i]?.run(pulse());
    };
    this.touch(circles, { on: 'tap', silent: true }, (_touch, circle) => {
      if (chosen) place(chosen, circle);
      chosen = undefined;
    });
    this.drag(discs, {
      tap: (_touch, disc) => {
        chosen = disc;
        disc.runIfIdle(pulse());
      },
      drop: (touch, disc) => {
        const free = circles.find((circle, i) => !slots.things[i] && meet(disc, circle));
        // On a taken circle the two change places.
        const target = free ?? slots.under(disc, middleOf(disc, 0.5));
        if (!target) {
          const takenBack = slots.slotOf(disc) !== undefined;
          slots.sendHome(disc);
          if (!takenBack) this.wrong(touch);
          return;
        }
        place(disc, target);
      },
    });
  }
}
