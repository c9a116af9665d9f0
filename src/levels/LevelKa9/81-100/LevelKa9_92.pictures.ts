import {
  beam,
  bubble,
  burst,
  cloud,
  draw,
  fill,
  flower,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stroke,
  sun,
  tree,
  withFace,
  word,
} from '#draw';

/** A dome of glass. It has no knob, since nobody can lift it. */
function dome(width: number, height: number) {
  const [x, y] = [width / 2, height / 2];
  const bell = `M${-x} ${y}V0C${-x} ${-y * 0.8} ${-x * 0.6} ${-y} 0 ${-y}S${x} ${-y * 0.8} ${x} 0V${y}Z`;
  return group(
    fill(bell, 'ice').plain().fade(0.3),
    stroke(bell, 5, 'navy').plain(),
    stroke(`M${-x + 24} ${y - 40}V0Q${-x + 24} ${-y * 0.5} ${-x * 0.5} ${-y * 0.72}`, 8, 'white').plain(),
  );
}

/** The rabbit. All its looks have one box, since the level places it by its feet. */
const rabbit = (options: PersonOptions) => person('rabbit', 180, options).ink().crop(180, 240, 0, 22);
/** The flower, in a box that has the foot of the stalk in the middle of its lower edge. */
const sunflower = (mood: 'wilts' | 'beams') =>
  flower(430, 'amber', { petals: 11, mood }).crop(380, 460, 0, 225).endsAt('bottom');

export const pictures = {
  garden: placeCard('garden', 0.42),
  ...states({ sun: sun(170, 'sleep'), sunAwake: sun(170, 'happy') }),
  sunbeam: beam(280, 560),
  /** The cloud, as the catalogue spells it. */
  could: withFace(cloud(220, 'lilac'), 'smug', { width: 80, at: [0, -12] }).ink(),
  cloudCrying: group(
    stroke('M-70 40l-7 34M-35 50l-7 34M0 40l-7 34M35 50l-7 34M70 40l-7 34', 8, 'blue').plain(),
    withFace(cloud(220, 'lilac'), 'cry', { width: 90, at: [0, -12] }).ink(),
  ),
  tree: tree(220, { fruit: 'red' }),
  stone: draw('🪨', 100),
  plantThirsty: sunflower('wilts').flip(),
  plant: sunflower('beams'),
  rabbit: rabbit({ face: 'pout' }),
  rabbitPushing: rabbit({ face: 'strain', pose: 'lift' }),
  rabbitDizzy: rabbit({ face: 'dizzy', pose: 'coverEars' }),
  rabbitFree: rabbit({ face: 'happy', pose: 'cheer' }),
  /** The flower bed under the dome. */
  glass_1: group(oval(316, 52, 'bark'), rect(260, 8, 'wood', 4).at(0, -8)),
  glass_2: dome(290, 300),
  /** "Who will save me?" */
  rescue: bubble('谁来救救我？', 'top'),
  clang: burst(150, { colour: 'amber', content: word('当', 46) }),
};
