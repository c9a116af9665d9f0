import { bubble, draw, type Face, fill, group, person, placeCard, rain, row, states, stroke, umbrella } from '#draw';

const HEIGHT = 310;
const girl = (face: Face) => person('lady', HEIGHT, { face });
const man = (face: Face) => person('man', HEIGHT, { face });
const hers = umbrella(180, 190, { colour: 'pink' });
const insideOut = group(
  stroke('M0 0V120', 7, 'bark'),
  fill('M-90 -66Q-45 -40 0 -62Q45 -40 90 -66Q70 26 0 30Q-70 26 -90 -66Z', 'pink'),
);
const his = umbrella(170, 190, { colour: 'navy', second: 'sky' });

export const pictures = {
  customIcon: row([person('man', 300), person('lady', 300)], 60),
  river: placeCard('river', { ground: 0.5, colouring: 'evening' }),
  rain: rain(480, 400),
  /** A passer-by who likes the rain. */
  girl1: person('auntie', 260, { clothes: 'coat', colour: 'yellow', second: 'teal', face: 'happy', pose: 'hips' }),
  ...states({
    girl2_1: group(hers.at(50, 150), girl('calm').ink()),
    girl2_2: group(insideOut.turn(12).at(30, 175), girl('cry').ink()),
    girl2_3: girl('love'),
  }),
  ...states({
    man1: group(his.at(-40, 150), man('shy').ink()),
    man2: group(umbrella(340, 260, { colour: 'navy', second: 'sky' }).at(-85, 150), man('happy').ink()),
  }),
  /** "Thanks, I've got one." */
  hasOne: bubble('谢谢，我有伞', 'right'),
  /** "Careful, you'll break it!" */
  careful: bubble('小心，伞要坏啦！', 'right'),
  gust: draw('🌬️', 100).flip(),
};
