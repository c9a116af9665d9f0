import {
  animal,
  banknote,
  coin,
  dizzyStars,
  draw,
  group,
  type PersonOptions,
  person,
  placeCard,
  states,
  word,
} from '#draw';

const thief = (options: PersonOptions) => person('thief', 340, options);
const officer = (options: PersonOptions) => person('police', 400, options);

export const pictures = {
  street: placeCard('street'),
  ...states({
    police: officer({ face: 'angry', pose: 'give' }),
    policePuzzled: officer({ face: 'puzzled', pose: 'think' }),
    policeAmazed: officer({ face: 'wow', pose: 'hips' }),
  }),
  ...states({
    thief: thief({ face: 'whistle', pose: 'back', extra: ['belly'] }),
    thiefShrugging: thief({ face: 'smug', pose: 'shrug', extra: ['belly'] }),
    thiefRattled: thief({ face: 'scared', pose: 'jump', extra: ['belly'] }),
    thiefLoose: group(banknote(80, 100).turn(70).at(30, -85), thief({ face: 'dizzy', pose: 'jump', extra: ['belly'] })),
    thiefEmptied: group(thief({ face: 'dizzy', pose: 'sit' }), dizzyStars(130).at(0, 130)),
  }),
  money: group(draw('💰', 110), banknote(80, 100).turn(-15).at(-30, -42)),
  coin: coin(44),
  gem: draw('💎', 56),
  duck: animal('duck', 76, { colour: 'yellow', face: 'dizzy' }),
  /** "Clink, clink…" */
  clink: word('叮当～', 36, { colour: 'amber', rim: 'ink' }),
};
