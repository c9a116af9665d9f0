import {
  bubble,
  card,
  draw,
  type Face,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  pillow,
  place,
  rect,
  states,
  word,
  zzz,
} from '#draw';

const bear = (face: Face, pose: PersonOptions['pose'] & string) => person('bear', 330, { face, pose, hat: 'pointed' });

export const pictures = {
  cave: card(place('cave', 510, 620, 0.3)),
  icon: group(
    melt(
      rect(190, 220, 'paper', 12),
      rect(190, 56, 'red', 12).at(0, 82),
      ...[-56, 56].map((x) => oval(16, 30, 'silver').at(x, 108)),
    ).ink(),
    word('日历', 32, { colour: 'white' }).at(0, 80),
  ),
  cobweb: draw('🕸️', 90).shape('stone').plain(),
  pillow: pillow(170),
  ...states({ bear: bear('yawn', 'sit'), bearPuzzled: bear('puzzled', 'sit'), bearAsleep: bear('sleep', 'sit') }),
  snore: zzz(70),
  /** "How long have I slept?" */
  howLong: bubble('我睡了多久？', 'middle'),
  /** "That's when I fell asleep!" */
  oldPage: bubble('那是我睡前的日历！', 'left'),
  /** "Really? No fibbing!" */
  doubt: bubble('真的？别骗我哦', 'middle'),
  /** "Still early. Five more minutes." */
  stillEarly: bubble('还早，再睡会儿', 'middle'),
};
