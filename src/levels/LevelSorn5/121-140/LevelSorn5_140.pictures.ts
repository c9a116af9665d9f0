import {
  type Art,
  bubble,
  card,
  confetti,
  draw,
  type Face,
  group,
  type PersonOptions,
  person,
  place,
  states,
  sun,
  withFace,
  word,
} from '#draw';

const woman = (options: PersonOptions) => person('lady', 440, options);
const inJumper = (face: Face) => woman({ face, clothes: 'jumper' });
const sundress = { clothes: 'gown', colour: 'rose', second: 'white' } as const;
const dress = woman({ ...sundress, only: 'clothes' })
  .ink()
  .centre();

/** A garment in a box whose middle lies `x` and `y` from that of the woman's picture, so that it sits on her. */
function fitted(garment: Art, x = 0, y = 0) {
  const { left, right, top, bottom } = inJumper('hot').ink().box;
  return garment.ink().crop(right - left + 80, top - bottom, (left + right) / 2 + x, (top + bottom) / 2 + y);
}

const stone = (face: Face) => group(withFace(draw('🪨', 250).tint('silver'), face, { width: 100, at: [0, 30] }).ink());

/** The stone laughs at a single finger: "One finger will never move me". */
const laughingStone = group(stone('happy'), word('一根手指\n休想搬动', 32, { rim: 'white' }).at(0, -62));

/** The stone in the coat that she has no use for. */
const stoneInCoat = (face: Face) =>
  group(
    withFace(draw('🪨', 250).tint('silver'), face, { width: 100, at: [0, 58] }).ink(),
    // Without the trousers that go with it.
    woman({ only: 'clothes', clothes: 'coat', colour: 'tan', second: 'bark' })
      .ink()
      .centre()
      .fit({ height: 240 })
      .crop(170, 132, 0, 54)
      .centre()
      .at(0, -61)
      .endsAt('bottom'),
  );

export const pictures = {
  beach: card(place('beach', 2600, 820, 0.55)),
  ...states({
    girl: inJumper('hot'),
    womanPouting: inJumper('pout'),
    womanHappy: woman({ ...sundress, face: 'happy' }),
  }),
  /** The coat, far too warm for a beach. */
  clothes1: fitted(woman({ only: 'clothes', clothes: 'coat', colour: 'tan', second: 'bark' })),
  /** The dress, as it lies under the stone. */
  clothes2_1: dress.fit({ height: 200 }).turn(90).centre(),
  clothes2_2: fitted(woman({ ...sundress, only: 'clothes' }), -15.97, 12.214),
  wish: bubble(dress.fit({ height: 110 })),
  ...states({
    stone: stone('smug'),
    stoneLaughing: laughingStone,
    stoneShocked: stone('shock'),
    stoneInCoat: stoneInCoat('love'),
    stoneRobbed: stoneInCoat('cry'),
  }),
  /** A ball of fire that hurts nobody: the sun, which talks her out of the coat. */
  fire: sun(150, 'sly'),
  /** "That's my dress!" */
  myDress: bubble('那是我的裙子！', 'left'),
  crab: draw('🦀', 76),
  confetti: confetti(480, 300),
};
