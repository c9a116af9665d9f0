import { bubble, card, draw, frame, person, phone, place, poster, rect, row, states, table, withFace } from '#draw';

const boy = { clothes: 'coat', colour: 'navy', second: 'coal' } as const;

export const pictures = {
  customIcon: row([person('lady', 300), person('man', 300, boy)], 60),
  twoPlaces: card(
    frame(
      510,
      820,
      place('snow', 510, 820, 0.4).crop(255, 820, -127.5),
      place('beach', 510, 820, 0.4).crop(255, 820, 127.5),
      rect(10, 820, 'white').plain(),
    ),
  ),
  kiss: withFace(draw('❤️', 110), 'sad'),
  kissHappy: withFace(draw('❤️', 110), 'happy'),
  ...states({
    girl1: person('lady', 380, { face: 'bored', hold: phone(60, { content: draw('💬', 24) }) }),
    girl2: person('lady', 380, { face: 'love', hold: phone(60, { content: draw('❤️', 24) }) }),
  }),
  ...states({
    boy: person('man', 380, { ...boy, face: 'sad' }),
    boyCalling: person('man', 380, { ...boy, face: 'happy' }),
  }),
  table: table(230, 130),
  phone: phone(84, { content: draw('📞', 30) }),
  /** A board with travel posters. */
  posters: frame(
    190,
    156,
    rect(190, 156, 'wood', 0),
    poster(100, 120, { content: draw('🏖️', 70) })
      .scale(0.9)
      .turn(-6)
      .at(-42, 0),
    poster(100, 120, { content: draw('✈️', 70), colour: 'ice' })
      .scale(0.9)
      .turn(5)
      .at(42, 0),
  ),
  /** "I miss you!" */
  bubble: bubble('我想你啦！', 'left'),
};
