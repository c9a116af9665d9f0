import {
  bubble,
  cardLayer,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  stroke,
  warHelmet,
  wearing,
} from '#draw';

const mulan = (face: Face) => person('heroine', 400, { face, hair: 'bob' });
/** Turns a thing that stands upright into the direction of the sheath. */
const SLANT = -27;

export const pictures = {
  yard: placeCard('garden', { ground: 0.5, colouring: 'morning' }),
  ...states({
    girl: mulan('smile'),
    girlPouting: mulan('pout'),
    girlHappy: person('heroine', 400, { face: 'happy', hair: 'bob', pose: 'salute' }),
    /** With her own hair under her nose, she passes for a soldier. */
    girlDisguised: person('heroine', 400, { face: 'smug', hair: 'bob', pose: 'salute', extra: ['moustache'] }),
    /** The long hair, which hangs behind her down to her knees. */
    hair: fill('M-70 -130C-80 -60 -105 40 -92 118Q-60 132 0 124Q60 132 92 118C105 40 80 -60 70 -130Z', 'hair', 8),
    /** A few strokes too many. */
    body: person('heroine', 400, { face: 'wow', hair: 'tuft' }),
    bodyDisguised: person('heroine', 400, { face: 'smug', hair: 'tuft', extra: ['moustache'] }),
  }),
  /** Of its 430 units, the upper 165 are the hilt. */
  sword: group(
    fill('M-19 -60V180L0 212L19 180V-60Z', 'silver', 4),
    stroke('M0 -50V186', 5, 'white').plain(),
    rect(30, 128, 'red', 8).at(0, 128),
    stroke('M-13 -92L13 -76M-13 -122L13 -106M-13 -152L13 -136M-13 -182L13 -166', 6, 'gold'),
    rect(104, 24, 'gold', 12).at(0, 58),
    oval(40, 40, 'gold').at(0, 194),
  )
    .ink()
    .turn(SLANT),
  /** A hand that holds the sheath. */
  hand: cardLayer(
    group(
      stroke('M40 128L170 230', 78, 'blue').ink(),
      group(
        rect(54, 265, 'bark', 20).at(0, -88),
        rect(64, 26, 'gold', 8).at(0, 32),
        rect(62, 18, 'gold', 8).at(0, -196),
      ).ink(),
      melt(
        stroke('M38 96V160', 44, 'skin'),
        stroke('M38 84L4 66', 27, 'skin'),
        ...[94, 120, 146, 170].flatMap((y, i) => [
          stroke(`M34 ${y}H${i === 3 ? -14 : -20}`, 28, '#DE9C82'),
          stroke(`M36 ${y}H${i === 3 ? -14 : -20}`, 25, 'skin'),
        ]),
      ).ink(),
    )
      .turn(SLANT)
      .at(95, -205),
  ),
  /** The hair that has come off, tied with a ribbon. */
  locks: group(
    fill('M-16 -90Q34 -70 40 0Q44 60 14 108Q8 84 -6 112Q-10 84 -30 96Q-44 0 -16 -90Z', 'hair', 6).ink(),
    stroke('M-6 -60Q18 0 4 84M-18 -50Q-12 10 -22 74M10 -60Q34 0 20 70', 4, 'bark').plain(),
    draw('🎀', 70).at(0, 72),
  ),
  spirit1: fill('M-130 0Q0 60 130 0Q0 24 -130 0Z', 'cyan'),
  spirit2: fill('M-170 0Q0 110 170 0Q0 45 -170 0Z', 'cyan'),
  ...states({
    scissors: draw('✂️', 150),
    /** "Too much hair! That takes a bigger blade!" */
    scissorsBlunt: group(
      draw('✂️', 150).turn(-25).ink(),
      draw('🩹', 70).turn(30).at(30, -26),
      bubble('发量太大，\n得换大家伙！', 'left').at(36, 120),
    ),
  }),
  /** He belongs to the hand that held the sheath: "What a moustache! You're in!" */
  recruiter: group(
    wearing(warHelmet('silver'))(
      person('dad', 350, { clothes: 'robe', colour: 'blue', face: 'happy', pose: 'give', look: 'right' }),
    ).ink(),
    bubble('好胡子！收下了！', 'left').at(10, 225),
  ),
  glimpse: bubble('才露了个头，\n一口气拔高点！', 'right'),
};
