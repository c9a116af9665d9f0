import {
  type Art,
  animal,
  type Colour,
  fill,
  frame,
  group,
  melt,
  oval,
  type PersonOptions,
  panel,
  person,
  placeCard,
  rect,
  remote,
  stroke,
  sun,
  table,
  tv,
  word,
} from '#draw';

/** The width of the set, and the size of its screen. */
const SET = 490;
const SCREEN = [SET * 0.72, SET * 0.52] as const;
const GREYS: readonly Colour[] = ['white', 'stone', 'white', 'smoke'];

/** A screen full of snow. Each `seed` scatters it differently. */
const snow = (seed: number) =>
  frame(
    ...SCREEN,
    rect(...SCREEN, 'stone').fade(0.35),
    ...Array.from({ length: 12 }, (_, i) =>
      stroke('M-260 0H260', 7, GREYS[(i + seed) % 4]!, {
        flat: true,
        dash: [6 + (i % 3) * 4, 16, 5, 26 + (i % 5) * 4],
      }).at(((i * 37 + seed * 23) % 60) - 30, i * 22 - 120),
    ),
    ...Array.from({ length: 18 }, (_, i) =>
      oval(15, 15, 'white').at(((i * 97 + seed * 41) % 340) - 170, ((i * 61 + seed * 29) % 240) - 120),
    ),
  )
    .plain()
    .endsAt();

/** The weatherman, who promises sunshine. */
const forecast = (options: PersonOptions, ...more: readonly Art[]) =>
  frame(
    ...SCREEN,
    rect(...SCREEN, 'sky').plain(),
    group(panel(150, 190, 'paper', 14), sun(84).at(0, 36), word('今日晴', 42).at(0, -50)).at(-84, 8),
    person('man', 330, { clothes: 'suit', ...options }).at(88, -66),
    ...more,
  ).plain();

const drift = fill('M-180 130V86Q-120 60 -60 82Q10 50 80 70Q130 50 180 74V130Z', 'white').plain();

const subtitle = (text: string) =>
  group(rect(SCREEN[0], 52, 'night').fade(0.85), word(text, 36, { colour: 'white' })).plain();

export const pictures = {
  livingRoom: placeCard('livingRoom', { colouring: 'mint', ground: 0.26 }, table(480, 130).at(0, -310)),
  // The set has a foot for the two aerials that turn.
  tv: group(oval(130, 66, 'stone').ink().at(33, 160), tv(SET, { colour: 'orange', aerial: false }).pin('screen')).crop(
    504,
    416,
    33,
    0,
  ),
  aerials: melt(
    rect(9, 220, 'silver', 3).at(0, 110),
    rect(15, 120, 'grey', 4).at(0, 60),
    oval(40, 40, 'red').at(0, 226),
  )
    .ink()
    .crop(120, 260, 0, 130)
    .endsAt('bottom'),
  forecast: forecast({ pose: 'fold', face: 'freeze' }, drift),
  forecastThawing: forecast({ pose: 'fold', face: 'worry' }, drift.at(0, 34)),
  forecastDizzy: forecast({ pose: 'fold', face: 'dizzy', tilt: 12 }, drift),
  forecastSunny: forecast({ pose: 'cheer', face: 'happy' }),
  /** The penguin from the other channel has come to complain. */
  forecastVisited: forecast({ pose: 'startle', face: 'shock' }, animal('penguin', 170, { face: 'cry' }).at(-70, -4)),
  signal1: snow(0),
  signal2: snow(1),
  /** The other channel: a penguin in the snow. */
  penguinChannel: frame(
    ...SCREEN,
    rect(...SCREEN, 'ice').plain(),
    animal('penguin', 190, { face: 'happy', pose: 'fly' }).at(0, 6),
    drift.at(0, 20),
  ).plain(),
  remote: remote(120),
  /** "It snows even more here!" */
  moreSnow: subtitle('这台雪更大！好耶！'),
  /** "Stop slapping, I'm seeing stars!" */
  slap: subtitle('别拍啦，我头晕！'),
  /** "A bit further out!" */
  wider: subtitle('再掰开点！'),
  /** "That's too far!" */
  tooWide: subtitle('掰过头啦！'),
  /** "It's letting up! Leave that one so!" */
  half: subtitle('雪小了！这根别动'),
  /** "I said it would be sunny!" */
  sunny: subtitle('我就说今天是晴天！'),
  /** "Who has taken my snow?" */
  whereIsIt: subtitle('谁把我的雪弄没了？'),
};
