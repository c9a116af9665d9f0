import {
  animal,
  bubble,
  bush,
  type Face,
  fill,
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

const rod = group(stroke('M0 0L100 -45', 7, 'bark'), stroke('M100 -45V150q0 14 -12 8', 2.5, 'ink').plain());
const angler = (face: Face) => {
  const figure = cat({ face, pose: 'sit' });
  return group(rod.at(...figure.spot('rightHand')), figure.ink());
};

const fishBowl = group(
  fill('M-55 -62H55Q100 -20 84 30Q70 70 0 70Q-70 70 -84 30Q-100 -20 -55 -62Z', 'ice'),
  fill('M-80 -28H80Q92 0 82 30Q68 67 0 67Q-68 67 -82 30Q-92 0 -80 -28Z', 'sea').plain(),
);

export const pictures = {
  river: placeCard('meadow', 0.6, rect(520, 250, 'sand').plain().at(0, -290), water(520, 235).at(0, -298)),
  ...states({ cat: angler('bored'), catSplashed: angler('sneeze'), catInLove: angler('love') }),
  ...states({ fish: fish('smile'), fishTeasing: fish('yum'), fishHappy: fish('happy') }),
  bush: bush(170, { fruit: 'orange' }),
  fishBowl,
  splash: spray(110, 120),
  pet: bubble('我也有宠物啦！', 'left'),
};
