/*
 * Draws a dark cellar, four things to light, a freezing dwarf and a hanging bat. Builders that
 * take `on` give one object unlit or lit, and `pictures` stores both under separate names for the
 * level to swap. Path strings count y downwards but `at` counts it upwards: the oil wick ends at
 * path y -28, so its flame sits above it at 56.
 */
import {
  animal,
  bubble,
  campFire,
  candle,
  cardShade,
  draw,
  fill,
  flame,
  group,
  match,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  stroke,
  table,
  word,
} from '#draw';

/**
 * Sizes and offsets don't depend on `on`, so the candles keep their places relative to each other
 * when lit.
 */
const candles = (on: boolean) =>
  group(candle(150, { on, colour: 'amber' }).at(-34, -18), candle(186, { on }).at(24, 0));

/** A storm lantern. */
const lantern = (on: boolean) =>
  group(
    stroke('M-44 50C-70 -110 70 -110 44 50', 7, 'stone').ink(),
    melt(oval(78, 104, on ? 'lemon' : 'ice'), rect(54, 22, 'teal', 8).at(0, 52), rect(96, 36, 'teal', 12).at(0, -58)),
    on ? flame(56).at(0, -8) : stroke('M0 38V20', 6, 'ink').plain(),
  );

/** A dish of oil with a wick. */
const oilDish = (on: boolean) =>
  group(
    melt(
      fill('M-66 0Q-56 44 -14 46L-30 66H30L14 46Q56 44 66 0Z', 'orange', 4),
      oval(134, 30, 'tan'),
      oval(110, 18, 'yellow'),
      word('油', 28).at(0, -29),
    ).ink(),
    stroke('M10 0Q34 -6 40 -28', 7, 'paper'),
    ...(on ? [flame(64).at(40, 56)] : []),
  );

/**
 * The level puts `text2` at x -40, in the gap between the parts of `text1` at -162 and 122, so
 * change these together.
 */
export const pictures = {
  // The question, with a gap for its word "match". That is white, so that it can be tinted.
  text1: group(word('只有一根', 44).at(-162, 0), word('，先点什么？', 44).at(122, 0)),
  text2: word('火柴', 44, { colour: 'white' }).pad(14, 22),
  cellar: placeCard('cellar', 0.5, table(450, 130).at(0, 5)),
  ...states({ candles: candles(false), candlesLit: candles(true) }),
  ...states({ light: lantern(false), lightLit: lantern(true) }),
  ...states({ oil: oilDish(false), oilLit: oilDish(true) }),
  ...states({ fire: campFire(210, { on: false }), fireLit: campFire(210) }),
  ...states({
    dwarf: person('dwarf', 280, { face: 'freeze', pose: 'fold' }),
    dwarfShrugging: person('dwarf', 280, { face: 'puzzled', pose: 'shrug' }),
    dwarfWarm: person('dwarf', 280, { face: 'happy', pose: 'give', hold: match(110, { on: true }) }),
  }),
  /** "And light it with what?" */
  doubt: bubble('没有火，怎么点它？', 'left'),
  bat: group(animal('bat', 120, { face: 'shock' }).turn(180), draw('🎂', 74).at(0, -68)),
  /** "Lights off! The surprise isn't ready!" */
  complaint: bubble('关灯！惊喜\n还没备好！', 'leftSide'),
  gloom: cardShade('night', 0.2),
  glow: cardShade('amber', 0.2),
};
