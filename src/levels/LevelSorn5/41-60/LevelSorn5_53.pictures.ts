import {
  bubble,
  dirt,
  draw,
  type Face,
  fill,
  group,
  melt,
  type Pose,
  person,
  placeCard,
  rect,
  sparkles,
  states,
  stroke,
} from '#draw';

const washer = (face: Face, pose: Pose) => person('auntie', 350, { face, pose });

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
    girlGlad: washer('happy', 'bow'),
  }),
  /** Leather trousers on two pegs. */
  pants: group(
    melt(
      fill('M-98 -160H98L118 160H16L0 -40L-16 160H-118Z', 'blue', 10),
      rect(206, 34, 'navy', 8).at(0, 148),
      stroke('M0 -126V-50M-76 -120Q-70 -90 -92 -84M76 -120Q70 -90 92 -84', 5, 'navy'),
      rect(30, 30, 'gold', 6).at(0, 148),
    ).ink(),
    ...[-74, 74].map((x) => rect(16, 52, 'tan', 5).ink().at(x, 172)),
  ),
  dirt: dirt(190, 150, { colour: 'bark' }),
  sponge: draw('🧽', 125),
  brush: draw('🪥', 125),
  scissors: draw('✂️', 125),
  sparkles: sparkles(150),
  /** "It won't come off!" */
  stays: bubble('怎么擦不掉？', 'right'),
  /** "Oh, it's fading!" */
  fades: bubble('咦，变淡了！', 'right'),
  /** "My trousers!" */
  gone: bubble('我的裤子！', 'right'),
};
