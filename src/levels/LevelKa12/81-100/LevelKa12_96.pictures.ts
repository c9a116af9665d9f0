import {
  bubble,
  burst,
  type Face,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  snowman,
  states,
} from '#draw';

/** A stick of candied haws. */
const haws = (count: number) =>
  group(
    rect(8, count * 46 + 70, 'tan', 3).at(0, -24),
    ...Array.from({ length: count }, (_, i) =>
      group(oval(52, 50, 'red'), oval(14, 10, 'white').plain().at(-10, 10)).at(0, (i - (count - 1) / 2) * 46),
    ),
  );
const friend = (face: Face, options: PersonOptions = {}) =>
  person('kid', 280, { face, clothes: 'coat', colour: 'blue', ...options });

export const pictures = {
  market: placeCard('snow', { ground: 0.55 }),
  /** Everybody's first choice: a balloon, which bursts. */
  ...states({
    giant: group(
      rect(13, 440, 'tan', 5).at(0, -95),
      ...[-84, 0, 84].map((y) => group(oval(104, 96, 'red'), oval(30, 20, 'white').plain().at(-22, 22)).at(0, y)),
    ),
    giantBurst: burst(300),
  }),
  sweets_1: haws(2),
  sweets_2: haws(2),
  sweets_3: haws(2),
  sweets_4: haws(4),
  sweets_5: haws(6),
  ...states({
    girl_2: friend('smile'),
    /** With a snowball in the face. */
    girl_1: group(friend('shock').ink(), oval(70, 54, 'white').ink().at(0, 66)),
    girl_3: friend('wow', { pose: 'cheer' }),
  }),
  ...states({
    girl_4: person('girl', 300, { clothes: 'coat', colour: 'rose', face: 'talk', reach: { left: [-62, 20] } }),
    gourmetStartled: person('girl', 300, { clothes: 'coat', colour: 'rose', face: 'shock', pose: 'startle' }),
    gourmetHappy: person('girl', 300, {
      clothes: 'coat',
      colour: 'rose',
      face: 'yum',
      reach: { left: [-84, 6] },
      holdLeft: haws(6)
        .withSpots({ grip: [0, -182] })
        .turn(-12)
        .scale(1.2),
    }),
  }),
  /** A snowball, round and soft. */
  shit: group(oval(84, 80, 'white'), oval(40, 30, 'ice').plain().at(12, -14)),
  /** It would like a stick, too. */
  ...states({
    snowman: snowman(250, { face: 'yum' }),
    /** Up to its neck in its own puddle. */
    snowmanMelted: group(
      snowman(250, { face: 'love' }).crop(190, 160, 0, 45).endsAt('bottom').at(0, -52),
      oval(240, 52, 'ice').ink().at(0, -100),
    ),
  }),
  /** "Too small!" */
  tooSmall: bubble('太小啦，我要最大的！', 'middle'),
  /** "A balloon! I want a real one!" */
  rubber: bubble('是气球！我要真的！', 'middle'),
  /** "Good! Still longer!" */
  longer: bubble('好！再长一点！', 'middle'),
  /** "Good, but that's not the largest yet!" */
  halfWay: bubble('才四颗，不够我塞牙！', 'middle'),
  /** "That's the one! Give it to me!" */
  thatOne: bubble('就是它！快给我！', 'middle'),
};
