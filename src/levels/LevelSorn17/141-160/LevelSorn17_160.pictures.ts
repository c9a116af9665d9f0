import { bubble, calendar, card, draw, type Face, type Pose, person, pillow, place, states, zzz } from '#draw';

const bear = (face: Face, pose: Pose) => person('bear', 330, { face, pose, hat: 'pointed' });

export const pictures = {
  cave: card(place('cave', 510, 620, 0.3)),
  icon: calendar(190, 221, { title: '日历' }),
  cobweb: draw('🕸️', 90).shape('stone').plain(),
  pillow: pillow(170),
  ...states({ bear: bear('yawn', 'sit'), bearPuzzled: bear('puzzled', 'sit'), bearAsleep: bear('sleep', 'sit') }),
  snore: zzz(70),
  /** "How long have I slept?" */
  howLong: bubble('我睡了多久？', 'middle'),
  /** "That's when I fell asleep!" */
  oldPage: bubble('那是我睡前\n的日历！', 'middle'),
  /** "Does your own calendar say so?" */
  doubt: bubble('你那边的日历\n也这么写？', 'middle'),
  /** "But my spring alarm hasn't rung!" */
  alarm: bubble('春天的闹钟\n还没响呢！', 'middle'),
  /** "Still early. Five more minutes." */
  stillEarly: bubble('还早，再睡会儿', 'middle'),
};
