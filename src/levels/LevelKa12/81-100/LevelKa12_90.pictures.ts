/*
 * Builds the drawings for a classroom seating scene once, at load, and hands them over in one
 * record. The level's scene looks them up by key, so a renamed key must change there too. The
 * variants of one character sit together in a `states` call, and the level swaps them on a single
 * node.
 */
import {
  animal,
  bubble,
  draw,
  type Face,
  group,
  type PersonOptions,
  person,
  placeCard,
  states,
  table,
  type Who,
} from '#draw';

/**
 * The options are spread last, so a caller can override even the face or the desk pose.
 */
const pupil = (who: Who, face: Face, options: PersonOptions = {}) =>
  person(who, 220, { face, pose: 'desk', ...options });

const sittingCat = animal('cat', 105, { pose: 'sit', face: 'smug' });
/**
 * The helmet is placed from the cat's own head spot, 34 units above it, so it follows if the cat's
 * size or pose changes.
 */
const borderGuard = group(sittingCat, draw('🪖', 62).at(sittingCat.spot('head')[0], sittingCat.spot('head')[1] + 34));

/**
 * Each girl2 variant repeats the bun and the purple, or she would turn into girl1 when her picture
 * changes. In `kiss`, the reaches meet in the middle: -62 + 62 = 0 and 62 - 62 = 0, both at height
 * 40.
 */
export const pictures = {
  canteen: placeCard('restaurant', { ground: 0.6, colouring: 'cream' }),
  ...states({
    teacher: person('teacher', 300, { face: 'talk', pose: 'hips' }),
    teacherPaying: person('teacher', 300, {
      face: 'worry',
      pose: 'wide',
      hold: draw('🐟', 70),
      holdLeft: draw('🐟', 70),
    }),
    teacherSpeechless: person('teacher', 300, { face: 'dizzy', pose: 'cheeks' }),
  }),
  ...states({ boy1: pupil('boy', 'bored'), boy1Clings: pupil('boy', 'cry'), boy1Quarrels: pupil('boy', 'shock') }),
  ...states({ boy2: pupil('kid', 'bored'), boy2Clings: pupil('kid', 'cry'), boy2Quarrels: pupil('kid', 'shock') }),
  ...states({ girl1: pupil('girl', 'bored'), girl1Clings: pupil('girl', 'cry'), girl1Quarrels: pupil('girl', 'smug') }),
  ...states({
    girl2: pupil('girl', 'bored', { hair: 'bun', colour: 'purple' }),
    girl2Clings: pupil('girl', 'cry', { hair: 'bun', colour: 'purple' }),
    girl2Quarrels: pupil('girl', 'smug', { hair: 'bun', colour: 'purple' }),
  }),
  table: table(380, 110),
  /** The border between two neighbours at a table. */
  wall: group(draw('📚', 58).at(0, -26), draw('📚', 58).flip().at(0, 26)),
  /** The cat as a border guard. */
  guard: borderGuard,
  /** "Teachers pay double!" */
  toll: bubble('老师过线，两条！', 'right', 'lemon'),
  /** The guard: "No crossing the line!" */
  warning: bubble('谁也不许过线！', 'middle', 'lemon'),
  /** Two friends who slap hands as soon as the teacher is out. */
  kiss: group(
    person('kid', 240, { face: 'happy', reach: { right: [62, 40] } }).at(-62, 0),
    person('girl', 240, { face: 'happy', reach: { left: [-62, 40] } }).at(62, 0),
    draw('✨', 70).at(0, 60),
  ),
};
