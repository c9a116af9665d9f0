/*
 * Draws two villagers, a car, a bench, a glass of water and the spoken words for a level about a
 * thirsty man. The scene finds each entry by its key, and some keys say little: `girl1` is the
 * woman at rest, `bubble` the man's denial.
 */
import { bubble, car, glass, group, type PersonOptions, person, placeCard, rect, states, umbrella, word } from '#draw';

/**
 * Every pose of the man goes through here, so that his height stays 380 when the scene swaps one
 * for another.
 */
const villager = (options: PersonOptions) => person('dad', 380, options);

/**
 * The glass he drinks from is part of `manDrinking`, apart from `water` and `waterEmpty`, which
 * the scene moves about by themselves.
 */
export const pictures = {
  village: placeCard('village', { ground: 0.55 }),
  ...states({
    man: villager({ pose: 'hips', face: 'hot' }),
    manDenying: villager({ pose: 'shrug', face: 'talk' }),
    manDrinking: villager({ face: 'happy', reach: { right: [94, 20] }, hold: glass(84, { level: 0.8 }) }),
    manAmazed: villager({ pose: 'coverMouth', face: 'shock', look: 'up' }),
  }),
  ...states({
    girl1: person('auntie', 350, { pose: 'hips' }),
    girlAmazed: person('auntie', 350, { pose: 'gasp', face: 'wow', look: 'up' }),
    /** She has put up her umbrella against the water. */
    girl2: person('auntie', 350, {
      face: 'angry',
      reach: { right: [46, -10] },
      hold: umbrella(240, 310, { colour: 'purple' }).pin('grip'),
    }),
  }),
  car: car(210, { colour: 'blue' }),
  bench: group(
    ...[-88, 88].map((x) => rect(16, 70, 'coal', 4).at(x, -30)),
    rect(230, 22, 'wood', 6).at(0, 12).ink(),
    rect(230, 22, 'tan', 6).at(0, -12).ink(),
  ),
  ...states({ water: glass(100, { level: 0.8 }), waterEmpty: glass(100, { level: 0 }) }),
  /** "I drink petrol!" */
  carReply: bubble('我只喝汽油！'),
  /** "Burp!" */
  burp: word('嗝～', 56, { colour: 'blue', rim: 'white' }).turn(10),
  /** "My name is Wang, too!" */
  wangToo: bubble('其实我也姓王！', 'top'),
  /** "My name is Li!" */
  bubble: bubble('我姓李！'),
};
