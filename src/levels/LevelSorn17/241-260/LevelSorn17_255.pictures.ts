import {
  animal,
  bubble,
  draw,
  type Face,
  frame,
  group,
  line,
  nightcap,
  oval,
  phone,
  pillow,
  placeCard,
  quilt,
  rect,
  states,
  withFace,
  word,
  zzz,
} from '#draw';

const SIZE = 40;

const faceOn = (screen: 'lilac' | 'lemon', face: Face) =>
  phone(520, { screen, content: withFace(rect(250, 420, screen), face, { width: 190, at: [0, 50] }).plain() });
const cap = nightcap('blue').front!;
/** The phone in its nightcap, tucked in up to its chin. */
const sleepyPhone = (face: Face) =>
  group(
    pillow(370).at(0, 130),
    faceOn('lilac', face),
    cap.scale(2.6).at(-10, 225),
    quilt(380, 220, 'pink').at(0, -165),
  );
const arm = (side: 1 | -1) =>
  group(
    line(
      [
        [side * 120, 20],
        [side * 165, 40],
        [side * 172, 110],
      ],
      18,
      'coal',
    ),
    oval(40, 40, 'white').at(side * 172, 122),
  ).ink();

const cappedCat = () => {
  const cat = animal('cat', 150, { pose: 'sit', face: 'happy' });
  const [x, y] = cat.spot('head');
  return group(cat, cap.scale(1.1).at(x, y + 32));
};

export const pictures = {
  bedroom: placeCard('bedroom', { colouring: 'blue' }),
  // The question, with a gap for the word that is to be held.
  text1: frame(500, 60, word('长按', SIZE).at(-173, 0), word('两秒，叫醒手机', SIZE).at(63, 0)),
  text2: frame(100, 80, word('屏幕', SIZE, { colour: 'white' })),
  ...states({
    phone: sleepyPhone('sleep'),
    phoneTickled: sleepyPhone('shy'),
    phoneCross: sleepyPhone('sick'),
    phoneYawning: sleepyPhone('yawn'),
    phoneAwake: group(arm(-1), arm(1), faceOn('lemon', 'happy'), draw('⏰', 150).at(0, -110)),
  }),
  snores: zzz(110),
  ...states({
    cat: animal('cat', 150, { pose: 'sit', face: 'bored' }),
    catHissing: animal('cat', 150, { pose: 'sit', face: 'angry' }),
    /** The nightcap has landed on the cat. */
    catPlayful: cappedCat(),
  }),
  /** "Five more minutes…" */
  fiveMore: bubble('再睡五分钟……', 'left'),
  /** "You're squashing my face!" */
  myFace: bubble('你按的是我的脸！', 'left'),
  /** "Hands off, I get cold!" */
  mine: bubble('别抢，我怕冷呢！', 'left'),
  /** "Do read the question again…" */
  readAgain: bubble('再读读题目嘛……', 'left'),
  /** "That makes me snore louder!" */
  volume: bubble('这是音量，呼噜更响了！', 'left'),
  /** "It's Sunday, play with me!" */
  sunday: bubble('星期天，\n陪我玩！', 'middle'),
  /** "Ding-a-ling, I'm awake!" */
  awake: bubble('叮铃铃，我醒啦！', 'left'),
};
