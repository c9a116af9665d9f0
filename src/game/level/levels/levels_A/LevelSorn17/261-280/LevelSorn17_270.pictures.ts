import {
  bust,
  type Colour,
  draw,
  group,
  oval,
  type PersonOptions,
  placeCard,
  rect,
  sparkles,
  states,
  word,
} from '#draw';

const boss = (options: PersonOptions) => bust('boss', 130, options);
const note = (text: string, colour: Colour) => group(rect(120, 62, colour, 4), word(text, 30)).ink();
const dial = group(
  oval(150, 150, 'stone'),
  oval(116, 116, 'smoke'),
  ...[0, 60, 120].map((angle) => rect(136, 16, 'gold', 8).turn(angle).ink()),
  oval(44, 44, 'amber').ink(),
);
const body = group(rect(480, 480, 'stone', 30), rect(230, 76, 'ice', 12).at(0, 180).ink());

export const pictures = {
  office: placeCard('office', { colouring: 'lilac' }),
  dial,
  title1: word('要开保险箱，请输入', 42),
  title2: word('密码', 42).pad(22),
  ...states({
    box: group(
      body,
      rect(456, 350, 'silver', 20).at(0, -52).ink(),
      word('? ? ? ?', 36, { colour: 'grey' }).at(0, 180),
      note('1234?', 'lemon').turn(-10).at(-170, 178),
      note('8888?', 'wallPink').turn(8).at(172, 182),
    ),
    boxOpen: group(
      body,
      rect(456, 350, 'night', 20).at(0, -52).ink(),
      rect(300, 44, 'crimson', 20).at(0, -196).ink(),
      draw('🍭', 210).at(0, -88),
      sparkles(100).at(140, 20),
      sparkles(80).at(-140, -70),
    ),
  }),
  ...states({
    boss: boss({ face: 'worry' }),
    bossFurious: boss({ face: 'furious' }),
    bossInLove: boss({ face: 'love' }),
  }),
};
