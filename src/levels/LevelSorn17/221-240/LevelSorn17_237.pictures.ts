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
  oval,
  type PersonOptions,
  person,
  phone,
  pillow,
  placeCard,
  plug,
  quilt,
  rect,
  socket,
  states,
  wearing,
  withFace,
  word,
} from '#draw';

/** The phone, with a face in the upper half of its screen and `below` in the lower. */
const moodyPhone = (face: Face, screen: Colour, below: Art) =>
  phone(370, { screen, content: group(withFace(rect(170, 296, screen), face, { width: 140, at: [0, 82] }), below) });

/** The lower half of the screen while somebody calls. */
const call = word('来电', 56, { colour: 'navy' }).at(0, -60);
/** The phone's own little quilt. */
const cover = melt(quilt(230, 200, 'rose'), rect(230, 40, 'white', 12).at(0, 86)).ink();

/** The bedding behind the phone: a pillow on the quilt, which is folded twice. */
const bedding = group(
  pillow(150, { colour: 'sky' }).turn(-6).at(8, 62),
  melt(
    ...[-46, -8, 30].map((y) => rect(196, 42, 'rose', 21).at(0, y)),
    ...[-27, 11].map((y) => rect(186, 6, 'crimson', 3).at(-8, y)),
    ...[-46, -8, 30].flatMap((y) =>
      [-60, -20, 20, 60].map((x) => oval(13, 13, 'blush').at(x + (y === -8 ? 18 : 0), y)),
    ),
  ).ink(),
);

const man = (options: PersonOptions) => person('dad', 440, { clothes: 'pyjamas', ...options });

export const pictures = {
  bedroom: placeCard('bedroom', { colouring: 'lilac' }),
  desk: desk(470, 230),
  ...states({
    manSuffering: man({ pose: 'coverEars', face: 'strain' }),
    manHushing: man({ pose: 'coverMouth', face: 'blink' }),
  }),
  hammer: bedding,
  ...states({
    phone1: moodyPhone('happy', 'sea', call),
    phoneSmug: moodyPhone('sly', 'sea', call),
    phoneYawning: moodyPhone('yawn', 'sea', call),
    phone2: group(
      pillow(270, { colour: 'sky' }).at(0, 96),
      wearing(nightcap('blue'))(
        moodyPhone('sleep', 'duskLow', call.fade(0)).withSpots({ head: [0, 90], top: [0, 176] }),
      ),
      cover.at(0, -112),
    ),
  }),
  ringing: burst(200, { colour: 'yellow', content: word('铃铃铃', 38, { rim: 'white' }) }),
  /** "Unplugged, and still not sleepy!" */
  awake: bubble('拔了我也不困！', 'middle'),
  /** "I'll catch cold, just lying here!" */
  cold: bubble('光躺着会着凉！', 'middle'),
  /** "Remember to wake me tomorrow." */
  sleepTalk: bubble('明早记得叫我……', 'middle'),
  /** The charging cable. */
  line: cable([-60, 70], [60, -70], { sag: 90, colour: 'blue' }).pad(16),
  ...states({
    plug: socket(104, { plugged: true }),
    plugPulled: group(socket(104), plug(84).pin('cable').turn(-75).at(0, -56)),
  }),
};
