import { animal, bubble, card, draw, type Face, fridge, group, place, states } from '#draw';
import { fridgeWithTrunk, stepCaption } from './fridgeDrawings';

const elephant = (face: Face) => animal('elephant', 195, { face }).flip();

export const pictures = {
  icon: card(place('kitchen', 510, 520, { ground: 0.25, colouring: 'mint' })),
  ...states({ fridge: fridge(170), fridgeOpen: fridge(170, { open: true }), fridgeFull: fridgeWithTrunk }),
  ...states({ elephant: elephant('hot'), elephantCrying: elephant('cry'), elephantKeen: elephant('happy') }),
  stepOpen: stepCaption('①打开门'),
  stepIn: stepCaption('②装进去'),
  stepShut: stepCaption('③关上门'),
  /** "But I'm so hot!" */
  plea: bubble('可是我好热！', 'middle'),
  penguin: group(animal('penguin', 130, { face: 'angry' }), draw('🧳', 60).at(-62, -38)),
  /** "Too crowded, I'm moving out!" */
  moving: bubble('太挤了，\n我搬家！', 'right'),
  /** "Nice and cool!" */
  sigh: bubble('真凉快～', 'right'),
};
