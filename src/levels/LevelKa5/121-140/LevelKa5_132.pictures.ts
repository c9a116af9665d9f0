/*
 * Draws the bedroom, the elephant in its bed, the snores, and the phone that has to wake it. Two
 * helpers build the bed and the phone once, so that the states differ only in face, pose, bubble
 * or screen content. The level picks the states by their exported names.
 */
import {
  animal,
  bubble,
  cabinet,
  draw,
  type Face,
  fill,
  group,
  melt,
  musicNotes,
  oval,
  phone,
  placeCard,
  portrait,
  rect,
  states,
  word,
  zzz,
} from '#draw';

/** An elephant in its bed, and the quilt over it. */
const inBed = (face: Face, pose: 'lie' | 'sit') => {
  // Sitting up, the elephant is drawn larger, 290 against 250, and placed higher, at 42 instead of
  // 15.
  const elephant = animal('elephant', pose === 'lie' ? 250 : 290, { face, pose });
  // Later parts cover earlier ones: the elephant lies on the pillow, and the quilt with its dots
  // comes last to cover it. The scale applies to the finished group, so a bedpost at x -200 ends
  // up at -224.
  return group(
    melt(rect(34, 250, 'bark', 14).at(-200, -60), rect(34, 170, 'bark', 14).at(200, -100)).ink(),
    rect(390, 90, 'wood', 10).at(0, -140).ink(),
    oval(170, 70, 'white').at(-120, -88).ink(),
    elephant.at(-10, pose === 'lie' ? 15 : 42).ink(),
    fill('M-40 40Q-20 -12 60 -6H176Q192 40 188 128H-60Q-64 80 -40 40Z', 'pink').ink(),
    ...[
      [10, -60],
      [70, -40],
      [130, -60],
      [40, -100],
      [100, -95],
      [155, -105],
    ].map(([x = 0, y = 0]) => oval(20, 20, 'white').at(x, y).plain()),
  ).scale(1.12);
};

/** The phone, with a side button that shows against the dark bed. */
const device = (options: Parameters<typeof phone>[1]) =>
  group(rect(30, 60, 'red', 8).at(68, 56).ink(), phone(250, options));

/**
 * The bar stays apart from the phone because the level fills it step by step while the starting
 * screen shows.
 */
export const pictures = {
  room: placeCard('room', { colouring: 'lilac' }, portrait(150, 130, { content: draw('🌻', 80) }).at(130, 300)),
  ...states({
    elephant_1: inBed('sleep', 'lie'),
    /** "A light? No, gone again…" */
    elephantBlinking: group(inBed('wink', 'lie'), bubble('刚亮，怎么又灭了…', 'left').ink().at(95, 200)),
    /** "The alarm hasn't gone yet…" */
    elephantGrumbling: group(inBed('bored', 'lie'), bubble('闹钟还没响呢…', 'left').ink().at(50, 200)),
    /** "I'm late!" */
    elephant_2: group(inBed('shock', 'sit'), bubble('糟糕，迟到啦！', 'left').ink().at(60, 245)),
    /** "Sunday! Off to splash about!" */
    elephantRelieved: group(inBed('happy', 'sit'), bubble('周日！玩水去喽！', 'left').ink().at(60, 245)),
  }),
  ...states({ sleep_1: zzz(70), sleep_2: zzz(95), sleep_3: zzz(120) }),
  nightstand: cabinet(150),
  ...states({
    phone: device({ on: false }),
    phoneStarting: device({ content: draw('🐘', 84).at(0, 36) }),
    phoneRinging: group(
      device({ content: group(word('07:00', 36).plain().at(0, 50), draw('⏰', 80).at(0, -20)) }),
      musicNotes(80).at(-20, 165),
    ),
    phoneSunday: device({
      content: group(word('周日', 44, { colour: 'red' }).plain().at(0, 46), draw('🏖️', 80).at(0, -20)),
    }),
  }),
  startBar: rect(84, 14, 'lime', 7).plain(),
};
