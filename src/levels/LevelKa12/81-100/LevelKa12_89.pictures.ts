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

export const pictures = {
  garden: placeCard('garden', { ground: 0.5 }),
  teacher: person('auntie', 340, { face: 'talk', pose: 'point' }),
  ...states({
    boy_sit: boy({ face: 'worry', pose: 'desk' }),
    boy_stand: boy({ face: 'scared', pose: 'coverMouth' }),
  }),
  /** "I can't sing!" */
  excuse: bubble('我、我不会唱！', 'right'),
  table: desk(220, 110),
  ...states({
    /** The dog can't wait for its turn. */
    dog_1: group(
      animal('dog', 190, { pose: 'sit', face: 'wow' }).flip().ink(),
      bubble('汪！选我！', 'left').ink().at(60, 135),
    ),
    dog_2: group(
      person('dog', 280, { pose: 'cheer', face: 'happy' }).at(0, 30).ink(),
      musicNotes(130, { count: 4 }).at(20, 215),
    ).at(11, 12),
  }),
  /** The teacher's choice: "your turn". */
  target: melt(draw('👇️', 110), sign('下一个').fit({ width: 130 }).at(0, 76)),
};
