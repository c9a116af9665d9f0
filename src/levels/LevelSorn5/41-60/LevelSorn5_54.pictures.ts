import { bubble, desk, type Face, fill, glass, group, type Pose, person, placeCard, states } from '#draw';

const cat = (face: Face, pose: Pose = 'stand') => person('cat', 580, { face, pose });
const milk = (level: number) => glass(165, { level, liquid: 'pink' });
const thirsty = cat('yum');
const [mouthX, mouthY] = thirsty.spot('mouth');

export const pictures = {
  kitchen: placeCard('kitchen', { colouring: 'mint' }),
  ...states({
    girl1: thirsty,
    /** The cat empties a glass. */
    girl2: group(
      cat('blink').ink(),
      glass(120, { level: 0.5, liquid: 'pink' })
        .ink()
        .turn(-75)
        .at(mouthX + 72, mouthY + 18),
    ),
    girlPuzzled: cat('puzzled'),
    girlFull: group(
      cat('happy', 'hips').ink(),
      // A moustache of milk.
      fill('M-38 0Q-20 -16 0 -4Q20 -16 38 0Q20 16 0 6Q-20 16 -38 0Z', 'pink')
        .ink()
        .at(mouthX, mouthY + 18),
    ),
  }),
  glass1: milk(0.9),
  glass2: milk(0.35),
  glass3: milk(0.65),
  glass4: milk(0),
  table: desk(490, 190),
  /** "Pour it over, and it's still uneven!" */
  uneven: bubble('倒来倒去，还是不匀'),
  /** "Wait, I'm still drinking!" */
  patience: bubble('别急，还没咽下去'),
};
