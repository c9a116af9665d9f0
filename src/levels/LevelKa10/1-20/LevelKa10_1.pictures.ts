import {
  animal,
  bubble,
  bush,
  cage,
  draw,
  fill,
  group,
  melt,
  musicNotes,
  nest,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stool,
  tree,
} from '#draw';

const boy = (options: PersonOptions) => person('boy', 290, options);
const singing = animal('sparrow', 84, { colour: 'yellow', face: 'happy', open: true });

export const pictures = {
  garden: placeCard('garden', { colouring: 'morning', ground: 0.42 }, cage(105, { open: true }).at(-5, -318)),
  tree_1: group(tree(440, { fruit: 'red' }).ink(), nest(100, 44).at(20, 50)),
  owl: animal('owl', 130, { pose: 'fly', face: 'angry' }),
  /** "I work nights!" */
  complaint: bubble('我上夜班的！', 'left'),
  /** A clipped little tree in a tub. */
  tree_2: melt(
    rect(22, 60, 'wood').at(0, -30),
    bush(176).at(0, 22),
    bush(130, { leaves: 'lime' }).at(0, 78),
    fill('M-52 56H52L42 118H-42Z', 'orange', 6),
    rect(126, 22, 'amber', 8).at(0, -56),
  ),
  bird: group(singing.ink(), draw('🎤', 46).at(-30, -18)),
  /** What the singer forgets to hide. */
  tail: melt(...[-24, 0, 24].map((angle) => fill('M-26 -7Q20 -18 40 0Q20 18 -26 7Z', 'yellow', 4).turn(angle))),
  perch: stool(56),
  music: musicNotes(86.5),
  ...states({
    role_1: boy({ face: 'pout', pose: 'think' }),
    boyBumped: group(boy({ face: 'dizzy', pose: 'coverEars' }).ink(), draw('🍎', 56).at(20, 160)),
    role_2: boy({ face: 'happy', pose: 'cheer' }).at(17, 0),
  }),
};
