import {
  animal,
  bubble,
  cardLayer,
  chest,
  type Face,
  fill,
  frame,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  spray,
  states,
  water,
  withFace,
} from '#draw';

/** The river between its banks, `depth` deep. All depths share the box of the full river. */
const river = (depth: number) =>
  frame(
    400,
    250,
    water(400, depth, { colour: 'blue' })
      .fade(0.5)
      .at(0, depth / 2 - 125),
  );
const crescent = (mood: Face) =>
  withFace(fill('M-84 -46Q-88 62 0 62Q88 62 84 -46Q56 2 0 2Q-56 2 -84 -46Z', 'yellow', 6), mood, {
    width: 62,
    at: [0, -32],
  });
const monkey = (options: PersonOptions) => person('monkey', 220, options);

export const pictures = {
  night: placeCard('hills', { colouring: 'night', ground: 0.42 }),
  /** The river's bed, cut open. */
  river_1: cardLayer(
    rect(520, 330, 'sandDeep').plain().at(0, -260),
    melt(
      fill('M-270 90H-170V345H205V100H270V430H-270Z', 'wood', 10),
      rect(170, 24, 'leaf', 10).at(-190, -90),
      rect(80, 24, 'leaf', 10).at(235, -96),
    ).ink(),
  ),
  river_2: river(240),
  river_3: river(160),
  river_4: river(80),
  ...states({ gift: chest(150), giftOpen: chest(150, { open: true }) }),
  ...states({
    moon_1: crescent('sleep'),
    moonAwake: crescent('shock'),
    moonGlad: crescent('happy'),
    moon_2: oval(146, 56, 'cyan').at(0, 16),
  }),
  splash: spray(130, 120),
  /** The fish: "Who pulled the plug?" */
  whoDidIt: bubble('谁拔的塞子？', 'right'),
  ...states({ fish: animal('fish', 70), fishBathing: animal('fish', 70, { face: 'angry' }) }),
  ...states({
    monkey: monkey({ face: 'puzzled', pose: 'think' }),
    monkeyShivering: monkey({ face: 'freeze', pose: 'fold' }),
    monkeyRich: monkey({ face: 'wow', pose: 'cheer' }),
  }),
};
