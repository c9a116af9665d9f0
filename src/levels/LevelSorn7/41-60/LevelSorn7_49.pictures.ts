import {
  animal,
  bubble,
  draw,
  type Face,
  frame,
  group,
  person,
  placeCard,
  scales,
  states,
  withFace,
  word,
} from '#draw';

const sister = (face: Face) => group(scales(190).at(0, -190), person('woman', 360, { face, hold: '🧳' }));
const rock = draw('🪨', 240).tint('silver');
const stone = (face: Face) => group(scales(190).at(0, -126), withFace(rock, face, { width: 100, at: [0, 10] }));

export const pictures = {
  /** The question without its last word. */
  title1: word('谁更重？石头还是', 40),
  /** The last word, white so that the level can tint it. Its character is there twice. */
  title2: frame(96, 76, word('姐姐', 40, { colour: 'white' })),
  hills: placeCard('hills', { ground: 0.44 }),
  ...states({ girl: sister('smile'), sisterLaughing: sister('happy') }),
  ...states({
    stone1: stone('smug'),
    stoneDizzy: stone('dizzy'),
    stone2: group(scales(190).at(0, -126), rock.crop(300, 96, 0, -62), draw('💥', 110).at(0, 20)),
  }),
  monkey: animal('monkey', 190, { face: 'happy', pose: 'sit' }),
  textStone: bubble('我一千斤！', 'middle'),
  textGirl: bubble('我还拎着箱子呢', 'middle'),
  /** "重" also means "twice over". */
  pun: word('姐＋姐＝重！', 56, { colour: 'red', rim: 'white' }),
};
