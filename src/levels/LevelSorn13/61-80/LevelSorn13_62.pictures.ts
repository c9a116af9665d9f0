import {
  type Art,
  animal,
  bubble,
  type Colour,
  draw,
  type Face,
  flame,
  group,
  log,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  smoke,
  states,
  steam,
  withFace,
} from '#draw';

const lump = (colour: Colour): Art =>
  melt(oval(170, 112, colour), oval(90, 90, colour).at(-55, -10), oval(96, 88, colour).at(52, -12));
/** A heap of charcoal, whose middle lump has a face. */
const coal = (colour: Colour, face: Face) =>
  group(
    lump('coal').scale(0.72).ink().at(-96, -24),
    lump('coal').scale(0.72).ink().at(96, -24),
    withFace(lump(colour), face).ink(),
  );
/** Meat and vegetables on a stick. */
const kebab = group(
  rect(8, 190, 'tan', 4).ink().at(0, -18),
  ...(['leaf', 'bark', 'red', 'bark'] as const).map((colour, i) =>
    rect(i % 2 ? 50 : 42, i % 2 ? 34 : 24, colour, i % 2 ? 10 : 12)
      .ink()
      .at(0, -26 + 29 * i),
  ),
).withSpots({ grip: [0, -80] });
const laoWang = (options: PersonOptions) =>
  person('fox', 345, { clothes: 'shirt', colour: 'cyan', second: 'navy', ...options });
const dog = animal('dog', 140, { pose: 'sit', face: 'yum' });
const sooty = laoWang({ face: 'shock', pose: 'stand' });

export const pictures = {
  beach: placeCard('beach', { ground: 0.5, colouring: 'morning' }),
  ...states({
    uncle: laoWang({ face: 'worry', pose: 'scratch' }),
    uncleGrumpy: laoWang({ face: 'pout', pose: 'fold' }),
    uncleSooty: group(sooty.ink(), sooty.shape('ink').plain().fade(0.5), draw('💨', 70).at(120, 60)),
    uncleCheers: laoWang({ face: 'yum', pose: 'give', hold: kebab }),
  }),
  ...states({
    dog: animal('dog', 140, { pose: 'sit' }),
    dogHappy: dog,
    /** With the skewer across its mouth. */
    dogFeasting: group(
      dog.ink(),
      kebab
        .scale(0.8)
        .turn(80)
        .at(dog.spot('mouth')[0], dog.spot('mouth')[1] - 4),
    ),
  }),
  grill: group(
    rect(20, 120, 'stone', 6).at(-120, -60).turn(8),
    rect(20, 120, 'stone', 6).at(120, -60).turn(-8),
    melt(rect(326, 66, 'crimson', 26), rect(346, 20, 'red', 10).at(0, 30)),
  ),
  ...states({
    /** There is snow on it, though it's summer. */
    coal: group(
      coal('stone', 'freeze'),
      ...[-98, 0, 98].map((x) =>
        melt(oval(74, 24, 'snow'), oval(40, 30, 'snow').at(-14, 5), oval(30, 30, 'snow').at(20, -6))
          .ink()
          .at(x, x === 0 ? 52 : 12),
      ),
    ),
    coalSneezing: coal('stone', 'sneeze'),
    coalWarm: coal('wood', 'calm'),
    coalHot: coal('orange', 'hot'),
    coalHappy: coal('red', 'happy'),
  }),
  smoke: smoke(90),
  fire: flame(92),
  firewood: log(126),
  pot: group(draw('🍲', 135).ink(), steam(70).at(0, 95)),
  /** "That's a hot pot, not a barbecue!" */
  complaint: bubble('这是火锅，不是烧烤！'),
  /** The charcoal: "Achoo! I'm freezing!" */
  achoo: bubble('阿嚏！好冷呀'),
  /** The charcoal: "Don't carry me about, I'm cold!" */
  chilly: bubble('别搬我，我好冷！'),
  /** The charcoal: "The wood is ice-cold too!" */
  woodToo: bubble('木头也冰冰凉！'),
  /** The charcoal: "That's only written!" */
  onPaper: bubble('这火是写的，不热！'),
  /** The charcoal: "I was just getting warm!" */
  lukewarm: bubble('刚有点热乎呢！'),
};
