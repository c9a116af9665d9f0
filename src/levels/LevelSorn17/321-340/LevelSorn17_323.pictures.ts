import { bubble, card, type Face, type Pose, person, place, states, stroke } from '#draw';

const pig = (face: Face, pose: Pose) => person('pig', 262, { face, pose, clothes: 'dungarees', colour: 'blue' });

export const pictures = {
  farm: card(place('farm', 510, 590, { ground: 0.34, colouring: 'morning' })),
  ...states({ icon: pig('smug', 'hips'), pigMiffed: pig('pout', 'fold'), pigThrilled: pig('happy', 'cheer') }),
  three: stroke('M-36 -46Q0 -76 30 -48Q46 -12 -4 -4Q56 2 40 46Q4 80 -42 48', 32, 'cyan').ink(),
  five: stroke('M62 -128H-40L-52 -22Q0 -56 46 -22Q88 34 44 88Q-6 128 -62 86', 54, 'rose').ink(),
  notMe: bubble('哼！才不是呢！', 'middle'),
  thatsMe: bubble('哼哼，就是我！', 'middle'),
};
