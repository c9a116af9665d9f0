import {
  bubble,
  calendar,
  card,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  type Pose,
  person,
  pillow,
  place,
  rect,
  states,
  withFace,
  zzz,
} from '#draw';

const bear = (face: Face, pose: Pose) => person('bear', 330, { face, pose, hat: 'pointed' });

const nightcapped = group(
  withFace(oval(120, 90, 'white').plain(), 'sleep', { width: 120 }).at(0, -14),
  melt(
    fill('M-62 0Q-40 -60 62 -72Q62 -40 62 0Z', 'blue', 8),
    rect(146, 24, 'white', 12),
    oval(32, 32, 'white').at(66, 74),
  )
    .ink()
    .at(0, 100),
);

export const pictures = {
  cave: card(place('cave', 510, 620, 0.3)),
  icon: calendar(190, 221, { title: '日历' }),
  cobweb: draw('🕸️', 90).shape('stone').plain(),
  /** The alarm clock, asleep under the pillow. */
  alarmClock: group(
    melt(...[-26, 26].map((x) => oval(34, 28, 'yellow').at(x, 36)), oval(86, 82, 'red')).ink(),
    withFace(oval(66, 62, 'white').plain(), 'sleep'),
  ),
  pillow: pillow(170),
  ...states({
    bear: bear('yawn', 'sit'),
    bearPuzzled: bear('puzzled', 'sit'),
    bearAsleep: bear('sleep', 'sit'),
    bearAlarmed: bear('shock', 'sit'),
  }),
  /** The calendar in a nightcap like the bear's. */
  sleepingFace: nightcapped,
  snore: zzz(70),
  /** "How long have I slept?" */
  howLong: bubble('我睡了多久？', 'middle'),
  /** "That's when I fell asleep!" */
  oldPage: bubble('那是我睡前\n的日历！', 'middle'),
  /** "Does your own calendar say so?" */
  doubt: bubble('你那边的日历\n也这么写？', 'middle'),
  /** "But my spring alarm hasn't rung!" */
  alarm: bubble('春天的闹钟\n还没响呢！', 'middle'),
  /** To the calendar: "Wake me when it's time!" */
  stillEarly: bubble('到点再叫我！', 'middle'),
  /** "Hush, the alarm clock is still asleep!" */
  hush: bubble('嘘！闹钟\n还没睡醒！', 'middle'),
  /** "And who wakes me now?" */
  whoWakes: bubble('那谁叫我呀？！', 'middle'),
};
