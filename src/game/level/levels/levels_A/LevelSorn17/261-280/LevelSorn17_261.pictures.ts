import { barbell, card, draw, fill, group, melt, person, place, states, stroke } from '#draw';

/** The strongman's vest and his straining face. */
const strong = { clothes: 'vest', colour: 'red', second: 'coal', face: 'strain' } as const;
/** The strongman with what he can lift, and with what he can't. */
const { man, manLiftingHimself } = states({
  man: group(
    barbell(430).at(0, 108).ink(),
    person('man', 340, { ...strong, pose: 'lift', reach: { left: [-96, 108], right: [96, 108] } }),
  ),
  /** The strongman tries to pull himself up by his hair. */
  manLiftingHimself: group(
    melt(
      fill(
        'M-30 -150Q-10 -176 -12 -196Q-18 -222 -32 -230L-12 -228L0 -240L12 -228L32 -230Q18 -222 12 -196Q10 -176 30 -150Z',
        'hair',
      ),
      person('man', 340, { ...strong, reach: { left: [-22, 196], right: [22, 196] } }),
    ).ink(),
    barbell(430).at(0, -130).ink(),
    stroke('M-56 -218L-80 -232M-66 -192H-92M56 -218L80 -232M66 -192H92', 7, 'red').plain(),
  ),
});

export const pictures = {
  bus: draw('🚌', 144),
  elephant: draw('🐘', 146),
  house: draw('🏠', 142),
  man,
  street: card(place('street', 510, 700, 0.46)),
  manLiftingHimself,
};
