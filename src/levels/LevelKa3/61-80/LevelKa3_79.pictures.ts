import {
  bubble,
  type Colour,
  draw,
  type Face,
  group,
  melt,
  oval,
  panel,
  placeCard,
  rect,
  ring,
  states,
  stroke,
  watermelon,
  withFace,
  word,
} from '#draw';

const figure = (text: string, colour: Colour) => group(panel(104, 116, colour, 18), word(text, 84).plain());
const melon = (mood: Face) => withFace(watermelon(270, 200), mood, { width: 150 });

/** The melon with a balloon's string. */
const balloon = group(stroke('M0 96Q-22 124 0 148T0 200', 6, 'rose').ink(), melon('wow').ink());

export const pictures = {
  shop: placeCard('shop', { ground: 0.3 }),
  ...states({ melon: melon('smile'), melonHeavy: melon('pout'), melonLight: balloon }),
  /** The shop's scales with a wide display. */
  scales: group(
    rect(330, 20, 'silver', 8).at(0, 104),
    rect(70, 30, 'stone').at(0, 84),
    melt(rect(476, 160, 'cyan', 24), rect(448, 132, 'ice', 14)).at(0, -6),
  ),
  box: ring(100, 112, 5, 'navy', 14).plain(),
  figure_1: figure('1', 'lemon'),
  figure_2: figure('2', 'pink'),
  figure_3: figure('3', 'lime'),
  figure_kg: word('kg', 54).plain().pad(0, 10),
  ...states({ slice: draw('🍉', 150), sliceRobbed: withFace(draw('🍉', 150), 'furious', { width: 100 }) }),
  /** "My seed! Give it back!" */
  giveBack: bubble('把籽还给我！', 'left'),
  /** A seed that has dropped out of the slice, with a margin for the finger. */
  seed: melt(oval(24, 26, 'coal'), oval(7, 8, 'grey').at(-5, 5))
    .ink()
    .pad(28),
  /** "I can get lighter still!" */
  remark: bubble('还能再轻点！', 'right'),
};
