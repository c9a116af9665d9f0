import {
  type Art,
  bubble,
  cardLayer,
  coin,
  draw,
  type Face,
  foldingFan,
  group,
  line,
  markerRing,
  openHand,
  oval,
  person,
  placeCard,
  rect,
  states,
  table,
  word,
} from '#draw';

const envelope = (height: number) =>
  group(
    rect(height * 0.68, height, 'red', height * 0.08),
    line(
      [
        [-height * 0.3, height * 0.34],
        [0, height * 0.18],
        [height * 0.3, height * 0.34],
      ],
      height * 0.04,
      'crimson',
    ),
    oval(height * 0.24, height * 0.24, 'gold').at(0, height * 0.16),
  ).ink();

const bigBoy = (face: Face) => person('boy', 225, { face, pose: 'carry', hold: envelope(112).turn(-70) });
/** Three ribs of a folding fan, half shut: at first sight, three more envelopes. */
const ribs = group(
  ...[-30, 0, 30].map((angle) =>
    group(rect(40, 84, 'red', 5), rect(40, 9, 'gold', 3).at(0, 30))
      .ink()
      .at(0, 44)
      .turn(angle),
  ),
  oval(14, 14, 'gold').ink(),
)
  .scale(0.8)
  .withSpots({ grip: [0, 4] });
const fan = foldingFan('red', word('福', 20, { colour: 'gold' }).plain())
  .scale(1.5)
  .withSpots({ grip: [0, 0] });
const smallBoy = (face: Face, held: Art) => person('kid', 215, { face, pose: 'carry', hold: held });

const girl = person('girl', 220, { face: 'smile', pose: 'back', hair: 'bob', colour: 'pink' });
/** Two envelopes, tied into what looks like a bow. */
const bow = group(envelope(46).turn(-102).at(-25, 3), envelope(46).turn(102).at(25, 3), oval(26, 26, 'red'));

const dinner = (face: Face) =>
  placeCard(
    'restaurant',
    { ground: 0.45, colouring: 'pink' },
    person('grandpa', 330, { face }).at(-85, 125),
    person('grandma', 320, { face, colour: 'crimson' }).at(85, 120),
    table(430, 130).at(0, -5),
    draw('🥟', 76).at(-150, 84),
    draw('🍲', 96).at(0, 94),
    draw('🍊', 62).at(158, 86),
  );

export const pictures = {
  icon: dinner('happy'),
  iconAmazed: dinner('wow'),
  circle: markerRing(190, 310, { colour: 'green' }),
  lantern: group(
    line(
      [
        [0, 0],
        [0, 72],
      ],
      4,
      'ink',
    ),
    draw('🏮', 100),
  ),
  ...states({ bigBoy: bigBoy('smug'), bigBoyCrying: bigBoy('cry') }),
  ...states({ smallBoy: smallBoy('happy', ribs), smallBoyFanning: smallBoy('smug', fan) }),
  /** "That's a fan!" */
  justFan: bubble('这是扇子！', 'left'),
  ...states({
    girl: group(girl, bow.at(0, 106)),
    girlCheering: group(
      person('girl', 220, { face: 'happy', pose: 'carry', hair: 'bob', colour: 'pink' }),
      envelope(74).turn(-18).at(-30, -52),
      envelope(74).turn(18).at(30, -52),
    ),
  }),
  coin: coin(50, 1),
  /** An arm that reaches in from the right with one more envelope. */
  mumsHand: cardLayer(
    group(
      envelope(76).turn(-20).at(182, -88),
      openHand(80).ink().turn(-80).at(204, -108),
      rect(90, 56, 'teal', 18).ink().at(272, -113),
    ),
  ),
  /** "One more from Mum!" */
  oneMore: bubble('妈妈再添一个！', 'rightSide'),
};
