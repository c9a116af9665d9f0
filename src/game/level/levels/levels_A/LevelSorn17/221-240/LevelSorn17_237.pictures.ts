import { type Art, type Colour, card, draw, fill, group, oval, person, place, rect, states, stroke, word } from '#draw';

/** The phone, with this face on its screen. */
const phone = (screen: Colour, ...face: readonly Art[]) =>
  group(
    rect(210, 370, 'coal', 34),
    rect(182, 290, screen, 14).at(0, 10),
    rect(60, 10, 'stone', 5).at(0, 170),
    oval(30, 30, 'stone').at(0, -160),
    ...face,
  );
/** The hour of the alarm: far too early. */
const clock = word('07:00', 58, { colour: 'white', weight: 1 }).at(0, 100);
/** The phone's eyes and cheeks, by the widths of an eye and of its pupil. */
const eyes = (white: number, black: number) =>
  [-1, 1].flatMap((side) => [
    oval(white, white * 1.18, 'white').at(side * 38, 30),
    oval(black, black * 1.2, 'ink').at(side * 36, 28),
    oval(26, 14, 'pink').at(side * 64, 0),
  ]);
/** The phone at the top of its voice. */
const ringing = phone(
  'cyan',
  clock,
  ...eyes(34, 15),
  fill('M-36 14H36Q36 76 0 76Q-36 76 -36 14Z', '#8E2340'),
  oval(36, 18, '#FF8590').at(0, -64),
);
/** The phone that has seen the hammer. */
const scared = phone('cyan', clock, ...eyes(48, 11), oval(34, 46, '#8E2340').at(0, -52));
/** The smashed phone. Its face leaves room in the middle for the tick. */
const broken = phone(
  'night',
  stroke('M-62 -100L-26 -64M-26 -100L-62 -64M26 -100L62 -64M62 -100L26 -64M-46 72H46', 11, 'white'),
  fill('M4 78H36V92A16 16 0 0 1 4 92Z', 'rose'),
  stroke(
    'M30 -135L10 -100L40 -80L0 -62M10 -100L-40 -96L-70 -120M40 -80L91 -90M-91 90L-50 70L-40 100L0 110L-10 135M-50 70L-60 40',
    4,
    'lilac',
  ),
);
/** A socket with its plug, which is in when its pins can't be seen. */
const socket = (...parts: readonly Art[]) => group(rect(104, 104, 'white', 20).ink(), ...parts);
/** The plug in its socket, and pulled out. */
const { plug, plugPulled } = states({
  plug: socket(draw('🔌', 120, { without: [0] }).at(0, -14)),
  plugPulled: socket(...[-14, 14].map((x) => oval(12, 20, 'ink').at(x, 16)), draw('🔌', 120).at(0, -70)),
});
/** The boy's pyjamas, and the rings under his eyes. */
const sleepy = { clothes: 'pyjamas', colour: 'sea', extra: ['darkEyes'] } as const;

export const pictures = {
  hammer: draw('🔨', 240).turn(180),
  /** The charging cable. */
  line: stroke('M-66 -66C-66 40 66 110 66 10', 12, 'plum'),
  ...states({ phone1: ringing, phone2: broken }),
  plug,
  plugPulled,
  phoneScared: scared,
  /** The phone's answer to a pulled plug: "Still charged!" */
  batteryNotice: group(rect(176, 76, 'cyan').plain(), word('还有电！', 42, { colour: 'white', weight: 1 })),
  room: card(place('room', 510, 700, 0.16)),
  ...states({
    boyAngry: person('boy', 270, { ...sleepy, face: 'angry', pose: 'hips' }),
    boyAsleep: group(person('boy', 270, { ...sleepy, face: 'sleep' }).ink(), draw('💤', 80).at(70, 140)),
  }),
};
