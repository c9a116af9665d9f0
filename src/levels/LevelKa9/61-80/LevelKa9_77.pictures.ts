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
const zero = group(
  stroke('M0 -42C-34 -42 -34 42 0 42S34 -42 0 -42', 24, 'red').ink(),
  ...wick(true).map((part) => part.at(0, 56)),
);
const two = group(
  stroke('M-22 -20C-22 -50 24 -50 22 -18C20 4 -16 20 -22 40H26', 20, 'red').ink(),
  ...wick(false).map((part) => part.at(0, 52)),
);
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
  mark_2: group(zero.at(-46, 0), zero.at(46, 0)),
  mark_1: one(false),
  candleLit: one(true),
  /** "The candles are part of the cake!" */
  handsOff: bubble('蜡烛也算蛋糕！', 'left'),
  /** "Next year with this one!" */
  nextYear: bubble('明年换上这根！', 'right'),
  /** "Oh, it nearly stood!" */
  almost: bubble('哎呀，差点站起来！', 'left'),
  ...states({
    grandpa: person('grandpa', 380, { pose: 'think', face: 'puzzled' }),
    grandpaStartled: person('grandpa', 380, { pose: 'coverMouth', face: 'shock' }).at(-6, 0),
    /** With a candle in the shape of a 2. */
    grandpaPlanning: person('grandpa', 380, {
      face: 'happy',
      reach: { left: [-105, 50] },
      holdLeft: two.scale(0.85),
    }).at(-6, 0),
    grandpaGlad: person('grandpa', 380, { pose: 'fold', face: 'happy' }).at(-6, 0),
  }),
  ...states({
    boy: person('boy', 290, { pose: 'hips', face: 'pout' }),
    boyCaught: person('boy', 290, { pose: 'back', face: 'whistle' }),
    boyAmazed: person('boy', 290, { pose: 'hips', face: 'wow' }),
    boyGlad: person('boy', 290, { pose: 'fold', face: 'happy' }),
  }),
};
