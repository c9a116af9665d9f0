import { blackboard, bubble, person, placeCard, states, word } from '#draw';

export const pictures = {
  classroom: placeCard('room', { colouring: 'mint', ground: 0.4 }),
  board: blackboard(430, 230),
  sum: word('13+14=？', 84, { colour: 'white' }),
  solved: word('13+14=27', 84, { colour: 'lemon' }),
  ...states({
    teacher: person('teacher', 360, { pose: 'point', face: 'smile' }),
    teacherFrowning: person('teacher', 360, { pose: 'hips', face: 'pout' }),
    teacherClapping: person('teacher', 360, { pose: 'cheer', face: 'happy' }),
  }),
  /** "Count again!" */
  again: bubble('再算算？', 'left'),
  /** "Just point it out to me!" */
  point: bubble('指给我看就行！', 'left'),
};
