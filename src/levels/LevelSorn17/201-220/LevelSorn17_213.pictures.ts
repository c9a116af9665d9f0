import { animal, bubble, type Face, person, placeCard, states, stroke } from '#draw';

const girl = (face: Face, pose: 'hug' | 'shrug') =>
  person('girl', 290, { face, pose, clothes: 'dress', colour: 'green', hair: 'long', hairColour: 'amber' });

export const pictures = {
  hills: placeCard('hills', { ground: 0.24, colouring: 'evening' }),
  ...states({
    bird: animal('crow', 84, { pose: 'fly' }),
    crowCawing: animal('crow', 84, { pose: 'fly2', face: 'angry', open: true }),
    crowDozing: animal('crow', 84, { pose: 'fly2', face: 'sleep' }),
    crowProud: animal('crow', 84, { pose: 'fly', face: 'happy', open: true }),
  }),
  ...states({ girl: girl('sad', 'hug'), girlCrying: girl('cry', 'hug'), girlPuzzled: girl('happy', 'shrug') }),
  /** The character for "person", behind the finished formation. */
  character: stroke('M0 -170Q-10 0 -195 150M-12 -80Q50 50 195 150', 64, 'white').plain().fade(0.8),
  /** "Caw! I'm where I belong!" */
  caw: bubble('哇！我的位置没错！', 'middle'),
  /** "Well, that's the shape of a person too." */
  closeEnough: bubble('“人”形……也行吧！', 'right'),
};
