/*
 * Draws the art for a birthday scene: a table, a cake, a jealous twin and a mouse in its hole.
 * Figures that change are given as groups of states built from one helper or one hole, so that
 * their size stays the same from state to state. The cake's candles carry no flame, which is a
 * picture of its own.
 */
import {
  bubble,
  bust,
  type Colour,
  draw,
  fill,
  flame,
  group,
  hole,
  oval,
  type PersonOptions,
  person,
  placeCard,
  portrait,
  rect,
  states,
  stroke,
  word,
} from '#draw';

/**
 * The downward look comes before the spread, so a caller's own look would win.
 */
const twin = (options: PersonOptions) => person('kid', 325, { look: 'down', ...options });
/**
 * Path strings count y downwards but positions count it upwards: the wick's -50 is the top edge of
 * the 100 high stick, and it ends 16 above that.
 */
const candle = (colour: Colour) => group(rect(30, 100, colour, 8), stroke('M0 -50V-66', 5, 'ink'));

/**
 * The table's legs are listed before the cloth, which hides their upper ends. The cake's side
 * starts at -35 in its path, which is the height 35 of its top oval, so the two must move
 * together.
 */
export const pictures = {
  room: placeCard('room', { colouring: 'blue' }),
  ...states({
    /** Somebody looks out of the hole. */
    crack1: group(
      hole(130),
      ...[-14, 14].map((x) =>
        group(oval(20, 24, 'white'), oval(9, 12, 'ink').at(2, -3))
          .at(x, 4)
          .plain(),
      ),
    ),
    crack2: group(hole(130), draw('🐭', 78).at(0, 18)),
    crackParty: group(hole(130), draw('🐭', 80).at(-12, 10), draw('🧁', 56).at(44, 2)),
  }),
  /** "It's my birthday too!" */
  meToo: bubble('我也过生日！', 'left'),
  /** The third of the twins, with his camera: "I took the picture!" */
  third: group(
    person('kid', 260, { face: 'happy', pose: 'carry', hold: draw('📷', 84) }).ink(),
    bubble('照片是我拍的！', 'right').at(-162, 5),
  ),
  /** The twins, who do everything together. */
  photo: portrait(230, 170, {
    content: group(bust('kid', 74, { face: 'happy' }).at(-46, -34), bust('kid', 74, { face: 'happy' }).at(46, -34)),
  }),
  ...states({
    twin: twin({ face: 'smile', pose: 'carry' }),
    twinJealous: group(twin({ face: 'angry', pose: 'hips' }).ink(), bubble('我也要！', 'middle').at(0, 222)),
    twinHappy: twin({ face: 'happy', pose: 'carry' }),
  }),
  table: group(
    ...[-200, 200].map((x) => rect(30, 90, 'wood', 6).at(x, -68)),
    fill('M-215 -130H215L240 -60H-240Z', 'white'),
    fill(
      'M-240 -60H240V20Q210 60 180 24Q150 62 120 24Q90 62 60 24Q30 62 0 24Q-30 62 -60 24Q-90 62 -120 24Q-150 62 -180 24Q-210 60 -240 20Z',
      'pink',
    ),
  ),
  cake: group(
    oval(340, 70, 'ice').at(0, -42),
    fill('M-140 -35V30Q-120 58 0 58T140 30V-35Z', 'rose'),
    oval(280, 60, 'pink').at(0, 35),
    candle('blue').at(-42, 86),
    candle('green').at(42, 86),
    word('生日快乐', 38, { colour: 'white' }).at(0, -24),
  ),
  fire: flame(64),
};
