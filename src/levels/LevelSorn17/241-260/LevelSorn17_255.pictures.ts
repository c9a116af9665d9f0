import {
  animal,
  bubble,
  draw,
  type Face,
  frame,
  group,
  phone,
  placeCard,
  rect,
  states,
  withFace,
  word,
  zzz,
} from '#draw';

const SIZE = 40;

const sleepyPhone = (face: Face, screen: 'lilac' | 'lemon') =>
  phone(560, { screen, content: withFace(rect(260, 450, screen), face, { width: 180, at: [0, 30] }).plain() });

export const pictures = {
  bedroom: placeCard('bedroom', { colouring: 'blue' }),
  // The question, with a gap for the word that is to be held.
  text1: frame(500, 60, word('长按', SIZE).at(-173, 0), word('两秒，叫醒手机', SIZE).at(63, 0)),
  text2: frame(100, 80, word('屏幕', SIZE, { colour: 'white' })),
  ...states({
    phone: sleepyPhone('sleep', 'lilac'),
    phoneTickled: sleepyPhone('shy', 'lilac'),
    phoneYawning: sleepyPhone('yawn', 'lilac'),
    phoneAwake: group(sleepyPhone('shock', 'lemon'), draw('⏰', 120).at(0, -140)),
  }),
  snores: zzz(110),
  ...states({
    cat: animal('cat', 150, { pose: 'sit', face: 'bored' }),
    catStartled: animal('cat', 150, { face: 'shock' }),
  }),
  /** "Five more minutes…" */
  fiveMore: bubble('再睡五分钟……', 'left'),
  /** "Help, I've overslept!" */
  late: bubble('糟了，忘记响铃了！', 'left'),
};
