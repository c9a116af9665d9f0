import {
  type Art,
  animal,
  bubble,
  group,
  melt,
  oval,
  panel,
  placeCard,
  poly,
  rect,
  shelf,
  steps,
  stroke,
  sweat,
  withFace,
  word,
} from '#draw';

type Hours = readonly [top: string, right: string, bottom: string, left: string];

const ARABIC: Hours = ['12', '3', '6', '9'];

/** Hands at ten past ten. */
const hands = group(stroke('M-17 -12L0 0L27 -17', 5, 'red'), oval(10, 10, 'ink')).plain();

/** A white dial with four hours and hands. */
const dial = ([top, right, bottom, left]: Hours = ARABIC) =>
  group(
    oval(116, 116, 'white').plain(),
    word(top, 27).at(0, 41),
    word(right, 27).at(43, 0),
    word(bottom, 27).at(0, -41),
    word(left, 27).at(-43, 0),
    hands,
  );
const made = (body: Art, hours?: Hours) => group(body.ink(), dial(hours));
const both = (part: Art) => [part, part.flip()];

const plainCase = oval(138, 138, 'blue');
const swapped: Hours = ['12', '9', '6', '3'];

export const pictures = {
  shop: placeCard(
    'shop',
    { colouring: 'cream', ground: 0.12 },
    panel(480, 640, 'paper').at(0, -45),
    ...[90, -110, -310].map((y) => shelf(470).at(0, y - 18)),
  ),
  clock_1: made(
    melt(
      ...both(oval(56, 44, 'gold').turn(35).at(46, 62)),
      ...both(rect(14, 30, 'coal', 6).at(42, -58)),
      oval(138, 138, 'red'),
    ),
  ),
  clock_2: made(rect(140, 140, 'wood', 14), ['XII', 'III', 'VI', 'IX']),
  clock_3: made(
    melt(
      ...both(
        poly(
          [
            [20, 60],
            [60, 90],
            [64, 26],
          ],
          'amber',
          6,
        ),
      ),
      oval(138, 138, 'amber'),
    ),
  ),
  clock_4: made(plainCase, swapped),
  clock_5: made(
    melt(
      rect(132, 134, 'tan', 6),
      poly(
        [
          [-76, 62],
          [0, 98],
          [76, 62],
        ],
        'crimson',
        6,
      ),
    ),
  ),
  /** It has merely fallen onto its side. */
  clock_6: made(melt(...both(rect(18, 30, 'coal', 6).at(40, -66)), rect(136, 136, 'purple', 34))).turn(90),
  clock_7: made(
    melt(
      ...both(
        poly(
          [
            [50, -40],
            [76, -70],
            [20, -62],
          ],
          'orange',
          4,
        ),
      ),
      rect(40, 22, 'silver', 6).at(0, 74),
      rect(134, 134, 'yellow', 46),
    ),
  ),
  clock_8: made(
    melt(rect(10, 30, 'bark', 4).at(0, 76), oval(46, 22, 'lime').turn(-25).at(24, 82), oval(144, 138, 'green')),
  ),
  clock_9: made(
    melt(
      ...steps(0, 10).map((i) =>
        oval(44, 44, 'pink')
          .at(0, 54)
          .turn(i * 36),
      ),
    ),
    ['十二', '三', '六', '九'],
  ),
  clockAshamed: group(
    plainCase.ink(),
    withFace(oval(116, 116, 'white').plain(), 'shy', { width: 44, at: [0, -16] }),
    hands.at(0, 6),
    // The two hours that the faulty dial has mixed up are red.
    ...['3', '9'].map((hour, i) => word(hour, 34, { colour: 'red' }).at(84 * i - 42, 0)),
    ...['6', '12'].map((hour, i) => word(hour, 27).at(0, 82 * i - 41)),
    sweat(40).at(62, 52),
  ),
  /** "I learned it from the mirror!" */
  excuse: bubble('我照着镜子学的！', 'middle'),
  /** "I'm only lying down!" */
  nap: bubble('我只是躺会儿！', 'middle'),
  cuckoo: animal('sparrow', 80, { face: 'angry', open: true, pose: 'fly' }),
};
