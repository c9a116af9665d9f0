import {
  bubble,
  cardLayer,
  draw,
  group,
  openHand,
  oval,
  person,
  picnicCloth,
  placeCard,
  rect,
  row,
  sofa,
  states,
  stroke,
  wheel,
  word,
} from '#draw';

const girl = { pose: 'desk' } as const;
/** An armchair on wheels, which invites to be pushed aside. */
const chair = group(sofa(280, { colour: 'teal' }), ...[-95, 95].map((x) => wheel(38).at(x, -90)));
const onChair = (figure: ReturnType<typeof person>) => group(chair, figure.pin('seat', chair.spot('seat')));

/** A red card, with which a referee sends a player off. */
const refereeCard = rect(62, 88, 'red', 8).ink();

const ace = group(rect(60, 84, 'white', 8), word('A', 44, { colour: 'crimson' })).ink();

export const pictures = {
  customIcon: row([person('lady', 300), person('man', 300)], 60),
  /** With the rail from which the red card hangs. */
  room: group(placeCard('room', { colouring: 'lilac' }), rect(96, 16, 'wood', 8).ink().at(170, 376)),
  ...states({
    girl: person('lady', 430, { ...girl, face: 'pout' }),
    girl_smile: person('lady', 430, { ...girl, face: 'happy' }),
  }),
  /** Her cards, open on the table before her. */
  poker: group(
    picnicCloth(270, 150, { slant: 0, colour: 'teal' }).ink(),
    ...(['♥️', '🃏', '♠️', '♦️'] as const).map((suit, i) =>
      group(rect(60, 84, 'white', 8), draw(suit, 44))
        .ink()
        .turn(12 * i - 18)
        .at(58 * i - 87, i % 3 ? 106 : 98),
    ),
  ),
  ...states({
    boy_1: onChair(person('man', 400, { pose: 'seated', face: 'sly', tilt: -14 })),
    boyGrateful: onChair(person('man', 400, { pose: 'seated', face: 'happy', hold: refereeCard.turn(12) })),
    boy_2: onChair(person('man', 400, { pose: 'seated', face: 'shock' }).flip()),
  }),
  /** A referee's whistle and red card, on a cord. */
  redCard: group(
    stroke('M-26 -70L0 62L26 -70', 5, 'coal').plain(),
    refereeCard.scale(1.15).at(-14, -112).turn(-5),
    group(
      oval(42, 42, 'gold').at(30, -96),
      rect(44, 20, 'gold', 4).at(50, -84),
      oval(14, 14, 'coal').plain().at(30, -96),
    ).ink(),
  ),
  /** "Thanks, just the card I needed!" */
  collects: bubble('谢啦，正好缺一张！', 'middle'),
  /** All that is left of him in the picture: an arm, and the aces that fall out of its sleeve. */
  hand: cardLayer(
    group(
      ...[
        [130, -60, -20],
        [185, -130, 25],
        [110, -190, 50],
        [190, -250, -35],
      ].map(([x = 0, y = 0, turn = 0]) => ace.turn(turn).at(x, y)),
      openHand(150).ink().turn(-80).at(130, 30),
      rect(150, 92, 'teal', 20).ink().at(240, 20),
      rect(24, 104, 'paper', 8).ink().at(172, 20),
    ),
  ),
  /** "So many aces!" */
  aces: bubble('袖子里全是A！'),
  /** "He's thick-skinned!" */
  thickSkin: bubble('他脸皮厚着呢！'),
  /** Both "He can still see them!" and "He can still be seen!" */
  inSight: bubble('他还看得见！'),
  /** "He's peeping again!" and "At last I can win one!" */
  bubble: bubble('又偷看我的牌！'),
  bubble2: bubble('这把我赢定了！'),
};
