import {
  animal,
  banknote,
  bubble,
  coin,
  dizzyStars,
  draw,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  word,
} from '#draw';

const thief = (options: PersonOptions) => person('thief', 340, options);
const officer = (options: PersonOptions) => person('police', 380, options);

export const pictures = {
  street: placeCard('street'),
  trampoline: group(
    ...[-92, 0, 92].map((x) =>
      rect(14, 54, 'stone', 6)
        .at(x, x === 0 ? -38 : -28)
        .ink(),
    ),
    oval(250, 70, 'blue').ink(),
    oval(204, 44, 'navy').plain(),
  ),
  ...states({
    police: officer({ face: 'angry', pose: 'give' }),
    policePuzzled: officer({ face: 'puzzled', pose: 'think' }),
    policeAmazed: officer({ face: 'wow', pose: 'hips' }),
  }),
  ...states({
    thief: thief({ face: 'whistle', pose: 'back', extra: ['belly'] }),
    thiefShrugging: thief({ face: 'smug', pose: 'shrug', extra: ['belly'] }),
    thiefRattled: thief({ face: 'scared', pose: 'jump', extra: ['belly'] }),
    thiefLoose: group(
      thief({ face: 'dizzy', pose: 'jump', extra: ['belly'] }),
      banknote(80, 100).turn(30).at(-90, -50),
      coin(44).at(90, -45),
    ),
    thiefEmptied: group(thief({ face: 'dizzy', pose: 'sit' }), dizzyStars(130).at(0, 130)),
  }),
  money: group(draw('💰', 110), banknote(80, 100).turn(-15).at(-30, -42)),
  coin: coin(44),
  gem: draw('💎', 56),
  duck: animal('duck', 76, { colour: 'yellow', face: 'dizzy' }),
  /** The thief: "Is that all? Nothing falls out!" */
  isThatAll: bubble('就这？掉不出来！', 'middle'),
  /** The thief: "Stop shaking, you'll get it all!" */
  enough: bubble('别颠了，我全交！', 'middle'),
  /** "Clink, clink…" */
  clink: word('叮当～', 36, { colour: 'amber', rim: 'ink' }),
};
