import { type AnimalOptions, animal, bubble, bush, draw, group, placeCard, states } from '#draw';

const pony = (options: AnimalOptions) => animal('horse', 430, { colour: 'tan', second: 'bark', ...options });

export const pictures = {
  farm: placeCard('farm', { ground: 0.42, colouring: 'morning' }),
  ...states({
    twilightsparkle: pony({ face: 'worry' }),
    ponyStraining: pony({ face: 'strain' }),
    ponyPouting: pony({ face: 'pout' }),
    ponyRelieved: pony({ face: 'happy' }),
  }),
  crown: draw('👑', 150),
  ...states({
    bush: bush(180),
    /** A chick looks out of the bush, with the crown on its head. */
    bushCrowned: group(animal('chick', 120, { face: 'smug' }).at(0, 62), draw('👑', 84).at(-10, 142), bush(180)),
  }),
  /** "I can still see it!" */
  inView: bubble('我还看得见它！', 'left'),
};
