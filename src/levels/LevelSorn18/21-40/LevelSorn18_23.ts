import { area, label, levelScene, meet, picture, pulse, Slots, SornLevel, turnBy, WHITE, wobble } from '#kit';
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
  // Smaller than drawn: a disc on the edge of one circle doesn't touch those of the next row.
  circles: CIRCLES.map(({ x, y }) => area({ x, y: y + FIGURE_Y, width: 80, height: 45 })),
  discs: NUMBERS.map((number) =>
    picture(
      { calm: 'circle', happy: 'circleHappy', cross: 'circleCross' },
      { x: number < 5 ? 118 * (number - 2.5) : 118 * (number - 6), y: number < 5 ? -230 : -345 },
      { digit: label(String(number), { y: 18, fontSize: 54, tint: WHITE }) },
    ),
  ),
  wrongSeat: picture('wrongSeat', { y: -170, active: false }),
});

/** The seconds of one turn of the wheel. */
const ROUND = 9;

/**
 * "Put 1 to 7 into the circles, so that each line adds up to 12." 4 goes into the middle; the ends make 8. Then the
 * figure turns: it is a Ferris wheel, and 4 doesn't get anywhere.
 */
export class LevelSorn18_23 extends SornLevel.on(scene) {
  openTouch() {
    const { stand, graphic, circles, discs, wrongSeat } = this;
    const turnTheWheel = () => {
      stand.active = true;
      graphic.run(turnBy(360, ROUND));
      for (const disc of discs) {
        graphic.adopt(disc);
        disc.run(turnBy(-360, ROUND));
      }
    };
    const slots = new Slots<(typeof discs)[number]>(circles, { seconds: 0.15 });
    this.drag(discs, {
      drop: (touch, disc) => {
        const free = circles.find((circle, i) => !slots.things[i] && meet(disc, circle));
        if (!free) {
          slots.sendHome(disc);
          this.wrong(touch);
          return;
        }
        slots.put(disc, free);
        const numbers = slots.things.map((thing) => thing && discs.indexOf(thing) + 1);
        if (solved(numbers)) {
          this.right(graphic, 2.8);
          for (const one of discs) one.picture = one === slots.things[3] ? 'cross' : 'happy';
          this.after(0.3, turnTheWheel);
          return;
        }
        const content = new Set(rightLines(numbers).flatMap((line) => line.map((i) => slots.things[i])));
        for (const one of discs) {
          const happy = content.has(one);
          if (!happy && !slots.full) continue;
          this.react(one, happy ? 'happy' : 'cross');
          one.run(happy ? pulse() : wobble());
        }
        if (slots.full) this.showBriefly(wrongSeat);
      },
    });
  }
}
