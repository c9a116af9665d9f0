import {
  banana,
  bigFace,
  box,
  bubble,
  card,
  draw,
  type Face,
  group,
  place,
  rect,
  sign,
  states,
  withFace,
  word,
} from '#draw';

const WIDTH = 300;
const front = box(WIDTH, { open: true, only: 'front' });
/** The front of the toy box, which has a face. */
const boxFront = (face: Face) => withFace(front, face, { width: 120, at: front.spot('label') });

const block = (letter: string, colour: 'rose' | 'cyan' | 'lime') =>
  group(rect(62, 62, colour, 10), rect(44, 44, 'white', 6), word(letter, 40));

export const pictures = {
  // It covers the widest screen at both ends of the pan.
  livingRoom: card(place('livingRoom', 1710, 820, { ground: 0.5, colouring: 'mint' })),
  boxBack: box(WIDTH, { open: true, only: 'back' }),
  box: boxFront('yum'),
  /** "There's still a toy!" */
  more: bubble('还有玩具！', 'right'),
  /** "Burp! That question was good!" */
  burp: bubble('嗝！题目真香！', 'left'),
  /** What is left of the question. */
  swallowed: group(rect(250, 56, 'white', 6), word('把所有……都收进', 30))
    .turn(-12)
    .ink(),
  boxPouting: boxFront('pout'),
  boxFull: boxFront('chew'),
  /** A rocking horse. */
  horse: draw('🎠', 150),
  toy: draw('🧸', 130),
  letters: group(
    block('A', 'rose').at(-34, -32),
    block('B', 'cyan').at(34, -32),
    block('C', 'lime').turn(-6).at(0, 34),
  ),
  /** What looks out of the full box. */
  packed: group(
    draw('🎠', 130).ink().at(-80, 10),
    block('A', 'rose').ink().turn(14).at(84, 0),
    draw('🧸', 130).ink().at(10, 0),
    sign('玩具').turn(-8).ink().at(60, -30),
  ),
  banana: banana(150),
  /** A monkey that looks out of the box. */
  ...states({
    head: bigFace('monkey', 120, { face: 'yum' }),
    headStartled: bigFace('monkey', 120, { face: 'shock' }),
  }),
  // The question "把所有玩具都收进箱子里", with a gap for the word "玩具".
  title1: group(word('把所有', 42).at(-154.5, 0), word('都收进箱子里', 42).at(96.5, 0)),
  title2: word('玩具', 42).pad(4, 20),
};
