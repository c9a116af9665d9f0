import { bubble, button, card, draw, group, hearts, pair, panel, person, place, rect, states, word, zzz } from '#draw';

const HEIGHT = 330;
/** The rest of the sum: its other signs are strokes, which move in the end. */
const sum = word('= ？', 84).at(150, 0);

/** He has fallen asleep over an open book. */
const dozer = person('dad', HEIGHT, { face: 'sleep', pose: 'carry', lean: 4 });

export const pictures = {
  hills: card(place('hills', 510, 590, { ground: 0.4, colouring: 'morning' })),
  /** "One and one is …?" */
  title: group(panel(450, 130), sum),
  solved: panel(190, 130, 'lemon'),
  /** "Old Wang, dinner's ready!" Wang means king. */
  call: bubble('老王，回家吃饭！', 'middle'),
  /** "Two? You're a silly two yourself!" */
  silly: bubble('你才二呢！', 'middle'),
  /** The signs of the sum as strokes: one above the other they are the character for "king". */
  bar: rect(84, 13, 'red', 4).plain(),
  plus: group(rect(70, 13, 'red', 4), rect(13, 84, 'red', 4)).plain(),
  ...states({
    man: person('dad', HEIGHT, { face: 'puzzled', pose: 'think' }),
    manCounting: person('dad', HEIGHT, { face: 'dizzy', pose: 'scratch' }),
    manDozing: group(
      dozer,
      draw('📖', 110)
        .tint('red')
        .at(...dozer.spot('chest')),
      zzz(80).at(105, 105),
    ),
    manHappy: person('dad', HEIGHT, { face: 'smug', pose: 'hips', hat: '👑' }),
  }),
  ...states({
    girl: person('lady', HEIGHT, { face: 'smile' }),
    womanGiggling: person('lady', HEIGHT, { face: 'happy', pose: 'coverMouth' }),
    womanHappy: person('lady', HEIGHT, { face: 'happy', pose: 'bow' }),
  }),
  /** With the crown on his head he gets a hug. */
  kiss: group(pair('dad', 'lady', HEIGHT, { pose: 'hug', left: { hat: '👑' } }), hearts(90).at(130, 130)),
  /** "Bedtime stories": they work on grown-ups too. */
  book: group(
    rect(88, 112, 'paper', 5).at(6, -4),
    rect(92, 112, 'crimson', 6),
    word('睡前\n故事', 32, { colour: 'lemon' }).at(2, 0),
  ),
  crown: draw('👑', 110),
  button: button(150, 84, 'green', '确定'),
};
