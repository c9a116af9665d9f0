import {
  animal,
  bubble,
  cardShade,
  draw,
  type Face,
  frame,
  group,
  lamp,
  melt,
  moon,
  oval,
  type PersonOptions,
  person,
  placeCard,
  plug,
  rect,
  ring,
  socket,
  states,
  stool,
  stroke,
  table,
  word,
} from '#draw';

const grandpa = (options: PersonOptions) => {
  const seat = stool(80);
  return group(seat, person('grandpa', 330, { pose: 'seated', hold: '📰', ...options }).pin('seat', seat.spot('seat')));
};

/** A newspaper that hides whoever reads it. */
const paper = group(
  rect(176, 140, 'white', 4).ink(),
  word('晚报', 30, { colour: 'crimson' }).at(-50, 47),
  rect(64, 6, 'silver').plain().at(42, 44),
  ...[-42, 42].flatMap((x) => [16, -4, -24, -44].map((y) => rect(64, 6, 'silver').plain().at(x, y))),
).withSpots({ grip: [78, -30] });
const reader = (face: Face) => grandpa({ face, hold: paper, reach: { left: [-76, -52], right: [76, -52] } });

/** The lamp on its table. Its cord is far too short. */
const tableLamp = (on: boolean) =>
  group(
    table(150, 130).at(0, -155),
    stroke('M30 84Q96 84 92 140', 7, 'coal').plain(),
    plug(52).turn(180).at(92, -160),
    lamp(190, { on }),
  );

const ladder = stroke('M-40 -150L-56 160M40 -150L56 160M-42 -90H42M-46 -25H46M-49 40H49M-52 105H52', 13, 'tan');
/** The end of the extension lead that takes a plug. */
const coupling = melt(rect(44, 34, 'white', 8), rect(5, 14, 'ink').at(-8, 0), rect(5, 14, 'ink').at(8, 0));

export const pictures = {
  room: placeCard(
    'room',
    { ground: 0.22, colouring: 'lilac' },
    // The duct along the wall that feeds the socket, and the board that it is screwed to.
    stroke('M202 180V20H260', 12, 'silver').ink(),
    ...[60, 105].map((y) => rect(26, 8, 'stone', 3).at(202, -y)),
    rect(92, 96, 'tan', 6).at(202, -180),
  ),
  /** It is wide open, and a ladder leans outside. */
  windowSpr: group(
    frame(240, 250, rect(240, 250, 'dusk').plain(), moon(50).at(-75, 80), ladder.at(25, -30)),
    ring(260, 270, 14, 'white', 6),
    ...[-152, 152].map((x) => melt(rect(46, 270, 'white', 4), rect(24, 240, 'sky')).at(x, 0)),
    rect(290, 18, 'white', 6).at(0, -138),
  ),
  ...states({ lamp: tableLamp(false), lampOn: tableLamp(true) }),
  light: oval(300, 300, 'lemon').plain().fade(0.45),
  gloom: cardShade('dusk', 0.28),
  socket: socket(66).pad(7),
  /** An extension lead, coiled like a rope. */
  line: group(
    melt(
      ring(62, 92, 8, 'tan', 30),
      ring(44, 76, 8, 'tan', 22).at(8, 2),
      stroke('M-26 20V44M30 20V40', 8, 'tan'),
    ).ink(),
    plug(34).turn(180).at(-26, -56),
    coupling.scale(0.7).at(30, -50),
  ).pad(10),
  lineLaid: group(
    stroke('M-135 50C-135 92 -40 76 0 62S135 90 135 0', 9, 'tan').ink(),
    // The lamp's plug sits in it, and hides its holes.
    rect(53, 41, 'white', 10).at(-135, -34),
    melt(oval(46, 46, 'blue'), rect(16, 24, 'blue', 4).at(0, -26)).at(135, 20),
  ).boxed({ left: -170, right: 170, bottom: -90, top: 90 }),
  ...states({
    cat: animal('cat', 105, { pose: 'lie', face: 'sleep' }),
    catPlayful: animal('cat', 105, { pose: 'sit', face: 'happy' }),
    catCross: animal('cat', 105, { pose: 'lie', face: 'angry' }),
  }),
  ...states({
    grandpa: grandpa({ face: 'worry' }),
    grandpaSighing: grandpa({ face: 'sad' }),
    grandpaReading: reader('happy'),
    grandpaRobbed: reader('bored'),
  }),
  /** "The cord is too short to reach." */
  tooShort: bubble('线太短，够不着呀', 'right'),
  /** "Do bring it in!" */
  fetchIt: bubble('快拿进来呀！', 'right'),
  /** "Wool is for knitting!" */
  onlyWool: bubble('这是织毛衣的线！', 'right'),
  wool: draw('🧶', 92),
  /** "You on the front page again?" */
  frontPage: bubble('头条又是你？', 'right'),
};
