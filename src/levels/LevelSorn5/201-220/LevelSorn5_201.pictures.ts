import {
  type Art,
  animal,
  bubble,
  card,
  dirt,
  draw,
  type Face,
  frame,
  ghost,
  group,
  place,
  rect,
  remote,
  states,
  table,
  tv,
  word,
} from '#draw';

/** The size of the television's screen, and a picture that fills it. */
const SCREEN = [302, 218] as const;
const view = (...parts: readonly Art[]) => frame(...SCREEN, ...parts).rounded(8);

const fish = (face: Face) => animal('fish', 120, { face });
const cat = (face: Face) => animal('cat', 240, { pose: 'sit', face });

const sharpEyed = cat('wow');
/** "Now I see it: so much dust!" */
const reader = group(
  sharpEyed.ink(),
  draw('👓️', 118).at(...sharpEyed.spot('eyes')),
  bubble('看清了！\n好大一片灰！', 'left').at(160, 130),
);

export const pictures = {
  room: card(place('livingRoom', 2556, 820, { colouring: 'mint' })),
  stand: table(440, 150),
  tv: tv(420, {
    content: group(
      rect(...SCREEN, 'cyan').plain(),
      draw('🫧', 60).plain().at(110, 60),
      draw('🌿', 80).plain().at(-115, -70),
    ),
    aerial: false,
  }),
  ...states({
    fish: fish('happy'),
    fishAlarmed: fish('scared'),
    /** "Woof!" */
    fishBarking: group(fish('furious'), word('汪！', 60, { colour: 'red', rim: 'white' }).at(-88, 58)),
  }),
  /** The dust of years, and the paws of somebody who tried to catch the fish: only its shadow shows through. */
  dirt: view(
    rect(...SCREEN, 'stone')
      .plain()
      .fade(0.65),
    dirt(330, 240, { colour: 'wood' }).fade(0.5),
    ...[
      [-100, 50, -20],
      [-35, -60, 10],
      [55, 55, 15],
      [105, -45, 30],
    ].map(([x = 0, y = 0, angle = 0]) => draw('🐾', 74).shape('bark').plain().turn(angle).at(x, y)),
  ),
  paw: draw('🐾', 110).shape('bark').plain().turn(15),
  ghost: view(rect(...SCREEN, 'night').plain(), ghost(170, { pose: 'boo', face: 'happy' }).ink()),
  glasses: draw('👓️', 110),
  remote: remote(150),
  ...states({
    cat: cat('puzzled'),
    catHissing: cat('angry'),
    catInGlasses: reader,
    catDelighted: cat('love'),
    catTerrified: cat('scared'),
  }),
};
