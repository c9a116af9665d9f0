/*
 * Draws the art for the stone door level and exports it as one map, from whose keys the level
 * picks its pictures by name. Small helpers hold what the door's faces and the man's poses have in
 * common, so a change to the arch reaches every door.
 */
import {
  animal,
  bubble,
  chest,
  draw,
  type Face,
  fill,
  group,
  melt,
  type PersonOptions,
  person,
  placeCard,
  rect,
  sparkles,
  states,
  withFace,
  zzz,
} from '#draw';

/**
 * Path y runs downwards: the round top is at -165 and the flat foot at 165, so the arch is 240
 * wide and 330 high about the origin.
 */
const arch = (colour: 'silver' | 'night') => fill('M-120 165V-55Q-110 -165 0 -165Q110 -165 120 -55V165Z', colour, 10);
const stoneDoor = (face: Face) => withFace(arch('silver'), face, { width: 130, at: [0, 20] });
const man = (options: PersonOptions) => person('neighbour', 320, options);

/**
 * In `door2` the slab is raised by 215, so its foot ends at 215 - 165 = 50 and uncovers the chest.
 */
export const pictures = {
  cave: placeCard('cave', { ground: 0.4, colouring: 'violet' }),
  ...states({
    door1: stoneDoor('sleep'),
    doorFrowning: stoneDoor('bored'),
    /** Wide awake, and pulled up from a treasure. */
    door2: group(
      arch('night').ink(),
      chest(170, { open: true }).at(0, -95),
      sparkles(110).at(40, 5),
      stoneDoor('shock').ink().at(0, 215),
    ),
  }),
  ...states({
    /** It hangs from the ceiling. */
    bat: animal('bat', 110, { face: 'sleep' }).turn(180),
    batDizzy: animal('bat', 110, { face: 'dizzy' }),
  }),
  rock: draw('🪨', 70),
  snores: zzz(100, { colour: 'white' }),
  ...states({
    man1: man({ pose: 'think', face: 'puzzled' }),
    manPuzzled: man({ pose: 'shrug', face: 'worry' }),
    man2: man({ pose: 'push', face: 'strain' }),
    manCheering: man({ pose: 'clasp', face: 'wow', look: 'right' }),
  }),
  /** A mallet with a thick head of rubber. */
  hammer: group(
    rect(18, 120, 'tan', 6).at(0, -30),
    melt(rect(92, 52, 'coal', 14), rect(14, 52, 'red').at(0, 0)).at(0, 38),
  ).turn(70),
  /** The rubber hammer says: "squeak!" */
  squeak: bubble('橡皮锤：吱！', 'right'),
};
