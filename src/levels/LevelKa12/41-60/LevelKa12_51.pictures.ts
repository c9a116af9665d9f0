/*
 * Builds the drawings for the garden scene, keyed by the names that the scene passes to picture().
 * A change of mood is a separate drawing, not an altered one: the dog stands, cries or rides, and
 * the cat looks smug or cheers with a game controller in hand.
 */
import { bubble, button, draw, person, phone, placeCard, states } from '#draw';

export const pictures = {
  garden: placeCard('garden', { ground: 0.5 }),
  ...states({
    owner: person('neighbour', 305, { hat: 'straw', pose: 'scratch', face: 'puzzled' }),
    ownerHappy: person('neighbour', 305, { hat: 'straw', face: 'happy' }),
  }),
  case: draw('🧳', 250),
  girl: person('dog', 240, { face: 'whistle', look: 'right' }),
  girlForgotten: person('dog', 240, { face: 'cry', pose: 'droop' }),
  girlRiding: person('dog', 240, { pose: 'seated', face: 'happy', extra: ['sunglasses'] }),
  ...states({
    boy: person('cat', 240, { pose: 'fold', face: 'smug' }),
    boyFree: person('cat', 250, { pose: 'cheer', face: 'happy', hold: draw('🎮', 84), extra: ['sunglasses'] }),
  }),
  /** "The house is mine at last!" */
  peace: bubble('家里归我啦！', 'middle'),
  purse: draw('👛', 90),
  phone: phone(96),
  game: draw('🎮', 86),
  confirm: button(180, 76, 'green', '确定'),
};
