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
  stroke,
  sweat,
  word,
} from '#draw';

/** The actor, who brings a pineapple as every polite guest does. */
const actor = (face: Face, pose: Pose) =>
  person('man', 370, { face, pose, clothes: 'suit', colour: 'navy', hold: '🍍' });
const director = (face: Face, pose: Pose) =>
  person('grandma', 350, { face, pose, hat: 'cap', second: 'crimson', hold: '📣' });
const screen = (text: string, symbol: '🛜' | '🔒' | '📴') =>
  phone(190, { content: group(draw(symbol, 46).at(0, 26), word(text, 20).plain().at(0, -26)) });

export const pictures = {
  bg: card(place('livingRoom', 2556, 820, { ground: 0.36, colouring: 'mint' })),
  /** The film camera on its stand. */
  camera: group(stroke('M-46 120L0 20L46 120M0 20V112', 12, 'stone'), draw('🎥', 130).ink()),
  ...states({ boy: actor('worry', 'give'), actorCurious: actor('talk', 'give') }),
  ...states({ girl: director('puzzled', 'give'), directorHappy: director('happy', 'wave') }),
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
  /** "Cut! You know your way about too well!" and "Passed! Just like the first time!" */
  ...states({
    bubbleGirl: bubble('停！你太熟门\n熟路了！', 'middle'),
    passed: bubble('过！就像\n第一次来！', 'middle'),
  }),
  bubbleBoy: bubble('Wi-Fi 密码\n是多少呀？', 'middle'),
  sweat: sweat(42),
  /** "Don't forget: you don't know where the toilet is." */
  card: group(panel(170, 110, 'lemon', 14), word('小抄：装作\n不认识路', 28)),
};
