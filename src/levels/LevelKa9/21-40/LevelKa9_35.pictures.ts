import {
  animal,
  banknote,
  bubble,
  draw,
  type Face,
  fill,
  frame,
  group,
  melt,
  type PersonOptions,
  person,
  picnicCloth,
  placeCard,
  rect,
  sparkles,
  states,
  stroke,
  word,
} from '#draw';

/** With a headband that bears his name, or what has become of it. */
function ming(face: Face, options: PersonOptions = {}, name = '明') {
  const figure = person('man', 500, { face, hair: 'short', pose: 'fold', ...options });
  const band = melt(rect(150, 24, 'red', 8), rect(58, 54, 'white', 12), word(name, 44));
  return frame(390, 540, figure.ink(), band.at(...figure.spot('top')).at(0, -36));
}

const sprout = melt(
  stroke('M0 8Q4 -14 0 -30', 8, 'leaf'),
  fill('M0 -26Q-10 -70 -52 -60Q-46 -20 0 -26Z', 'lime', 2),
  fill('M0 -26Q10 -74 52 -66Q48 -22 0 -26Z', 'lime', 2),
);

export const pictures = {
  garden: placeCard(
    'garden',
    0.45,
    picnicCloth(480, 114).ink().at(0, -320),
    fill('M-34 -24H34L24 20H-24Z', '#D9744A', 4).ink().at(-183, -328),
  ),
  role: ming('bored'),
  mingGaming: ming('furious', { pose: 'carry', extra: ['darkEyes'] }),
  mingToothache: ming('cry', { pose: 'coverMouth' }),
  mingRich: ming('smug', { pose: 'hips', extra: ['sunglasses'] }),
  mingCute: ming('shy', { pose: 'cheer' }, '萌'),
  sparkles: sparkles(110),
  ...states({
    rabbit: animal('rabbit', 125, { face: 'smile' }),
    rabbitCute: group(animal('rabbit', 125, { face: 'shy' }).ink(), sprout.scale(0.6).ink().at(0, 62)),
  }),
  /** "I'm cute too!" */
  meToo: bubble('我也萌！', 'middle'),
  grass: sprout.crop(120, 92, 0, 29),
  game: draw('🎮', 115),
  sugar: draw('🍭', 110),
  money: group(banknote(105, 100).turn(-14).at(0, 14), banknote(105, 100)),
};
