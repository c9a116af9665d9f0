import {
  animal,
  barbell,
  bubble,
  draw,
  fill,
  group,
  house,
  melt,
  type PersonOptions,
  person,
  placeCard,
  states,
  stroke,
} from '#draw';

/** The strongman in his striped circus vest. */
const strongman = (options: PersonOptions) =>
  person('man', 370, { clothes: 'vest', colour: 'red', extra: ['moustache', 'stripes', 'belly'], ...options });

/** His hands on the bar, above his head. */
const lifting = { pose: 'lift', reach: { left: [-92, 200], right: [92, 200] } } as const;

/** The tuft of hair by which he tries to pull himself up. */
const tuft = fill(
  'M-30 0Q-10 -22 -12 -42Q-18 -62 -30 -70L-12 -68L0 -80L12 -68L30 -70Q18 -62 12 -42Q10 -22 30 0Z',
  'hair',
);

export const pictures = {
  street: placeCard('street', { ground: 0.42, colouring: 'morning' }),
  ...states({
    man: strongman({ ...lifting, face: 'smug' }),
    manWhistling: strongman({ ...lifting, face: 'whistle' }),
    manLifted: strongman({ face: 'shock', pose: 'stand' }),
    manLiftingHimself: group(
      melt(tuft.at(0, 170), strongman({ face: 'strain', reach: { left: [-22, 208], right: [22, 208] } })).ink(),
      stroke('M-56 -228L-80 -242M-70 -202H-96M56 -228L80 -242M70 -202H96', 7, 'red').plain(),
    ),
  }),
  barbell: barbell(390),
  /** What he said of the elephant. */
  echo: bubble('小意思！', 'left'),
  boast: bubble('小意思！', 'right'),
  bus: draw('🚌', 186),
  ...states({
    elephant: animal('elephant', 150).flip(),
    elephantLifted: animal('elephant', 150, { face: 'scared', pose: 'sit' }).flip(),
    elephantCarrying: animal('elephant', 210, { face: 'whistle' }).flip(),
    elephantLaughing: animal('elephant', 150, { face: 'happy', pose: 'sit' }).flip(),
  }),
  house: house(170),
};
