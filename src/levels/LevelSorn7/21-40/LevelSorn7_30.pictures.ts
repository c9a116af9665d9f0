import {
  type Art,
  banknote,
  bubble,
  door,
  draw,
  type Face,
  frame,
  group,
  melt,
  oval,
  person,
  placeCard,
  poly,
  rect,
  shade,
  sofa,
  states,
  stroke,
} from '#draw';

const STANDEE = 320;

/** A picture cut out of cardboard, with a white rim and a foot. */
function cutOut(art: Art) {
  const flat = art.shape('white').plain();
  const rim = Array.from({ length: 12 }, (_, i) =>
    flat.at(8 * Math.cos((i * Math.PI) / 6), 8 * Math.sin((i * Math.PI) / 6)),
  );
  return group(
    poly(
      [
        [-70, -172],
        [70, -172],
        [40, -148],
        [-40, -148],
      ],
      'tan',
    ).ink(),
    melt(...rim).ink('wood', 4),
    art.ink(),
  );
}
const woman = (face: Face, pose: 'hips' | 'cheer') => person('woman', 350, { face, pose });

export const pictures = {
  room: placeCard('room', { colouring: 'mint' }),
  /** What lies behind the door: the boyfriend himself, busy with a game. */
  doorBG: group(
    rect(172, 310, 'bark', 8).ink(),
    frame(
      146,
      294,
      shade(146, 294, 'plum', 'purple'),
      sofa(260, { colour: 'tan' }).at(0, -70),
      person('man', 290, { pose: 'seated', face: 'happy', hold: '🎮' }).ink().at(0, -20),
    ).at(0, -8),
  ),
  door: door(150, 300),
  ...states({ girl: woman('furious', 'hips'), womanHappy: woman('happy', 'cheer') }),
  /** "Everything useless goes!" */
  order: bubble('没用的全扔掉！', 'left'),
  /** A cardboard figure of the boyfriend, which pretends to sweep. */
  boy: cutOut(person('man', STANDEE, { face: 'smile', hold: draw('🧹', 110) })),
  bone: melt(
    stroke('M-48 0H40', 7, 'white'),
    ...[-24, -4, 16].map((x) => stroke(`M${x} -18V18`, 6, 'white')),
    poly(
      [
        [-48, 0],
        [-70, 20],
        [-70, -20],
      ],
      'white',
    ),
    oval(42, 38, 'white').at(52, 0),
    oval(9, 9, 'ink').at(56, 5),
  )
    .ink()
    .pad(0, 14),
  cans: draw('🥫', 84).turn(80).centre(),
  money: banknote(120, 100),
  trash: melt(
    poly(
      [
        [-75, 80],
        [75, 80],
        [58, -80],
        [-58, -80],
      ],
      'stone',
    ),
    ...[-34, 0, 34].map((x) => stroke(`M${x} -40L${x * 0.8} 60`, 8, 'silver')),
    rect(170, 22, 'silver', 11).at(0, 82),
  ),
};
