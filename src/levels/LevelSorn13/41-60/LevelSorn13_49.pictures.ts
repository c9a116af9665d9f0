/*
 * Draws the wall, a plank, the rubbed-off crumbs, the cat's moods and the cheering rabbit. The
 * rabbit is borrowed from another level's drawings, so a change there shows here too.
 */
import { bubble, card, fill, group, oval, panel, person, place, rect, states, steps, word } from '#draw';
import { rabbit } from '../1-20/LevelSorn13_17.pictures';

/**
 * The level places the wall at y -40, so the ledge at 90 ends up at 50, right under the cat at x
 * 160; if one moves, the other must follow. The crumbs' heights repeat every four dots, so they
 * look uneven but are the same each time.
 */
export const pictures = {
  /** A high wall of which the foot can't be seen. */
  wall: card(
    group(
      place('brickYard', 510, 1100, { ground: 0.25 }).crop(510, 820, 0, 140).centre(),
      // The cat's ledge.
      rect(160, 20, 'stone', 6).at(160, 90),
    ),
  ),
  /** A plank on two brackets. */
  wood: group(...[-50, 50].map((x) => fill(`M${x - 8} 0H${x + 8}V44L${x - 8} 20Z`, 'stone')), rect(160, 24, 'wood', 6)),
  crumbs: group(
    ...steps(-54, 54, 12).map((x, i) =>
      oval(9, 6, 'ink')
        .plain()
        .at(x, [3, -4, 0, -7][i % 4]!),
    ),
  ),
  /** "You take the other 99!" */
  yours: bubble('剩下99层归你！', 'middle'),
  manCheering: rabbit({ pose: 'cheer', face: 'happy' }),
  ...states({
    cat: person('cat', 190, { pose: 'sit', face: 'puzzled' }),
    catLaughing: person('cat', 190, { pose: 'sit', face: 'happy' }),
    catBurdened: group(
      person('cat', 190, { pose: 'sit', face: 'cry' }).ink(),
      group(panel(126, 56, 'lemon', 8), word('下99层', 34, { colour: 'red' })).at(0, -74),
    ),
    catAmazed: person('cat', 190, { pose: 'sit', face: 'shock' }),
  }),
};
