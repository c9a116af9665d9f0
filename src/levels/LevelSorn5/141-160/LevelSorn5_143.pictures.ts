import {
  bubble,
  draw,
  fill,
  group,
  lastWord,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  word,
} from '#draw';

/** A straw hat with a wide brim and a ribbon. */
const sunHat = (width: number) =>
  group(
    oval(200, 54, 'lemon').at(0, -22),
    fill('M-58 22Q-60 -46 0 -48Q60 -46 58 22Q0 36 -58 22Z', 'lemon'),
    fill('M-59 2Q0 18 59 2L58 22Q0 36 -58 22Z', 'sky'),
  )
    .ink()
    .scale(width / 200);
/** Two short legs in winter boots, running: `step` is -1 or 1. */
const legs = (step: number) =>
  group(
    ...[-1, 1].map((side) =>
      group(rect(8, 26, 'ink').at(0, 6), rect(26, 13, 'blue', 6).ink().at(5, -10)).at(side * 20, side === step ? 9 : 0),
    ),
  );
const woman = (options: PersonOptions) => person('woman', 420, { clothes: 'jumper', colour: 'lilac', ...options });
/** She puts her summer hat on at last. */
const cheering = woman({ face: 'happy', pose: 'cheer' });

export const pictures = {
  winter: placeCard('snow', { ground: 0.44 }),
  spring: placeCard('garden', { ground: 0.44 }),
  flake: draw('❄️', 54).plain(),
  ...states({
    girl: woman({ face: 'calm' }),
    womanSneezing: woman({ face: 'sneeze', pose: 'fold' }),
    womanFreezing: woman({ face: 'freeze', pose: 'fold' }),
    womanHappy: group(
      cheering.ink(),
      sunHat(200)
        .at(...cheering.spot('top'))
        .at(0, 0),
    ),
    coat1: woman({ clothes: 'coat', colour: 'red', second: 'navy', only: 'clothes' }).crop(420, 326, 0, 47),
    coat2: draw('🧣', 84)
      .at(...woman({}).spot('neck'))
      .at(0, -22),
  }),
  /** What she would wear in summer. */
  bikini: sunHat(150),
  /** "Dressed for summer. So where is it?" */
  whereIsSummer: bubble('夏装换好了，夏天呢？'),
  /** The word winter: "It's cold out there. I'm staying!" */
  staying: bubble('外面冷，我不走！', 'topRight'),
  ...states({ legs1: legs(-1), legs2: legs(1) }),
  // The question: "How do you chase away" and "winter?".
  text1: word('怎样才能赶走', 44, { colour: 'white' }),
  text2: lastWord(98, 76, '冬天', 44),
};
