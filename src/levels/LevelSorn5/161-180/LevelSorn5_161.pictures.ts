import {
  type Art,
  animal,
  bubble,
  type Face,
  fill,
  group,
  melt,
  nest,
  oval,
  type PersonOptions,
  type Pose,
  person,
  placeCard,
  poly,
  rect,
  states,
  stroke,
  tears,
} from '#draw';

const actor = (options: PersonOptions) => person('man', 400, { clothes: 'suit', colour: 'plum', ...options });
/** The crown of his head, where a hen sits on a nest under the wig. */
const CROWN = actor({}).spot('top')[1];
const withHen = (figure: Art, face: Face = 'sleep') =>
  group(
    figure,
    animal('hen', 92, { pose: 'sit', face })
      .ink()
      .at(0, CROWN + 28),
    nest(120, 40, { only: 'front' })
      .ink()
      .at(0, CROWN - 6),
  );
/** The towering white wig of an old composer. */
const wig = melt(
  oval(190, 150, 'smoke').at(0, 40),
  ...[-1, 1].flatMap((side) => [
    oval(62, 54, 'smoke').at(84 * side, 0),
    oval(62, 54, 'white').at(92 * side, -42),
    oval(62, 54, 'smoke').at(92 * side, -84),
    oval(66, 58, 'white').at(66 * side, 62),
  ]),
  oval(90, 66, 'white').at(0, 94),
  oval(70, 50, 'white').at(-30, 20),
  oval(70, 50, 'white').at(36, 14),
);
const actress = (face: Face, pose: Pose = 'stand') => person('grandma', 330, { face, pose });

/** She holds her sides with laughter. */
const rolling = actress('happy', 'clasp');

export const pictures = {
  stage: placeCard('stage', { ground: 0.42 }),
  /** A gymnastics mat for her fall, in three parts. */
  mat: melt(
    fill('M-176 -76H176L222 64H-222Z', 'cyan', 10),
    rect(448, 26, 'blue', 8).at(0, -72),
    ...[-1, 1].map((side) => stroke(`M${58 * side} -76L${74 * side} 60`, 5, 'blue')),
  ),
  /** A painted mountain of cardboard. */
  mountain: group(
    poly(
      [
        [-130, -90],
        [-30, 100],
        [10, 50],
        [50, 84],
        [130, -90],
      ],
      'teal',
      8,
    ).ink(),
    poly(
      [
        [-54, 52],
        [-30, 98],
        [-4, 66],
        [-28, 58],
      ],
      'white',
      4,
    ).plain(),
  ).scale(1.5),
  ...states({
    /** The wig hides the hen. */
    role1: withHen(actor({ face: 'smile' })),
    role2: actor({ face: 'dizzy', pose: 'run' }),
    roleScolded: withHen(actor({ face: 'scared', pose: 'shrug' }), 'furious').at(4, 0),
    roleSurprised: withHen(actor({ face: 'shock', pose: 'shrug' })).at(4, 0),
  }),
  hair: wig,
  ...states({
    grandma1: actress('calm'),
    grandma2: actress('bored', 'hips'),
    grandma3: actress('happy', 'coverMouth'),
    actressRolls: group(rolling, tears(210).pin('eyes', rolling.spot('eyes'))),
    actressGlances: person('grandma', 330, { face: 'puzzled', pose: 'hips', look: 'left' }),
  }),
  /** "I'm not ticklish!" */
  notTicklish: bubble('我可不怕痒！', 'right'),
  /** The hen: "Who took off my roof?" */
  roof: bubble('谁掀我屋顶？', 'left'),
  /** "Is that all?" */
  bubble: bubble('就这？', 'right'),
};
