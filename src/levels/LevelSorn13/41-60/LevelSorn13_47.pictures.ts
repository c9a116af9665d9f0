/*
 * Draws the quiz stage with its sum, one host in four moods, and the officer and speech bubble
 * that appear only once the sum is solved.
 */
import { bubble, type Face, group, type Pose, panel, person, placeCard, states, word } from '#draw';

const host = (face: Face, pose: Pose) => person('boss', 290, { face, pose, colour: 'purple' });

/**
 * The box is centred among its four fields, so placed at y -295 its rows at ±62 fall on -233 and
 * -357, where the level sets the answer labels.
 */
export const pictures = {
  stage: placeCard('stage', { colouring: 'blue' }),
  formula: group(panel(400, 130, 'lemon'), word('25×4＝？', 76)),
  ...states({
    host: host('worry', 'scratch'),
    hostShrugging: host('puzzled', 'shrug'),
    hostCheering: host('wow', 'cheer'),
    hostInnocent: host('whistle', 'stand'),
  }),
  officer: person('police', 240, { face: 'angry', pose: 'hips', look: 'left' }),
  /** "The 20 says that it has lost a nought!" */
  theft: bubble('20报案：零丢了！', 'middle'),
  /** The four answers' fields. */
  box: group(...[-113, 113].flatMap((x) => [-62, 62].map((y) => panel(216, 114).at(x, y)))),
};
