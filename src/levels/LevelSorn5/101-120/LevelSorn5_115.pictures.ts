import {
  type Art,
  animal,
  cardLayer,
  cardShade,
  draw,
  glow,
  group,
  hammer,
  melt,
  oval,
  type PersonOptions,
  person,
  picnicCloth,
  placeCard,
  rect,
  shelf,
  states,
  tv,
  withFace,
} from '#draw';

const pear = draw('🍐', 112);
const television = (content: Art) => tv(210, { content });
const grandma = (options: PersonOptions) => person('grandma', 360, options);

export const pictures = {
  parlour: placeCard('room', { colouring: 'cream' }),
  gloom: cardShade('night', 0.45),
  light: cardLayer(glow(420).at(-130, 120)),
  /** A cord with an empty socket. */
  wire: group(
    rect(7, 120, 'coal').at(0, 40),
    melt(rect(56, 44, 'amber', 8).at(0, -36), oval(64, 22, 'gold').at(0, -58), oval(44, 12, 'night').at(0, -59)),
  ),
  shelf: shelf(270),
  ...states({ prop1: pear, pearShining: withFace(pear, 'happy', { at: [8, -20], width: 50 }) }),
  prop2: hammer(108),
  prop3: draw('🪛', 108),
  ...states({
    tv: television(rect(300, 200, 'night').plain()),
    tv1: television(animal('dog', 96, { face: 'happy' })),
    tv2: television(animal('dog', 96, { face: 'happy', pose: 'sit' })),
  }),
  curtain: picnicCloth(240, 186),
  ...states({
    grandma: grandma({ face: 'bored', hold: '📖' }),
    grandmaGrumbling: grandma({ face: 'pout', hold: '📖' }),
    grandmaDelighted: grandma({ face: 'happy', hold: '📖' }),
  }),
};
