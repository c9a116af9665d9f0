import {
  bubble,
  campFire,
  cardShade,
  fill,
  group,
  melt,
  nightcap,
  type PersonOptions,
  person,
  pillow,
  placeCard,
  rect,
  ring,
  smoke,
  states,
  steps,
  stroke,
  wearing,
  zzz,
} from '#draw';

const camper = (options: PersonOptions) =>
  person('grandpa', 345, { clothes: 'pyjamas', colour: 'sky', pose: 'sit', ...options });
/** A tent with its door towards the viewer, held by ropes and pegs. */
const canvas = group(
  stroke('M-118 110L-146 126M2 -104L178 118', 5, 'tan'),
  fill('M0 -112L84 -96L164 100L112 114Z', 'amber', 10),
  fill('M-116 114L0 -112L112 114Z', 'orange', 10),
  stroke('M0 -122V-108', 12, 'wood'),
);
const lid = group(
  // The handle, by which it hangs.
  ring(64, 64, 12, 'coal').at(0, 46),
  melt(fill('M-80 24Q-70 -34 0 -36Q70 -34 80 24Z', 'silver', 8), rect(176, 16, 'grey', 8).at(0, -26)),
);

/** A leaf that grows from the origin to the right. */
const leaf = melt(fill('M0 0Q16 -26 62 -14Q46 18 0 0Z', 'leaf', 5), stroke('M4 -2Q26 -10 46 -10', 3, 'green')).ink();

export const pictures = {
  forest: placeCard(
    'forest',
    { ground: 0.5, colouring: 'evening' },
    // The branch that the lid hangs on.
    group(
      fill('M-255 -262Q-120 -306 60 -268Q-110 -276 -255 -226Z', 'bark', 6),
      ...steps(-226, 70, 27).map((x, i) =>
        leaf
          .turn(i % 2 ? 150 + 9 * (i % 3) : -20 - 13 * (i % 3))
          .at(x, 276 - Math.abs(x + 90) * 0.1 + (i % 2 ? -12 : 12)),
      ),
    ),
  ),
  /** The tent shut, with its zip, and open, with a bear asleep in it. */
  ...states({
    curtain1: group(canvas, stroke('M0 -84V106', 5, 'wood', { dash: [9, 9] }).plain()),
    curtain2: group(
      canvas,
      fill('M-62 110L0 -56L62 110Z', 'night', 8).ink(),
      person('bear', 120, { face: 'sleep', only: 'head' }).at(0, -84),
    ),
    curtainEmpty: group(canvas, fill('M-62 110L0 -56L62 110Z', 'night', 8).ink()),
  }),
  ...states({
    people: camper({ face: 'yawn' }),
    camperScared: camper({ face: 'scared' }),
    /** Asleep where he sits. */
    camperAsleep: wearing(nightcap('blue'))(camper({ face: 'sleep', lean: -8 })),
  }),
  ...states({ fire1: campFire(176), fire2: group(campFire(176, { on: false }), lid.at(0, 10), smoke(90).at(0, 110)) }),
  lid,
  /** With its pillow, and rings round its eyes: "I'm going back to my cave!" */
  bear: group(
    person('bear', 290, { face: 'bored', extra: ['darkEyes'], hold: pillow(120), pose: 'carry' }).ink(),
    bubble('我回山洞睡！', 'middle').at(10, 185),
  ),
  night: cardShade('navy', 0.4),
  snores: zzz(100),
  /** "It dangles and dangles, but won't fall!" */
  dangling: bubble('摇摇晃晃，就是不掉', 'left'),
};
