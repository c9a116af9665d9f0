import {
  bubble,
  dizzyStars,
  draw,
  type Face,
  fill,
  frame,
  group,
  melt,
  mug,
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
/** A bare foot, held out for the fitting, with its ankle on the origin. */
const bareFoot = melt(
  fill('M-14 -14H10Q16 4 46 6Q62 8 60 20Q58 30 40 30H-4Q-20 28 -14 -14Z', 'skin'),
  stroke('M50 10l8 4M42 16l14 6M38 23l10 5', 2, 'skinShade'),
).turn(-18);

function cinderella(face: Face) {
  const lady = person('lady', 400, { pose: 'sideSeated', face, colour: 'teal', extra: ['apron'], without: ['shoes'] });
  const seated = lady.pin('seat', seat.spot('seat'));
  const [x, y] = seated.spot('rightFoot');
  return group(seat, seated, bareFoot.at(x, y + 12));
}

const slipper = draw('👠', 76).shape('sea');
const kneeling = (face: Face) => person('prince', 360, { pose: 'kneel', face, hold: slipper }).flip();
const teaTable = table(190, 120);

export const pictures = {
  palace: placeCard('palace', { ground: 0.52 }),
  ...states({ girl: cinderella('worry'), girlRefusing: cinderella('angry'), girlPleased: cinderella('sly') }),
  ...states({
    prince1: kneeling('love'),
    princeBegging: kneeling('kiss'),
    prince2: group(
      person('prince', 310, { pose: 'fall', face: 'sick' }).turn(50).at(-34, -12),
      dizzyStars(110).at(-60, 140),
    ),
  }),
  table: group(
    teaTable,
    mug(84, { level: 0.9, liquid: 'lime', colour: 'yellow', content: word('榴莲', 26) }).at(6, 100),
  ),
  // The box reaches down over the mug, so that a finger which goes for the tea carries off its steam.
  smoke: frame(120, 200, steam(105, { colour: 'lime' }).at(0, 40)),
  stink: stink(150),
  /** "Just try it on!" */
  plea: bubble('就试一下嘛！', 'right'),
  /** "I don't want to be a princess!" */
  refusal: bubble('我才不当王妃！', 'left'),
  /** "Wrong lady, goodbye!" */
  farewell: bubble('认错人了，告辞！', 'right'),
};
