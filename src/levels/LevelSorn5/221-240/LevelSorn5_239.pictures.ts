import {
  bucket,
  crack,
  draw,
  frame,
  group,
  hammer,
  house,
  lastWord,
  placeCard,
  signpost,
  sparkles,
  splash,
  states,
  word,
} from '#draw';

const home = house(400, { walls: 'tan', roof: 'stone' }).ink();

export const pictures = {
  hills: placeCard('hills', { ground: 0.5 }),
  ...states({
    home: group(home, crack(90).at(-90, -40)),
    homeDented: group(home, crack(90).at(-90, -40), crack(150).at(60, -10), crack(110).at(-20, -100)),
    homeSmeared: group(home, crack(90).at(-90, -40), splash(170, 'purple').at(40, 0)),
    homeNew: group(house(400), sparkles(120).at(-170, 150), sparkles(100).at(180, 80)),
  }),
  board: signpost(230, 170, word('', 40)),
  tips: frame(210, 90, word('旧家', 44)),
  title1: word('怎样让旧家快速变成', 40),
  title2: lastWord(96, 76, '新家', 44, 'bark'),
  hammer: hammer(130),
  paint: group(bucket(110, { colour: 'purple' }), draw('🖌️', 80).at(20, 60)),
};
