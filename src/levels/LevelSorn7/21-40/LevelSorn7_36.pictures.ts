import {
  animal,
  bubble,
  cardShade,
  draw,
  frame,
  group,
  hearts,
  moon,
  person,
  place,
  placeCard,
  states,
  sun,
  word,
} from '#draw';

const FAIRY = 420;
const mooncake = draw('🥮', 100);

export const pictures = {
  /** The question without its last character. */
  title1: word('日月在哪见面？请指', 40),
  /** The last character, white so that the level can tint it, in a box large enough for a thumb. */
  title2: frame(76, 76, word('明', 40, { colour: 'white' }).at(-18, 0)),
  /** Day on the left, night on the right. */
  sky: placeCard('sky', 0.36, place('sky', 510, 820, { ground: 0.36, colouring: 'night' }).crop(255, 820, 127.5)),
  ...states({ sun: sun(160, 'sad'), sunAsleep: sun(160, 'sleep'), sunHappy: sun(160, 'love') }),
  ...states({ moon: moon(130, 'sad'), moonAsleep: moon(130, 'sleep'), moonHappy: moon(130, 'shy') }),
  eclipse: cardShade('night', 0.7),
  /** "Sun and moon make …?" */
  sumAsked: word('日+月=？', 56, { colour: 'yellow', rim: 'ink' }),
  sum: word('日+月=明', 56, { colour: 'red', rim: 'white' }),
  /** The fairy, who stands where day meets night: "Here you'll meet only me!" */
  onlyMe: bubble('这里只能见到我！', 'middle'),
  /** The moon fairy: before, during and after three mooncakes, and startled by the hot pot or the dark. */
  ...states({
    girl1: person('fairy', FAIRY),
    fairyChewing: person('fairy', FAIRY, { face: 'chew' }),
    girl2: group(person('fairy', FAIRY, { face: 'yum' }), hearts(70).at(105, 130)),
    fairyStartled: person('fairy', FAIRY, { face: 'shock' }),
  }),
  ...states({
    rabbit: animal('rabbit', 170, { pose: 'sit' }),
    rabbitHappy: animal('rabbit', 170, { pose: 'sit', face: 'happy' }),
  }),
  stove: draw('🫕', 140),
  cake1: mooncake,
  cake2: mooncake,
  cake3: mooncake,
};
