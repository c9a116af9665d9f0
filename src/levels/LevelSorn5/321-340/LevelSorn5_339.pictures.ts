import {
  bottle,
  bubble,
  type Colour,
  cardLayer,
  draw,
  type Face,
  glass,
  group,
  melt,
  panel,
  person,
  placeCard,
  sparkles,
  states,
  stroke,
  table,
  word,
} from '#draw';

const soda = glass(150, { level: 0.8, liquid: 'rose' });
const friend = (face: Face) => person('neighbour', 520, { face, pose: 'give', hold: soda });

/** Another guest's arm, which comes in from the right with a glass. */
const guest = (sleeve: Colour, liquid: Colour, skin: Colour) =>
  group(
    stroke('M70 0H130', 56, sleeve).ink(),
    glass(120, { level: 0.8, liquid }).ink().at(-20, 0),
    melt(stroke('M30 0H64', 44, skin), ...[-24, -8, 8, 24].map((y) => stroke(`M28 ${y}H-8`, 15, skin))).ink(),
  )
    .crop(170, 140)
    .endsAt('right');

export const pictures = {
  restaurant: placeCard('restaurant', { colouring: 'mint' }),
  ...states({
    people: friend('smile'),
    friendHiccuping: friend('puzzled'),
    friendHappy: friend('happy'),
    friendSurrounded: friend('shock'),
  }),
  table: table(440, 130),
  /** A glass of fizzy drink, alone and at the toast. */
  ...states({
    liqueur1: soda.pad(20, 10),
    liqueur2: group(glass(150, { level: 0.6, liquid: 'rose' }).turn(-12), sparkles(80).at(-56, 84)),
  }),
  /** The player's hand, which holds the glass of the toast. */
  hand: cardLayer(
    group(
      stroke('M222 196L196 430', 80, 'orange').ink(),
      melt(
        stroke('M222 92L226 176', 50, 'skin'),
        ...[74, 100, 126, 150].flatMap((y, i) => [
          stroke(`M222 ${y + 4}L${i === 3 ? 176 : 168} ${y}`, 28, '#DE9C82'),
          stroke(`M224 ${y + 4}L${i === 3 ? 176 : 168} ${y}`, 25, 'skin'),
        ]),
      ).ink(),
    ),
  ),
  /** More of the same. */
  jug: group(
    bottle(190, { level: 0.8, liquid: 'rose' }).ink(),
    panel(70, 44, 'white', 8).at(0, -48),
    word('汽水', 28).at(0, -48),
  ),
  splash: group(draw('💦', 90), draw('💦', 70).flip().at(-70, 6)).tint('rose'),
  /** "Whoa, it's running over!" */
  fullUp: bubble('满啦，溢出来了！'),
  /** "Hic! I don't want to drink alone." */
  hiccup: bubble('嗝！一个人喝没意思'),
  /** "Keep it up still?" */
  stillUp: bubble('还要举？'),
  leftGuest: guest('purple', 'lime', 'skin').flip().endsAt('left'),
  upperGuest: guest('blue', 'amber', 'skin'),
  rightGuest: guest('rose', 'cyan', 'skin'),
};
