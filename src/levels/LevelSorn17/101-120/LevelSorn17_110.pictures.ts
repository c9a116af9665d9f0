import {
  bigFace,
  bubble,
  card,
  cloud,
  crack,
  type Face,
  fill,
  frame,
  group,
  house,
  melt,
  oval,
  place,
  states,
  tree,
} from '#draw';

/** A little plane that heads left, with a grandma in its open cockpit. */
const plane = (face: Face) =>
  group(
    bigFace('grandma', 54, { face }).pin('head', [-14, 34]).ink(),
    melt(
      fill('M64 -6L92 -58H112L106 4Z', 'red', 4),
      fill('M-96 8Q-96 -14 -50 -14H104Q100 14 30 34H-56Q-96 32 -96 8Z', 'yellow'),
      fill('M-40 10H10L38 48H8Z', 'red', 4),
      oval(8, 64, 'stone').at(-100, -8),
    ),
  );

const home = house(250);
const shakenHome = (face: Face) => group(home, bigFace('dad', 58, { face }).pin('head', home.spot('window')));

export const pictures = {
  village: card(frame(510, 590, place('meadow', 510, 590, 0.3), crack(330).at(10, -258))),
  ...states({ house: shakenHome('scared'), houseDizzy: shakenHome('dizzy') }),
  trees: group(tree(170).at(30, 24).ink(), tree(190, { fruit: 'red' }).at(-14, -14).ink()),
  ...states({ plane: plane('sleep'), planeFound: plane('puzzled') }),
  // Its box hides the plane from touches, but the tip of the tail shows in the upper corner.
  cloud1: cloud(290).pad(0, 6),
  cloud2: cloud(150),
  /** "It shakes there too!" */
  shakesToo: bubble('那里也在晃啊！', 'middle'),
  /** "On the ground that's the right place! But it still shakes…" */
  bestOnGround: bubble('在地上就该躲这儿！\n可还是会晃……', 'middle'),
  /** "Earthquake? I didn't feel a thing." */
  whatQuake: bubble('地震了？我没感觉呀', 'right'),
};
