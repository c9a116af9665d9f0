import {
  bubble,
  campFire,
  fill,
  group,
  line,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  smoke,
  states,
} from '#draw';

const camper = (options: PersonOptions) => person('neighbour', 340, options);
const canvas = fill('M-140 120L0 -120L140 120Z', 'orange', 12);
const lid = group(
  // The handle, by which it hangs.
  ring(64, 64, 12, 'coal').at(0, 46),
  melt(fill('M-80 24Q-70 -34 0 -36Q70 -34 80 24Z', 'silver', 8), rect(176, 16, 'grey', 8).at(0, -26)),
);

export const pictures = {
  forest: placeCard(
    'forest',
    { ground: 0.5, colouring: 'evening' },
    // The branch that the lid hangs on.
    group(
      line(
        [
          [-250, 270],
          [-120, 290],
          [40, 276],
        ],
        26,
        'bark',
        { curve: true },
      ),
      ...[
        [-190, 305],
        [-120, 318],
        [-40, 312],
        [30, 300],
      ].map(([x, y]) => oval(90, 62, 'leaf').at(x!, y!)),
    ),
  ),
  curtain1: group(canvas, fill('M-44 120L0 -20L44 120Z', 'amber')),
  curtain2: group(
    canvas,
    fill('M-58 120L0 -40L58 120Z', 'night'),
    person('bear', 120, { face: 'sleep', only: 'head' }).at(0, -60),
  ),
  ...states({
    people: camper({ face: 'hot', pose: 'sit' }),
    camperScared: camper({ face: 'scared', pose: 'sit' }),
    camperHappy: camper({ face: 'happy', pose: 'sit' }),
  }),
  ...states({ fire1: campFire(210), fire2: group(campFire(210, { on: false }), lid.at(0, 10), smoke(90).at(0, 110)) }),
  lid,
  /** "It dangles and dangles, but won't fall!" */
  dangling: bubble('摇摇晃晃，就是不掉', 'left'),
};
