import {
  bubble,
  cabinet,
  clock,
  draw,
  frame,
  group,
  magnifier,
  oval,
  type PersonOptions,
  person,
  placeCard,
  safe,
  states,
  stroke,
} from '#draw';

const wolf = (options: PersonOptions) => person('wolf', 270, options);
const rabbit = (options: PersonOptions) => person('rabbit', 270, options);
const officer = (options: PersonOptions) => person('police', 320, { hair: 'ponytail', extra: ['lashes'], ...options });

const CLOCK = 250;

export const pictures = {
  office: placeCard('office', { colouring: 'lilac', ground: 0.42 }),
  cupboard: group(safe(150, { open: true }).at(0, 105), cabinet(170).scale(1, 0.6).at(0, -5)),
  clock_1: clock(CLOCK, { only: 'face', colour: 'teal' }),
  clock_2: frame(CLOCK, CLOCK, stroke('M0 12V-62', 11, 'red').plain(), oval(22, 22, 'red').plain().at(0, 59)),
  clock_3: clock(CLOCK, { only: 'hourHand', time: [4, 0] }),
  clock_4: oval(20, 20, 'gold'),
  ...states({
    role: wolf({ face: 'sly', pose: 'back', extra: ['sunglasses'] }),
    wolfHurt: wolf({ face: 'cry', pose: 'shrug' }),
  }),
  ...states({
    thief_1: rabbit({ face: 'smile', pose: 'back' }),
    rabbitInnocent: rabbit({ face: 'whistle', pose: 'shrug' }).at(-8, 0),
    thief_2: rabbit({ face: 'shock', pose: 'wave', extra: ['mask'], hold: draw('💰', 110) }),
  }),
  ...states({
    policewoman: officer({ face: 'puzzled', pose: 'think' }),
    officerStern: officer({ face: 'angry', pose: 'hips' }),
  }),
  // "Where is the proof?"
  objection: bubble('证据呢？', 'left'),
  /** "The short hand takes its orders from the long one!" */
  orders: bubble('短针只听长针的！', 'left'),
  /** "It's open already!" */
  openAlready: bubble('门早就开着啦！', 'left'),
  /** "No prints, but it smells of carrots!" */
  smell: bubble('没有指纹，\n倒有股胡萝卜味！', 'left'),
  /** The rabbit: "Hey! No rewinding!" */
  rewound: bubble('喂！怎么还能倒带？', 'left'),
  key: draw('🔑', 80),
  /** It finds prints, if there are any. */
  feather_duster: magnifier(120),
};
