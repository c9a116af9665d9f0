import {
  animal,
  bubble,
  desk,
  draw,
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
const smugBoy = boy({ face: 'smug', pose: 'desk' });

export const pictures = {
  garden: placeCard('garden', { ground: 0.5 }),
  ...states({
    teacher: person('auntie', 340, { face: 'talk', pose: 'point' }),
    teacherClapping: person('auntie', 340, { face: 'happy', pose: 'clasp', look: 'right' }),
    teacherDeafened: person('auntie', 340, { face: 'dizzy', pose: 'coverEars' }),
  }),
  ...states({
    boy_sit: boy({ face: 'worry', pose: 'desk' }),
    boy_stand: boy({ face: 'scared', pose: 'coverMouth' }),
    boyRelieved: boy({ face: 'happy', pose: 'desk' }),
    /** He knows how the dog sings. */
    boyPrepared: group(smugBoy.ink(), draw('🎧️', 150).at(...smugBoy.spot('eyes'))),
  }),
  /** "I can't sing!" */
  excuse: bubble('我、我不会唱！', 'right'),
  /** "I'm the judge!" */
  judge: bubble('我是评委！', 'middle'),
  table: desk(220, 110),
  ...states({
    dog_1: animal('dog', 190, { pose: 'sit', face: 'smile' }).flip(),
    dogHumming: group(
      animal('dog', 190, { pose: 'sit', face: 'whistle' }).flip().ink(),
      musicNotes(80, { count: 2 }).at(96, 92),
    ),
    dog_2: group(
      person('dog', 280, { pose: 'lift', face: 'happy' }).at(0, 50).ink(),
      musicNotes(110, { count: 3 }).at(112, 236),
    ).at(11, 12),
  }),
  /** A pupil who seems to volunteer. */
  ...states({
    monkey: person('monkey', 190, { pose: 'wave', face: 'happy' }),
    monkeyDeafened: person('monkey', 190, { pose: 'coverEars', face: 'strain' }),
    monkeyItching: person('monkey', 190, { pose: 'scratch', face: 'puzzled' }),
  }),
  /** "I was only scratching!" */
  itch: bubble('我只是挠痒痒！', 'middle'),
  /** The teacher's choice: "your turn". */
  target: melt(draw('👇️', 110), sign('下一个').fit({ width: 130 }).at(0, 76)),
};
