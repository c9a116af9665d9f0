import {
  animal,
  bubble,
  draw,
  egg,
  fill,
  group,
  type PersonOptions,
  panel,
  person,
  placeCard,
  rect,
  row,
  states,
  steps,
  watermelon,
  word,
} from '#draw';

/** A pocket knife that is far too small for a melon. */
const smallKnife = group(fill('M0 -6H26Q24 6 0 6Z', 'silver'), rect(40, 17, 'crimson', 8).at(-18, 0));
const farmer = (options: PersonOptions) => person('farmer', 420, { pose: 'shrug', ...options });

export const pictures = {
  village: placeCard('village', { ground: 0.5 }),
  ...states({
    role: farmer({ face: 'worry' }),
    farmerPuzzled: farmer({ face: 'puzzled' }),
    farmerStunned: farmer({ face: 'shock', pose: 'cheer' }),
    farmerHappy: farmer({ face: 'yum', pose: 'cheer', hold: '🍉' }),
  }),
  stall: group(
    ...steps(-210, 240, 70).map((x, i) => rect(70, 130, i % 2 ? 'white' : 'red').at(x, -14)),
    rect(504, 26, 'wood', 8).at(0, 62),
  ).scale(0.95),
  pocketKnife: smallKnife.scale(1.4).pad(0, 26),
  /** "That one is far too small!" */
  tooSmall: bubble('这刀太小啦！', 'left'),
  /** "I sell melons, not juice!" */
  juice: bubble('我卖瓜，不卖汁！', 'left'),
  /** "I can't write! Are there any ready-made words?" */
  cannotWrite: bubble('我不会写字！\n有现成的吗？', 'left'),
  ...states({ melon: watermelon(250, 200), melonCut: row([draw('🍉', 122), draw('🍉', 122).flip()]).at(0, -38) }),
  /** It has lived in the melon. */
  lodger: animal('worm', 130, { face: 'furious' }),
  /** "Who has cut up my house?" */
  protest: bubble('谁切了我家？', 'middle'),
  /** "I'll cut it with …" */
  answerLine: group(
    panel(420, 100, 'paper'),
    word('我用', 40).plain().at(-145, 0),
    word('切！', 40).plain().at(145, 0),
  ),
  box: panel(160, 76, 'white', 14),
  egg: egg(105),
  stone: draw('🪨', 105),
  tool_1: draw('🥄', 105),
  tool_2: draw('🔨', 105),
};
