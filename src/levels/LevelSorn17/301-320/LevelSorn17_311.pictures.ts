/*
 * Draws the fridge in four conditions, the giraffe in three moods, and the captions and bubbles,
 * under keys which the scene in LevelSorn17_311.ts names as strings, so a key renamed here must be
 * renamed there.
 */
import { animal, bubble, card, type Face, fridge, group, place, states } from '#draw';
import { fridgeWithTail, fridgeWithTrunk, stepCaption } from './fridgeDrawings';

/**
 * The mood is the sole parameter, so all three giraffes share size and direction.
 */
const giraffe = (face: Face) => animal('giraffe', 400, { face }).flip();

/** No fridge is high enough for all of a giraffe. */
const giraffeHead = animal('giraffe', 400, { face: 'happy' }).pin('head').ink().crop(210, 200);

export const pictures = {
  icon: card(place('savannah', 510, 620, 0.34)),
  ...states({
    fridge: fridge(170),
    fridgeOpen: fridge(170, { open: true }),
    fridgeTrunk: fridgeWithTrunk,
    fridgeHead: group(giraffeHead.at(0, 214), fridgeWithTail(170)),
  }),
  ...states({ giraffe: giraffe('hot'), giraffeBumped: giraffe('dizzy'), giraffeKeen: giraffe('happy') }),
  elephant: animal('elephant', 180, { face: 'freeze' }),
  stepOpen: stepCaption('①打开门'),
  stepOut: stepCaption('②请出大象'),
  stepIn: stepCaption('③装长颈鹿'),
  stepShut: stepCaption('④关上门'),
  /** "Taken!" */
  taken: bubble('有人啦！', 'middle'),
  /** "Atishoo!" */
  sneeze: bubble('阿嚏！', 'middle'),
};
