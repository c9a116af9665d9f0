import {
  animal,
  blackboard,
  bubble,
  draw,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  states,
  stroke,
  table,
  word,
} from '#draw';

/** The Earth on its axis, upright. */
const earth = (size: number) => group(rect(size / 22, size * 1.24, 'gold', 6).ink(), draw('🌏', size));
const teacher = (options: PersonOptions) => person('grandpa', 370, { clothes: 'coat', ...options });

export const pictures = {
  classroom: placeCard(
    'room',
    { colouring: 'mint', ground: 0.26 },
    blackboard(440, 250).at(0, 245),
    stroke('M-90 -345V-150', 4, 'white', { dash: [8, 10] }).plain(),
    earth(140).turn(23.5).at(-90, 245),
    word('23.5度', 52, { colour: 'white' }).at(100, 250),
    table(290, 130).at(85, -325),
  ),
  /** The globe's foot, bolted to the table. */
  foot: melt(
    rect(170, 28, 'wood', 10),
    oval(44, 40, 'gold').at(0, 20),
    ...[-62, 62].map((x) => oval(14, 14, 'silver').at(x, 0)),
  ),
  terrestrial_globe: earth(220),
  ...states({
    teacher: teacher({ face: 'puzzled', pose: 'think', tilt: 20 }),
    teacherStern: teacher({ face: 'angry', pose: 'hips' }),
    teacherStartled: teacher({ face: 'shock', pose: 'hips', tilt: 23.5 }),
    teacherPleased: teacher({ face: 'happy', pose: 'carry', tilt: 23.5 }),
  }),
  /** The teacher's pointer, which hangs from the board by a ring. */
  pointer: group(rect(12, 200, 'amber', 5), rect(16, 46, 'coal', 6).at(0, -78), ring(26, 26, 5, 'silver').at(0, 108)),
  /** "A stick has to be held by hand, too!" */
  byHandToo: bubble('棍子也得用手拿！', 'left'),
  /** "Now it's straight!" */
  upright: bubble('嗯，这下摆正了！', 'middle'),
  /** "The South Pole! Home at last!" */
  southPole: bubble('南极！到家啦！', 'topRight'),
  /** "The other way, the other way!" */
  wrongWay: bubble('反了，反了！', 'left'),
  // "Hands off!"
  warning: bubble('不许用手碰！', 'left'),
  ...states({
    penguin: animal('penguin', 76, { face: 'sleep' }),
    penguinDizzy: animal('penguin', 76, { face: 'dizzy' }),
    penguinHome: animal('penguin', 116, { face: 'happy', pose: 'fly' }).at(0, 20),
    penguinSliding: animal('penguin', 76, { face: 'shock', pose: 'fly' }),
  }),
};
