/*
 * Draws a poet, a prince, a pair of pilgrims and a monkey who takes on the looks of the others.
 * The disguises are built with the same `poet`, `prince` and `pig` helpers as the real figures, so
 * a change to a helper's costume reaches both the original and its imitation.
 */
import { bubble, type Face, group, type PersonOptions, person, placeCard, rect, smoke, states, stroke } from '#draw';

/**
 * The options are spread last, so a caller can override any of these defaults, the scroll
 * included.
 */
const poet = (options: PersonOptions) =>
  person('archer', 290, { colour: 'white', second: 'navy', extra: ['beard'], hold: '📜', ...options });
const prince = (options: PersonOptions) => person('prince', 290, options);
const pig = (options: PersonOptions) =>
  person('pig', 260, { clothes: 'robe', colour: 'coal', second: 'stone', ...options });
/**
 * With one face given, both wear it; the weary picture passes two, so the monk is bored while the
 * pig is furious.
 */
const pilgrims = (face: Face, pigsFace = face) =>
  group(person('monk', 290, { face, pose: 'bow' }).at(-168, 0), pig({ face: pigsFace }).at(168, -15));

/**
 * The gold caps reach 104 + 18 = 122 from the middle, 7 beyond the ends of the red rod at 115.
 */
const staff = group(rect(12, 230, 'red', 4), rect(16, 36, 'gold', 4).at(0, 104), rect(16, 36, 'gold', 4).at(0, -104));
const monkeyKing = person('monkey', 260, { face: 'sly', clothes: 'robe', colour: 'yellow', second: 'red' });
const circlet = stroke('M-48 4Q-20 -6 -6 0Q-2 -16 -14 -14M48 4Q20 -6 6 0Q2 -16 14 -14', 7, 'gold');
/** Whatever he turns into, tail and staff stay. */
const tail = stroke('M20 70Q90 90 84 36Q78 6 58 24', 13, 'wood').ink();
/**
 * The staff has the same offset as in the undisguised picture, so it stays in place through each
 * change.
 */
const belongings = group(staff.at(-62, -10).ink(), tail);

export const pictures = {
  hills: placeCard('hills', { ground: 0.52 }),
  ...states({
    poet: poet({ face: 'calm' }),
    poetOffended: poet({ face: 'angry' }),
    poetAmazed: poet({ face: 'shock' }),
  }),
  ...states({
    prince: prince({ face: 'wink', pose: 'wave', hold: '🎭' }),
    princeOffended: prince({ face: 'angry', pose: 'hips' }),
    princeAmazed: prince({ face: 'shock', pose: 'shrug' }),
  }),
  ...states({ xiyou: pilgrims('smile'), xiyouWeary: pilgrims('bored', 'furious') }),
  ...states({
    monkey: group(staff.at(-62, -10).ink(), monkeyKing, circlet.at(0, 96)),
    monkeyAsPoet: group(belongings, poet({ face: 'sly' }).at(0, 15)),
    monkeyAsPrince: group(belongings, prince({ face: 'happy', pose: 'cheer' }).at(0, 15)),
    monkeyAsPig: group(belongings, pig({ face: 'sly', pose: 'hips' }), circlet.at(0, 92)),
  }),
  puff: smoke(196, { frame: 3 }),
  /** The pig: "That's my face!" */
  whoIsWho: bubble('那是我的脸！', 'right'),
  /** "My crown is real!" */
  realCrown: bubble('我这王冠是真的！', 'right'),
};
