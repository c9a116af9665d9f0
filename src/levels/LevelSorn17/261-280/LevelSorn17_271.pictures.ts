import {
  animal,
  bubble,
  group,
  moon,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  sun,
  word,
  zzz,
} from '#draw';

const bear = (options: PersonOptions) => person('bear', 330, options);

export const pictures = {
  before: word('一根手指能遮住', 44),
  text: word('天', 44).pad(17),
  after: word('吗？', 44),
  day: placeCard('hills'),
  night: placeCard('hills', { colouring: 'night' }),
  ...states({ sun: sun(180, 'smug'), sunLaughing: sun(180, 'happy'), sunWorried: sun(180, 'shock') }),
  moon: moon(150, 'puzzled'),
  ...states({
    bear: bear({ face: 'strain', pose: 'wave' }),
    bearShrugging: bear({ face: 'puzzled', pose: 'shrug' }),
    bearAsleep: group(bear({ face: 'sleep', pose: 'sit' }), zzz(90).at(110, 150)),
  }),
  ...states({
    rooster: animal('rooster', 160, { face: 'smug' }),
    roosterShocked: animal('rooster', 160, { face: 'shock', pose: 'fly', open: true }),
  }),
  /** "You can't cover me!" */
  dodged: bubble('挡不住！', 'middle'),
  /** All that is seen of the sun in the dark. */
  eyes: group(...[-24, 24].map((x) => group(oval(30, 36, 'white'), oval(13, 16, 'ink').at(0, 2)).at(x, 0))).plain(),
  /** "Who turned the light off?" */
  whoWasIt: bubble('谁关的灯？', 'middle'),
  /** "But I've only just crowed!" */
  protest: bubble('我刚打完鸣啊！', 'right'),
};
