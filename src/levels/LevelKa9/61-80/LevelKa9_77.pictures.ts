import {
  type Art,
  bubble,
  draw,
  fill,
  flame,
  frame,
  group,
  line,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  stroke,
  word,
} from '#draw';

/** The wick of a candle, on the origin, and its flame. */
const wick = (lit: boolean): Art[] => [
  line(
    [
      [0, 0],
      [0, 14],
    ],
    5,
    'ink',
  ).plain(),
  ...(lit ? [flame(40).at(0, 34)] : []),
];
const zero = (lit: boolean) =>
  group(stroke('M0 -42C-34 -42 -34 42 0 42S34 -42 0 -42', 24, 'red').ink(), ...wick(lit).map((part) => part.at(0, 56)));
const zeros = (lit: boolean) => group(zero(lit).at(-46, 0), zero(lit).at(46, 0));
/** A candle in the shape of a 1, which lies on its side with its wick to the left. */
const one = (lit: boolean) =>
  frame(240, 50, group(rect(28, 108, 'red', 8).ink(), ...wick(lit).map((part) => part.at(0, 54))).turn(-90));

export const pictures = {
  livingRoom: placeCard('livingRoom', { colouring: 'pink' }),
  table: fill('M-250 60H250L254 -130H-254Z', 'wallBlue').ink(),
  mark_paper: group(
    oval(450, 60, 'white').ink().at(0, -40),
    melt(
      rect(400, 150, 'tan', 26).at(0, 34),
      fill(
        'M-200 -66Q-200 -110 -160 -110H160Q200 -110 200 -66V-50Q180 -20 160 -50Q130 -8 100 -50Q70 -20 40 -50Q0 -8 -40 -50Q-70 -20 -100 -50Q-130 -8 -160 -50Q-180 -20 -200 -50Z',
        'pink',
      ),
      word('爷爷生日快乐', 42, { colour: 'white' }).at(0, 4),
    ).ink(),
    draw('🍓', 40).at(-170, 116),
    draw('🍓', 40).at(175, 116),
  ),
  ...states({ mark_2: zeros(true), zerosOut: zeros(false) }),
  mark_1: one(false),
  candleLit: one(true),
  /** "The candles are part of the cake!" */
  handsOff: bubble('蜡烛也算蛋糕！', 'left'),
  /** "Now call me big brother!" */
  elder: bubble('快叫我哥哥！', 'left'),
  /** "Oh, it nearly stood!" */
  almost: bubble('哎呀，差点站起来！', 'left'),
  ...states({
    grandpa: person('grandpa', 380, { pose: 'think', face: 'puzzled' }),
    grandpaStartled: person('grandpa', 380, { pose: 'coverMouth', face: 'shock' }).at(-6, 0),
    /** Nought years old, with his glasses on. */
    grandpaBaby: person('baby', 300, { face: 'shock', extra: ['glasses', 'moustache'] }).at(-24, -40),
    grandpaBlowing: person('grandpa', 380, { pose: 'hips', face: 'whistle' }).at(-6, 0),
    grandpaGlad: person('grandpa', 380, { pose: 'fold', face: 'happy' }).at(-6, 0),
  }),
  ...states({
    boy: person('boy', 290, { pose: 'hips', face: 'pout' }),
    boyCaught: person('boy', 290, { pose: 'back', face: 'whistle' }),
    boyElder: person('boy', 290, { pose: 'hips', face: 'smug' }),
    boyGlad: person('boy', 290, { pose: 'fold', face: 'happy' }),
  }),
};
