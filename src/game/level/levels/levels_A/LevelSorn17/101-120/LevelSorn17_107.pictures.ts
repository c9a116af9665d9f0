import { bubble, fill, group, melt, oval, person, placeCard, states, stroke } from '#draw';

const eye = group(oval(58, 58, 'white').ink(), oval(30, 30, 'ink').plain(), oval(9, 9, 'white').plain().at(6, 6));

// His beard is a head of hair the other way up.
const beard = melt(
  fill('M-126 20Q-96 120 0 124Q96 120 126 20Q150 150 0 160Q-150 150 -126 20Z', 'hairGrey'),
  ...[-56, -28, 0, 28, 56].map((degrees) => oval(70, 54, 'hairGrey').at(0, -146).turn(degrees)),
);

export const pictures = {
  room: placeCard('room', { ground: 0.3, colouring: 'pink' }),
  face: group(
    group(oval(420, 420, 'gold'), oval(384, 384, 'wallGreen')).ink(),
    melt(oval(44, 60, 'skin').at(-134, 0), oval(44, 60, 'skin').at(134, 0), oval(262, 290, 'skin')),
    beard,
    // The wrinkle on his brow, and its dimples.
    stroke('M-74 -66Q0 -140 74 -66M-86 -74L-64 -56M86 -74L64 -56', 9, 'bark').plain(),
    ...[-98, 98].map((x) => oval(36, 24, 'blush').plain().at(x, 36)),
  ),
  eye: group(eye.at(-44, 0), eye.at(44, 0)).pad(8),
  mouth: group(oval(140, 62, 'skin').plain(), stroke('M-48 14Q0 -30 48 14', 11, 'bark').plain()).pad(8),
  monkey: person('monkey', 210, { face: 'happy', pose: 'lift' }).turn(180),
  ...states({
    girlPuzzled: person('girl', 230, { face: 'puzzled', pose: 'think' }),
    girlSad: person('girl', 230, { face: 'sad', pose: 'bow' }),
    girlGlad: person('girl', 230, { face: 'happy', pose: 'cheer' }),
  }),
  /** "Hee hee! What are you sad about?" */
  giggle: bubble('嘻嘻，你愁什么呀？'),
};
