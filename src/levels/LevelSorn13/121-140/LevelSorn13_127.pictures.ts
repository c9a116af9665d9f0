import {
  bubble,
  type Colour,
  cloud,
  type Face,
  fill,
  group,
  oval,
  person,
  placeCard,
  rect,
  rod,
  states,
  stroke,
  sun,
  sweat,
  withFace,
} from '#draw';

/** Dungarees, with a face on the bib. The wetter they are, the darker. */
const dungarees = (face: Face, colour: Colour) =>
  group(
    ...[-1, 1].map((side) => stroke(`M${52 * side} -70L${26 * side} -150`, 20, colour).ink()),
    fill('M-80 -6H80L92 118H16L0 34L-16 118H-92Z', colour, 12).ink(),
    ...[-56, 56].map((x) => rect(90, 26, 'sky', 8).ink().at(x, -124)),
    withFace(rect(150, 108, colour, 16), face, { width: 92 })
      .ink()
      .at(0, 40),
    ...[-56, 56].map((x) => oval(20, 20, 'gold').ink().at(x, 84)),
  );

/** The sun with the trousers' water in its face. */
const wetSun = (face: Face) =>
  group(sun(150, face).ink(), ...[-44, 4, 46].map((x, i) => sweat(30).at(x, i === 1 ? 44 : 18)));

export const pictures = {
  village: placeCard('village', { ground: 0.4 }),
  ...states({
    sun: sun(150, 'sleep'),
    sunYawning: sun(150, 'yawn'),
    sunSplashed: wetSun('shock'),
    sunHung: group(wetSun('happy'), ...[-30, 30].map((x) => rect(14, 44, 'tan', 4).ink().at(x, 66))),
  }),
  cloud: cloud(210),
  line: rod(500),
  hanger: group(
    stroke('M0 0V-18Q-2 -34 12 -34Q26 -34 24 -48Q20 -64 2 -60', 9, 'stone'),
    stroke('M0 0L-78 34H78Z', 11, 'wood'),
  ),
  ...states({
    pants: dungarees('cry', 'navy'),
    pantsDizzy: dungarees('dizzy', 'blue'),
    pantsDry: dungarees('happy', 'cyan'),
  }),
  /** What drips from the trouser legs. */
  waterdrop: group(...[-88, -58, -30, 30, 58, 88].map((x, i) => sweat(34).at(x, i % 2 ? 0 : -34))),
  ...states({
    woman: person('mum', 340, { pose: 'think', face: 'worry' }),
    womanStartled: person('mum', 340, { pose: 'startle', face: 'shock' }),
    womanGlad: person('mum', 340, { pose: 'clasp', face: 'happy' }),
  }),
  /** The sun: "Now hang me out to dry!" */
  myTurn: bubble('这回该晾我了！', 'middle'),
  /** "I'll need all day for that…" */
  slow: bubble('慢慢晒，要一整天…', 'left'),
};
