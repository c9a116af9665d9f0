/*
 * Draws the laundry scene, with the skirt and the words that can go into the machine. The question
 * is split into `text1` and `text2`, because the level drags the second part alone. `hungOut` is
 * the washed counterpart of `text2`, hung from the same pegs as the skirt.
 */
import {
  type Art,
  bubble,
  cloud,
  type Face,
  fill,
  foam,
  group,
  lastWord,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

const woman = (options: PersonOptions) => person('jogger', 400, options);

/**
 * `running` switches the display, the colour of the drum and the foam together. Order matters: the
 * ring comes last, so it lies over the edge of the drum and the foam.
 */
const machine = (face: Face, running: boolean) =>
  group(
    melt(
      rect(230, 290, 'white', 22),
      rect(190, 44, 'sky', 12).at(0, 108),
      ...[-70, -38].map((x) => oval(24, 24, 'orange').at(x, 108)),
      rect(70, 20, running ? 'lime' : 'night', 6).at(48, 108),
    ).ink(),
    withFace(oval(150, 150, running ? 'cyan' : 'navy'), face, { width: 86 })
      .ink()
      .at(0, -22),
    ...(running ? [foam(96).at(0, -66)] : []),
    ring(176, 176, 16, 'silver').ink().at(0, -22),
  );

const peg = rect(13, 36, 'orange', 4);
/**
 * The path counts y downwards but `at` counts it upwards, so the waist at -62 in the path meets
 * the band at 62. Each peg is 36 high about 78, reaching from 60 to 96, and so overlaps the band,
 * which ends at 72.
 */
const skirt = (...stains: readonly Art[]) =>
  group(
    melt(
      fill('M-42 -62H42L80 62Q40 78 0 66Q-40 78 -80 62Z', 'rose', 5),
      rect(88, 20, 'plum', 5).at(0, 62),
      ...stains,
    ).ink(),
    peg.ink().at(-30, 78),
    peg.ink().at(30, 78),
  );

/**
 * In `hungOut` the cards are 86 wide and 96 apart, which leaves gaps of 10. Their centres are at
 * 0, 96 and 192, so the origin is the middle of the first card, not of the row.
 */
export const pictures = {
  laundry: placeCard('washroom', { ground: 0.36, colouring: 'blue' }),
  ...states({ machine: machine('wow', false), machineFull: machine('yum', true) }),
  ...states({
    girl: woman({ face: 'pout', pose: 'fold' }),
    womanGrumbling: woman({ face: 'angry', pose: 'hips' }),
    womanShrugging: woman({ face: 'sad', pose: 'shrug' }),
    womanHappy: woman({ face: 'happy', pose: 'cheer' }).at(9, 0),
  }),
  gloom: withFace(cloud(130, 'grey'), 'pout'),
  washingLine: stroke('M-250 -8Q0 14 250 -8', 6, 'wood'),
  skirt: skirt(oval(30, 24, 'bark').at(-14, -20), oval(18, 14, 'bark').at(18, -34)),
  /** "However clean the skirt, I'm still sad." */
  stillGloomy: bubble('裙子再干净，我也不开心'),
  /** "The pegs won't let go, and washing it wouldn't help." */
  pegged: bubble('夹子不松口，洗了也没用'),
  /** "I'm only a cloud!" */
  onlyCloud: bubble('我只是一朵云呀！'),
  // The question: "Please wash away" and "her bad mood".
  text1: word('请洗掉她的', 44, { colour: 'white' }),
  text2: lastWord(142, 76, '坏心情', 44),
  /** The bad mood has become a good one, and drips. */
  hungOut: group(
    ...[...'好心情'].map((character, i) =>
      group(
        rect(86, 118, i === 0 ? 'rose' : 'white', 10).ink(),
        word(character, 66, { colour: i === 0 ? 'white' : 'ink' }).plain(),
        ...[-28, 28].map((x) => peg.ink().at(x, 58)),
        fill('M0 -9Q9 4 0 8Q-9 4 0 -9Z', 'cyan')
          .ink()
          .at(-16 + 20 * i, -78),
      ).at(96 * i, 0),
    ),
  ),
};
