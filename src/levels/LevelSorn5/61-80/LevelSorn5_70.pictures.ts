/*
 * Draws a palace corridor, its doors with what waits behind them, and the heroine in three moods.
 * The level stacks each doorway from separate pictures: the dim room, then a framed view, then a
 * door that switches from shut to open.
 */
import {
  animal,
  bubble,
  bucket,
  doorLeaf,
  draw,
  type Face,
  frame,
  group,
  oval,
  type PersonOptions,
  person,
  place,
  rect,
  states,
} from '#draw';

const guest = (who: 'rabbit' | 'fox', face: Face) => person(who, 224, { face });
const heroine = (options: PersonOptions) => person('woman', 330, options);

/**
 * Room and doors share the size 170 by 384 and the offset -8, so change them together or a gap
 * shows. The framed views are 340 high and fit inside. `bearRuns` has no frame, because the bear
 * leaves its doorway and hops along the corridor.
 */
export const pictures = {
  corridor: place('palace', 1430, 820, { ground: 0.5 }),
  /** A doorway into a dim room. */
  doorBG: group(rect(200, 404, 'bark', 8), rect(170, 384, 'dusk', 4).at(0, -8)),
  ...states({
    door1: group(
      rect(170, 384, 'amber', 4),
      ...[-90, 90].map((y) => rect(122, 148, 'tan', 8).at(0, y)),
      oval(20, 20, 'gold').at(66, 0),
    ).at(0, -8),
    door2: doorLeaf(170, 384, 'amber').at(0, -8),
  }),
  party: frame(
    170,
    340,
    group(
      draw('🎈', 70).at(44, 120),
      guest('rabbit', 'happy').ink().at(-36, -36),
      guest('fox', 'happy').ink().at(46, -54),
      draw('🎂', 116).at(4, -106),
    ).plain(),
  ).endsAt('left', 'right'),
  bear: frame(170, 340, person('bear', 280, { face: 'shock', pose: 'stand', clothes: 'pyjamas' }).at(2, -24)),
  bearRuns: person('bear', 225, { face: 'happy', pose: 'run', clothes: 'pyjamas', hold: '🎁' }).flip(),
  /** "Huh, isn't the party here?" */
  notHere: bubble('咦，不是\n在这屋？', 'left'),
  /** "Wait! I hid behind the wrong door!" */
  late: bubble('等等我，\n躲错门啦！', 'middle'),
  brooms: frame(170, 340, group(bucket(110).at(8, -90), animal('mouse', 100, { face: 'shock' }).at(2, 6)).plain()),
  ...states({
    girl: heroine({ face: 'puzzled', pose: 'think' }),
    girlStartled: heroine({ face: 'shock', pose: 'shrug' }),
    girlThrilled: heroine({ face: 'love', pose: 'cheer' }),
  }),
};
