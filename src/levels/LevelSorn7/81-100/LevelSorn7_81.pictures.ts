import {
  type Art,
  badge,
  bubble,
  button,
  card,
  type Face,
  group,
  type Pose,
  panel,
  person,
  phone,
  place,
  rect,
  states,
  word,
} from '#draw';

const woman = (face: Face, pose: Pose = 'think') => person('lady', 300, { face, pose });
const friend = (face: Face) => person('teacher', 300, { face, pose: 'point' }).flip();
const line = (text: string, y: number, size = 26) => word(text, size).plain().at(0, y);
const message = (...lines: Art[]) =>
  phone(500, { content: group(rect(214, 300, 'wallPink', 16).plain().at(0, 14), line('男友', 130, 24), ...lines) });

export const pictures = {
  cafe: card(place('livingRoom', 510, 590, { ground: 0.3, colouring: 'pink' })),
  ...states({
    girl: woman('shy'),
    womanHappy: woman('love', 'cheer').at(40, 0),
    womanStunned: woman('shock', 'stand'),
  }),
  /** A friend who thinks that it can be worked out. */
  ...states({ people: friend('smug'), friendDizzy: friend('dizzy'), friendSmitten: friend('love') }),
  /** "See a film with me on Saturday? If yes, reply: the last four digits of pi." */
  phone: message(
    line('周六一起', 92, 30),
    line('看电影好吗？', 54, 30),
    line('答应就回复：', -2, 32),
    line('“圆周率', -50, 38),
    line('最后四位”', -96, 38),
  ),
  /** "Great! Film: Pi. Length: 3.14159… hours." */
  phoneDelighted: message(
    line('太好了！片名：', 86, 30),
    line('《圆周率》', 40, 40),
    line('片长：', -14, 30),
    line('3.14159', -56, 44),
    line('……小时', -100, 34),
  ),
  /** "Take me along!" */
  meToo: bubble('带上我！', 'right'),
  /** A pop-up that covers the end of the message. */
  windowSpr: group(
    panel(250, 130, 'white', 16),
    badge(34, '!').at(-88, 28),
    word('电量不足', 28).plain().at(16, 28),
    word('请把我拖开', 24, { colour: 'stone' }).plain().at(0, -24),
  ),
  bt: button(110, 72, 'green', '确定'),
  digits: bubble('3.14159…\n算不到头！', 'right'),
  /** "Word for word!" */
  exactly: bubble('要一字不差！', 'left'),
};
