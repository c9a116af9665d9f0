import {
  bubble,
  draw,
  type Face,
  fill,
  glassSlipper,
  group,
  melt,
  mug,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  steam,
  stink,
  stool,
  stroke,
  table,
  word,
} from '#draw';

const seat = stool(78);
/** A foot in a striped sock, held out for the fitting, with its ankle on the origin. */
const sock = melt(
  fill('M-14 -14H10Q16 4 46 6Q62 8 60 20Q58 30 40 30H-4Q-20 28 -14 -14Z', 'lemon'),
  stroke('M-14 -4H12M-14 8H20M26 4V30M42 6V30', 5, 'orange'),
).turn(-18);

function cinderella(face: Face) {
  const lady = person('lady', 400, { pose: 'sideSeated', face, colour: 'teal', extra: ['apron'], without: ['shoes'] });
  const seated = lady.pin('seat', seat.spot('seat'));
  const [x, y] = seated.spot('rightFoot');
  return group(seat, seated, sock.at(x, y + 12));
}

const kneeling = (options: PersonOptions) => person('prince', 380, { pose: 'kneel', ...options }).flip();
const puddle = group(oval(190, 34, 'sea').ink(), oval(60, 9, 'white').plain().at(-30, 5));

export const pictures = {
  kitchen: placeCard('kitchen', { ground: 0.52 }),
  ...states({ girl: cinderella('worry'), girlRefusing: cinderella('pout'), girlPleased: cinderella('happy') }),
  ...states({
    prince1: kneeling({ face: 'smile' }),
    princeBegging: kneeling({ face: 'wink' }),
    princeInLove: kneeling({ face: 'love' }),
    /** The shoe has run through his fingers. */
    prince2: group(puddle.at(-110, -158), kneeling({ face: 'shock' })),
    wooing: group(puddle.at(-110, -158), kneeling({ face: 'love' })),
  }),
  table: table(190, 120),
  /** The hot tea, with its steam. */
  smoke: group(
    mug(84, { level: 0.9, liquid: 'amber', colour: 'yellow', content: word('热茶', 26) }).at(6, -55),
    steam(105).at(0, 45),
  ),
  /** A slipper made of ice, which has begun to drip. */
  slipper: group(
    glassSlipper().fit({ width: 116 }),
    ...[-26, 6, 34].map((x, i) => draw('💧', 18).at(x, -44 - 14 * (i % 2))),
  ),
  smellySock: group(draw('🧦', 80), stink(70).at(0, 56)),
  /** "What a scent! This is true love!" */
  perfume: bubble('好香！这是真爱呀！', 'right'),
  /** "You won't try it on, and the shoe is in tears!" */
  plea: bubble('你不试，\n鞋都急哭啦！', 'right'),
  /** "Where's the shoe?!" */
  gone: bubble('咦，鞋呢？！', 'right'),
  /** "Then I'll marry the sock!" */
  bride: bubble('那我娶袜子！', 'right'),
};
