import {
  type Art,
  bubble,
  burst,
  type Colour,
  cable,
  desk,
  type Face,
  group,
  melt,
  nightcap,
  type PersonOptions,
  person,
  phone,
  placeCard,
  plug,
  quilt,
  rect,
  socket,
  states,
  wearing,
  withFace,
  word,
  zzz,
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
/** The phone's own little quilt. */
const cover = melt(quilt(230, 200, 'rose'), rect(230, 40, 'white', 12).at(0, 86)).ink();

const man = (options: PersonOptions) => person('dad', 440, { clothes: 'pyjamas', ...options });

export const pictures = {
  bedroom: placeCard('bedroom', { colouring: 'lilac' }),
  desk: desk(470, 230),
  ...states({
    manSuffering: man({ pose: 'coverEars', face: 'strain' }),
    manHopeful: man({ pose: 'coverEars', face: 'sly' }),
    manHushing: man({ pose: 'coverMouth', face: 'blink' }),
  }),
  /** The quilt, folded once, behind the phone. */
  hammer: quilt(170, 150, 'rose').turn(12),
  ...states({
    phone1: moodyPhone('happy', 'sea', call),
    phoneSmug: moodyPhone('sly', 'sea', fullBattery),
    phoneYawning: moodyPhone('yawn', 'sea', call),
    phone2: group(
      wearing(nightcap('blue'))(
        moodyPhone('sleep', 'duskLow', call.fade(0)).withSpots({ head: [0, 90], top: [0, 176] }),
      ),
      cover.at(0, -112),
    ),
  }),
  ringing: burst(200, { colour: 'yellow', content: word('铃铃铃', 38, { rim: 'white' }) }),
  taunt: bubble('我还有电呢！', 'middle'),
  snore: zzz(110),
  /** The charging cable. */
  line: cable([-60, 70], [60, -70], { sag: 90, colour: 'blue' }).pad(16),
  ...states({
    plug: socket(104, { plugged: true }),
    plugPulled: group(socket(104), plug(84).pin('cable').turn(-75).at(0, -56)),
  }),
};
