import { button, draw, person, phone, placeCard, states } from '#draw';

export const pictures = {
  garden: placeCard('garden', { ground: 0.5 }),
  ...states({
    groom: person('groom', 330, { pose: 'think', face: 'puzzled' }),
    groomHappy: person('groom', 330, { pose: 'cheer', face: 'love' }),
  }),
  case: draw('🧳', 250),
  girl: person('bride', 300, { face: 'whistle' }),
  girlRiding: person('bride', 300, { pose: 'seated', face: 'happy' }),
  boy: person('man', 300, { clothes: 'suit', face: 'smile' }),
  purse: draw('👛', 90),
  phone: phone(96),
  game: draw('🎮', 86),
  confirm: button(180, 76, 'green', '确定'),
};
