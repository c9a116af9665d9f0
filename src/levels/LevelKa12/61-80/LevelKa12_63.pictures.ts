import {
  bed,
  bubble,
  type Colour,
  type Face,
  group,
  melt,
  oval,
  person,
  placeCard,
  quilt,
  states,
  steam,
  stroke,
  withFace,
} from '#draw';

const bear = (face: Face) => person('bear', 560, { face, clothes: 'pyjamas', colour: 'cyan', second: 'cyan' });
/** The soles of two paws. */
function soles(fur: Colour, pad: Colour, face?: Face) {
  const sole = melt(
    oval(94, 104, fur),
    oval(48, 44, pad).at(0, -14),
    ...[-28, 0, 28].map((x) => oval(20, 24, pad).at(x, x ? 20 : 30)),
  ).ink();
  const foot = face ? withFace(sole, face, { width: 78, at: [0, -10] }) : sole;
  return group(foot.turn(-10).at(-58, 0), foot.turn(10).at(58, 0));
}

/** Cool air that plays round the toes. */
const breeze = group(
  ...[-26, 0, 26].map((y, i) => stroke('M-20 0Q-10 -12 0 0T20 0', 8, 'cyan').at(i % 2 ? 8 : 0, y)),
).plain();

export const pictures = {
  bedroom: placeCard('bedroom', { colouring: 'blue' }),
  bed: bed(370, 720),
  ...states({ people: bear('hot'), bearMuffled: bear('dizzy'), bearCool: bear('happy'), bearAsleep: bear('sleep') }),
  ...states({
    foot_2: soles('bark', 'red'),
    foot: group(soles('bark', 'pink', 'happy'), breeze.flip().at(-138, 0), breeze.at(138, 0)),
    feetAsleep: soles('bark', 'pink', 'sleep'),
  }),
  quilt: quilt(344, 330, 'rose'),
  quiltFolded: quilt(344, 190, 'rose'),
  heat: steam(110, { colour: 'orange' }),
  /** The feet: "Good night!" */
  goodNightLeft: bubble('晚安！', 'right'),
  goodNightRight: bubble('晚安！', 'left'),
  /** "It's tucked in tight!" */
  tucked: bubble('塞得紧紧的！', 'left'),
};
