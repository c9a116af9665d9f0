import {
  blackboard,
  bubble,
  bust,
  desk,
  draw,
  type Face,
  frame,
  group,
  markerRing,
  musicNotes,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  word,
  zzz,
} from '#draw';

/** As far as the desk hides him. */
const teacher = (options: PersonOptions) =>
  frame(430, 490, person('man', 690, { extra: ['glasses'], ...options }).at(0, -105)).endsAt('bottom');

/** The front row. */
const pupils = (face: Face) =>
  group(...(['girl', 'boy', 'kid'] as const).map((who, i) => bust(who, 78, { face }).at(150 * i - 150, 0)));

export const pictures = {
  room: placeCard('room', { colouring: 'lilac' }, blackboard(470, 400).at(0, 150)),
  ...states({
    teacher: teacher({ face: 'talk', reach: { left: [-180, 80], right: [185, 125] } }),
    teacherMuffled: teacher({ face: 'strain', reach: { left: [-180, 80], right: [185, 125] } }),
    teacherLaughing: group(
      teacher({ face: 'happy', reach: { left: [-108, 95], right: [108, 95] } }),
      markerRing(130, 96).at(0, 16),
    ),
  }),
  ...states({
    pupils: pupils('smile'),
    pupilsCheering: pupils('happy'),
    pupilsAsleep: group(pupils('sleep'), ...[-86, 64, 206].map((x) => zzz(54).at(x, 56))),
  }),
  desk: desk(480, 200, { colour: 'wood' }),
  duster: group(rect(150, 40, 'wood', 8).at(0, 24), rect(150, 34, 'stone', 6).at(0, -12)),
  chalk: group(rect(120, 30, 'white', 8), rect(16, 30, 'silver', 8).at(-52, 0)).turn(-12),
  book: draw('📖', 150),
  // What he answers when something is taken away.
  /** "I can teach with a dirty board too!" */
  noDuster: bubble('黑板不擦，我照样讲！', 'middle'),
  /** "I can teach without writing too!" */
  noChalk: bubble('没有粉笔，我照样讲！', 'middle'),
  /** "I know the book by heart!" */
  noBook: bubble('没有书，我照样讲！', 'middle'),
  /** "They're asleep? I can teach all the same!" */
  noPupils: bubble('都睡着了，我照样讲！', 'middle'),
  /** "I can do without moving that too!" */
  elsewhere: bubble('这儿不动，我照样讲！', 'middle'),
  muffled: bubble('唔！唔唔唔！', 'middle'),
  /** "Right! Mmm!" */
  solved: group(word('嘴', 90, { colour: 'red', rim: 'white' }), musicNotes(76).at(98, 6)),
  /** "The bell? Just two more minutes!" */
  more: bubble('下课了？我再讲两分钟！', 'middle', 'lemon'),
};
