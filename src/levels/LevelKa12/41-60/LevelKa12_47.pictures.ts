import {
  animal,
  box,
  bubble,
  type Face,
  fill,
  group,
  melt,
  oval,
  person,
  placeCard,
  row,
  states,
  steps,
  stroke,
} from '#draw';

const boyfriend = (face: Face) =>
  person('man', 410, { face, pose: 'back', clothes: 'suit', colour: 'navy', second: 'navy' });
const friend = (face: Face, open: boolean) =>
  person('uncle', 400, {
    face,
    pose: 'carry',
    hold: box(150, {
      open,
      colour: 'rose',
      ...(open && { content: animal('cat', 100, { pose: 'sit', face: 'happy' }) }),
    }),
  });

export const pictures = {
  customIcon: row([person('lady', 300), person('man', 300), person('uncle', 300)], 40),
  village: placeCard('village', { ground: 0.42, colouring: 'morning' }),
  girl_stand: person('lady', 410, { pose: 'think', face: 'puzzled' }),
  girl_walk: person('lady', 410, { pose: 'sideWalk', face: 'whistle' }).flip(),
  ...states({ man1: boyfriend('worry'), man1Relieved: boyfriend('happy') }),
  ...states({ man2: friend('whistle', false), man2Relieved: friend('happy', true) }),
  /** A tuft of ginger cat's hair. */
  hair: group(
    melt(
      oval(46, 42, 'orange'),
      ...steps(0, 360, 30).map((angle) => fill('M-8 -14Q-8 -30 8 -36Q6 -26 10 -14Z', 'orange').turn(angle)),
    ),
    ...steps(-1, 2).map((i) => stroke('M-9 4Q0 -6 9 4', 5, '#C9571B').at(3 * i, 11 * i)),
  )
    .plain()
    .pad(14),
  /** "Hm, something's fishy here." */
  bubble: bubble('咦？不对劲……'),
};
