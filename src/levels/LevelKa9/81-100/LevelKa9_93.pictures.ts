import {
  animal,
  bubble,
  type Face,
  fill,
  flower,
  group,
  type PersonOptions,
  person,
  placeCard,
  rect,
  spray,
  states,
  stroke,
  water,
} from '#draw';

const cat = (options: PersonOptions) => person('cat', 270, { hat: 'straw', ...options });
const fish = (face: Face) => animal('fish', 92, { face });

const rod = stroke('M0 0L100 -45', 7, 'bark');
const angler = (face: Face) => {
  const figure = cat({ face, pose: 'sit' });
  return group(rod.at(...figure.spot('rightHand')), figure.ink());
};

const fishBowl = group(
  fill('M-55 -62H55Q100 -20 84 30Q70 70 0 70Q-70 70 -84 30Q-100 -20 -55 -62Z', 'ice'),
  fill('M-80 -28H80Q92 0 82 30Q68 67 0 67Q-68 67 -82 30Q-92 0 -80 -28Z', 'sea').plain(),
);

/** Flowers of the fish's own colours, among which its tail passes for one more. */
const flowers = [
  flower(135, 'orange').at(72, 18),
  flower(190, 'amber').at(112, 28),
  flower(185, 'orange').at(185, 28),
  flower(125, 'amber').at(215, 18),
];

export const pictures = {
  river: placeCard('meadow', 0.6, ...flowers, rect(520, 250, 'sand').plain().at(0, -290), water(520, 235).at(0, -298)),
  ...states({ cat: angler('bored'), catSplashed: angler('sneeze'), catInLove: cat({ face: 'love', pose: 'sit' }) }),
  ...states({ fish: fish('smile'), fishTeasing: fish('yum'), fishBegging: fish('love'), fishHappy: fish('happy') }),
  /** A hook with a worm on it. */
  hook: group(
    stroke('M0 -16V6Q0 18 -11 18Q-20 18 -20 8', 5, 'ink').plain(),
    stroke('M-30 2Q-24 -10 -18 4T-6 2', 8, 'pink').ink(),
  ).pad(14),
  /** The earth, with leaves that hide all of the fish but its tail. */
  flowerBed: group(
    ...[-1, 1].map((side) =>
      fill(`M0 -6Q${side * 6} -50 ${side * 46} -72Q${side * 54} -20 0 -6Z`, 'leaf')
        .at(8, 0)
        .ink(),
    ),
    fill('M-100 12Q-90 -20 0 -22Q90 -20 100 12Q0 30 -100 12Z', 'wood').ink(),
  ),
  fishBowl,
  splash: spray(110, 120),
  /** "Too slippery to catch!" */
  slippery: bubble('滑溜溜，抓不住！', 'left'),
  /** "Take me along!" */
  meToo: bubble('还有空房吗？', 'middle', 'lemon'),
  pet: bubble('我也有宠物啦！', 'left'),
};
