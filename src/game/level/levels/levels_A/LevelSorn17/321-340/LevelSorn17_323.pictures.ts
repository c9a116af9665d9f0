import { bubble, card, type Face, type Pose, person, place, states, word } from '#draw';

const pig = (face: Face, pose: Pose) => person('pig', 262, { face, pose });

export const pictures = {
  farm: card(place('farm', 510, 590, { ground: 0.34, colouring: 'morning' })),
  ...states({ icon: pig('smug', 'hips'), pigMiffed: pig('pout', 'fold'), pigThrilled: pig('happy', 'cheer') }),
  three: word('3', 180, { colour: 'cyan', weight: 1 }).ink(),
  five: word('5', 430, { colour: 'rose', weight: 1 }).ink(),
  notMe: bubble('哼！才不是呢！', 'middle'),
  thatsMe: bubble('哼哼，就是我！', 'middle'),
};
