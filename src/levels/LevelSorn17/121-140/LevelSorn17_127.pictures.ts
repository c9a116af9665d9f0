import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  flame,
  group,
  log,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  smoke,
  states,
  stroke,
} from '#draw';

const caveman = (options: PersonOptions) =>
  person('man', 380, {
    clothes: 'furs',
    colour: 'amber',
    second: 'wood',
    hair: 'tuft',
    hairColour: '#D9722E',
    extra: ['beard', 'moustache'],
    ...options,
  });

/** A sweet potato on a stick, which he holds over the fire. */
const roast = group(stroke('M-8 14L58 -102', 9, 'bark').ink(), draw('🍠', 96).at(62, 108)).withSpots({ grip: [0, 0] });

const bareStick = stroke('M-8 14L58 -102', 9, 'bark')
  .ink()
  .withSpots({ grip: [0, 0] });

/** The rock in the roof of the cave from which the bat hangs. */
const perch = fill('M-74 0Q-40 24 -34 74Q0 84 34 74Q40 24 74 0Z', '#9587B3', 8).plain();

/** A bat that hangs by its feet. */
const bat = (face: Face) => animal('bat', 135, { face }).turn(180);

/** A hat of dry grass, with loose ends all round its brim. */
const strawHat = group(
  fill(
    'M-104 30L-80 14L-92 8L-56 -6L0 -58L56 -6L92 8L80 14L104 30L70 28L64 42L40 30L24 44L4 30L-18 44L-34 30L-60 42L-68 28Z',
    'yellow',
    4,
  ),
  stroke('M0 -48L-52 20M0 -48L-18 24M0 -48L20 24M0 -48L54 20', 4, 'amber'),
  stroke('M0 -56L-14 -74M0 -56V-78M0 -56L14 -74', 6, 'yellow'),
);

export const pictures = {
  cave: placeCard('cave', { ground: 0.36 }, perch.at(128, 406)),
  ...states({
    man: caveman({ pose: 'fold', face: 'freeze' }),
    manCoughing: caveman({ pose: 'fold', face: 'sneeze' }),
    manHopeful: caveman({ pose: 'fold', face: 'wow' }),
    manRobbed: caveman({ pose: 'give', face: 'shock', look: 'right', hold: bareStick }),
    manWarm: caveman({ pose: 'give', face: 'yum', look: 'right', hold: roast }),
  }),
  bat: bat('worry'),
  batWarm: bat('happy'),
  batFeasting: group(
    animal('bat', 175, { face: 'yum' }).turn(180).ink(),
    draw('🍠', 60).flip().turn(180).at(29, 49).ink(),
  ),
  hat: strawHat,
  wood: log(290),
  weapon: group(
    rect(24, 200, 'tan', 10).at(0, 30),
    poly(
      [
        [-24, -60],
        [24, -60],
        [0, -128],
      ],
      'silver',
      6,
    ),
    rect(36, 24, 'bark', 6).at(0, -56),
  )
    .turn(10)
    .ink()
    .pad(12),
  smoke: smoke(170),
  fire: flame(220, { wild: true }),
  /** "Such a thick log only smokes!" */
  onlySmoke: bubble('木头太粗，光冒烟！', 'left'),
  /** "Not my beard! It took me three years!" */
  notMyBeard: bubble('胡子不行！\n我留了三年！', 'left'),
  /** "To and fro, don't let go!" */
  goOn: bubble('来回钻，别松手！', 'left'),
  /** "Nearly! Drill longer, in one go!" */
  nearly: bubble('就差一点！\n一口气多钻几下', 'left'),
  /** The bat: "Thanks for supper!" */
  thanks: bubble('谢谢款待！', 'right'),
  /** "No hat, but supper!" */
  worthIt: bubble('帽子没了，晚饭有了', 'left'),
};
