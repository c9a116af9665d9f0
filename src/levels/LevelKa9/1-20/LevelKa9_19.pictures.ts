import {
  animal,
  bubble,
  type Colour,
  cardLayer,
  draw,
  type Face,
  fill,
  groundShadow,
  group,
  melt,
  oval,
  person,
  picnicCloth,
  placeCard,
  rect,
  states,
  stroke,
  type Who,
  word,
} from '#draw';

const child = (who: Who, face: Face) => person(who, 232, { face, pose: 'desk' });

const scoop = (colour: Colour) => oval(112, 96, colour).ink();

const wafer = melt(
  fill('M-42 -6H42L0 98Z', 'tan', 8),
  stroke('M-28 8L14 66M0 4L24 36M28 8L-14 66M0 4L-24 36', 4, 'wood'),
);
const cone = (colour: Colour) => group(wafer.ink(), scoop(colour).at(0, 34));
const smallCone = cone('lemon').scale(0.46).pad(12);

/** A chest for ice cream, whose balls are pictures of their own. */
const freezer = group(
  melt(
    rect(320, 120, 'sea', 16),
    rect(336, 24, 'white', 10).at(0, 52),
    word('冰柜', 44, { colour: 'navy' }).at(25, -12),
    draw('❄️', 48).at(-55, -12),
  )
    .ink()
    .at(0, -10),
);

const taster = animal('penguin', 190, { face: 'love' });

export const pictures = {
  park: placeCard('park', 0.62, groundShadow(370, 36).at(0, 62)),
  /** The seller. */
  ...states({
    role_2: animal('penguin', 190, { face: 'wink' }),
    // The last ball is put onto his wafer.
    sellerLicking: group(animal('penguin', 190, { face: 'yum' }).ink(), wafer.scale(0.6).ink().at(-78, -15)),
    /** With the ball of the big ice cream in his beak. */
    sellerTasting: group(
      taster.ink(),
      scoop('lemon')
        .scale(0.75)
        .ink()
        .at(taster.spot('mouth')[0], taster.spot('mouth')[1] - 20),
    ),
  }),
  /** "Hands off, I've licked it!" */
  licked: bubble('别动，我舔过啦！', 'middle'),
  /** "There's too little in it to stretch!" */
  tooLittle: bubble('料太少，拉不大！', 'middle'),
  /** "Just one tiny lick!" */
  oneLick: bubble('就舔\n一小口！', 'left'),
  /** "The last one's mine!" */
  mineToo: bubble('剩下的\n归我！', 'left'),
  ice_box: freezer,
  pinkScoop: scoop('pink'),
  whiteScoop: scoop('paper'),
  limeScoop: scoop('lime'),
  ...states({
    role_1: child('kid', 'yum'),
    kidGuarding: child('kid', 'angry'),
    kidSharing: child('kid', 'happy'),
    kidOutdone: child('kid', 'shock'),
  }),
  ...states({ role_2_1: child('girl', 'cry'), role_2_2: child('girl', 'wow') }),
  ...states({ role_3_1: child('boy', 'pout'), role_3_2: child('boy', 'love') }),
  /** A picnic table under a checked cloth, with a napkin for each child. */
  table: cardLayer(
    group(
      picnicCloth(540, 230, { slant: 0, colour: 'sea' }).ink().at(0, -322),
      ...[-145, 22, 168].map((x) => rect(124, 160, 'white', 16).ink('seaDeep', 2).at(x, -308)),
    ),
  ),
  /** Two fingers have room on it. */
  ...states({ ice_cream_1: cone('lemon').pad(30, 10), emptyCone: wafer.ink() }),
  pinkCone: cone('pink'),
  whiteCone: cone('paper'),
  limeCone: cone('lime'),
  ice_cream_2: smallCone,
  ice_cream_3: smallCone,
};
