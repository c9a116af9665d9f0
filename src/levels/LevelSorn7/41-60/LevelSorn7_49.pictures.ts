import {
  animal,
  bubble,
  draw,
  type Face,
  group,
  lastWord,
  oval,
  placeCard,
  rect,
  ring,
  scales,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

/** A soap bubble that hovers over its scales. */
const soapBubble = (face: Face, reading = '0斤') =>
  group(
    scales(190, reading).at(0, -150),
    withFace(
      group(
        oval(190, 190, 'ice').ink(),
        ring(164, 164, 9, 'pink').plain().fade(0.6),
        ring(146, 146, 9, 'cyan').plain().fade(0.6),
        stroke('M-62 -30Q-48 -66 -12 -72', 13, 'white').plain(),
      ),
      face,
      { width: 100 },
    ),
  );
/** The word is "bubble" twice over: two of them, one on the other, each with its character. */
const twins = group(
  soapBubble('happy', '×2'),
  word('泡', 50, { colour: 'red', rim: 'white' }).at(0, 52),
  group(
    oval(170, 170, 'ice').ink(),
    ring(146, 146, 9, 'pink').plain().fade(0.6),
    stroke('M-56 -26Q-42 -60 -10 -64', 12, 'white').plain(),
    withFace(oval(10, 10, 'ice').plain(), 'happy', { width: 92 }).at(0, -12),
    word('泡', 50, { colour: 'red', rim: 'white' }).at(0, 46),
  ).at(0, 172),
);
const rock = draw('🪨', 240).tint('silver');
const stone = (face: Face) => group(scales(190, '千斤').at(0, -150), withFace(rock, face, { width: 100, at: [0, 10] }));
/** The scales' plate has shot up on its spring, and the stone with it. */
const stoneThrown = group(
  scales(190, '×1').at(0, -126),
  stroke('M-36 84L36 70L-36 56L36 42L-36 28L36 14L0 4', 9, 'stone').ink(),
  rect(190, 16, 'white', 8).ink().at(0, -8),
  withFace(rock, 'shock', { width: 100, at: [0, 10] })
    .turn(-10)
    .at(0, 108),
);

export const pictures = {
  /** The question without its last word. */
  title1: word('谁更重？石头还是', 40),
  /** The last word, white so that the level can tint it. Its character is there twice. */
  title2: lastWord(96, 76, '泡泡', 40),
  hills: placeCard('hills', { ground: 0.44 }),
  ...states({ girl: soapBubble('smile'), bubbleLaughing: twins, bubbleHinting: soapBubble('sly') }),
  ...states({
    stone1: stone('smug'),
    stoneDizzy: stone('dizzy'),
    stoneAmazed: stoneThrown,
    stone2: group(scales(190, '千斤').at(0, -150), rock.crop(300, 96, 0, -62), draw('💥', 110).at(0, 20)),
  }),
  monkey: animal('monkey', 190, { face: 'happy', pose: 'sit' }),
  /** "A thousand pounds!", and "but only once over…" */
  ...states({ textStone: bubble('我一千斤！', 'middle'), textOnce: bubble('我是重，\n可只重一遍……', 'middle') }),
  /** "Lighter than air", and "I'm not heavy, but my name…" */
  ...states({ textGirl: bubble('我比空气还轻～', 'middle'), textName: bubble('我不重，\n我的名字嘛……', 'middle') }),
  /** "重" also means "twice over". */
  pun: word('泡＋泡＝重复！', 56, { colour: 'red', rim: 'white' }),
};
