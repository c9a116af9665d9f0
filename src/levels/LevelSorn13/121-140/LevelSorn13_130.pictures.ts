import {
  bubble,
  burst,
  chilled,
  draw,
  flame,
  group,
  hammer,
  log,
  match,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  smoke,
  states,
  word,
} from '#draw';

const CAVE_DWELLER: PersonOptions = {
  clothes: 'furs',
  colour: 'amber',
  second: 'wood',
  hair: 'tuft',
  hairColour: '#D9722E',
  extra: ['beard', 'moustache'],
};
const caveDweller = (options: PersonOptions) => person('man', 390, { ...CAVE_DWELLER, ...options });

export const pictures = {
  cave: placeCard('cave', { ground: 0.45 }),
  ...states({
    man: chilled('man', 390, CAVE_DWELLER),
    manHoping: caveDweller({ pose: 'clasp', face: 'wow' }),
    manShrugging: caveDweller({ pose: 'shrug', face: 'pout' }),
    manCheering: caveDweller({ pose: 'cheer', face: 'happy' }),
  }),
  /** A dark hole at the back of the cave, from which somebody looks. */
  hollow: oval(150, 190, 'plum').plain(),
  eyes: group(
    ...[-24, 24].map((x) =>
      group(oval(30, 34, 'white'), oval(13, 16, 'ink').at(-4, -4))
        .plain()
        .at(x, 0),
    ),
  ),
  bear: person('bear', 330, { pose: 'give', face: 'love' }).flip(),
  /** "And where's the hotpot?" */
  hotpot: bubble('火锅呢？', 'right'),
  wood: group(log(270).ink(), oval(52, 20, 'bark').plain().at(0, 26)),
  /** "Hotpot restaurant" The sign's post has a sharp end. */
  weapon: group(
    melt(
      rect(30, 190, 'tan', 10).at(0, 20),
      poly(
        [
          [-15, -70],
          [15, -70],
          [0, -112],
        ],
        'bark',
      ),
    ),
    rect(172, 62, 'red', 10).at(0, 84),
    word('火锅店', 42, { colour: 'white' }).at(0, 84),
  ),
  /** What the fire leaves of "Hotpot restaurant": the word "fire". */
  scorched: group(
    melt(
      rect(190, 74, 'coal', 10),
      poly(
        [
          [-95, 10],
          [-78, 0],
          [-95, -14],
        ],
        'wood',
      ),
    ).ink(),
    word('火', 56, { colour: 'yellow' }).at(-46, 0),
    word('锅店', 40, { colour: 'stone' }).plain().fade(0.35).at(30, 0),
    smoke(50).at(50, 56),
  ),
  smoke: smoke(110),
  fire: flame(210, { wild: true }),
  spark: burst(80, { colour: 'amber' }),
  fan: draw('🪭', 120),
  hammer: hammer(130),
  match: match(130, { burnt: true }).turn(35),
  /** "Oh, the post is getting warm!" */
  warm: bubble('咦，杆子热乎乎的！', 'left'),
  burnt: bubble('这根早就烧过了…', 'left'),
  noFire: bubble('还没火，扇什么？', 'left'),
  noNail: bubble('又不是钉钉子！', 'left'),
};
