import {
  type Art,
  bubble,
  bust,
  type Colour,
  type Drawing,
  draw,
  type Face,
  group,
  oval,
  panel,
  placeCard,
  rect,
  states,
  word,
} from '#draw';

const card = (content: Art, colour: Colour = 'white') =>
  group(rect(108, 152, 'white', 14), rect(94, 138, colour, 10), content).ink();
const face = (suit: Drawing, value: string, colour: Colour) =>
  card(group(draw(suit, 60).at(0, -14), word(value, 34, { colour }).at(-28, 48)));
/** Grandpa deals behind a round table. His hands lie on it. */
const dealer = (mood: Face, ...hidden: readonly Art[]) =>
  group(
    bust('grandpa', 190, { face: mood, without: ['glasses'] }).pin('bottom', [0, -125]),
    ...hidden,
    rect(470, 60, 'wood', 20).at(0, -150),
    rect(446, 18, 'amber', 9).at(0, -134),
    ...[-1, 1].map((side) =>
      oval(62, 42, 'skin')
        .turn(12 * side)
        .at(128 * side, -120)
        .ink(),
    ),
  );

const joker = card(draw('🃏', 110));

export const pictures = {
  room: placeCard('livingRoom', { colouring: 'pink' }, rect(476, 214, 'tan', 26).at(0, -165)),
  ...states({
    desk: dealer('smile'),
    deskSly: dealer('sly'),
    deskLost: dealer('shock'),
    deskHiding: dealer('whistle', joker.turn(14).at(26, -78)),
  }),
  glasses: bust('grandpa', 190, { only: 'glasses' }).plain().centre().at(0, -88).crop(160, 84),
  cardBG: card(draw('🍭', 80), 'rose'),
  card1: joker,
  card2: face('♠️', '3', 'ink'),
  card3: face('♥️', '5', 'red'),
  card4: face('♣️', '7', 'ink'),
  /** A large note of the family's own money, which buys sweets. */
  money: group(panel(280, 116, 'lime', 14), draw('🍬', 84).at(-74, 0), word('糖票', 62).at(50, 0)),
  /** "Saw that! Swap!" */
  swapped: bubble('看见啦，换！', 'left'),
  /** "Why so dark?" */
  dark: bubble('咦，天黑了？', 'left'),
  /** "The lamp doesn't reach me!" */
  tooHigh: bubble('灯够不着我！', 'left'),
  /** "I can see all the same!" */
  farSighted: bubble('照样看得见！', 'left'),
  /** "Hey, there's a gap!" */
  gap: bubble('嘿，有缝！', 'left'),
};
