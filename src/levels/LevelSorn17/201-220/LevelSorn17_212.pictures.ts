import { bubble, type Colour, draw, type Face, group, melt, person, placeCard, rect, safe, states, word } from '#draw';

const boss = (face: Face, pose: 'think' | 'coverMouth') => person('boss', 470, { face, pose });

const embrace = person('boss', 470, { face: 'love', pose: 'carry' });
const hugger = group(embrace.ink(), draw('🧸', 190).at(0, -30));

const note = (text: string, colour: Colour) => melt(rect(132, 84, colour, 4), word(text, 28)).turn(-6);

export const pictures = {
  office: placeCard('office', { colouring: 'lilac' }),
  // The question, with a gap for the number, which is white so that it can be tinted.
  text1: group(word('找出', 42).at(-188, 0), word('号保险箱的密码', 42).at(91, 0)),
  text2: word('808', 48, { colour: 'white' }).pad(10, 20),
  ...states({
    safe: group(safe(290), note('都说了\n在上面！', 'pink').at(-20, 128)),
    safePlundered: safe(290, { open: true, content: draw('🍭', 90).at(56, -16) }),
    safeOpen: safe(290, { open: true, content: group(draw('🧸', 130).at(-26, 0), draw('🍭', 90).at(56, -16)) }),
  }),
  /** "The code is written above." Below it sticks another: "I told you, above!" */
  note: note('密码就\n写在上面', 'lemon'),
  ...states({
    boss: boss('puzzled', 'think'),
    bossBlank: boss('worry', 'think'),
    bossHugging: hugger,
    bossBlushing: boss('shy', 'coverMouth'),
  }),
  /** "I only remember three digits." */
  forgotten: bubble('只记得一共三位……', 'left'),
  /** "That looks familiar… Press it?" */
  familiar: bubble('好眼熟，按按看？', 'left'),
  /** "I've missed you so!" */
  missedYou: bubble('宝贝，想你啦！', 'left'),
  /** "Don't tell anybody!" */
  secret: bubble('嘘，千万别说出去！', 'left'),
};
