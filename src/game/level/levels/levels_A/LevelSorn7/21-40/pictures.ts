import { card, draw, frame, person, place, word } from '#draw';

export const pictures = {
  levelSorn7_36: {
    title1: word('日和月何时见面？', 40),
    title2: word('明天说！', 40, { colour: 'white' }),
    sun: draw('🌞', 130),
    moon: draw('🌝', 120),
    girl1: person('fairy', 380),
    girl2: person('fairy', 380, { extra: ['belly'], face: 'happy' }),
    rabbit: person('rabbit', 170),
    stove: draw('🫕', 150),
    cake1: draw('🥮', 100),
    cake2: draw('🥮', 100),
    cake3: draw('🥮', 100),
  },
  LevelSorn7_36: {
    sky: card(frame(510, 590, place('hills', 510, 590), place('night', 510, 590).crop(255, 590, 127.5))),
  },
};
