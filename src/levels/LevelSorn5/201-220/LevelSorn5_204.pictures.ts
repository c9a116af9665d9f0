import {
  bubble,
  card,
  curtain,
  draw,
  frame,
  ghost,
  group,
  type PersonOptions,
  panel,
  person,
  place,
  rect,
  shade,
  states,
  steps,
  window,
  word,
  zzz,
} from '#draw';

const WINDOW = [138, 180] as const;

/** A passenger in a train seat that faces the player: on the cushion, between the armrests. */
const passenger = (who: 'dog' | 'fox' | 'bear', options: PersonOptions = {}) =>
  group(
    rect(150, 230, 'blue', 30).at(0, 20).ink(),
    rect(92, 50, 'white', 14).at(0, 98).ink(),
    rect(130, 50, 'navy', 8).at(0, -128).ink(),
    rect(150, 50, 'cyan', 16).at(0, -92).ink(),
    person(who, 265, { pose: 'sit', ...options })
      .pin('seat', [0, -72])
      .ink(),
    ...[-78, 78].map((x) => rect(20, 74, 'navy', 10).at(x, -76).ink()),
  ).crop(200, 320);

export const pictures = {
  /** The inside of a railway carriage. */
  carriage: card(
    frame(
      2556,
      590,
      shade(2556, 590, 'paper', 'wall').plain(),
      rect(2556, 26, 'lilac').at(0, 262).plain(),
      rect(2556, 130, 'sea').at(0, -60).plain(),
      rect(2556, 110, 'lilac').at(0, -245).plain(),
      ...steps(-7, 15).map((i) =>
        rect(6, 420, 'lilac')
          .at(i * 168 + 84, 40)
          .plain(),
      ),
    ),
  ),
  windowSpr: window(...WINDOW, place('hills', 300, 300)),
  curtain1: curtain(160, 196, 'rose'),
  /** Half drawn, it hides the first of two digits. */
  curtainHalf: curtain(80, 196, 'rose'),
  curtain2: curtain(36, 196, 'rose'),
  /** The loudspeaker: "The driver has missed it as well!" */
  announcement: group(
    panel(400, 72, 'lemon', 16).ink(),
    draw('📢', 54).ink().at(-160, 0),
    word('司机也坐过站了！', 38).at(26, 0),
  ),
  /** It travels without a ticket. */
  ghost: ghost(120, { face: 'shy' }),
  ...states({
    dog: passenger('dog', { face: 'happy' }),
    dogLate: passenger('dog', { face: 'shock' }),
    /** "1 is mine!" */
    dogCross: group(passenger('dog', { face: 'angry' }), bubble('1号是我！', 'middle').at(0, 175)),
  }),
  ...states({
    fox: passenger('fox', { extra: ['glasses'] }),
    /** "So have we!" */
    foxLate: group(
      passenger('fox', { extra: ['glasses'], face: 'shock' }),
      bubble('啊？我们也是！', 'middle').at(-60, 175),
    ),
    /** "6 is mine!" */
    foxCross: group(passenger('fox', { extra: ['glasses'], face: 'angry' }), bubble('6号是我！', 'middle').at(0, 175)),
  }),
  ...states({
    bear: group(passenger('bear', { face: 'sleep', tilt: 14 }), zzz(50).at(50, 130)),
    bearFrowning: passenger('bear', { face: 'angry' }),
    /** "I've missed my stop!" */
    bearAwake: group(passenger('bear', { face: 'shock' }), bubble('坐过站啦！', 'middle').at(0, 175)),
  }),
};
