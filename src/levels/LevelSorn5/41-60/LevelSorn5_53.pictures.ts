import {
  bubble,
  draw,
  type Face,
  fill,
  group,
  melt,
  openHand,
  oval,
  type Pose,
  person,
  placeCard,
  rect,
  sparkles,
  splash,
  states,
  stroke,
} from '#draw';

const washer = (face: Face, pose: Pose) => person('dad', 350, { face, pose });

export const pictures = {
  /** A yard with a clothes line across it. */
  yard: placeCard(
    'village',
    { colouring: 'morning' },
    rect(18, 620, 'wood', 6).at(-240, -20),
    rect(18, 620, 'wood', 6).at(240, -20),
    stroke('M-240 -262Q0 -236 240 -262', 7, 'stone'),
  ),
  ...states({
    girl: washer('puzzled', 'think'),
    girlShocked: washer('shock', 'coverMouth'),
    girlSquinting: person('dad', 350, {
      face: 'strain',
      pose: 'wave',
      without: ['glasses'],
      hold: draw('👓', 84),
    }).flip(),
    girlGlad: washer('happy', 'bow'),
  }),
  /** A bed sheet with ducklings, on two pegs. */
  pants: group(
    melt(
      fill('M-128 -164Q0 -150 128 -164L134 150Q100 164 66 150T0 150T-66 150T-134 150Z', 'white', 6),
      fill('M-128 -164Q0 -150 128 -164L129 -132Q0 -118 -129 -132Z', 'sea', 4),
    ).ink(),
    ...[-80, 0, 80].flatMap((x, i) =>
      [90, 5, -80].map((y) =>
        draw('🐥', 40)
          .at(x, y - (i % 2 ? 30 : 0))
          .plain(),
      ),
    ),
    ...[-96, 96].map((x) => rect(16, 52, 'tan', 5).ink().at(x, 172)),
  ),
  /** Grape jam. */
  dirt: splash(200, 'purple'),
  /** What the player's own hand leaves on the sponge. */
  handprint: group(
    oval(118, 128, 'purple').at(2, -36),
    ...(['thumb', 'index', 'middle', 'ring', 'little'] as const).map((only) => openHand(300, { only }).shape('purple')),
  ).plain(),
  sponge: draw('🧽', 125),
  brush: draw('🪥', 125),
  scissors: draw('✂️', 125),
  sparkles: sparkles(150),
  /** "It's paler! Go on!" */
  paler: bubble('淡了！\n接着擦！', 'right'),
  /** "Whose hand was that?" */
  again: bubble('这是谁的手？', 'right'),
};
