import {
  animal,
  bubble,
  desk,
  draw,
  type Face,
  group,
  melt,
  musicNotes,
  type PersonOptions,
  person,
  placeCard,
  sign,
  states,
} from '#draw';

const boy = (options: PersonOptions) => person('boy', 260, options);
/** The dog with its microphone. */
const dog = (face: Face) =>
  group(animal('dog', 190, { pose: 'sit', face }).flip().ink(), draw('🎤', 80).at(62, -30).ink());

export const pictures = {
  garden: placeCard('garden', { ground: 0.5 }),
  ...states({
    teacher: person('auntie', 340, { face: 'talk', pose: 'point' }),
    teacherClapping: person('auntie', 340, { face: 'happy', pose: 'clasp', look: 'right' }),
    teacherChosen: person('auntie', 340, { face: 'shock', pose: 'cheeks' }),
  }),
  ...states({
    boy_sit: boy({ face: 'worry', pose: 'desk' }),
    boy_stand: boy({ face: 'scared', pose: 'coverMouth' }),
    boyRelieved: boy({ face: 'happy', pose: 'desk' }),
  }),
  /** "I can't sing!" */
  excuse: bubble('我、我不会唱！', 'right'),
  /** "I'm the judge!" */
  judge: bubble('我是评委！', 'middle'),
  table: desk(220, 110),
  ...states({
    dog_1: dog('smile'),
    dogHumming: group(dog('whistle'), musicNotes(80, { count: 2 }).at(96, 92)),
    dog_2: group(dog('happy'), musicNotes(80, { count: 3 }).at(82, 150)),
  }),
  /** A pupil who seems to volunteer. */
  ...states({
    monkey: person('monkey', 190, { pose: 'wave', face: 'happy' }),
    monkeyItching: person('monkey', 190, { pose: 'scratch', face: 'puzzled' }),
  }),
  /** "I was only scratching!" */
  itch: bubble('我只是挠痒痒！', 'middle'),
  /** The teacher's choice: "your turn". */
  target: melt(draw('👇️', 110), sign('下一个').fit({ width: 130 }).at(0, 76)),
};
