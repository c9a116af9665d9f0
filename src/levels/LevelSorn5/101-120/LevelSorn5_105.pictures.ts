import {
  animal,
  brickWall,
  bubble,
  bucket,
  bust,
  dirt,
  doorLeaf,
  draw,
  ghost,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  sparkles,
  states,
} from '#draw';

const butler = (options: PersonOptions) => person('groom', 400, options);

const brush = group(
  ...[-60, -40, -20, 0, 20, 40, 60].map((x) => rect(18, 56, 'lemon', 4).at(x, 0)),
  melt(rect(156, 30, 'amber', 12).at(0, 34), rect(76, 20, 'amber', 8).at(0, 56)),
);

export const pictures = {
  porch: placeCard('garden', { colouring: 'evening' }, brickWall(410, 600, '#E8C3A0').at(-70, 130)),
  doorBG: group(rect(290, 450, 'stone', 10), rect(250, 430, 'night', 4).at(0, -6)),
  ghost: ghost(270, { pose: 'boo', face: 'happy' }),
  ...states({
    door1: group(
      rect(250, 430, 'white', 4),
      ...[-64, 64].map((x) => rect(96, 130, 'smoke', 6).at(x, -132)),
      ...[-64, 64].map((x) => rect(96, 60, 'smoke', 6).at(x, 168)),
      melt(oval(44, 44, 'gold').at(0, 124), ring(70, 70, 12, 'gold').at(0, 92)),
      oval(26, 26, 'gold').at(104, 0),
    ).at(0, -6),
    door2: doorLeaf(250, 430, 'white').at(0, -6),
  }),
  /** A muddy paw has been here. Wiped with the brush, it spreads over the door. */
  ...states({
    smudge: draw('🐾', 130).shape('wood').plain(),
    smudgeSpread: group(
      dirt(230, 190).shape('#D8C4AC').plain(),
      ...[-62, 0, 62].map((x) =>
        draw('🐾', 96)
          .shape('wood')
          .plain()
          .turn(x / 3)
          .at(x, 34 - Math.abs(x)),
      ),
    ),
  }),
  /** The butler's own face in the polished door. */
  shine: group(
    bust('groom', 150, { face: 'love' }).flip().fade(0.3),
    sparkles(110).at(-60, 90),
    sparkles(80).at(70, -60),
  ),
  ...states({
    butler: butler({ face: 'worry', pose: 'think' }),
    butlerShocked: butler({ face: 'shock', pose: 'shrug' }).at(-38, 0),
    butlerBlissful: butler({ face: 'love', pose: 'hips' }),
  }),
  /** "Don't stop!" */
  goOn: bubble('别停呀！', 'right'),
  /** A scrubbing brush that looks fine until somebody uses it. */
  ...states({ eraser: brush, eraserMuddy: group(brush, dirt(160, 44).at(0, -26)) }),
  /** Fresh from its bath. */
  puppy: group(animal('dog', 150, { pose: 'sit', face: 'happy' }).flip().ink(), sparkles(70).at(-62, 60)),
  /** A bucket of water, in which somebody bathes: "Occupied!" */
  ...states({
    bucket: bucket(130, { level: 1 }),
    bucketBrown: bucket(130, { level: 1, liquid: 'bark' }),
    /** "Ah, my back!" */
    bucketScrubbing: group(
      bucket(130, { level: 1, liquid: 'bark', only: 'back' }).ink(),
      group(brush, dirt(160, 44).at(0, -26)).scale(0.75).turn(80).at(-62, 78),
      bust('dog', 92, { face: 'love' }).at(0, 62).ink(),
      bucket(130, { level: 1, liquid: 'bark', only: 'front' }).ink(),
      bubble('正好搓搓背！', 'left').at(74, 172),
    ),
    bucketOccupied: group(
      bucket(130, { level: 1, liquid: 'bark', only: 'back' }).ink(),
      bust('dog', 92, { face: 'happy' }).at(0, 62).ink(),
      bucket(130, { level: 1, liquid: 'bark', only: 'front' }).ink(),
      bubble('我在泡澡！', 'left').at(64, 172),
    ),
  }),
};
