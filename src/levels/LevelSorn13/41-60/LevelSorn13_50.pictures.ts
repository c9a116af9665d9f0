import {
  bubble,
  type Colour,
  card,
  column,
  type Face,
  group,
  moon,
  type Pose,
  panel,
  person,
  place,
  rect,
  states,
  tears,
  word,
} from '#draw';

const poet = (face: Face, pose: Pose) =>
  person('grandpa', 340, {
    face,
    pose,
    clothes: 'robe',
    colour: 'cyan',
    second: 'navy',
    hair: 'topknot',
    extra: ['beard'],
  });

/** A banner on its pole. */
const banner = (text: string, size: number, colour: Colour = 'ink') =>
  group(
    rect(14, 470, 'wood', 6).at(0, -30),
    rect(170, 14, 'wood', 6).at(0, 196),
    panel(124, 350, 'paper', 10).at(0, 14),
    column([...text].map((character) => word(character, size, { colour })))
      .centre()
      .at(0, 14),
  );

export const pictures = {
  garden: card(place('garden', 510, 590, { ground: 0.35, colouring: 'night' })),
  ...states({
    moon: moon(110, 'calm'),
    moonShy: moon(110, 'shy'),
    moonLaughing: group(moon(110, 'happy'), tears(74).at(0, 6)),
  }),
  /** The moon, which the real line before speaks of: "Don't stare at me like that!" */
  shyMoon: bubble('别老望着我呀！', 'left'),
  ...states({
    /** The verse "I bow my head and think of home". */
    banner: banner('低头思故乡', 56),
    /** "The line before", as asked. */
    bannerAnswered: banner('上一句', 92, 'crimson'),
  }),
  ...states({
    poet: poet('calm', 'think'),
    poetPuzzled: poet('puzzled', 'shrug'),
    poetCheering: poet('wow', 'cheer'),
    poetStartled: poet('shock', 'startle'),
  }),
};
