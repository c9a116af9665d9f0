import {
  bubble,
  draw,
  group,
  headAndBody,
  oval,
  type PersonOptions,
  panel,
  placeCard,
  rect,
  stroke,
  word,
} from '#draw';

const costume = { clothes: 'gown', colour: 'teal' } as const;
const HEIGHT = 260;
const sheep = (options: PersonOptions = {}) => headAndBody('sheep', HEIGHT, { ...costume, ...options });
const wolf = (options: PersonOptions = {}) => headAndBody('wolf', HEIGHT * 0.86, { ...costume, ...options });

export const pictures = {
  /** The stage, with the title of the play: "The Three Little Lambs". */
  stage: placeCard(
    'stage',
    { ground: 0.4, colouring: 'blue' },
    group(panel(330, 76, 'lemon'), word('三只小羊', 50)).at(0, 245),
  ),
  body: sheep().body,
  head1: sheep().head,
  /** The angry face. */
  head2: sheep({ face: 'angry' }).head,
  /** The wolf who plays the third sheep. */
  head3: wolf().head,
  head3Proud: wolf({ face: 'happy' }).head,
  /** "Thank you for coming!" */
  thanks: bubble('多谢捧场！'),
  /** The play's true title: "The Three Big Grey Wolves". */
  newTitle: group(panel(330, 76, 'lemon').ink(), word('三只大灰狼', 50)),
  /** "So are we!" */
  weToo: bubble('我们也是！', 'left'),
  /** "Me? Prove it!" */
  denial: bubble('说我？拿证据来！', 'right'),
  /** Footlights, and the flowers that were thrown. */
  flowers: group(
    rect(470, 22, 'crimson', 8).ink().at(0, -58),
    draw('💐', 110).turn(-20).at(-150, 0),
    draw('🌹', 84).turn(60).at(-20, -8),
    draw('💐', 110).turn(24).at(130, 0),
  ),
  /** The sheep's mask. */
  hair: sheep().head,
  /** The same mask with nobody behind it: holes for the eyes, and a loose elastic. */
  emptyMask: group(
    stroke('M-50 10Q-74 78 0 78Q74 78 50 10', 6, 'stone'),
    sheep().head.centre(),
    ...[-22, 22].map((x) => oval(26, 30, 'night').at(x, -12)),
  ).scale(0.62),
};
