import {
  balloon,
  bubble,
  burst,
  confetti,
  draw,
  type Face,
  fill,
  group,
  melt,
  person,
  placeCard,
  rect,
  states,
  stroke,
  withFace,
} from '#draw';

/** A cactus in a pot, with its arms open for a hug. */
const cactus = (face: Face) =>
  group(
    stroke(
      'M-66 -104L66 -92M-66 -74L66 -66M-66 -40L66 -42M-66 -6L66 -12M-26 -130L-34 -146M0 -136V-154M26 -130L34 -146',
      5,
      'ink',
    ).plain(),
    withFace(
      melt(
        stroke('M0 100V-90', 92, 'green'),
        stroke('M-30 50H-64Q-84 50 -84 28V-14M30 30H64Q84 30 84 8V-34', 34, 'green'),
        stroke('M-24 30V90M24 30V90', 4, 'teal'),
      ),
      face,
      { at: [0, 62], width: 84 },
    ).ink(),
    fill('M-66 84H66L48 172H-48Z', 'orange').ink(),
    rect(146, 30, 'amber', 8).at(0, -90).ink(),
  );

export const pictures = {
  yard: placeCard('brickYard', 0.36, draw('🪨', 110).at(-150, -205)),
  /** Its string ends at the lower edge of the picture, 340 below the balloon's middle. */
  balloon: group(
    stroke('M0 90Q-8 170 0 230T0 340', 4, 'ink').plain(),
    balloon(215, { string: false, colour: 'blue' }).pin('middle'),
  ),
  ...states({ nail: cactus('shy'), nailSorry: cactus('shock'), nailHugged: cactus('love') }),
  ...states({ explode1: burst(280, { frame: 2 }), explode2: burst(280, { frame: 3 }) }),
  confetti: confetti(440, 400),
  /** What is left of the balloon, like a cap on the cactus. */
  scrap: group(
    stroke('M44 8Q70 30 62 70T84 130', 4, 'ink').plain(),
    fill('M-62 26L-54 -6L-30 -30L-12 -22L6 -40L24 -20L46 -16L60 18L38 10L24 28L4 12L-14 30L-34 14Z', 'blue').ink(),
  ),
  ...states({
    kid: person('kid', 260, { face: 'strain', pose: 'coverEars' }),
    kidBored: person('kid', 260, { face: 'bored', pose: 'hips' }),
    kidStartled: person('kid', 260, { face: 'shock', pose: 'coverEars' }),
  }),
  /** "Who gives me a hug?" */
  hugMe: bubble('谁来抱抱我？', 'middle'),
  /** "I only wanted a hug…" */
  sorry: bubble('我只想抱一下……', 'middle'),
  /** "At last!" */
  hugged: bubble('终于抱到啦！', 'middle'),
  hedgehog: draw('🦔', 112),
  /** "No hands, we said!" */
  rebuke: bubble('说好不用手碰的！', 'middle'),
  /** "Huh, it drifts uphill!" */
  uphill: bubble('咦，它往高处飘！', 'middle'),
};
