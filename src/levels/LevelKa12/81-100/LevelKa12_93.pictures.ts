import {
  bubble,
  draw,
  fill,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  spray,
  states,
  wateringCan,
} from '#draw';

const man = (options: PersonOptions) => person('neighbour', 300, options);
const woman = (options: PersonOptions) => person('lady', 300, options);
const watering: PersonOptions = { hold: wateringCan(140).ink(), reach: { right: [38, -14] } };
const petal = fill('M0 0C-34 -30 -30 -78 0 -92C30 -78 34 -30 0 0Z', 'cyan');

export const pictures = {
  garden: placeCard('garden', { ground: 0.58 }),
  ...states({
    boy: man({ face: 'puzzled', pose: 'give' }),
    manShrugging: man({ face: 'worry', pose: 'shrug' }),
    boyWatering: man({ face: 'whistle', ...watering }),
    /** Flowers grow in his wet hair. */
    manBlooming: group(
      man({ face: 'shock', pose: 'cheeks' }).ink(),
      ...(['🌼', '🌷', '🌻', '🌹', '🌼'] as const).map((flower, i) =>
        draw(flower, i % 2 ? 62 : 52)
          .ink()
          .turn(24 * i - 48)
          .at(32 * i - 64, 168 - 9 * (i - 2) ** 2),
      ),
    ),
    boyProud: man({ face: 'happy', ...watering }),
  }),
  ...states({
    girl: woman({ face: 'smile', pose: 'carry' }),
    womanSneezing: woman({ face: 'sneeze', lean: 6 }),
    womanGiggling: woman({ face: 'happy', pose: 'clasp' }),
    womanHappy: woman({ face: 'love', reach: { left: [-34, 172], right: [34, 172] } }),
  }),
  bloom_1: draw('🌹', 120),
  bloom_2: draw('🌷', 120),
  bloom_3: draw('🌻', 120),
  bloom_4: draw('🌺', 105),
  bloom_5: draw('🌼', 46),
  /** Water that splashes up like a flower: in Chinese it is called a "water flower". */
  bloom_6: group(
    ...[-72, -36, 0, 36, 72].map((angle) => petal.turn(angle)),
    oval(44, 26, 'white'),
    ...[-84, 84].map((x) => oval(14, 18, 'cyan').at(x, 70)),
  ),
  sprinkler_1: wateringCan(140),
  sprinkler_2: spray(120, 130).turn(-18),
  /** "It will wither in a few days …" */
  withers: bubble('过几天就谢了……', 'right'),
  /** "A whole head of them for you!" */
  inReturn: bubble('回你一头花！', 'middle'),
  /** "That's a word, not a flower!" */
  onlyWord: bubble('这是字，不是花！', 'right'),
  /** "Don't squeeze it. A tap makes it bloom!" */
  gently: bubble('别捏，\n点一下就开！', 'right'),
  /** "Let him do the watering!" */
  hisJob: bubble('浇水？让他来！', 'middle'),
};
