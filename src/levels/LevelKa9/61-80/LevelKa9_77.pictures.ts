import { group, oval, person, placeCard, rect, states, stroke, word } from '#draw';

const redPen = (d: string, width = 13) => stroke(d, width, 'red').plain();
const zero = redPen('M0 -48C-42 -48 -42 48 0 48S42 -48 0 -48');

const sum = (text: string, x: number) =>
  group(word(text, 32, { colour: 'navy' }), redPen('M-10 -10L10 10M10 -10L-10 10', 5).at(72, 0)).at(x, -105);

export const pictures = {
  classroom: placeCard('classroom', { colouring: 'pink' }),
  mark_paper: group(
    rect(440, 330, 'white', 6).ink(),
    oval(22, 22, 'blue').at(0, 150).ink(),
    word('数学试卷', 34).at(0, 114),
    word('得分', 44).at(-160, 30),
    rect(390, 4, 'silver').at(0, -56).plain(),
    sum('1+1=3', -125),
    sum('2+2=5', 85),
  ),
  mark_2: group(zero.at(-44, 0), zero.at(44, 0)),
  mark_1: redPen('M-46 0H46'),
  ...states({
    dad: person('dad', 360, { pose: 'fold', face: 'bored' }),
    dadFurious: person('dad', 360, { pose: 'hips', face: 'furious' }),
    dadAmazed: person('dad', 360, { pose: 'wave', face: 'wow', hold: '🍗' }).flip(),
  }),
  ...states({
    boy: person('kid', 260, { pose: 'back', face: 'worry' }),
    boyCaught: person('kid', 260, { pose: 'coverEyes', face: 'scared' }),
    boyGlad: person('kid', 260, { pose: 'cheer', face: 'wink' }),
  }),
};
