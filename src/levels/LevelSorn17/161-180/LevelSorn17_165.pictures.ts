/*
 * Draws the art for the matchstick level: two lengths of match, the room and board behind them,
 * two people holding cards, and their speech bubbles. Small builders make the matches and the
 * teacher's faces, and the exported record gathers the results under the keys by which the level's
 * scene asks for them.
 */
import {
  type Art,
  bubble,
  card,
  group,
  match,
  melt,
  type PersonOptions,
  person,
  place,
  rect,
  states,
  stroke,
  word,
} from '#draw';

/** A match with a margin for the finger. */
const pickable = (art: Art, length: number) => art.ink().crop(54, length + 6);
/**
 * The stick spans -105 to 95 and the head 77 to 105, so the whole is 210 high and centred, as the
 * length given to pickable expects.
 */
const longMatch = melt(
  rect(12, 200, 'sandDeep', 4).at(0, -5),
  stroke('M-2 -80V98', 3, 'sand'),
  rect(20, 28, 'red', 10).at(0, 91),
);

const primer = melt(rect(84, 64, 'yellow', 6), word('ABC', 32, { colour: 'crimson' }));
const ten = melt(rect(84, 64, 'white', 6), word('10', 44, { colour: 'crimson' }));
/**
 * The options are spread last, so they override the pose and card. One crop for all faces keeps
 * her in place when the level swaps them.
 */
const teacher = (options: PersonOptions) =>
  person('teacher', 390, { pose: 'carry', hold: primer.at(0, 26), ...options })
    .ink()
    .crop(250, 340, 0, 55)
    .endsAt('bottom');

export const pictures = {
  study: card(place('library', 510, 690, { colouring: 'cream' })),
  board: group(rect(508, 350, 'wood', 28), rect(492, 326, 'board', 18)),
  match: pickable(match(108), 108),
  matchLong: pickable(longMatch, 210),
  ...states({
    teacher: teacher({}),
    teacherPuzzled: teacher({ face: 'puzzled' }),
    teacherDelighted: teacher({ face: 'happy' }),
    teacherEmbarrassed: teacher({ face: 'shock' }),
  }),
  colleague: person('uncle', 370, { face: 'furious', pose: 'carry', hold: ten.at(0, 26) })
    .ink()
    .crop(240, 300, 0, 50)
    .endsAt('bottom'),
  /** "This is the maths lesson!" */
  myLesson: bubble('这节是数学课！'),
  hello: bubble('Hello!', 'right'),
  /** "Sorry? I only read English." */
  english: bubble('Sorry?\n我只认英文', 'right'),
  ten: bubble('TEN!\nVery good!', 'right'),
};
