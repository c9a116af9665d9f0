import {
  animal,
  bigFace,
  bubble,
  card,
  cloud,
  type Face,
  fill,
  group,
  house,
  melt,
  oval,
  place,
  states,
  stroke,
  tree,
} from '#draw';

/** A little plane that heads left, with a grandma in its open cockpit. */
const plane = (face: Face, grandma: readonly [number, number] = [-24, 44]) =>
  group(
    bigFace('grandma', 54, { face }).pin('head', grandma).ink(),
    melt(
      fill('M64 -6L92 -58H112L106 4Z', 'red', 4),
      fill('M-96 8Q-96 -14 -50 -14H104Q100 14 30 34H-56Q-96 32 -96 8Z', 'yellow'),
      fill('M-40 10H10L38 48H8Z', 'red', 4),
      oval(8, 64, 'stone').at(-100, -8),
    ),
  );

const home = house(185);
const shakenHome = (face: Face) => group(home, bigFace('dad', 44, { face }).pin('head', home.spot('window')));

/** The skipping rope, whose middle is `rise` above its ends, and the two mice who turn it. */
function skippingRope(rise: number) {
  const mouse = animal('mouse', 72, { face: 'happy' });
  return group(
    stroke(`M-112 0Q0 ${-2 * rise} 112 0`, 8, 'rose').ink(),
    mouse.flip().ink().at(-126, -22),
    mouse.ink().at(126, -22),
  );
}

export const pictures = {
  village: card(place('meadow', 510, 590, 0.36)),
  ...states({ house: shakenHome('puzzled'), houseSpilling: shakenHome('strain'), houseCalm: shakenHome('happy') }),
  trees: group(tree(150).at(14, 24).ink(), tree(160, { fruit: 'red' }).at(-14, -14).ink()),
  ...states({ plane: plane('sleep', [-14, 34]), planeFound: plane('puzzled'), planeBoarded: plane('calm') }),
  // Its box hides the plane from touches, but the tip of the tail shows in the upper corner.
  cloud1: cloud(290).pad(0, 6),
  cloud2: cloud(150),
  /** "It shakes there too!" */
  shakesToo: bubble('那里也在晃啊！', 'middle'),
  /** "The table is hopping too!" */
  tableToo: bubble('桌子也跟着蹦！', 'middle'),
  /** The elephant: "Where was I? Now I'll start again!" */
  lostCount: bubble('数到几了？重跳！', 'middle'),
  /** "Wobbling? I don't feel a thing." */
  whatBounce: bubble('晃？我没感觉呀', 'right'),
  /** "Still don't feel a thing." */
  stillNothing: bubble('还是没感觉呀', 'right'),
  ...states({
    elephant: animal('elephant', 138, { face: 'happy' }),
    elephantResting: animal('elephant', 138, { face: 'wow', pose: 'sit' }),
  }),
  /** The skipping rope, and the two mice who turn it. */
  ...states({ rope: skippingRope(170), ropeUnder: skippingRope(-34) }),
};
