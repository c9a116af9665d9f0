import { bubble, desk, type Face, glass, group, melt, oval, type Pose, person, placeCard, states, stroke } from '#draw';

const cat = (face: Face, pose: Pose = 'stand') => person('cat', 580, { face, pose });
const milk = (level: number) => glass(165, { level, liquid: 'pink' });
const thirsty = cat('yum');
const [mouthX, mouthY] = thirsty.spot('mouth');

/** The cat after three glasses. */
const full = (face: Face) =>
  group(
    cat(face, 'hips').ink(),
    // A belly as round as three glasses of milk.
    melt(oval(216, 200, 'amber'), oval(150, 160, 'paper').at(0, -8))
      .ink()
      .at(0, -92),
    stroke('M-8 0H8M0 -8V8', 5, 'tan').at(0, -120),
    // Milk all around the mouth.
    oval(78, 62, 'pink').plain().at(mouthX, mouthY),
    person('cat', 580, { face, pose: 'hips', only: 'mouth' }).plain(),
  );

export const pictures = {
  kitchen: placeCard('kitchen', { colouring: 'mint' }),
  ...states({
    girl1: thirsty,
    /** The cat empties a glass. */
    girl2: group(
      person('cat', 580, { face: 'blink', reach: { right: [mouthX + 96, mouthY + 10] } }).ink(),
      glass(120, { level: 0.5, liquid: 'pink' })
        .ink()
        .turn(-105)
        .at(mouthX + 54, mouthY + 16),
    ),
    girlPuzzled: cat('puzzled'),
    girlFull: full('happy'),
    girlBurping: full('shock'),
  }),
  glass1: milk(0.9),
  glass2: milk(0.35),
  glass3: milk(0.65),
  glass4: milk(0),
  table: desk(490, 190),
  /** "Pour it over, and it's still uneven!" */
  uneven: bubble('倒来倒去，还是不匀'),
  /** "Burp!" */
  burp: bubble('嗝————！', 'topLeft'),
};
