/*
 * Draws a dinner for two in a lit and a dark version, with the couple in the moods that the scene
 * switches between. The dark is a sheet laid over the lit room rather than a second room, so the
 * two must line up. The flowers exist both as a loose bunch and in his hand, and the level hides
 * the first when it shows the second.
 */
import {
  bubble,
  cabinet,
  candle,
  card,
  draw,
  frame,
  glow,
  group,
  hearts,
  lightSwitch,
  person,
  picnicCloth,
  place,
  rect,
  row,
  states,
  stroke,
} from '#draw';

/**
 * Both switches sit at (0, 210), as does the scene's touch area, so move all three together.
 */
export const pictures = {
  customIcon: row([person('groom', 250), person('singer', 250)], 50),
  room1: card(
    frame(
      2600,
      820,
      place('room', 2600, 820, { ground: 0.4, colouring: 'lilac' }),
      lightSwitch(84, { on: true }).at(0, 210),
    ),
  ),
  /** The dark, the light of the candle and the switch, to lie on the room. */
  room2: frame(
    2600,
    820,
    rect(2600, 820, 'night').fade(0.6).plain(),
    glow(620, { colour: 'amber' }).at(0, -120),
    lightSwitch(84, { on: false }).at(0, 210),
  ).rounded(28),
  cabinet: cabinet(250),
  flower: draw('💐', 120),
  ...states({
    boy1: person('groom', 370, { face: 'worry' }),
    boy2: person('groom', 370, { face: 'shy', pose: 'give', hold: draw('💐', 90).turn(50) }),
    boySlurping: person('groom', 370, { face: 'kiss', pose: 'side' }),
  }),
  ...states({
    girl1: person('singer', 370, { face: 'bored' }),
    girlSlurping: person('singer', 370, { face: 'kiss', pose: 'side' }).flip(),
    girl2: person('singer', 370, { face: 'love', pose: 'clasp', look: 'left' }),
  }),
  dinner: group(
    picnicCloth(400, 170, { slant: 0, colour: 'pink' }).ink(),
    draw('🍝', 90).at(-110, 90),
    draw('🥗', 90).at(110, 90),
  ),
  candle: candle(110),
  noodle: stroke('M-86 0Q-50 74 0 74T86 0', 12, 'amber').ink(),
  hearts: hearts(100),
  /** "Only flowers are missing", "The lamp is so bright" and "Who are these from?" */
  wishFlowers: bubble('就差一束花啦', 'right'),
  wishDark: bubble('灯好刺眼呀', 'right'),
  wishGiver: bubble('这花是谁送的？', 'right'),
};
