import { type AnimalOptions, animal, bubble, draw, placeCard, states } from '#draw';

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
  /** "I can still see it!" */
  inView: bubble('我还看得见它！', 'left'),
};
