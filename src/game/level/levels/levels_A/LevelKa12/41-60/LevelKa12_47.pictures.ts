import { animal, box, bubble, type Face, group, person, placeCard, row, states, steps, stroke } from '#draw';

const boyfriend = (face: Face, pose: 'back' | 'cheer') =>
  person('man', 410, { face, pose, clothes: 'suit', colour: 'navy', second: 'navy' });
const friend = (face: Face, open: boolean) =>
  group(
    person('uncle', 400, { face, pose: 'carry' }).ink(),
    box(150, { open, colour: 'rose', ...(open && { content: animal('cat', 100, { pose: 'sit', face: 'happy' }) }) }).at(
      0,
      -40,
    ),
  );

export const pictures = {
  customIcon: row([person('lady', 300), person('man', 300), person('uncle', 300)], 40),
  village: placeCard('village', { ground: 0.42, colouring: 'morning' }),
  girl_stand: person('lady', 410, { pose: 'think', face: 'puzzled' }),
  girl_walk: person('lady', 410, { pose: 'sideWalk', face: 'whistle' }).flip(),
  ...states({ man1: boyfriend('worry', 'back'), man1Relieved: boyfriend('happy', 'cheer') }),
  ...states({ man2: friend('whistle', false), man2Relieved: friend('happy', true) }),
  /** A tuft of ginger cat's hair. */
  hair: group(
    ...steps(-60, 61, 20).map((angle, i) =>
      stroke(`M0 30Q${i % 2 ? 10 : -10} 8 4 -${22 + 8 * (i % 3)}`, 4.5, i % 2 ? 'amber' : 'orange').turn(angle),
    ),
  )
    .plain()
    .pad(16),
  /** "Hm, something's fishy here." */
  bubble: bubble('咦？不对劲……'),
};
