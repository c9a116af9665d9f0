import {
  bubble,
  bust,
  card,
  draw,
  fill,
  frame,
  group,
  person,
  phone,
  place,
  poster,
  rect,
  row,
  states,
  table,
  withFace,
} from '#draw';

const boy = { clothes: 'coat', colour: 'navy', second: 'coal' } as const;

export const pictures = {
  customIcon: row([bust('lady', 96), bust('man', 96, boy)], 24),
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
  kissTired: withFace(draw('❤️', 110), 'hot'),
  kissHappy: withFace(draw('❤️', 110), 'happy'),
  ...states({
    girl1: person('lady', 360, { face: 'bored', hold: phone(60, { content: draw('💬', 24) }) }),
    girlPuzzled: person('lady', 360, { face: 'puzzled', hold: phone(60, { content: draw('💬', 24) }) }),
    girl2: person('lady', 360, { face: 'love', hold: phone(60, { content: draw('❤️', 24) }) }),
  }),
  ...states({
    boy: person('man', 380, { ...boy, face: 'sad' }),
    boyFreezing: person('man', 380, { ...boy, face: 'freeze', pose: 'fold' }),
    boyCalling: person('man', 380, { ...boy, face: 'happy', reach: { right: [66, 34] } }),
  }),
  /** A table with a cloth, behind which he stands. */
  table: group(
    table(230, 130),
    fill(
      'M-112 -58H112L117 50Q98 62 78 50Q59 62 39 50Q20 62 0 50Q-20 62 -39 50Q-59 62 -78 50Q-98 62 -117 50Z',
      'rose',
      4,
    ).ink(),
  ),
  phone: phone(84, { content: draw('📞', 30) }),
  /** A board with travel posters. */
  posters: frame(
    190,
    156,
    rect(184, 150, 'wood', 8).ink(),
    poster(100, 120, { content: draw('🏖️', 70) })
      .scale(0.9)
      .turn(-6)
      .at(-42, 0),
    poster(100, 120, { content: draw('✈️', 70), colour: 'ice' })
      .scale(0.9)
      .turn(5)
      .at(42, 0),
  ),
  /** "A thousand miles? I can't fly that far!" */
  tooFar: bubble('一千里？飞不动了！', 'middle'),
  /** "Two phones? Whom shall I ring?" */
  twoPhones: bubble('我有两部，打给谁呀？', 'middle'),
  /** "I can see it, but I can't hear it!" */
  unheard: bubble('看见了，可听不见呀！', 'middle'),
  /** "But I'm at the beach already!" */
  alreadyThere: bubble('我就在海边呀！', 'middle'),
  /** "Oh, the phone!" */
  oh: bubble('咦，手机！', 'left'),
  /** It rings, and he doesn't take it: "My hands are frozen stiff!" */
  frozenHands: bubble('手冻僵了！', 'left'),
  /** "Was the phone under the posters again?" */
  teasing: bubble('手机又压在海报下了？', 'middle'),
  /** "I miss you!" */
  bubble: bubble('我想你啦！', 'left'),
};
