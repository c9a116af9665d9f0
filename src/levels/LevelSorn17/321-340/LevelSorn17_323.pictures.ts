import { bubble, card, type Face, group, oval, type Pose, person, place, states, stroke, withFace } from '#draw';

const pig = (face: Face, pose: Pose) => person('pig', 262, { face, pose, clothes: 'dungarees', colour: 'blue' });

const three = stroke('M-36 -46Q0 -76 30 -48Q46 -12 -4 -4Q56 2 40 46Q4 80 -42 48', 32, 'cyan').ink();
const five = stroke('M62 -128H-40L-52 -22Q0 -56 46 -22Q88 34 44 88Q-6 128 -62 86', 54, 'rose').ink();

export const pictures = {
  farm: card(place('farm', 510, 590, { ground: 0.34, colouring: 'morning' })),
  ...states({ icon: pig('smug', 'hips'), pigMiffed: pig('pout', 'fold'), pigThrilled: pig('happy', 'cheer') }),
  ...states({
    three,
    /** Long thin legs carry it up, and still it isn't as tall as the pig. */
    threeOnTiptoe: group(
      stroke('M-18 -20V60M16 -20V60', 9, 'ink').plain(),
      oval(34, 18, 'red').at(-22, -64).ink(),
      oval(34, 18, 'red').at(20, -64).ink(),
      three.at(0, 78),
      ...[-14, 22].map((x) => group(oval(34, 40, 'white').ink(), oval(15, 19, 'ink').at(7, 5)).at(x, 134)),
      oval(20, 12, 'ink').plain().at(10, 100),
    ),
  }),
  ...states({ five, fiveGiggling: withFace(five, 'happy', { width: 84, at: [10, 18] }) }),
  notMe: bubble('哼！才不是呢！', 'middle'),
  /** "A 4? It hasn't come today!" */
  fourIsAway: bubble('4？它今天请假！', 'middle'),
  thatsMe: bubble('哼哼，就是我！', 'middle'),
};
