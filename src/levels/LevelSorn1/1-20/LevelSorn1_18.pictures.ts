import { bubble, card, type Face, group, person, rect, states, word } from '#draw';

const LETTERS = ['', 'ABC', 'DEF', 'GHI', 'JKL', 'MNO', 'PQRS', 'TUV', 'WXYZ', '', '', ''];
const key = (digit: string, letters: string) =>
  group(
    rect(136, 88, 'lilac', 20),
    rect(130, 78, 'white', 17).at(0, 3),
    word(digit, 46).at(0, letters ? 15 : 3),
    ...(letters ? [word(letters, 24, { colour: 'navy' }).at(0, -20)] : []),
  );
const jack = (face: Face, pose: 'stand' | 'wave' | 'shrug') =>
  person('rabbit', 180, { face, pose, clothes: 'vest', colour: 'red' });

export const pictures = {
  /** The keys of an old phone, row by row. */
  phoneNum: [...'123456789*0#'].map((digit, i) => key(digit, LETTERS[i]!)),
  /** The telephone's body with its display. */
  phone: card(
    group(
      rect(510, 820, 'teal'),
      rect(470, 130, 'night', 20).at(0, 307),
      rect(456, 116, 'lemon', 15).at(0, 307),
    ).plain(),
  ),
  ...states({ jack: jack('smile', 'stand'), jackPuzzled: jack('puzzled', 'shrug'), jackWaving: jack('happy', 'wave') }),
  hello: bubble('喂？我是JACK！', 'left'),
};
