import { blackboard, bubble, person, placeCard, states, word } from '#draw';

export const pictures = {
  classroom: placeCard('room', { colouring: 'mint', ground: 0.4 }),
  board: blackboard(430, 230),
  sum: word('13+14=？', 84, { colour: 'white' }),
  solved: word('13+14=27', 84, { colour: 'lemon' }),
  ...states({
    teacher: person('teacher', 360, { pose: 'point', face: 'smile' }),
    teacherFrowning: person('teacher', 360, { pose: 'hips', face: 'pout' }),
    teacherBlushing: person('teacher', 360, { pose: 'cheeks', face: 'shy' }),
    teacherClapping: person('teacher', 360, { pose: 'cheer', face: 'happy' }),
    teacherSearching: person('teacher', 360, { pose: 'scratch', face: 'puzzled' }),
  }),
  /** "Count again!" */
  again: bubble('再算算？', 'left'),
  /** "A whole lifetime? This is maths!" */
  lifetime: bubble('一生一世？\n这是数学课！', 'left'),
  /** "The answer isn't written on my face!" */
  notInMyFace: bubble('答案没写在\n我脸上！', 'left'),
  /** "Oh, where's the number of the question?" */
  gone: bubble('咦，题号呢？', 'left'),
  /** "Just point it out to me!" */
  point: bubble('指给我看就行！', 'left'),
};
