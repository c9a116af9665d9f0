import { bubble, card, draw, fill, frame, group, person, shade, stroke, word } from '#draw';

/** The outline of a heart, as an SVG path. */
const heart = 'M0 38C-54 4 -46 -36 -20 -36C-8 -36 0 -28 0 -19C0 -28 8 -36 20 -36C46 -36 54 4 0 38Z';
/** The heart of cloth that is sewn onto the shirt. */
const patch = group(fill(heart, 'rose', 6), stroke(heart, 3.5, 'white', { dash: [8, 8] })).plain();

/** The man from the head down to the chest, as at the doctor's. */
const bust = (face: 'smile' | 'shy') =>
  card(
    frame(
      510,
      690,
      shade(510, 690, 'wallBlue', 'smoke'),
      person('man', 900, { face, colour: 'teal' }).at(0, -125),
      patch.at(-64, -185),
    ),
  );

export const pictures = {
  role_1: bust('smile'),
  manShy: bust('shy'),
  /** The real heart. */
  verb: draw('💓', 115),
  thump: bubble(word('扑通！', 36)),
};
