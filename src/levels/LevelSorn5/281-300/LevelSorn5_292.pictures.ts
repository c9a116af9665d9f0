/*
 * Draws everything for the level of the wet quilt, as a table of pictures that the scene looks up
 * by key. Small helpers fix size and outline, so that the variants of one figure differ only in
 * face, pose or details. A key renamed here must be renamed in the scene, too.
 */
import {
  type Art,
  basket,
  bubble,
  type Colour,
  cloud,
  type Face,
  group,
  lighter,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rain,
  rect,
  sparkles,
  spray,
  states,
  steps,
  stroke,
  sun,
  tears,
  withFace,
} from '#draw';

const grandma = (options: PersonOptions) => person('grandma', 330, options);
/**
 * Both large clouds share size and face width, so changing from smug to laughing alters nothing
 * but the expression.
 */
const cloudWith = (face: Face) => withFace(cloud(310, 'lilac'), face, { width: 110 });
/** The quilt, folded over the line and held by two pegs. */
const spread = (colour: Colour, ...details: readonly Art[]) =>
  group(
    group(
      rect(300, 200, colour, 16),
      ...steps(-100, 100, 50).map((x) => rect(4, 150, lighter(colour, 0.3)).at(x, -24)),
      ...steps(-74, 26, 50).map((y) => rect(296, 4, lighter(colour, 0.3)).at(0, y)),
      rect(300, 40, 'white', 14).at(0, 80),
    ).ink(),
    ...[-110, 110].map((x) => rect(13, 38, 'amber', 5).at(x, 96).ink()),
    ...details,
  );

/**
 * The pegs measure 13 by 38 on cloud and quilt alike, which gives the shrinking its scale: the
 * cloud goes from 146 with two pegs to 84 with one. The hung and the dry quilt are the same folded
 * shape, navy with spray while wet, blue with sparkles once dry.
 */
export const pictures = {
  garden: placeCard('farm', { ground: 0.44 }),
  sun: sun(230, 'happy'),
  ...states({
    cloud: cloudWith('smug'),
    cloudLaughing: cloudWith('happy'),
    /** Small and white, held by two pegs, it drips. */
    cloudShrunk: group(
      withFace(cloud(84, 'white'), 'shock', { width: 56 }).ink(),
      rect(13, 38, 'amber', 5).at(0, 32).ink(),
    ),
    cloudHung: group(
      withFace(cloud(146, 'white'), 'happy', { width: 76 }).ink(),
      ...[-40, 40].map((x) => rect(13, 38, 'amber', 5).at(x, 36).ink()),
    ),
  }),
  drops: rain(230, 170),
  /** "Me, too!" */
  meToo: bubble('我也晒晒！', 'middle'),
  /** "I've shrunk!" */
  iShrank: bubble('我缩水了！', 'middle'),
  /** A washing line between two posts. */
  rope: group(
    rect(18, 260, 'wood', 6).at(-232, -50),
    rect(18, 260, 'wood', 6).at(232, -50),
    stroke('M-232 -66Q0 -40 232 -66', 6, 'white'),
  ),
  ...states({
    people: grandma({ face: 'worry', pose: 'fold' }),
    grandmaComplaining: group(
      grandma({ face: 'pout', pose: 'shrug' }).ink(),
      bubble('没太阳，晒不干！', 'right').at(-60, 210),
    ).at(-13, 0),
    grandmaHappy: grandma({ face: 'happy', pose: 'cheer' }).flip(),
  }),
  ...states({
    quilt: group(
      tears(230).at(0, -40),
      basket(230, { handle: false, content: group(oval(180, 90, 'blue'), oval(110, 60, 'white').at(-20, 26)) }),
    ),
    quiltHung: spread('navy', spray(220, 90).at(0, -130)),
    quiltDry: spread('blue', sparkles(90).at(60, -20)),
  }),
};
