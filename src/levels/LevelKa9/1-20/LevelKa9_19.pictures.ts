import {
  animal,
  type Colour,
  cardLayer,
  draw,
  type Face,
  groundShadow,
  group,
  melt,
  oval,
  person,
  picnicCloth,
  placeCard,
  rect,
  states,
  type Who,
  word,
} from '#draw';

const child = (who: Who, face: Face) => person(who, 232, { face, pose: 'desk' });

const scoop = (colour: Colour) => oval(112, 96, colour).ink();

/** An open chest, heaped with ice cream. */
const freezer = group(
  scoop('pink').at(-95, 50),
  scoop('paper').at(0, 50),
  scoop('lime').at(95, 50),
  melt(
    rect(320, 120, 'sea', 16),
    rect(336, 24, 'white', 10).at(0, 52),
    word('冰柜', 44, { colour: 'navy' }).at(25, -12),
    draw('❄️', 48).at(-55, -12),
  )
    .ink()
    .at(0, -10),
);

export const pictures = {
  park: placeCard('park', 0.62, groundShadow(370, 36).at(0, 62)),
  /** The seller. */
  role_2: animal('penguin', 190, { face: 'wink' }),
  ice_box: freezer,
  pinkScoop: scoop('pink'),
  whiteScoop: scoop('paper'),
  limeScoop: scoop('lime'),
  ...states({ role_1: child('kid', 'yum'), kidGuarding: child('kid', 'angry'), kidSharing: child('kid', 'happy') }),
  ...states({ role_2_1: child('girl', 'cry'), role_2_2: child('girl', 'wow') }),
  ...states({ role_3_1: child('boy', 'pout'), role_3_2: child('boy', 'love') }),
  /** A picnic table under a checked cloth, with a napkin for each child. */
  table: cardLayer(
    group(
      picnicCloth(540, 230, { slant: 0, colour: 'sea' }).ink().at(0, -322),
      ...[-145, 22, 168].map((x) => rect(124, 160, 'white', 16).ink('seaDeep', 2).at(x, -308)),
    ),
  ),
  ice_cream_1: draw('🍦', 175),
  ice_cream_2: draw('🍦', 85).pad(12),
  ice_cream_3: draw('🍦', 85).pad(12),
};
