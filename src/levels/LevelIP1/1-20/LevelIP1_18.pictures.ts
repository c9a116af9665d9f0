import {
  bubble,
  draw,
  fill,
  group,
  oval,
  type PersonOptions,
  person,
  picnicCloth,
  placeCard,
  rect,
  sparkles,
  states,
  steps,
} from '#draw';

const wolf = (options: PersonOptions) =>
  person('wolf', 300, { clothes: 'shirt', colour: 'crimson', second: 'coal', pose: 'carry', ...options });
/** A dish under its cover. */
const covered = group(
  oval(26, 26, 'amber').at(0, 52),
  fill('M-62 6Q-58 -44 0 -44Q58 -44 62 6Z', 'yellow'),
  rect(150, 16, 'white', 8).at(0, -12),
);

export const pictures = {
  land: placeCard('kitchen', { ground: 0.36 }),
  ...states({
    girl1: wolf({ face: 'shy', hold: covered }),
    princessAnnoyed: wolf({ face: 'pout', hold: covered }),
    girl2: wolf({ face: 'angry', hold: covered }),
    princessGiving: wolf({ face: 'yum', hold: draw('🥗', 150) }),
  }),
  /** A tablecloth on a drying rack. */
  curtain: group(
    ...[-148, 148].map((x) => rect(10, 450, 'bark', 4).ink().at(x, -5)),
    picnicCloth(290, 430, { slant: 0, colour: 'amber' }).ink(),
    rect(312, 8, 'bark', 4).ink().at(0, 216),
    ...steps(-120, 120, 80).map((x) => rect(14, 40, 'tan', 4).ink().at(x, 212)),
  ),
  /** "I'm still in view!" */
  coverMe: bubble('哎呀，还看得见我！', 'right'),
  /** "You out there: no peeping either!" */
  youToo: bubble('屏幕外的你，也不许看！', 'right'),
  /** "Hush! I'm a vegetarian…" */
  forYou: bubble('嘘！其实我吃素……', 'middle'),
  confetti: group(sparkles(130).at(-150, 0), sparkles(130).flip().at(150, 0)),
};
