import { bubble, draw, type Face, fill, group, person, placeCard, portrait, states, table, vase } from '#draw';

const flowers = draw('💐', 80);
const players = (face: Face) => group(person('boy', 250, { pose: 'kick', face }).at(0, 0), draw('⚽️', 70).at(-85, 10));

export const pictures = {
  room: placeCard('room', { colouring: 'mint' }),
  table: table(280, 190),
  cloth1: fill(
    'M-145 -40H145V30Q120 48 96 30Q72 48 48 30Q24 48 0 30Q-24 48 -48 30Q-72 48 -96 30Q-120 48 -145 30Z',
    'lemon',
    6,
  ),
  cloth2: fill('M-85 -40H145L168 52Q140 66 116 44Q92 62 68 40Q44 58 20 36Q-4 54 -28 30Q-60 40 -85 10Z', 'lemon', 6),
  vase1: group(flowers.ink().at(0, 75), vase(130).ink()),
  /** Only a painting of a vase. */
  vase2: portrait(150, 180, { content: vase(120, { colour: 'rose' }) }),
  /** The boy: "That's only a picture: nothing goes in there!" */
  onlyPainted: bubble('那只是一幅画，\n放不进去！', 'right'),
  refugee: person('boy', 250, { pose: 'sit', face: 'scared' }).hovering(),
  ...states({
    people: players('happy'),
    peopleShocked: players('shock'),
    /** The ball has rolled under the table. */
    peopleUnderTable: group(person('boy', 250, { pose: 'scratch', face: 'whistle' }), draw('⚽️', 90).at(-230, -215)),
    /** The ball comes down on whoever is in front. */
    peopleOverhead: group(person('boy', 250, { face: 'dizzy' }), draw('⚽️', 90).at(0, 165)),
    /** The ball sits on his mother's head. */
    mumHit: group(person('mum', 330, { pose: 'hips', face: 'furious' }).at(0, 40), draw('⚽️', 90).at(0, 240)),
    /** The ball has landed where the vase stood. */
    peopleMissed: group(person('boy', 250, { pose: 'startle', face: 'wow' }), draw('⚽️', 90).at(-230, -22)),
  }),
};
