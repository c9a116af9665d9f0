import {
  bubble,
  cloud,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  person,
  placeCard,
  rain,
  rect,
  row,
  states,
  stroke,
  sun,
  withFace,
} from '#draw';

const girl = { clothes: 'coat', colour: 'yellow', second: 'teal' } as const;
const boy = (face: Face) => person('boss', 290, { face });
const jet = group(fill('M-16 120L-24 -70Q0 -110 24 -70L16 120Z', 'cyan'), draw('🦆', 64).at(0, 110));

export const pictures = {
  customIcon: row([person('boss', 300), person('lady', 300, girl)], 60),
  square: placeCard('village', { ground: 0.42 }),
  ...states({ boy1: boy('smug'), boy2: boy('strain') }),
  ...states({
    girl1: person('lady', 290, { ...girl, face: 'pout', hold: '🌂' }),
    girl2: person('lady', 290, { ...girl, face: 'happy', pose: 'clasp', look: 'up' }),
  }),
  ...states({ sun: sun(150, 'happy'), sunAmazed: sun(150, 'shock') }),
  /** "I was here first." */
  staying: bubble('这儿我先来的', 'left'),
  /** "My good suit! Who wanted rain here?" */
  yourTurn: bubble('我的西装！\n谁要淋雨谁来！', 'middle'),
  ...states({
    cloud: withFace(cloud(140), 'whistle'),
    cloudStraining: withFace(cloud(140), 'strain'),
    cloudCrying: withFace(cloud(140, 'grey'), 'cry'),
  }),
  /** The cloud says: "I can't squeeze any out!" */
  notADrop: bubble('挤不出来！', 'middle'),
  rain: rain(160, 260),
  ...states({
    water1: jet,
    /** The duck's beak pours three arcs over whoever stands beside it. */
    water2: group(
      ...[-34, 0, 34].map((x) => stroke(`M-26 -112Q${x - 120} -190 ${x - 180} 40`, 9, 'cyan').ink()),
      stroke('M-232 26l-14 -16M-128 26l14 -16', 9, 'cyan').ink(),
      jet,
    ),
  }),
  fountain: melt(
    rect(60, 210, 'silver').at(0, -20),
    oval(190, 60, 'silver').at(0, 80),
    oval(160, 36, 'sea').at(0, 88),
    rect(180, 40, 'lilac', 14).at(0, -110),
  ),
  /** The cloud says: "I've squeezed it out!" */
  managed: bubble('我挤出来了！！', 'left'),
};
