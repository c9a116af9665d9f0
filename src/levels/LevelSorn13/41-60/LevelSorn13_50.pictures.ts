import { card, column, type Face, group, moon, type Pose, panel, person, place, rect, states, word } from '#draw';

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

export const pictures = {
  garden: card(place('garden', 510, 590, { ground: 0.35, colouring: 'night' })),
  moon: moon(110, 'calm'),
  /** A banner with the verse "I bow my head and think of home". */
  banner: group(
    rect(14, 470, 'wood', 6).at(0, -30),
    rect(170, 14, 'wood', 6).at(0, 196),
    panel(124, 350, 'paper', 10).at(0, 14),
    column([...'低头思故乡'].map((character) => word(character, 56)))
      .centre()
      .at(0, 14),
  ),
  ...states({ poet: poet('calm', 'think'), poetPuzzled: poet('puzzled', 'shrug'), poetCheering: poet('wow', 'cheer') }),
};
