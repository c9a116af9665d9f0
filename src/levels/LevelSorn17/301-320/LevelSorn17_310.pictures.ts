import { animal, bubble, card, draw, type Face, fridge, group, oval, place, rect, states } from '#draw';
import { fridgeWithTrunk, stepCaption } from './fridgeDrawings';

const elephant = (face: Face) => animal('elephant', 195, { face }).flip();

/** The fridge with the elephant's ears at its sides, and its feet below. */
const fridgeRunning = group(
  ...[-1, 1].map((side) =>
    oval(96, 130, '#A9B7D6')
      .turn(14 * side)
      .ink()
      .at(92 * side, 66),
  ),
  ...[-46, 46].map((x, i) =>
    group(rect(58, 84, '#A9B7D6', 16), ...[-16, 0, 16].map((toe) => oval(14, 12, 'white').at(toe, -34)))
      .ink()
      .at(x, -168 + 10 * i),
  ),
  fridgeWithTrunk,
  ...[-28, 28].map((x) =>
    group(
      oval(44, 50, 'white').ink(),
      oval(20, 24, 'ink').plain().at(-7, -3),
      oval(7, 8, 'white').plain().at(-9, 4),
    ).at(x, 98),
  ),
);

export const pictures = {
  icon: card(place('kitchen', 510, 520, { ground: 0.25, colouring: 'mint' })),
  ...states({
    fridge: fridge(170),
    fridgeOpen: fridge(170, { open: true }),
    fridgeFull: fridgeWithTrunk,
    fridgeRunning,
  }),
  ...states({ elephant: elephant('hot'), elephantCrying: elephant('cry'), elephantKeen: elephant('happy') }),
  stepOpen: stepCaption('①打开门'),
  stepIn: stepCaption('②装进去'),
  stepShut: stepCaption('③关上门'),
  /** "But I'm so hot!" */
  plea: bubble('可是我好热！', 'middle'),
  penguin: group(animal('penguin', 130, { face: 'angry' }), draw('🧳', 60).at(-62, -38)),
  /** "Too crowded, I'm moving out!" */
  moving: bubble('太挤了，\n我搬家！', 'right'),
  /** The elephant: "Wait, I'm coming along!" */
  meToo: bubble('等等，我也搬！', 'right'),
  /** "Nice and cool!" */
  sigh: bubble('真凉快～', 'right'),
};
