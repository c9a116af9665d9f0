import { type Face, group, type Pose, panel, person, placeCard, states, word } from '#draw';

const host = (face: Face, pose: Pose) => person('boss', 290, { face, pose, colour: 'purple' });

export const pictures = {
  stage: placeCard('stage', { colouring: 'blue' }),
  formula: group(panel(400, 130, 'lemon'), word('25×4＝？', 76)),
  ...states({
    host: host('worry', 'scratch'),
    hostShrugging: host('puzzled', 'shrug'),
    hostCheering: host('wow', 'cheer'),
  }),
  /** The four answers' fields. */
  box: group(...[-113, 113].flatMap((x) => [-62, 62].map((y) => panel(216, 114).at(x, y)))),
};
