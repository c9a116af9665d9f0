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
  /** "It was loose, and now it's stuck again!" */
  stuck: bubble('刚敲松，又卡住啦！', 'left'),
  /** "Ouch! Don't pull, knock it loose first!" */
  tight: bubble('哎哟别拔，先敲松！', 'left'),
  /** "I can still see it!" */
  inView: bubble('我还看得见它！', 'left'),
};
