import {
  bubble,
  type Drawing,
  draw,
  type Face,
  group,
  panel,
  person,
  placeCard,
  rect,
  row,
  states,
  stroke,
  table,
  type Who,
} from '#draw';

const cook = (who: Who, dish: Drawing) => (face: Face) =>
  person(who, 400, { face, hat: 'chef', extra: ['apron'], pose: 'give', hold: dish });
const left = cook('lady', '🍜');
const right = cook('woman', '🍰');
const served = (who: Who) => person(who, 400, { face: 'happy', hat: 'chef', extra: ['apron'], pose: 'clasp' });
const guest = (face: Face) => person('uncle', 250, { face, pose: 'desk' });

export const pictures = {
  customIcon: row([left('smile'), right('smile'), person('uncle', 420)], 40).scale(0.43),
  kitchen: placeCard('kitchen', { ground: 0.4 }),
  ...states({ girl1: left('wink'), girl1Hurt: left('pout'), girl1Happy: served('lady') }),
  ...states({ girl2: right('wink').flip(), girl2Hurt: right('pout').flip(), girl2Happy: served('woman').flip() }),
  ...states({ boy: guest('worry'), boyYummy: guest('chew') }),
  table: group(table(470, 170), rect(420, 128, 'sky', 8).at(0, -8), panel(190, 58, 'white', 10).at(0, 20)),
  /** Noodles from the left and cake from the right, both in one mouthful. */
  meal: group(
    ...[0, 9, 18].map((y) => stroke(`M-90 0Q-40 ${y - 38} ${y / 3 - 9} -73`, 4, 'lemon').ink('ink', 2)),
    draw('🍜', 120).at(-112, 16),
    draw('🍰', 110).turn(20).at(86, 12),
  ),
  /** "Not fair!" */
  leftMinds: bubble('偏心！', 'left'),
  rightMinds: bubble('偏心！', 'right'),
  /** The guest says: "You both come first!" */
  verdict: bubble('并列第一！', 'middle'),
};
