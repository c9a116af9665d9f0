import { balloon, bubble, burst, confetti, draw, group, melt, person, placeCard, rect, states, stroke } from '#draw';

const post = melt(rect(70, 230, 'tan', 8), stroke('M-14 -70V-10M12 10V80', 4, 'wood'));

export const pictures = {
  yard: placeCard('brickYard', 0.36, post.at(200, -244), draw('🪨', 110).at(-150, -205)),
  /** Its string ends at the lower edge of the picture, 340 below the balloon's middle. */
  balloon: group(
    stroke('M0 90Q-8 170 0 230T0 340', 4, 'ink').plain(),
    balloon(215, { string: false, colour: 'blue' }).pin('middle'),
  ),
  nail: draw('📌', 105).turn(115).ink().pad(8),
  ...states({ explode1: burst(280, { frame: 2 }), explode2: burst(280, { frame: 3 }) }),
  confetti: confetti(440, 400),
  ...states({
    kid: person('kid', 260, { face: 'strain', pose: 'coverEars' }),
    kidBored: person('kid', 260, { face: 'bored', pose: 'hips' }),
    kidStartled: person('kid', 260, { face: 'shock', pose: 'jump' }),
  }),
  /** "No hands, we said!" */
  rebuke: bubble('说好不用手碰的！', 'middle'),
};
