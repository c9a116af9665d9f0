import {
  bubble,
  cable,
  card,
  draw,
  type Face,
  group,
  type Pose,
  panel,
  person,
  phone,
  place,
  states,
  sweat,
  word,
} from '#draw';

const wang = (face: Face, pose: Pose = 'back') => person('uncle', 370, { face, pose });
const friend = (face: Face, pose: Pose = 'hips') => person('lady', 360, { face, pose });
const screen = (text: string, symbol: '🛜' | '🔒' | '📴') =>
  phone(190, { content: group(draw(symbol, 46).at(0, 26), word(text, 20).plain().at(0, -26)) });

export const pictures = {
  bg: card(place('livingRoom', 2556, 820, { ground: 0.36, colouring: 'mint' })),
  ...states({ boy: wang('worry'), wangWhistling: wang('whistle', 'shrug') }),
  ...states({ girl: friend('puzzled'), friendHappy: friend('happy', 'give') }),
  ...states({
    phone1_1: screen('已连接', '🛜'),
    phone1_2: screen('请输入\n密码', '🔒'),
    phoneOff: screen('已断开', '📴'),
  }),
  phoneTips: bubble('Wi-Fi 已自动连接！', 'middle', 'lemon'),
  /** "Switched off, and joined again!" */
  rejoined: bubble('老手机，又连上了！', 'middle', 'lemon'),
  /** A new phone, which knows nobody's Wi-Fi yet. */
  phone2: phone(170, { content: group(word('新手机', 24).plain().at(0, -24), draw('🔋', 44).at(0, 24)) }),
  /** The cable of the second phone, which leads into the room. */
  lead: cable([0, 0], [250, 0], { sag: 26 }),
  bubbleGirl: bubble('你来过我家？', 'middle'),
  bubbleBoy: bubble('Wi-Fi 密码\n是多少呀？', 'middle'),
  sweat: sweat(42),
  /** The card for the surprise party that he has prepared in secret. */
  card: group(panel(150, 110, 'pink', 14), draw('🎂', 56).at(0, 16), word('惊喜派对', 26).at(0, -32)),
};
