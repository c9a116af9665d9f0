import {
  animal,
  bubble,
  desk,
  draw,
  group,
  musicNotes,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stroke,
} from '#draw';

const teacher = (options: PersonOptions) => person('grandpa', 400, { extra: ['tie'], ...options });
/** A fishing rod, held by its lower end, with a fish on the line. */
const rod = group(
  stroke('M62 -176Q82 -130 78 -78', 4, 'coal').plain(),
  animal('fish', 62, { face: 'smile' }).turn(90).ink().at(78, 50),
  stroke('M-12 30Q24 -90 62 -176', 9, 'wood').ink(),
  stroke('M-12 30L2 -10', 16, 'bark').ink(),
).withSpots({ grip: [0, -8] });
const drone = (text: string) => bubble(text, 'middle');

export const pictures = {
  library: placeCard('library'),
  ...states({
    teacher: teacher({ face: 'talk', pose: 'point' }),
    teacherStern: teacher({ face: 'angry', pose: 'hips' }),
    teacherCaught: teacher({ face: 'shock', pose: 'cheer', hat: 'straw', hold: rod }),
    teacherHappy: teacher({ face: 'happy', pose: 'cheer', hat: 'straw', hold: rod }),
  }),
  /** Its closed front hides his legs. */
  table: desk(480, 180),
  /** A hand bell, with a handle to shake it by. */
  bell: group(rect(26, 92, 'wood', 12).at(0, 74), draw('🔔', 130).at(0, -10)),
  book1: draw('📕', 92),
  book2: draw('📗', 92),
  book3: draw('📘', 92),
  book4: draw('📙', 92),
  /** "Class is over! Off to go fishing!" */
  bubble: bubble('下课！钓鱼去啰！', 'middle', 'lemon'),
  /** "… to be continued, chapter 108 …" */
  lecture: drone('下面讲第一百零八章……'),
  /** "Good idea, we'll read this one too!" */
  more: drone('好，这本也讲一讲！'),
  /** "Was that a mosquito?" */
  faint: drone('叮？是蚊子吗？'),
  /** "Louder, I can't hear you!" */
  louder: drone('大声点，听不见！'),
  notes: musicNotes(110),
  /** A model pupil. */
  pupil: person('kid', 240, { face: 'happy', reach: { right: [50, 130] } }),
  /** "Sir, you forgot the homework!" */
  homework: bubble('还没留作业呢！', 'middle'),
};
