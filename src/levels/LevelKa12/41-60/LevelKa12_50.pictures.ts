import {
  animal,
  bubble,
  cardLayer,
  draw,
  group,
  melt,
  oval,
  placeCard,
  rect,
  scales,
  states,
  steps,
  stink,
  withFace,
} from '#draw';

const SKIN = '#A9B6D8';
/** A leg of an elephant, `length` units from the hip to the sole, with its toenails. */
const leg = (length: number) =>
  melt(rect(104, length, SKIN, 34), ...steps(-1, 2).map((i) => oval(28, 24, 'smoke').at(30 * i, 20 - length / 2)));

export const pictures = {
  savannah: placeCard('savannah', { ground: 0.4 }),
  foot_1: leg(570),
  foot_2: leg(485),
  /** The elephant's belly, which hides the upper ends of its legs. */
  elephant: cardLayer(oval(760, 520, SKIN).ink().at(0, 440)),
  scales: scales(250),
  disturb_1: draw('🧀', 76),
  disturb_2: draw('🍩', 66),
  disturb_3: draw('🍓', 66),
  stink: stink(200),
  ...states({
    mouse_1: animal('mouse', 120, { face: 'puzzled' }),
    mouse_2: group(withFace(animal('mouse', 120, { face: 'sick' }), 'none')),
    mouseHappy: animal('mouse', 120, { face: 'happy' }),
  }),
  /** "Oops, was that my foot?" */
  sorry: bubble('哎呀，踩着秤了！', 'right'),
};
