import {
  type Art,
  bubble,
  button,
  type Colour,
  calendar,
  draw,
  type Face,
  group,
  melt,
  numbered,
  rect,
  ring,
  states,
  withFace,
  word,
} from '#draw';

/** A leaf of a calendar, with two rings and the month's name at its top. */
const leaf = (month: number, width: number, height: number, colour: Colour, ...content: readonly Art[]) =>
  melt(calendar(width, height, { colour, title: `${month}月` }), ...content);

const february = (face: Face) =>
  leaf(
    2,
    190,
    215,
    'red',
    withFace(rect(120, 80, 'white'), face, { width: 105 }).at(0, 2),
    word('28天', 46, { colour: 'red' }).at(0, -75),
  );

const neighbour = (month: number, colour: Colour, face: Face) =>
  leaf(month, 132, 165, colour, withFace(rect(100, 80, 'white'), face, { width: 92 }).at(0, -20));

const SEASONS = ['blue', 'green', 'orange', 'purple'] as const;
const DAYS = [31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31];

/** A month's last days, with the 28th ringed. */
const lastDays = (days: number, i: number) =>
  leaf(
    i + 1,
    112,
    134,
    days === 28 ? 'red' : SEASONS[i % 4]!,
    group(ring(74, 56, 5, 'red'), word('28', 38)).at(0, -4),
    ...[29, 30, 31]
      .filter((day) => day <= days)
      .map((day) => word(String(day), 21, { colour: 'stone' }).at(33 * (day - 30), -48)),
  );

export const pictures = {
  bt1: button(127, 92, 'white'),
  bt2: button(127, 92, 'amber'),
  ...states({
    february: february('smug'),
    februaryShocked: february('shock'),
    /** With sunglasses and a drink. */
    februaryOffDuty: group(february('smug').ink(), draw('🕶️', 112).at(0, 16), draw('🍹', 80).ink().at(90, -66)),
  }),
  ...states({ january: neighbour(1, 'blue', 'sleep'), januaryOffended: neighbour(1, 'blue', 'angry') }),
  ...states({ march: neighbour(3, 'green', 'whistle'), marchOffended: neighbour(3, 'green', 'pout') }),
  crown: draw('👑', 72),
  ...numbered('month', DAYS.map(lastDays)),
  shades: draw('🕶️', 88),
  /** "Then we're off too!" */
  weToo: bubble('那我们也下班！', 'middle'),
  /** "Who hasn't?" */
  chorus: bubble('谁还没有呀！', 'middle'),
  /** "But I knock off on the 28th!" */
  retort: bubble('可我28号就下班！', 'left'),
};
