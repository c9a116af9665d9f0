import {
  bubble,
  cloud,
  draw,
  type Face,
  group,
  person,
  placeCard,
  rod,
  spray,
  states,
  stroke,
  sun,
  withFace,
} from '#draw';

const trousers = (face: Face) => withFace(draw('👖', 300), face);

export const pictures = {
  village: placeCard('village', { ground: 0.4 }),
  sun: sun(150, 'sleep'),
  sunYawning: sun(150, 'yawn'),
  cloud: cloud(210),
  line: rod(500),
  hanger: group(
    stroke('M0 0V-18Q-2 -34 12 -34Q26 -34 24 -48Q20 -64 2 -60', 9, 'stone'),
    stroke('M0 0L-78 34H78Z', 11, 'wood'),
  ),
  ...states({ pants: trousers('cry'), pantsDizzy: trousers('dizzy'), pantsDry: trousers('happy') }),
  waterdrop: spray(190, 260),
  ...states({
    woman: person('mum', 340, { pose: 'think', face: 'worry' }),
    womanHappy: person('mum', 340, { pose: 'cheer', face: 'happy' }),
  }),
  /** "I'll need all day for that…" */
  slow: bubble('慢慢晒，要一整天…', 'left'),
};
