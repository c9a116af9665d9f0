import {
  bowl,
  bubble,
  draw,
  fill,
  group,
  oval,
  type PersonOptions,
  panel,
  person,
  picnicCloth,
  placeCard,
  rect,
  sparkles,
  states,
  steps,
  stroke,
  word,
} from '#draw';

const wolf = (options: PersonOptions) =>
  person('wolf', 300, { clothes: 'shirt', colour: 'crimson', second: 'coal', pose: 'carry', ...options });
/** A bowl heaped with salad. */
const salad = group(
  draw('🥬', 58).turn(-24).at(-26, 44),
  draw('🥬', 58).turn(30).at(28, 44),
  draw('🍅', 40).at(0, 38),
  bowl(118, 62, { colour: 'yellow', stripe: 'orange', liquid: 'lime' }).ink(),
);
const sheep = person('sheep', 270, { face: 'yum' });
const [eyesX, eyesY] = sheep.spot('eyes');
/** A dish under its cover. */
const covered = group(
  oval(26, 26, 'amber').at(0, 52),
  fill('M-62 6Q-58 -44 0 -44Q58 -44 62 6Z', 'yellow'),
  rect(150, 16, 'white', 8).at(0, -12),
);

/** The sign that hangs loosely on the screen, in the level and its twin. */
export const keepOut = group(
  stroke('M-50 44L0 -14L50 44', 5, 'bark'),
  oval(14, 14, 'coal').at(0, 14),
  group(panel(136, 58, 'white', 12), word('不许看', 38)).at(0, -62),
);

export const pictures = {
  land: placeCard('kitchen', { ground: 0.36 }),
  ...states({
    girl1: wolf({ face: 'shy', hold: covered }),
    princessAnnoyed: wolf({ face: 'pout', hold: covered }),
    girl2: wolf({ face: 'angry', hold: covered }),
    princessGiving: wolf({ face: 'yum', hold: salad }),
    /**
     * A sheep, who was behind the tablecloth all the time, and has made a bib and a blindfold of it: "I didn't peek, I
     * only sniffed!"
     */
    makerSurprised: group(
      wolf({ face: 'happy', hold: salad }).ink().at(-75, 0),
      sheep.ink().at(100, -15),
      rect(112, 30, 'red', 8)
        .ink()
        .at(100 + eyesX, eyesY - 15),
      picnicCloth(120, 120, { slant: 0, colour: 'amber' }).ink().at(100, -62),
      bubble('没偷看，光闻了！', 'middle').at(95, 170),
    ),
  }),
  /** A tablecloth on a drying rack. */
  curtain: group(
    ...[-148, 148].map((x) => rect(10, 450, 'bark', 4).ink().at(x, -5)),
    picnicCloth(290, 430, { slant: 0, colour: 'amber' }).ink(),
    rect(312, 8, 'bark', 4).ink().at(0, 216),
    ...steps(-120, 120, 80).map((x) => rect(14, 40, 'tan', 4).ink().at(x, 212)),
  ),
  /** A sign on a string, which hangs from the top of the rack: "No peeping". */
  keepOut,
  /** "I'm still in view!" */
  coverMe: bubble('哎呀，还看得见我！', 'right'),
  /** "The far side of the screen has to be covered too!" */
  youToo: bubble('屏幕那头也得遮住！', 'right'),
  /** "You're still looking at me!" */
  stillLooking: bubble('你还在看我！', 'right'),
  /** "I'm in view from below too!" */
  fromBelow: bubble('倒过来也看得见我！', 'right'),
  /** "Now I'm nearly out of sight…" */
  nearly: bubble('快看不见我了……', 'right'),
  /** "Hush! I'm a vegetarian…" */
  forYou: bubble('嘘！其实我吃素……', 'middle'),
  confetti: group(sparkles(130).at(-150, 0), sparkles(130).flip().at(150, 0)),
};
