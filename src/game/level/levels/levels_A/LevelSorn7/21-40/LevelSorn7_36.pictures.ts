import { card, draw, frame, person, place, word } from '#draw';

export const pictures = {
  /** The question without its last character. */
  title1: word('日月在哪见面？请指', 40),
  /** The last character, white so that the level can tint it, in a box large enough for a thumb. */
  title2: frame(76, 76, word('明', 40, { colour: 'white' }).at(-18, 0)),
  sun: draw('🌞', 130),
  moon: draw('🌝', 120),
  /** The moon fairy, before and after three mooncakes. */
  girl1: person('fairy', 380),
  girl2: person('fairy', 380, { extra: ['belly'], face: 'happy' }),
  rabbit: person('rabbit', 170),
  stove: draw('🫕', 150),
  cake1: draw('🥮', 100),
  cake2: draw('🥮', 100),
  cake3: draw('🥮', 100),
  /** Day on the left, night on the right. */
  sky: card(frame(510, 590, place('hills', 510, 590), place('night', 510, 590).crop(255, 590, 127.5))),
};
