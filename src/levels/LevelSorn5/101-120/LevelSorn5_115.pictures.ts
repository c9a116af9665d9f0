import {
  type Art,
  animal,
  bubble,
  type Colour,
  draw,
  type Face,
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
  steps,
  tv,
  withFace,
} from '#draw';

const pear = draw('🍐', 112);
/** Rays round the place where the bulb of an idea shines: none come from its foot. */
const rays = (colour: Colour) =>
  group(...steps(-108, 109, 36).map((angle) => rect(10, 30, colour, 5).at(0, 88).turn(angle))).plain();
const pearBulb = (face: Face) =>
  group(
    withFace(pear.turn(180), face, { at: [-8, 20], width: 58 }),
    // The screw base of a bulb.
    melt(...[0, 1, 2].map((turn) => rect(40 - 6 * turn, 9, 'silver', 4).at(0, -46 - 8 * turn))).ink(),
  );
const cloudOfThought = group(
  melt(
    oval(170, 170, 'white').at(-62, 0),
    oval(170, 170, 'white').at(62, 4),
    oval(170, 130, 'white').at(0, 62),
    oval(170, 130, 'white').at(0, -54),
  ),
  oval(38, 30, 'white').at(104, -126),
  oval(22, 18, 'white').at(136, -158),
);
const television = (content: Art) => tv(210, { content });
const grandma = (options: PersonOptions) => person('grandma', 360, options);

export const pictures = {
  parlour: placeCard('room', { colouring: 'cream' }),
  /** What she is thinking of: rays, and nothing that shines. Lit up, they lie on the same spot. */
  ...states({
    wire: group(cloudOfThought, rays('silver')).withSpots({ gap: [0, 0] }),
    light: group(glow(200), rays('amber')),
  }),
  shelf: shelf(270),
  ledge: shelf(120),
  apple: draw('🍎', 88),
  /** "Ouch! That's nothing like a bulb!" */
  noBulb: bubble('哎哟！\n不像灯泡呀！', 'right'),
  /** "Tonight there's stewed pear!" */
  dinner: bubble('有了！\n今晚炖雪梨！', 'right'),
  ...states({
    prop1: pear,
    pearShining: pearBulb('happy'),
    pearScared: pearBulb('scared'),
  }),
  prop2: hammer(108),
  prop3: draw('🪛', 108),
  ...states({
    tv: television(rect(300, 200, 'night').plain()),
    tv1: television(animal('dog', 96, { face: 'happy' })),
    tv2: television(animal('dog', 96, { face: 'happy', pose: 'sit' })),
  }),
  curtain: picnicCloth(240, 186),
  ...states({
    grandma: grandma({ face: 'puzzled', hold: '📖' }),
    grandmaBumped: grandma({ face: 'dizzy', hold: '📖' }),
    grandmaGrumbling: grandma({ face: 'pout', hold: '📖' }),
    grandmaDelighted: grandma({ face: 'happy', hold: '📖' }),
    grandmaCooking: grandma({ face: 'yum', hold: draw('🍲', 96) }),
  }),
};
