import {
  type Art,
  bigFace,
  bubble,
  type Colour,
  cardLayer,
  group,
  melt,
  oval,
  type PersonOptions,
  placeCard,
  rect,
  states,
  steps,
  type Who,
} from '#draw';

const FACE = 120;

/** Somebody's head under a hood that leaves only the eyes free. */
const hooded = (who: Who, colour: Colour): Art =>
  group(
    melt(
      oval(34, 60, colour).turn(-50).at(70, 44),
      oval(30, 54, colour).turn(-15).at(76, 20),
      oval(146, 142, colour),
      rect(114, 48, 'skin', 24).at(0, -8),
    ),
    bigFace(who, FACE, { only: 'eyes', face: 'angry' }),
    bigFace(who, FACE, { only: 'brows', face: 'angry' }),
  );
const unmasked = (who: Who, options: PersonOptions = {}) => bigFace(who, FACE, { face: 'shy', ...options });

const curls = (colour: Colour) =>
  steps(0, 11).map((i) => oval(74, 70, colour).at(78 * Math.cos(i * 0.571), 12 + 52 * Math.sin(i * 0.571)));
/** With an afro like the ninja's. */
const permed = (who: Who, colour: Colour) =>
  group(
    melt(oval(210, 150, colour).at(0, 12), ...curls(colour))
      .scale(0.78)
      .ink()
      .at(0, 46),
    unmasked(who, { face: 'happy', without: ['hat', 'hair'] }).ink(),
  );

export const pictures = {
  village: placeCard('village', { colouring: 'night', ground: 0.52 }),
  ...states({ head1: hooded('cook', 'coal'), head1Unmasked: unmasked('cook'), head1Permed: permed('cook', 'pink') }),
  ...states({
    head2: hooded('grandma', 'navy'),
    head2Unmasked: unmasked('grandma'),
    head2Permed: permed('grandma', 'cyan'),
  }),
  ...states({
    head3: hooded('farmer', 'plum'),
    head3Unmasked: unmasked('farmer'),
    head3Permed: permed('farmer', 'lime'),
  }),
  /** The garden wall over which the three peep. */
  wall: cardLayer(
    melt(
      rect(540, 170, 'smoke').at(0, -180),
      rect(540, 20, 'lilac').at(0, -256),
      ...steps(-273, 273, 42).map((x) => rect(38, 40, 'stone', 14).at(x, -92)),
      rect(540, 14, 'coal').at(0, -78),
    ),
  ),
  hair: melt(
    oval(210, 150, 'orange').at(0, 12),
    ...curls('orange'),
    ...[-52, -8, 38].map((x, i) => oval(30, 12, 'amber').turn(-20).at(x, [42, 62, 46][i]!)),
  ),
  /** "I'm no ninja!" */
  notMe: bubble('我不是忍者！', 'middle'),
};
