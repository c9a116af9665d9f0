import {
  bubble,
  card,
  draw,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  place,
  rect,
  states,
  stool,
  stroke,
  word,
} from '#draw';

const LETTERS = ['', 'ABC', 'DEF', 'GHI', 'JKL', 'MNO', 'PQRS', 'TUV', 'WXYZ', '', '', ''];
const key = (digit: string, letters: string) =>
  group(
    rect(136, 88, 'lilac', 20),
    rect(130, 78, 'white', 17).at(0, 3),
    word(digit, 46).at(0, letters ? 15 : 3),
    ...(letters ? [word(letters, 24, { colour: 'navy' }).at(0, -20)] : []),
  );
const jack = (options: PersonOptions) => person('rabbit', 164, { clothes: 'vest', colour: 'red', ...options });
const telephone = group(melt(fill('M-46 28Q-40 -20 -20 -24H20Q40 -20 46 28Z', 'red', 6), oval(34, 34, 'white')));
const receiver = melt(
  stroke('M-38 4Q0 -22 38 4', 13, 'crimson'),
  ...[-38, 38].map((x) => rect(26, 18, 'crimson', 7).at(x, -6)),
);

export const pictures = {
  /** The keys of an old phone, row by row. */
  phoneNum: [...'123456789*0#'].map((digit, i) => key(digit, LETTERS[i]!)),
  /** The telephone's body with its display. */
  phone: card(
    group(
      // Jack at home, at the other end of the line.
      place('room', 510, 260, { ground: 0.4, colouring: 'pink' }).at(0, -280),
      // A note beside the telephone.
      group(rect(176, 84, 'lemon', 4).ink(), draw('☎️', 42).at(-58, 0), word('8888', 44).at(28, 0))
        .turn(-4)
        .at(0, -228),
      rect(510, 582, 'teal').at(0, 119),
      rect(510, 7, 'ink').at(0, -172),
      rect(470, 130, 'night', 20).at(0, 307),
      rect(456, 116, 'lemon', 15).at(0, 307),
    ).plain(),
  ),
  ...states({
    jack: jack({ face: 'bored', pose: 'fold', look: 'right' }),
    jackPuzzled: jack({ face: 'puzzled', pose: 'shrug' }),
    jackWaving: jack({ face: 'happy', pose: 'salute', hold: receiver.scale(0.8).turn(75) }),
    jackShocked: jack({ face: 'shock', pose: 'salute', hold: receiver.scale(0.8).turn(75) }),
  }),
  /** His telephone on its little table, and without its receiver. */
  ...states({
    telephone: group(stool(96).at(0, -52), telephone, receiver.at(0, 34)),
    telephoneAnswered: group(stool(96).at(0, -52), telephone),
  }),
  /** A cat who answers a wrong number, in a room of her own. */
  stranger: group(
    rect(146, 196, 'sky', 16).ink(),
    rect(146, 44, 'wood', 16).plain().at(0, -74),
    person('cat', 158, {
      face: 'puzzled',
      pose: 'salute',
      clothes: 'jumper',
      colour: 'purple',
      hold: receiver.scale(0.8).turn(75),
    })
      .flip()
      .at(8, -8),
  ),
  wrongNumber: bubble('喵？打错啦！', 'left'),
  /** "Meow takeaway! What will it be?" */
  takeaway: bubble('喵喵外卖，\n吃点啥？', 'left'),
  hello: bubble('喂？我是\nJACK！', 'topLeft'),
  /** "Oh no, my name gives it away!" */
  leaked: bubble('糟糕，名字\n泄密了！', 'topLeft'),
};
