import { type Face, ghost, group, oval, person, placeCard, rect, sign, states } from '#draw';

const leaf = group(rect(120, 330, 'silver', 4), rect(70, 110, 'ice', 8).at(0, 70));
const porter = (face: Face, pose: 'shrug' | 'cheer') => person('dog', 220, { face, pose });
/** The shaft with the floor that the lift is on, and dead buttons beside it. */
const shaft = (floor: string) =>
  group(
    rect(330, 700, 'stone', 10),
    rect(290, 680, 'night'),
    ...[-30, 30].map((x) => rect(6, 680, 'grey').at(x, 0)),
    sign(floor).at(0, 305),
    rect(50, 110, 'silver', 10).at(198, -40),
    oval(30, 30, 'grey').at(198, -16),
    oval(30, 30, 'grey').at(198, -64),
  );

export const pictures = {
  lobby: placeCard('room', { colouring: 'lilac' }),
  ...states({ doorBG: shaft('1楼'), doorBGUpstairs: shaft('2楼') }),
  door: group(rect(270, 360, 'coal', 10), rect(240, 330, 'plum')),
  left: leaf,
  right: leaf,
  ghost: ghost(260, { face: 'happy', pose: 'boo' }),
  ...states({ porter: porter('worry', 'shrug'), porterHappy: porter('happy', 'cheer') }),
};
