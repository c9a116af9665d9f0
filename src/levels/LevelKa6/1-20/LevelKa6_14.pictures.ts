import {
  bubble,
  cardLayer,
  type Face,
  fill,
  group,
  melt,
  type PersonOptions,
  person,
  pillow,
  placeCard,
  rect,
  states,
  steam,
  stroke,
  type Who,
  wardrobe,
} from '#draw';

/** A steamed bun. */
const bun = group(
  steam(56).at(0, 56),
  melt(
    fill('M-44 20C-52 -14 -16 -36 0 -36S52 -14 44 20Q0 36 -44 20Z', 'paper', 8),
    stroke('M0 -32Q-6 -12 -24 0M0 -32Q0 -12 0 4M0 -32Q6 -12 24 0', 4, 'tan'),
  ).ink(),
);
const angler = (face: Face) => {
  const rod = stroke('M-14 12L140 -112', 9, 'wood')
    .ink()
    .withSpots({ grip: [0, 0] });
  return person('cat', 200, { pose: 'sit', face, reach: { right: [56, -30] }, hold: rod });
};
/** One of the three in bed, whom we see from above. */
const sleeper = (who: Who, face: Face, options: PersonOptions = {}) =>
  person(who, 250, { face, ...options, clothes: 'pyjamas', colour: 'lemon', second: 'lemon' }).hovering();

/** Both hands are round a leg above. */
const HANGING: PersonOptions = { reach: { left: [-14, 112], right: [14, 112] } };

/** The wide bed, seen from above, with three pillows. */
const bed = group(
  rect(500, 330, 'wood', 18).at(0, -238),
  rect(476, 316, 'snow', 14).at(0, -248),
  ...[-155, 0, 155].map((x) => pillow(150).at(x, -138)),
);

export const pictures = {
  bedroom: placeCard('room', { ground: 0.5, colouring: 'lilac' }, bed),
  /** Cut where it goes behind the head of the bed. */
  mountain: cardLayer(wardrobe(190).ink().crop(220, 400, 0, 86).at(-150, 42)),
  ...states({ cat: angler('bored'), catDelighted: angler('happy') }),
  bun,
  ...states({
    fish1: sleeper('pig', 'sleep'),
    pigSniffing: sleeper('pig', 'yum'),
    pigUp: sleeper('pig', 'yawn', HANGING),
  }),
  ...states({
    fish2: sleeper('sheep', 'sleep'),
    sheepSniffing: sleeper('sheep', 'yum'),
    sheepUp: sleeper('sheep', 'yum', { reach: { left: [-40, 112], right: [40, 112] } }),
  }),
  ...states({
    fish3: sleeper('dog', 'sleep'),
    dogSniffing: sleeper('dog', 'yum'),
    dogUp: sleeper('dog', 'shock', HANGING),
  }),
  /** A quilt with waves on it. */
  water: cardLayer(
    melt(
      rect(496, 206, 'blue', 16).at(0, -306),
      rect(496, 34, 'white', 14).at(0, -212),
      ...[-258, -312, -366].flatMap((y, row) =>
        [-180, -60, 60, 180].map((x) => stroke('M-30 0Q-15 -14 0 0T30 0', 6, 'cyan').at(x + (row % 2 ? 30 : -20), y)),
      ),
    ),
  ),
  /** "Five more minutes…" */
  refusal: bubble('再睡五分钟……', 'middle'),
  /** "Smells good… but the quilt is so warm!" */
  smellsGood: bubble('真香……可被窝更暖和', 'middle'),
  /** "So slow: the quilt has come back." */
  tooSlow: bubble('慢吞吞的，被子又拽回去喽', 'middle'),
  /** "Ow, our feet are freezing!" */
  coldFeet: bubble('哎哟，脚丫子冻着啦！', 'middle'),
  /** "All right, I'm getting up!" */
  surrender: bubble('我起！\n我起还不行吗', 'right'),
};
