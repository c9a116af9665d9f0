import {
  bubble,
  chest,
  type Face,
  fill,
  group,
  hammer,
  type PersonOptions,
  person,
  placeCard,
  sparkles,
  states,
  withFace,
  zzz,
} from '#draw';

const arch = (colour: 'silver' | 'night') => fill('M-120 165V-55Q-110 -165 0 -165Q110 -165 120 -55V165Z', colour, 10);
const stoneDoor = (face: Face) => withFace(arch('silver'), face, { width: 130, at: [0, 20] });
const man = (options: PersonOptions) => person('neighbour', 320, options);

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
  snores: zzz(100, { colour: 'white' }),
  ...states({
    man1: man({ pose: 'think', face: 'puzzled' }),
    manPuzzled: man({ pose: 'shrug', face: 'worry' }).at(29, 0),
    man2: man({ pose: 'push', face: 'strain' }),
    manCheering: man({ pose: 'cheer', face: 'wow' }),
  }),
  hammer: hammer(130).turn(70),
  /** The rubber hammer says: "squeak!" */
  squeak: bubble('橡皮锤：吱！', 'right'),
};
