import {
  type Art,
  bubble,
  burst,
  type Colour,
  cable,
  desk,
  dizzyStars,
  type Face,
  group,
  hammer,
  person,
  phone,
  placeCard,
  plug,
  rect,
  socket,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

/** The phone, with a face in the upper half of its screen and `below` in the lower. */
const moodyPhone = (face: Face, screen: Colour, below: Art) =>
  phone(370, { screen, content: group(withFace(rect(170, 296, screen), face, { width: 140, at: [0, 82] }), below) });

/** The lower half of the screen while somebody calls. */
const call = word('来电', 56, { colour: 'navy' }).at(0, -60);
/** The lower half of the screen when the plug is pulled. */
const fullBattery = group(
  rect(116, 62, 'ink', 12),
  rect(14, 26, 'ink', 4).at(62, 0),
  rect(104, 50, 'green', 8),
  word('100%', 34, { colour: 'white' }),
).at(-4, -60);
/** The cracks in the smashed screen. */
const cracks = stroke(
  'M0 40L-34 8L-85 20M0 40L40 14L85 -6M0 40L30 80L18 110L44 148M0 40L-40 76L-85 84M-40 76L-34 148M30 80L85 70',
  5,
  'plum',
);

export const pictures = {
  office: placeCard('office'),
  desk: desk(470, 230),
  ...states({
    manSuffering: person('dad', 440, { pose: 'coverEars', face: 'strain' }),
    manHopeful: person('dad', 440, { pose: 'coverEars', face: 'sly' }),
    manAtPeace: person('dad', 440, { pose: 'hips', face: 'happy' }),
  }),
  hammer: hammer(270).turn(-14),
  ...states({
    phone1: moodyPhone('happy', 'sea', call),
    phoneSmug: moodyPhone('sly', 'sea', fullBattery),
    phoneScared: moodyPhone('scared', 'sea', call),
    phone2: moodyPhone('dizzy', 'lilac', cracks),
  }),
  ringing: burst(200, { colour: 'yellow', content: word('铃铃铃', 38, { rim: 'white' }) }),
  taunt: bubble('我还有电呢！', 'middle'),
  stars: dizzyStars(190),
  /** The charging cable. */
  line: cable([-60, 70], [60, -70], { sag: 90, colour: 'blue' }).pad(16),
  ...states({
    plug: socket(104, { plugged: true }),
    plugPulled: group(socket(104), plug(84).pin('cable').turn(-75).at(0, -56)),
  }),
};
