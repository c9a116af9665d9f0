import { animal, bubble, type Colour, draw, type Face, nightcap, person, placeCard, states, stroke } from '#draw';

const girl = (face: Face, pose: 'wring' | 'cheeks') =>
  person('girl', 290, { face, pose, clothes: 'dress', colour: 'green', hair: 'long', hairColour: 'amber' });

const shirtColours: readonly Colour[] = ['red', 'amber', 'yellow', 'green', 'cyan', 'blue', 'purple'];

export const pictures = {
  /** The brothers' seven shirts still hang on the line. */
  hills: placeCard(
    'hills',
    { ground: 0.24, colouring: 'evening' },
    stroke('M-236 240V350M92 240V350', 10, 'wood').ink(),
    stroke('M-236 248Q-72 264 92 248', 4, 'ink').plain(),
    ...shirtColours.map((colour, i) =>
      draw('👕', 54)
        .tint(colour)
        .at(-204 + 44 * i, -276),
    ),
  ),
  crown: draw('👑', 40),
  topHat: draw('🎩', 40),
  glasses: draw('👓', 34),
  cap: draw('🧢', 40),
  headphones: draw('🎧', 50),
  mortarboard: draw('🎓', 46),
  nightcap: nightcap('blue').front!.scale(0.52),
  ...states({
    bird: animal('crow', 84, { pose: 'fly' }),
    crowCawing: animal('crow', 84, { pose: 'fly2', face: 'angry', open: true }),
    crowDozing: animal('crow', 84, { pose: 'fly2', face: 'sleep' }),
    crowProud: animal('crow', 84, { pose: 'fly', face: 'happy', open: true }),
  }),
  ...states({ girl: girl('sad', 'wring'), girlCrying: girl('cry', 'wring'), girlPuzzled: girl('happy', 'cheeks') }),
  /** The character for "person", behind the finished formation. */
  character: stroke('M0 -170Q-10 0 -195 150M-12 -80Q50 50 195 150', 64, 'white').plain().fade(0.8),
  /** "Caw! I'm where I belong!" */
  caw: bubble('哇！我的位置没错！', 'middle'),
  /** "Well, that's the shape of a person too." */
  closeEnough: bubble('“人”形……也行吧！', 'right'),
};
