import { animal, bubble, button, group, panel, placeCard, poly, rect, states, tree, umbrella, word } from '#draw';

/** A stone slab in the ground. */
const slab = (text: string) => group(panel(104, 96, 'smoke', 16).ink(), word(text, 56));

export const pictures = {
  garden: placeCard('garden', { ground: 0.5 }),
  /** A row of numbers with a gap for the one under the tree. */
  digital: group(...['3', '6', '', '24'].map((text, i) => slab(text).at(120 * i - 180, 0))),
  /** A tree in a tub. */
  tree: group(
    tree(330).ink().at(0, 115),
    group(
      poly(
        [
          [-58, 45],
          [58, 45],
          [46, -74],
          [-46, -74],
        ],
        'orange',
        8,
      ),
      rect(132, 30, 'amber', 10).at(0, 42),
    )
      .ink()
      .at(0, -50),
  ),
  ...states({ bird: animal('sparrow', 74), birdLaughing: animal('sparrow', 74, { face: 'happy', pose: 'fly' }) }),
  parasol: umbrella(120, 96, { colour: 'crimson', second: 'white' }),
  /** "Who took my shade away?" */
  complaint: bubble('谁把我的树荫搬走了？', 'middle'),
  bt: button(108, 92, 'amber'),
};
