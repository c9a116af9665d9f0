/*
 * Draws a firefly, the room round it and the things that can be put on it. The bug is built once,
 * and its states add a moustache, a crown or a ribbon to the drab version, while `bugGlowing`
 * alone uses the lit one.
 */
import {
  beam,
  bubble,
  cardShade,
  curtain,
  draw,
  type Face,
  glow,
  group,
  lightSwitch,
  melt,
  oval,
  person,
  placeCard,
  rect,
  sparkles,
  states,
  stroke,
  table,
  window,
  withFace,
} from '#draw';

/** A firefly: a drab little bug until its tail is `lit`. */
function firefly(face: Face, lit = false) {
  // Wing, feeler and leg are drawn for the right side only, away from the middle, and the group
  // below mirrors them.
  const wing = oval(70, 140, lit ? 'ice' : 'smoke')
    .turn(-35)
    .at(82, -30);
  // Paths count y downwards and `at` counts it upwards, so the tip at path y -165 gets its knob at
  // 165.
  const feeler = melt(stroke('M22 -110Q28 -160 60 -165', 6, 'coal'), oval(20, 20, lit ? 'yellow' : 'coal').at(62, 165));
  const leg = stroke('M30 110V168H52', 9, 'coal');
  // Later parts cover earlier ones: the glow lies behind everything and the face on top. The tail
  // reaches from -150 to -10 and so hides the upper ends of the legs, which start at -110.
  return group(
    ...(lit ? [glow(440).at(0, -70), glow(300).at(0, -80)] : []),
    wing,
    wing.flip(),
    feeler,
    feeler.flip(),
    leg,
    leg.flip(),
    oval(130, 140, lit ? 'yellow' : '#CFCBA8')
      .ink()
      .at(0, -80),
    oval(104, 70, 'stone').ink().at(0, -18),
    withFace(oval(150, 130, lit ? 'lemon' : '#D9CDBF'), face, { width: 120 }).at(0, 60),
  );
}

/** Half of a curly moustache, drawn in lipstick. */
const moustache = stroke('M3 -42Q34 -22 62 -36Q76 -52 60 -56', 9, 'rose').plain();

/**
 * The worn crown and ribbon are larger than the loose ones, 170 against 115 and 200 against 100,
 * so resizing one leaves the other as it is.
 */
export const pictures = {
  bg: placeCard('room', { colouring: 'blue' }, table(480, 190).at(0, -300)),
  window: window(170, 170, group(...[-42, 42].map((x) => curtain(86, 176, 'sea').at(x, 0)))),
  lamplight: beam(440, 620),
  switch_2: lightSwitch(70, { on: true }),
  switch_1: lightSwitch(70),
  darkness: cardShade('night', 0.88),
  ...states({
    role: firefly('sad'),
    bugPainted: group(firefly('shock'), moustache, moustache.flip()),
    bugCrowned: group(firefly('strain'), draw('👑', 170).turn(14).at(8, 115)),
    bugWrapped: group(firefly('dizzy'), draw('🎀', 200).at(0, -55)),
    bugGlowing: group(firefly('happy', true), sparkles(90).at(-165, 110), sparkles(70).at(165, 60)),
  }),
  /** "Hold still, I'm reading!" */
  reader: group(
    person('grandpa', 290, { pose: 'carry', hold: melt(rect(116, 78, 'blue', 6), rect(8, 78, 'navy')) }).at(-100, -50),
    bubble('别晃，我看书呢！').at(64, 88),
  ),
  lipstick: draw('💄', 110),
  crown: draw('👑', 115),
  ribbon: draw('🎀', 100),
};
