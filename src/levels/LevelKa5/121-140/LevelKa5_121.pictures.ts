import { bubble, type Face, oval, placeCard, poly, rect, states, withFace } from '#draw';

const disc = (face: Face) => withFace(oval(220, 220, 'blue'), face);
const triangle = (face: Face) =>
  withFace(
    poly(
      [
        [-120, -100],
        [120, -100],
        [0, 110],
      ],
      'green',
      14,
    ),
    face,
    { at: [0, -40] },
  );

export const pictures = {
  playground: placeCard('playground', { ground: 0.6 }),
  ...states({ graphics_1: disc('smile'), discGiggling: disc('happy') }),
  ...states({ graphics_2: triangle('smile'), triangleGiggling: triangle('happy') }),
  ...states({
    /** The square makes itself slim, and whistles as if nothing were the matter. */
    graphics_3: withFace(rect(215, 280, 'amber', 10), 'whistle'),
    /** It can't hold its breath any longer, and almost bursts out of its disguise. */
    squareGasping: withFace(rect(248, 280, 'amber', 16), 'strain'),
    squareFound: withFace(rect(280, 280, 'amber', 10), 'happy'),
  }),
  /** "Pulling at one side won't do!" */
  oneSided: bubble('光拉一边没用呀！', 'middle'),
  /** "Nobody behind me!" */
  notHere: bubble('我背后没人呀！', 'middle'),
};
