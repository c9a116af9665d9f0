import {
  bubble,
  bust,
  draw,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  placeCard,
  plate,
  rect,
  sparkles,
  states,
} from '#draw';

const emperor = (options: PersonOptions) => bust('emperor', 310, options);

/** A slice of melon. Its corners turn up like those of a mouth. A bite is the part of a path from x -24 to x 24. */
const slice = (bite: string) => {
  const top = bite ? `Q-50 -21 -24 -20${bite}Q50 -21` : 'Q0 -8';
  return melt(
    fill(`M-76 -30${top} 76 -30C66 52 -66 52 -76 -30Z`, 'green', 4),
    fill(`M-68 -28${top} 68 -28C56 40 -56 40 -68 -28Z`, 'white'),
    fill(`M-62 -27${top} 62 -27C50 31 -50 31 -62 -27Z`, 'rose'),
    ...(bite ? [-36, 36] : [-34, -12, 12, 34]).map((x) => oval(7, 11, 'ink').at(x, Math.abs(x) > 20 ? 8 : 0)),
  );
};

export const pictures = {
  palace: placeCard('palace'),
  ...states({
    face: emperor({ face: 'bored' }),
    faceCross: emperor({ face: 'angry' }),
    faceSneezing: emperor({ face: 'sneeze' }),
    faceBeaming: emperor({ face: 'happy', without: ['mouth'] }),
    faceWinking: emperor({ face: 'wink', without: ['mouth'] }),
  }),
  table: group(
    melt(
      rect(440, 130, 'crimson', 6).at(0, -20),
      rect(440, 12, 'gold').at(0, -62),
      rect(476, 110, 'wood', 14).at(0, 40),
    ),
    plate(180, 44).at(115, 22),
  ),
  feather: draw('🪶', 165).tint('cyan'),
  ...states({ smile: slice(''), smileBitten: slice('Q-22 0 -8 -3Q0 12 8 -3Q22 0 24 -20') }),
  /** "Sweet! Just one bite." */
  oneBite: bubble('真甜！朕就尝一口', 'top'),
  sparkles: sparkles(100),
};
