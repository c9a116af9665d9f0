/*
 * Draws a car with a flat tyre, its driver, and a lion whose swing is the real spare wheel. The
 * car has only a dark disc in place of its front wheel, because the level lays a separate wheel
 * there and swaps it. Driver, lion and snake each have several states, which the level exchanges
 * as the story goes on.
 */
import {
  animal,
  bubble,
  car,
  cardLayer,
  draw,
  type Face,
  fill,
  group,
  line,
  melt,
  oval,
  person,
  placeCard,
  smoke,
  speedLines,
  states,
  stroke,
  wheel,
  word,
} from '#draw';

const body = car(400, { colour: 'cyan', open: true });
const driver = (face: Face, pose: 'think' | 'shrug' | 'carry') => person('lady', 300, { face, pose });
const rope = (side: number) =>
  line(
    [
      [side * 42, 0],
      [side * 88, 250],
    ],
    8,
    'tan',
  ).ink();

/** The lion on its swing, with a blanket that hangs over most of the tyre. */
const onBlanket = (face: Face) =>
  group(
    melt(
      fill('M-60 0Q0 -18 60 0L66 62Q49 78 33 62Q16 78 0 62Q-16 78 -33 62Q-49 78 -66 62Z', 'rose', 4),
      stroke('M-63 30Q0 14 63 30', 8, 'lemon'),
    )
      .ink()
      .at(-10, -58),
    animal('lion', 135, { pose: 'sit', face }).ink(),
  );

/**
 * Used twice, so that the lion looks the same before and after it gets in. It leaps for 0.5
 * seconds as lionLeaping and is then hidden, just when the driver changes to driverDriving, which
 * has this lion behind her.
 */
const passenger = animal('lion', 150, { pose: 'sit', face: 'happy' }).flip();

/**
 * One wheel picture serves as both the spare and the flat tyre. The level flattens the latter by
 * scaling it 1.12 wide and 0.7 high, so a new wheel size changes both.
 */
export const pictures = {
  savannah: placeCard('savannah', 0.45),
  bough: cardLayer(stroke('M290 -330Q150 -372 20 -345M90 -354L50 -390', 26, 'wood').ink()),
  /** The front wheel is left out. */
  car: group(
    body.ink(),
    oval(90, 90, 'ink')
      .plain()
      .at(...body.spot('frontWheel')),
  ),
  wheel: wheel(104),
  dust: group(speedLines(110, 120).at(20, 60), smoke(100).at(-4, -20)),
  puncture: word('嘶', 44, { rim: 'white' }),
  ropes: group(rope(-1), rope(1)),
  ...states({
    lionSwinging: onBlanket('sleep'),
    lionStartled: onBlanket('shock'),
    lionLeaping: passenger,
  }),
  /** The lion: "My tyre, so I come along!" */
  joinsIn: bubble('我的轮胎，我也去！', 'middle'),
  ...states({
    driver: driver('worry', 'think'),
    driverStumped: driver('puzzled', 'shrug'),
    /** The lion sits behind her. */
    driverDriving: group(passenger.ink().at(-98, 18), driver('happy', 'carry').ink().at(20, 0)),
  }),
  ...states({
    /** Rolled up, she looks like a tyre. */
    snake: group(
      oval(128, 96, 'ink').ink(),
      stroke('M-52 10A52 36 0 0 1 52 10M-46 -16A50 34 0 0 0 46 -16', 5, 'stone', { dash: [9, 9] }).plain(),
      oval(62, 42, 'smoke').ink(),
    ),
    snakeCross: animal('snake', 150, { face: 'angry', colour: 'stone' }).at(0, 24),
    snakeCosy: animal('snake', 120, { face: 'happy', colour: 'stone' }).at(0, 4),
  }),
  /** "Sss! I'm no tyre!" */
  noTyre: bubble('嘶！我不是轮胎！', 'right'),
  noSpare: bubble('拆了也没得换呀', 'right'),
  tool_1: draw('🔧', 115).turn(-40).pad(14),
  tool_2: draw('🧰', 125),
};
