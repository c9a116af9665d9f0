import {
  animal,
  bubble,
  bucket,
  cardLayer,
  type Face,
  group,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  steps,
  stroke,
  water,
  word,
} from '#draw';

const angler = (options: PersonOptions) => {
  const figure = person('uncle', 430, { pose: 'sideSeated', hat: 'straw', ...options });
  const [x, y] = figure.spot('rightHand');
  return group(
    stroke('M-20 26Q90 -60 180 -170', 9, 'wood').ink().at(x, y),
    stroke('M180 -170V-20', 4, 'stone').plain().at(x, y),
    figure.ink(),
  );
};
const fish = (face: Face) => animal('fish', 110, { face }).flip();

export const pictures = {
  pond: placeCard('meadow', { ground: 0.4, colouring: 'morning' }),
  water: cardLayer(water(540, 270, { colour: 'sea' }).at(0, -280)),
  /** The landing stage on which he sits. */
  jetty: cardLayer(
    group(
      ...[-230, -80].map((x) => rect(24, 150, 'bark').at(x, -215)),
      rect(240, 26, 'wood', 6).at(-165, -140),
      ...steps(-250, -70, 45).map((x) => rect(4, 24, 'bark').at(x, -140).plain()),
    ),
  ),
  ...states({
    role: angler({ face: 'worry' }),
    roleGlad: angler({ face: 'happy' }),
  }),
  bucket: bucket(90),
  questionmark: word('？', 60, { weight: 3 }).pad(12, 8),
  ...states({ fish: fish('sly'), fishLaughing: fish('happy'), fishCaught: fish('shock'), fishAsking: fish('talk') }),
  /** "No hook? Fishing for air?" */
  teasing: bubble('没有钩，钓空气？', 'right'),
  /** "Why?" */
  why: bubble('为什么？', 'right'),
  /** "With no line on it? I won't bite!" */
  noLine: bubble('没有线，我不咬！', 'right'),
};
